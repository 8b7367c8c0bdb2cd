namespace Velmora.Game.Story.News;

/// <summary>
/// Who hears of what happens while the player reads, in this order. A feature that wants to know has its line here; the reader
/// knows nothing of it. <c>On&lt;ReadingEvent&gt;</c> hears everything.
/// </summary>
public static class ReadingNews
{
    private static readonly Delegate[] Listeners =
    [
        On<CardFound>(found => Identity.Server.ServerManager.Instance?.SetStatistics(found.Book, chapter: 0, book: 0, date: 0, card: 1)),
        On<ChapterFinished>(Identity.Server.ServerManager.TellOfBook),
        On<ChapterFinished>(_ => Social_Module.Instance?.OnPassChapter(SLS.Data.Stats.TotalChaptersCount)),
        On<ChapterFinished>(FreeStoryDailyHandler.Complete),
        On<ChapterFinished>(_ => BattlePassManager.TrackDateCompleted()),
        On<ChapterFinished>(OfferController.ConsiderAfter),
        On<ChapterFinished>(AntiBouncePopup.LookAhead),
        On<OpeningFailed>(failed => FreeStoryDailyHandler.CancelActiveGrantIfMatches(failed.Book, failed.Stage)),
        On<BookBegun>(FreeStoryDailyHandler.Begin),
        On<BookBegun>(AntiBouncePopup.Forget),
        On<BookLeft>(AntiBouncePopup.Consider),
        On<BookLeft>(AfterReading),
    ];

    /// <summary>A listener that fails is logged, and keeps neither the others from hearing nor the reader from reading on.</summary>
    public static void Tell<T>(T news) where T : ReadingEvent
    {
        foreach (var listener in Listeners.OfType<Action<T>>())
            Guard.Run($"[ReadingNews] {typeof(T).Name}", () => listener(news));
    }

    private static void AfterReading(BookLeft left)
    {
        if (!left.StaysInMenu) return;
        Greetings.Add(Greeting.Goal, VezHubRewards.DeliverPendingSafe);
        OfferController.ConsiderInMenu(TriggerEvent.MainMenu);
        Greetings.Add(Greeting.JoinUs, CommunityInvite.Consider);
    }

    private static Action<T> On<T>(Action<T> listener) where T : ReadingEvent => listener;
}
