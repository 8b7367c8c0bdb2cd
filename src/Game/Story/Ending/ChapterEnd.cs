namespace Velmora.Game.Story.Ending;

/// <summary>A chapter that is over, as the page after it tells of it.</summary>
/// <param name="Chapter">Counted from 1.</param>
/// <param name="EndsBook">The story is over. Every chapter of a dating book is a story of its own.</param>
/// <param name="WasReadBefore">In whatever save slot.</param>
/// <param name="Reward">Hearts for the chapter.</param>
/// <param name="IsDoubled">The player has had them twice, as a subscriber.</param>
public sealed record ChapterEnd(string Book, int Chapter, bool EndsBook, bool WasReadBefore, int Reward, bool IsDoubled)
{
    /// <summary>
    /// Enters the end of the chapter into the save, gives its reward, and tells whoever wants to know. Null, with a line in the log,
    /// for a book that can't have been read.
    /// </summary>
    public static ChapterEnd? Reach(EndChapterConfig end)
    {
        var book = end.bookID;
        var record = BookInfo.GetBookLoadData(book);
        if (ServerBookData.GetBook(book) is null || SLS.Data?.Books?.Contains(record) != true || record.StartedAndFinishedChapters is not { Length: > 1 } chapters)
        {
            Log.Error($"[ChapterEnd] {book} is not in the index or has no record; its end counts for nothing.");
            return null;
        }

        var chapter = end.bookController is { } open ? Math.Max(1, open.GetCurrentChapterN()) : chapters[0];
        var endsBook = end.isEndBook || BookInfo.IsDate(book);
        record.SuppressCatchUpRedirect = false;
        chapters[1] = Math.Max(chapters[1], chapter);
        if (endsBook) end.bookController?.FinishBook();
        else
        {
            // Whoever reads an early chapter again can go on from there, however far they have been before.
            record.readingProgress = chapter < BookInfo.GetAvailableChapters(book) ? ReadingProgress.Pause : ReadingProgress.LastAvailableChapter;
            if (chapter == chapters[1]) record.HasEndedEarly = null;
        }

        var wasReadBefore = Count(book, chapter);

        end.bookController?.FinishCurrentChapter();
        if (endsBook)
        {
            SLS.Data.Stats.TotalStoriesCount++;
            AnalyticsC.FinishStory(book);
        }

        ReadingNews.Tell(new ChapterFinished(book, chapter, !wasReadBefore, endsBook));

        var (reward, isDoubled) = Give(wasReadBefore);
        return new ChapterEnd(book, chapter, endsBook, wasReadBefore, reward, isDoubled);
    }

    /// <summary>Keeps the player's statistics. Returns whether the chapter was read before.</summary>
    private static bool Count(string book, int chapter)
    {
        var (stats, id, now) = (SLS.Data.Stats, BookSlots.BaseId(book), GlobalTime.CurrentLocalDateTime);
        var wasReadBefore = stats.ReadingTrakerList.Exists(entry => entry.BookID == id && entry.Chapter == chapter);
        stats.ReadingTrakerList.Add((id, chapter, now));
        (stats.JoinUsData ??= new JoinUsData()).TimesFinishedChapters.Add(now);
        FtueFunnel.Step("first_chapter_complete", book);
        return wasReadBefore;
    }

    /// <summary>Subscribers have more hearts for a chapter, and twice as many the first time.</summary>
    private static (int Reward, bool IsDoubled) Give(bool wasReadBefore)
    {
        var (values, isVip) = (ServerManager.JsonData?.valuesBox, ShopInfo.GetVIPSubscriptionState());
        var reward = (values?.endChapterBonusInHearts ?? 0) * (isVip ? Math.Max(1, values?.vipHeartsX ?? 1) : 1);
        var isDoubled = isVip && !wasReadBefore;
        if (isDoubled) StoreHandler.UseCurrencies(EShopSection.Hearts, reward, "vip_double");
        StoreHandler.UseCurrencies(EShopSection.Hearts, reward, "chapter_reward");
        return (reward, isDoubled);
    }
}
