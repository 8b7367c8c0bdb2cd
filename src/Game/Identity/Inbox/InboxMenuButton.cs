/*
 * Ties the inbox to a home screen button and to the queue of greetings. Refresh fetches the list;
 * its callback redraws the badge, which counts in the cached list, and hands unread replies to
 * OpenNewReplies. Both panels opened here get Refresh as their closing callback, so closing one
 * fetches again.
 */
namespace Velmora.Game.Identity.Inbox;

/// <summary>The round button on the home screen that opens the news. New answers of the support team open by themselves.</summary>
public static class InboxMenuButton
{
    public static RoundMenuButton Widget { get; } = new(nameof(InboxMenuButton))
    {
        Color = new(0.28f, 0.45f, 0.8f),
        Icon = "icon_news",
        CaptionKey = "InboxBtnLabel",
        Screen = "inbox",
        Open = () => InboxPanel.ShowItems([.. Items(InboxClient.Cached, "news")], Localiz.G("InboxNews"), Localiz.G(InboxClient.Cached is null ? "InboxFailed" : "InboxEmpty"), Refresh),
        Waiting = () => Items(InboxClient.Cached, "news").Count(item => !item.is_read),
        Refreshing = Refresh,
    };

    private static void Refresh() => CoroutineRunner.StartRoutine(InboxClient.Fetch(answer =>
    {
        Widget.RefreshBadge();
        OpenNewReplies([.. Items(answer, "reply").Where(item => !item.is_read)]);
    }));

    private static void OpenNewReplies(InboxItem[] replies)
    {
        if (ThisPlayer.Now.HasSeenReplies || replies.Length == 0) return;
        // Set before the panel opens, because closing it runs Refresh and leads here again,
        // perhaps with replies still unread.
        ThisPlayer.Now.HasSeenReplies = true;
        Greetings.Add(Greeting.SupportReply, () => InboxPanel.ShowItems(replies, Localiz.G("InboxSupportReplied"), "", Refresh));
    }

    /// <summary>
    /// A null answer gives no items, and null entries in the list are skipped.
    /// </summary>
    private static IEnumerable<InboxItem> Items(InboxResponse? answer, string kind) => (answer?.items ?? []).Where(item => item?.kind == kind);
}
