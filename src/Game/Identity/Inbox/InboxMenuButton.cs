using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Inbox;

/// <summary>The round button on the home screen that opens the news. New answers of the support team open by themselves.</summary>
public static class InboxMenuButton
{
    private const string BTN_NAME = "InboxMenuButton";

    private static readonly Color Blue = new(0.28f, 0.45f, 0.8f);

    private static SceneObject? _go;
    private static SceneObject? _badge;
    private static Label? _badgeText;
    private static bool _autoShownThisSession;

    public static bool IsVisible => _go.IsAlive() && _go.Active;

    /// <summary>Builds the button, or brings it up to date.</summary>
    public static void ShowOrUpdate()
    {
        if (!_go.IsAlive()) Build();
        MenuWidgetGate.AfterBuild(BTN_NAME, _go);
        Refresh();
    }

    public static void SetVisible(bool visible)
    {
        var isVisible = MenuWidgetGate.Allow(BTN_NAME, visible);
        if (_go.IsAlive()) _go.Active = isVisible;
    }

    private static void Build()
    {
        if (World.FindPath(MainScene.WindowsPath) is not { } menu) return;
        _go = RoundMenuButton.Build(BTN_NAME, 252, Blue, "icon_news", Localiz.GF("InboxBtnLabel", "Новости"), OnTap);
        _badge = RoundMenuButton.AddBadge(_go, 46, 48, 50);
        _badgeText = new Label { Style = Styles.Small with { Size = 22, Color = Color.White, Bold = true } };
        _badge.Add(new SceneObject("BadgeText", Place.Stretch()) { _badgeText });
        menu.Add(_go);
    }

    private static void Refresh() => CoroutineRunner.StartRoutine(InboxClient.Fetch(answer =>
    {
        ShowCount(Unread(answer, "news").Length);
        OpenNewReplies(Unread(answer, "reply"));
    }));

    private static void ShowCount(int count)
    {
        if (!_badge.IsAlive()) return;
        _badge.Active = count > 0;
        _badgeText!.Text = count < 100 ? count.ToString(CultureInfo.InvariantCulture) : "99+";
    }

    private static void OpenNewReplies(InboxItem[] replies)
    {
        if (_autoShownThisSession || replies.Length == 0) return;
        _autoShownThisSession = true;
        InboxPanel.ShowItems(replies, Localiz.GF("InboxSupportReplied", "Служба поддержки ответила"), "", Refresh);
    }

    private static void OnTap()
    {
        TriggerMediator.TrackScreenOpen("inbox", "widget");
        InboxPanel.ShowItems(
            [.. (InboxClient.Cached?.items ?? []).Where(item => item.kind == "news")],
            Localiz.GF("InboxNews", "Новости"),
            Localiz.GF("InboxEmpty", "Пока нет новостей."),
            Refresh);
    }

    private static InboxItem[] Unread(InboxResponse? answer, string kind) => [.. (answer?.items ?? []).Where(item => item.kind == kind && !item.is_read)];
}
