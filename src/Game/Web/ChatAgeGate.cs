namespace Velmora.Game.Web;

/// <summary>Asks once whether the player is old enough for the chat.</summary>
public static class ChatAgeGate
{
    public const string PrefKey = "vm_chat_age_confirmed";

    public static bool IsConfirmed => SLS.Data is { ChatAgeConfirmed: true } || Preferences.GetInt(PrefKey) == 1;

    /// <param name="source">From where the chat was opened, for the reports.</param>
    /// <param name="onDeclined">Also when the question was closed without an answer.</param>
    public static void Run(Action onConfirmed, string source, Action onDeclined)
    {
        if (IsConfirmed)
        {
            onConfirmed();
            return;
        }

        var shownAt = Clock.RealTime;
        UIManager.CreateInfoPopUp(new InfoConfig(
            Localiz.G("chat_age_gate_text"),
            Localiz.G("chat_age_gate_title"),
            [new(Agree, Localiz.G("chat_age_gate_yes")), new(() => Decline("declined"), Localiz.G("chat_age_gate_no"))])
        {
            actionToAdOnHide = () => Decline("dismissed"),
        });
        Report("shown");

        void Agree()
        {
            Confirm();
            Report("confirmed");
            onConfirmed();
        }

        void Decline(string result)
        {
            Report(result);
            Guard.Run("[ChatAgeGate] onDeclined", onDeclined);
        }

        void Report(string result) => ZIRerarerir.TrackEvent(
            "chat_age_gate",
            "chat",
            ("result", result),
            ("source", source),
            ("ms", result == "shown" ? 0 : (int)Math.Round((Clock.RealTime - shownAt) * 1000)));
    }

    /// <summary>Kept in the save and on the device, so that neither a new device nor cleared preferences ask again.</summary>
    public static void Confirm()
    {
        if (SLS.Data is { } data)
        {
            data.ChatAgeConfirmed = true;
            Guard.Run("[ChatAgeGate] save", () => SLS.Save());
        }

        Preferences.SetInt(PrefKey, 1);
    }
}
