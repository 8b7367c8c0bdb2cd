namespace Velmora.Game.Store.Prices;

/// <summary>
/// Opens books for a price, which is taken when the book has opened: nobody pays for one that stayed closed, nor twice for one that is
/// open. No place in a story is lost by it without a question, unless the button has said so itself.
/// </summary>
public static class PaidOpening
{
    /// <param name="opening">As the player has seen it. Nobody pays more than that; a present has no price.</param>
    /// <param name="from">Where the player is, should the balance be too small.</param>
    /// <param name="onResult">Told whether the book is open. Not told of a player who thinks better of it when asked.</param>
    public static void Open(string book, BookOpening opening, PurchaseSourceEnum from, Action<bool>? onResult = null)
    {
        if (SLS.ResourcesR3.GetCurrencyAmount(opening.Currency) < opening.Price)
        {
            StoreHandler.CreateStorePopUp(opening.Currency, from, opening.Price);
            onResult?.Invoke(false);
        }
        else if (opening.Way is OpeningWay.RestartBook or OpeningWay.StartOver) Ask(Localiz.G("RestartBookQuestion"), Localiz.G("RestartBookButton"));
        else if (opening.Way == OpeningWay.Reread && QuestionBefore(opening.Chapter, BookOpening.Next(book)) is { } question)
            Ask(question, Localiz.G("PreBookRereadTitle"));
        else Enter(opening);

        // The present playthrough can stay as it is where there is room for another.
        void Ask(string question, string title) => UIManager.CreateInfoPopUp(new InfoConfig(question, title,
        [
            new ButtonTemplateConfig(() => { }, Localiz.G("AskWindowNoButton")),
            .. BookSlots.FindFree(book) is { } slot && opening.Way != OpeningWay.RestartBook ? [Button("OpenInNewSlotButton", opening with { NewSlot = slot })] : Array.Empty<ButtonTemplateConfig>(),
            Button("AskWindowYesButton", opening),
        ]));

        ButtonTemplateConfig Button(string caption, BookOpening way) => new(() => Enter(way), Localiz.G(caption), way.Price, way.Currency);

        void Enter(BookOpening way)
        {
            if (way.Way == OpeningWay.Reread) ZIRerarerir.TrackEvent("reread_chapter_open", "engagement", ("chapter", way.Chapter), ("cost", way.Price), ("book_id", book));
            UIManager.Instance?.OpenBook(book, way, opened =>
            {
                // It may have become cheaper while it was loaded.
                var price = Math.Min(way.Price, StoryPrices.Of(book, way));
                if (opened && price > 0) StoreHandler.UseCurrencies(way.Currency, -price);
                onResult?.Invoke(opened);
            });
        }
    }

    /// <summary>What a reader has to know before a chapter is read again; null when nothing else waits to be read.</summary>
    private static string? QuestionBefore(int reread, BookOpening next) => next.Way switch
    {
        OpeningWay.GoOn => Localiz.G("LeaveChapterQuestion", next.Chapter, reread),
        OpeningWay.NewChapter when next.Chapter != reread => Localiz.G("DelayChapterQuestion", next.Chapter, reread),
        _ => null,
    };
}
