using System.Collections;
using System.Security.Cryptography;

namespace Velmora.Game.Identity.Push;

/// <summary>
/// Messages on a computer, where no program waits for them while the game is closed: the game asks now and then what has come, and
/// shows it in its own window, which calls for attention when it lies behind others.
/// </summary>
public sealed class LettersInGame : IPushService
{
    private const string TokenKey = "vm_push_token";
    private const string UnseenKey = "vm_push_unseen";

    private const float Pause = 60;
    private const int Patience = 15;
    private const int LongestTitle = 80;
    private const int LongestText = 400;

    private readonly Queue<string> _opened = [];

    public bool IsAllowed => true;

    public string Token { get; private set; } = "";

    public void Connect()
    {
        if (Token.Length > 0) return;
        Token = Preferences.GetText(TokenKey);
        if (Token.Length == 0)
        {
            // Whoever knows it can read the messages.
            Token = RandomNumberGenerator.GetHexString(32, lowercase: true);
            Preferences.SetText(TokenKey, Token);
        }

        CoroutineRunner.StartRoutine(Listen());
    }

    /// <summary>On the disk, since the server forgets a letter by handing it over.</summary>
    private static List<Letter> Unseen
    {
        get => JsonMapper.ReadOrNull<List<Letter>>(Preferences.GetText(UnseenKey), "[VMPush] letters that waited") ?? [];
        set
        {
            Preferences.SetText(UnseenKey, JsonMapper.Write(value));
        }
    }

    public string? TakeOpened() => _opened.TryDequeue(out var opened) ? opened : null;

    private IEnumerator Listen()
    {
        if (Unseen.Count > 0) Greetings.Add(Greeting.Letter, ShowNext());
        for (var isHeard = true; isHeard;)
        {
            yield return Wait.RealSeconds(Pause);
            while (!Overlays.IsMenuFree) yield return Wait.RealSeconds(1);
            using var call = new ServerRequest("[VMPush] letters", $"{Settings.GameApiHost}/api/push/letters.php", Patience)
            {
                Json = JsonMapper.Write(new Dictionary<string, string> { ["fcm_token"] = Token }),
            }.Send();
            yield return call;
            var news = (call.Read<Letters>()?.letters ?? []).OfType<Letter>().Where(letter => letter.title is { Length: > 0 }).ToArray();
            if (news.Length > 0)
            {
                Unseen = [.. Unseen, .. news];
                Greetings.Add(Greeting.Letter, ShowNext());
                Device.CallForAttention();
            }

            // A server that knows no such address won't learn it.
            isHeard = call.Status != 404;
        }
    }

    private IEnumerator ShowNext()
    {
        if (Unseen is not [var letter, ..]) yield break;
        var window = Show(letter);
        while (window.IsAlive()) yield return null;
        Unseen = [.. Unseen.Skip(1)];
        if (Unseen.Count > 0) Greetings.Add(Greeting.Letter, ShowNext());
    }

    private InfoPopUpHandler? Show(Letter letter)
    {
        var (title, body) = (Plain(letter.title, LongestTitle), Plain(letter.body, LongestText));
        return UIManager.CreateInfoPopUp(string.IsNullOrEmpty(letter.deep_link)
            ? new InfoConfig(body, title, Open)
            : new InfoConfig(body, title, [new ButtonTemplateConfig(Open, Localiz.G("LetterOpen")), new ButtonTemplateConfig(() => { }, Localiz.G("LetterLater"))]));

        void Open()
        {
            _opened.Enqueue($"{letter.log_id}|{letter.deep_link}");
            // A phone would have left it at that. Here the player has just asked to see what waits in the chat.
            var leadsToChat = !string.IsNullOrEmpty(letter.deep_link) && !VelmoraPushManager.LeadsToBook(letter.deep_link);
            if (leadsToChat && AIChatWebView.IsAvailable()) Greetings.Add(Greeting.OpenedLetter, () => TriggerMediator.OpenChatTab("push"));
        }
    }

    private static string Plain(string? text, int longest) => Label.Escape(text is { } given && given.Length > longest ? $"{given[..longest]}…" : text ?? "");

    private sealed class Letters
    {
        public List<Letter?>? letters = null;
    }

    private sealed class Letter
    {
        public int log_id = 0;
        public string? title = null;
        public string? body = null;
        public string? deep_link = null;
    }
}
