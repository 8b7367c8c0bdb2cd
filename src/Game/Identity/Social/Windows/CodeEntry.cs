/*
 * Lets a player type another player's code and sends it to the referral server. Send moves from
 * the typing state to waiting, with the wheel shown and the button hidden; then Refuse brings the
 * button back with a reason, or Take hides the whole entry and tells the owner. The window that
 * holds it adds Whole to its parts and can ask IsSettled whether typed text still waits to be
 * sent.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Where the code of another player is typed, sent, and answered.</summary>
internal sealed class CodeEntry
{
    private const int LongestCode = 24;

    private readonly Action<string, string, int> _onSuccess;
    private readonly TextField _field;
    private string _sent = "";
    private readonly SceneObject _error = SocialParts.Error("profile_empty_code");
    private readonly SceneObject _wheel = Social_UIElement_LoadingImage.Build().Hidden();
    private readonly SceneObject _loading = SocialParts.Line("social_weclome_ui_loading").Hidden();
    private readonly SceneObject _send;

    /// <param name="onSuccess">Gets the name and the picture's address of whose code it was, and 1 for a woman.</param>
    public CodeEntry(Action<string, string, int> onSuccess)
    {
        _onSuccess = onSuccess;
        _send = SocialParts.Button("social_submit", Send, isSide: true);
        var text = new Label { Style = Styles.Heading, MaxLines = 1 };
        var hint = new Label { Text = Localiz.G("profile_empty_code"), Style = Styles.Body with { Color = Palette.Sand }, MinSize = 24, MaxLines = 1 };
        _field = new TextField { Label = text, Placeholder = hint, MaxLength = LongestCode };
        // Codes go out in capitals: "ab12" becomes "AB12" in the field. The invariant culture
        // keeps the result the same whatever the phone's language.
        _field.Changed.Add(typed => _field.Text = typed.ToUpperInvariant());
        var code = new SceneObject("Code")
        {
            new LayoutElement { PreferredWidth = 680, PreferredHeight = 110 },
            Looks.Field(),
            _field,
            new SceneObject("Typed", Place.Stretch(32, 12, 32, 12)) { text },
            new SceneObject("Hint", Place.Stretch(32, 12, 32, 12)) { hint },
        };
        Whole = new SceneObject("CodeEntry")
        {
            new Column { Spacing = 28, Alignment = Alignment.Top },
            code, _error, _wheel, _loading, _send,
        };
    }

    public SceneObject Whole { get; }

    /// <summary>Nothing stands there that wasn't sent.</summary>
    public bool IsSettled => _field.Text.Length == 0 || _field.Text == _sent;

    public void Send()
    {
        // Remembered before the outcome is known, so a refused code counts as settled too, until
        // the player changes it.
        _sent = _field.Text;
        var server = Social_Module.Instance!.ServerApi;
        // Both cases are answered here at once, without the wheel; with nobody listening to
        // Requested, no answer would ever come.
        if (_sent.Length == 0) Refuse("profile_empty_code");
        else if (server.Requested is null) Refuse("social_codes_resting");
        else
        {
            // With the button hidden, it can't send a second request while the first is waiting.
            _error.Active = _send.Active = false;
            _wheel.Active = _loading.Active = true;
            server.SendRefferralEnter(_sent, Refuse, Take);
        }
    }

    /// <param name="reason">Key of the text that says what is wrong.</param>
    private void Refuse(string reason)
    {
        // An answer can come after the window has gone, and then there is nothing left to change.
        if (!Whole.IsAlive()) return;
        _wheel.Active = _loading.Active = false;
        _send.Active = true;
        _error.Say(Localiz.G(reason));
    }

    private void Take(string name, string photo, int gender)
    {
        // For a window that has gone, the owner isn't told of the success either.
        if (!Whole.IsAlive()) return;
        Whole.Active = false;
        _onSuccess(name, photo, gender);
    }
}
