using System.Text.RegularExpressions;
using Velmora.Engine.Web;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web;

/// <summary>
/// A web page between the menu's bars: the chat with characters, the web store, or any page of the sections above the shelves.
/// One is open at a time.
/// </summary>
public sealed partial class AIChatWebView : Component, IBackTarget
{
    private readonly WebView _web = new()
    {
        Hook = new Regex(ChatHookPattern, RegexOptions.IgnoreCase),
        Color = Palette.Night,
    };
    private readonly bool _isAiChat;
    private readonly WebPageCover _cover;
    private readonly SceneObject _sheet;

    /// <summary>Of the page that is shown or on its way; decides whether the page may command the game.</summary>
    private string _address = "";

    /// <summary>Where in that page the player is, as in "#harbor/Ida".</summary>
    private string _place = "";

    /// <summary>Gives a page of the sections its token when it opens: its address may be as old as the list that it stands in.</summary>
    private GameLogin? _login;

    private bool _closing;

    private AIChatWebView(bool isAiChat = false)
    {
        _isAiChat = isAiChat;
        _cover = new WebPageCover(TryAgain);
        _sheet = BuildSheet();
    }

    /// <summary>The open page, if any.</summary>
    public static AIChatWebView? CurrentInstance { get; private set; }

    /// <summary>What a push message wants to show. The next page takes it along.</summary>
    public static string? PendingDeepLink { get; set; }

    /// <summary>From where the next chat is opened, for the reports.</summary>
    public static string? NextOpenSource { get; set; }

    /// <summary>The page has been closed and is gone.</summary>
    public Signal OnChatClosed { get; } = new();

    /// <summary>Only the game's own websites may command the game, and hear anything of it.</summary>
    private bool IsOurPage => Settings.IsOurPage(_address);

    /// <summary>False on a machine without a browser that can draw pages for the game.</summary>
    public static bool IsAvailable() => WebView.IsAvailable;

    /// <summary>Opens a page. Where the game can't show it, the player's own browser does.</summary>
    /// <param name="parent">Null for a sheet over everything.</param>
    /// <param name="login">For a page that has to know its player.</param>
    public static void OpenEmbeddedUrl(SceneObject? parent, string? url, GameLogin? login = null)
    {
        if (string.IsNullOrEmpty(url)) return;
        var view = Open(parent, new AIChatWebView { _login = login });
        if (ChatRouting.WorldSectionsRoute(out var sections) && url.StartsWith(sections, StringComparison.OrdinalIgnoreCase))
        {
            ResolveRoute();
            view.StartRoutine(view.StartBalanceSession(GetPlayerId()));
        }

        view.LogInAndShow(url);
    }

    public static void CloseCurrentChat()
    {
        if (CurrentInstance.IsAlive()) CurrentInstance.HideChat();
    }

    /// <summary>The back key: the page before this one, or out of the page.</summary>
    public void GoBack()
    {
        if (_web.CanGoBack) _web.Back();
        else HideChat();
    }

    /// <summary>The other page has been opened over this one, not under it.</summary>
    public bool IsCoveredBy(Page? other) => other is not null && Owner.Parent?.Children.SkipWhile(item => item != Owner).Contains(other.Owner) == true;

    /// <summary>Closes the page.</summary>
    public void HideChat() => Close(next: null);

    protected override void OnDestroyed()
    {
        if (CurrentInstance == this) CurrentInstance = null;
        if (_closing) return;
        // It has ended with the screen it lay on. What was bought has to arrive all the same.
        _closing = true;
        ReportClosedLoad();
        OnChatClosed.Raise();
    }

    private static AIChatWebView Open(SceneObject? parent, AIChatWebView view, string name = nameof(AIChatWebView))
    {
        if (CurrentInstance.IsAlive()) CurrentInstance.Close(next: view);
        CurrentInstance = view;
        var item = new SceneObject(name, Place.Stretch()) { view, view._sheet };
        (parent.IsAlive() ? parent : PrefabFactory.parentPopUp).Add(item);

        if (UIManager.IsExist) UIManager.Instance!.UpdateBackButton();
        return view;
    }

    /// <param name="next">What takes its place.</param>
    private void Close(AIChatWebView? next)
    {
        if (_closing) return;
        Log.Info("[AIChatWebView] Closing chat");
        ReportClosedLoad();
        _closing = true;
        if (_isStore) VipServerSync.ForceRefresh(_awaitingExternalPayment);
        _sheet.Destroy();
        _balanceLoop?.Stop();
        Leave(next);
        if (_purse.Token.Length == 0) Finish();
        else StartRoutine(EndBalanceSessionAndDestroy());
    }

    /// <summary>For the player the page is gone, and unless another chat follows, its tab has nothing to show.</summary>
    private void Leave(AIChatWebView? next)
    {
        if (CurrentInstance == this) CurrentInstance = null;
        if (UIManager.IsExist) UIManager.Instance!.UpdateBackButton();
        if (_isAiChat && next is not { _isAiChat: true } && TriggerMediator.ActiveTabName == "chat") TriggerMediator.Instance!.OnHomeButtonClicked();
    }

    private void Finish()
    {
        OnChatClosed.Raise();
        Owner.Destroy();
    }

    private void LogInAndShow(string url)
    {
        _cover.Wait();
        if (_login is null) ShowPage(url);
        else StartRoutine(_login.Ensure(token => ShowPage(With(url, "game_token", token))));
    }

    private void ShowPage(string url)
    {
        if (_closing) return;
        var source = TakeSource();
        if (!string.IsNullOrEmpty(PendingDeepLink))
        {
            url = With(url, "dl", PendingDeepLink);
            PendingDeepLink = null;
            Log.Info("[AIChatWebView] Applied deep_link to chat URL");
        }

        if (!IsAvailable())
        {
            ShowOutside(url);
            return;
        }

        if (source.Length > 0) url = With(url, "vm_src", source);
        BeginPageLoadTiming(url, source);
        _address = url;
        _cover.Wait();
        _web.Open(url + _place);
        Log.Info($"[AIChatWebView] Opening chat: {WebView.HostAndPath(url)}");
    }

    private void ShowOutside(string url)
    {
        HideChat();
        if (_isStore) VipServerSync.ExternalStoreOpened();
        OpenOutside(url);
    }

    /// <summary>How the player has come to the chat; empty for any other page.</summary>
    private string TakeSource()
    {
        if (!_isAiChat) return "";
        var source = string.IsNullOrEmpty(NextOpenSource) ? "tab" : NextOpenSource;
        NextOpenSource = null;
        return string.IsNullOrEmpty(PendingDeepLink) ? source : "push";
    }

    /// <summary>The address with a value in place of any earlier one; null takes it out.</summary>
    private static string With(string url, string name, string? value)
    {
        url = Regex.Replace(url, $"(?<=[?&]){name}=[^&#]*&?", "").TrimEnd('?', '&');
        return value is null ? url : $"{url}{(url.Contains('?') ? '&' : '?')}{name}={Uri.EscapeDataString(value)}";
    }
}
