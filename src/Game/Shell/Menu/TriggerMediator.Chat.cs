namespace Velmora.Game.Shell.Menu;

/// <summary>The ways to the chat, whose tab leads to the gallery of bonus pictures where there is none.</summary>
public sealed partial class TriggerMediator
{
    public static string ChatTabIcon => AIChatWebView.IsAvailable() ? "tab_chat" : "tab_pictures";

    public void OnChatTabButton() => OpenChatTab("tab");

    public void OnBonusPicturesButtonClicked()
    {
        OnLastButtonPressed = OnBonusPicturesButtonClicked;
        if (!AIChatWebView.IsAvailable()) OpenBonusPictures();
        else if (!ChatAgeGate.IsConfirmed) ChatAgeGate.Run(OnBonusPicturesButtonClicked, "tab", ForgetSource);
        else if (!ShowPopupIfNeeded()) OpenChat();
    }

    /// <param name="via">From where the chat is opened, for the reports.</param>
    public static void OpenChatTab(string via)
    {
        if (Instance is not { } tabs) return;
        _nextVia = via;
        AIChatWebView.NextOpenSource = via;
        tabs.OnBonusPicturesButtonClicked();
    }

    /// <summary>Lets a new player begin at the chat.</summary>
    /// <param name="onNotOpened">There is no chat, or the player is too young for it.</param>
    public static void OpenChatTabFirstScreen(Action onNotOpened)
    {
        const string source = "ab_first";
        if (Instance is not { } tabs || !AIChatWebView.IsAvailable()) onNotOpened();
        else if (ChatAgeGate.IsConfirmed) Open();
        else ChatAgeGate.Run(Open, source, onNotOpened);

        void Open()
        {
            OnLastButtonPressed = tabs.OnBonusPicturesButtonClicked;
            _nextVia = source;
            AIChatWebView.NextOpenSource = source;
            tabs.OpenChat();
        }
    }

    private static void ForgetSource()
    {
        _nextVia = "";
        AIChatWebView.NextOpenSource = "";
    }

    private void OpenChat()
    {
        HideAllPagesAndActivate(_chat);
        AIChatWebView.CreateAndShow(Shell.createdPageParent);
    }

    private void OpenBonusPictures()
    {
        AIChatWebView.NextOpenSource = "";
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivate(_chat);
        BonusPictureHandler.CreateAndShow(Shell.createdPageParent);
    }
}
