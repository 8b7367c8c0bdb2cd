/*
 * Enters a finished chapter into the player's stats and the book's progress, then announces it.
 * KeepRecord sets _isChapterReadBefore, which TellOthers passes on inverted, so KeepRecord has to
 * run first.
 */
namespace Velmora.Game.Story.Ending;

public sealed partial class EndChapterHandler
{
    /// <summary>Enters the finished chapter into the player's records.</summary>
    private ReadingProgress KeepRecord(BookLoadData book, int[] chapters)
    {
        var stats = SLS.Data.Stats;
        book.SuppressCatchUpRedirect = false;
        // Reading again doesn't lower the mark: with 12 stored, finishing chapter 3 leaves 12.
        chapters[1] = Math.Max(chapters[1], _justFinishedChapterN);
        FtueFunnel.Step("first_chapter_complete", BookName);

        var baseId = BookSlots.BaseId(book.ID);
        // Looked up before the entry below is added, or each chapter would count as read before.
        _isChapterReadBefore = stats.ReadingTrakerList.Exists(entry => entry.BookID == baseId && entry.Chapter == _justFinishedChapterN);
        stats.ReadingTrakerList.Add((baseId, _justFinishedChapterN, GlobalTime.CurrentLocalDateTime));

        // With 10 available chapters, finishing 9 gives Pause and finishing 10 gives
        // LastAvailableChapter; at the book's end this method sets no progress itself.
        if (_config!.isEndBook) _config.bookController?.FinishBook();
        // Whoever reads an early chapter again can go on from there, however far they have been before.
        else book.readingProgress = _justFinishedChapterN < BookInfo.GetAvailableChapters(BookName) ? ReadingProgress.Pause : ReadingProgress.LastAvailableChapter;

        (stats.JoinUsData ??= new JoinUsData()).TimesFinishedChapters.Add(GlobalTime.CurrentLocalDateTime);
        SLS.Save();
        return book.readingProgress;
    }

    private void TellOthers()
    {
        if (_config!.isEndBook)
        {
            SLS.Data.Stats.TotalStoriesCount++;
            AnalyticsC.FinishStory(BookName);
        }

        ReadingNews.Tell(new ChapterFinished(BookName, _justFinishedChapterN, !_isChapterReadBefore, _config.isEndBook));
    }
}
