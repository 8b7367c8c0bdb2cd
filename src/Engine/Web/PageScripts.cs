namespace Velmora.Engine.Web;

/// <summary>What runs in every page before its own scripts.</summary>
internal static class PageScripts
{
    /// <summary>A page says something to the game with <c>toGame("text")</c>.</summary>
    public const string Bridge = "toGame";

    /// <summary>How <see cref="Links"/> hands over an address, out of reach of the page's scripts.</summary>
    public const string Leave = "leave";

    /// <summary>An address that belongs to another program.</summary>
    public const string Foreign = "^(?!(https?|about|blob|data|javascript|file|chrome-error):)[a-z][a-z0-9+.-]*:";

    /// <summary>
    /// At such a link the browser would ask, in a window that nobody sees, whether to open the other program, and the page would
    /// take no input any more. So it never gets that far.
    /// </summary>
    public const string Links = $$"""
        navigation.addEventListener('navigate', e => {
            if (!/{{Foreign}}/i.test(e.destination.url)) return;
            e.preventDefault();
            {{Leave}}(e.destination.url);
        });
        """;

    /// <summary>The one way past <see cref="Links"/> is a new frame. Without it nothing is asked.</summary>
    public const string DropFrames = $"for (const f of document.querySelectorAll('iframe')) if (/{Foreign}/i.test(f.src)) f.remove()";

    /// <summary>
    /// There is one window only, and no other way out of it than the game's. Lists of choices are drawn in the page, since the
    /// browser's own are not in its pictures.
    /// </summary>
    private const string OneWindow = """
        window.open = url => { if (url) location.href = url; return window };
        window.close = () => {};
        addEventListener('click', e => { for (const n of e.composedPath()) if (n.target == '_blank') n.target = '' }, true);
        addEventListener('submit', e => { if (e.target.target == '_blank') e.target.target = '' }, true);
        const looks = new CSSStyleSheet();
        looks.replaceSync('select:not([multiple], [size]), ::picker(select) { appearance: base-select !important }');
        document.adoptedStyleSheets.push(looks);
        """;

    /// <summary>
    /// Music and sounds follow the game's switches, of which <see cref="LetHear"/> tells; until then a page is silent. Music is what has
    /// <c>data-music</c>.
    /// </summary>
    private const string Sounds = """
        const players = new Set(), hushed = new Set(), on = { music: false, sounds: false };
        const follow = player => {
            const isOn = player.dataset.music == null ? on.sounds : on.music;
            if (!isOn && !player.muted) { player.muted = true; hushed.add(player) }
            if (isOn && hushed.delete(player)) player.muted = false;
        };
        const play = HTMLMediaElement.prototype.play;
        HTMLMediaElement.prototype.play = function () { players.add(this); follow(this); return play.call(this) };
        addEventListener('play', e => { players.add(e.target); follow(e.target) }, true);
        window.letHear = (music, sounds) => { Object.assign(on, { music, sounds }); players.forEach(follow) };
        """;

    /// <summary>The text of a question that isn't for the player's eyes: whether the page may use the microphone.</summary>
    public const string Microphone = "velmora:microphone";

    /// <summary>The browser's own question would come in a window that nobody sees, so it says no at once.</summary>
    private const string Listening = $$"""
        const media = navigator.mediaDevices, listen = media?.getUserMedia;
        if (listen) media.getUserMedia = async wish => {
            if (wish?.audio && (await navigator.permissions.query({ name: 'microphone' })).state != 'granted') prompt('{{Microphone}}');
            return listen.call(media, wish);
        };
        """;

    /// <summary>What runs beside the page's own scripts, in a scope of its own so that no name is taken from them.</summary>
    public const string InPage = $"{{ {OneWindow} }} {{ {Sounds} }} {{ {Listening} }}";

    /// <summary>Gives the text that is selected.</summary>
    public const string Selected = "(e => e && e.selectionStart != null ? e.value.slice(e.selectionStart, e.selectionEnd) : getSelection() + '')(document.activeElement)";

    /// <summary>The same, and takes it out. In one go: the key itself would be there before the answer.</summary>
    public const string Cut = $"(text => {{ document.execCommand('delete'); return text }})({Selected})";

    public static string LetHear(bool music, bool sounds) => $"window.letHear?.({(music ? "true" : "false")}, {(sounds ? "true" : "false")})";
}
