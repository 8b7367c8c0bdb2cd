namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    /// <summary>Enters the finished chapter into the player's records.</summary>
    private ReadingProgress KeepRecord(BookLoadData book, int[] chapters)
    {
        var stats = SLS.Data.Stats;
        book.SuppressCatchUpRedirect = false;
        chapters[1] = Math.Max(chapters[1], _justFinishedChapterN);
        FtueFunnel.Step("first_chapter_complete", BookName);

        var baseId = BookSlots.BaseId(book.ID);
        _isChapterReadBefore = stats.ReadingTrakerList.Exists(entry => entry.BookID == baseId && entry.Chapter == _justFinishedChapterN);
        stats.ReadingTrakerList.Add((baseId, _justFinishedChapterN, GlobalTime.CurrentLocalDateTime));

        if (_config!.isEndBook) _config.bookController?.FinishBook();
        // Whoever reads an early chapter again can go on from there, however far they have been before.
        else book.readingProgress = _justFinishedChapterN < BookInfo.GetAvailableChapters(BookName) ? ReadingProgress.Pause : ReadingProgress.LastAvailableChapter;

        (stats.JoinUsData ??= new JoinUsData()).TimesFinishedChapters.Add(GlobalTime.CurrentLocalDateTime);
        SLS.Save();
        return book.readingProgress;
    }

    /// <summary>Lets the other parts of the game know what was read. None of them may keep the player from the reward.</summary>
    private void TellOthers()
    {
        Guard.Run("[FreeStoryDaily] completion", () =>
        {
            var isFree = FreeStoryDailyHandler.IsFreeChapter(BookName, _justFinishedChapterN);
            var granted = _justFinishedChapterN;
            if (!isFree && !(FreeStoryDailyHandler.TryGetTodaysGrantChapter(BookName, out granted) && _justFinishedChapterN >= granted)) return;
            FreeStoryDailyHandler.MarkCompleted(BookName, granted, heartsSkipped: 0, ticketsSkipped: 0);
        });
        Guard.Run("[BattlePass] finished chapter", BattlePassManager.TrackDateCompleted);

        if (_config!.isEndBook)
        {
            SLS.Data.Stats.TotalStoriesCount++;
            AnalyticsC.FinishStory(BookName);
        }

        OfferController.TryActivateOffer(_config.isEndBook ? TriggerEvent.BookComplete : TriggerEvent.ChapterComplete);
    }
}
