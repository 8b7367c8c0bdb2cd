namespace Velmora.Game.Store.Prices;

/// <summary>What it costs today to open a chapter or to begin a book anew.</summary>
public static class StoryPrices
{
    private static (bool Hearts, bool Tickets) _lowered;

    /// <summary>Reading costs more or less than before: a subscription or an offer has begun or ended, or another chapter is free.</summary>
    public static Signal Changed { get; } = new();

    /// <summary>Tickets for any chapter; nothing for subscribers.</summary>
    public static int Chapter => ShopInfo.GetVIPSubscriptionState() ? 0 : Times(Values?.chapterCostInTickets, Factors?.TicketsFactor);

    /// <summary>Hearts for beginning a book anew.</summary>
    public static int RestartBook => Times(Values?.reStartReadingCostInHearts, Factors?.HeartsFactor);

    /// <summary>Hearts for reading a chapter from its beginning again.</summary>
    public static int RestartChapter => Times(Values?.reStartChapterCostInHearts, Factors?.HeartsFactor);

    /// <summary>Hearts for going straight to a chapter's end.</summary>
    public static int SkipChapter => Times(Values?.skipTheChapterCostInHearts, Factors?.HeartsFactor);

    /// <summary>What it costs to open a book in this way. Going on costs nothing, and neither does today's free chapter.</summary>
    public static int Of(string book, BookOpening opening) => opening.Way switch
    {
        OpeningWay.GoOn or OpeningWay.NothingNew => 0,
        OpeningWay.RestartBook => RestartBook,
        OpeningWay.RestartChapter => RestartChapter,
        _ => IsFreeToday(book, opening.Chapter) ? 0 : Chapter,
    };

    /// <summary>Called in each frame: an offer ends by itself.</summary>
    public static void FollowOffers()
    {
        var lowered = (FactorsSchedule.IsHeartAction, FactorsSchedule.IsTicketAction);
        if (lowered == _lowered) return;
        _lowered = lowered;
        Changed.Raise();
    }

    private static ValuesBox? Values => ServerManager.JsonData?.valuesBox;

    private static FactorsSchedule? Factors => ServerManager.JsonData?.FactorsSchedule;

    private static int Times(int? price, float? factor) => (int)MathF.Round((price ?? 0) * (factor ?? 1));

    private static bool IsFreeToday(string book, int chapter)
    {
        var isFree = false;
        Guard.Run("[StoryPrices] free chapter", () => isFree = FreeStoryDailyHandler.IsFreeChapter(book, chapter));
        return isFree;
    }
}
