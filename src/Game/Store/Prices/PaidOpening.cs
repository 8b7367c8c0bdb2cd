namespace Velmora.Game.Store.Prices;

/// <summary>
/// Opens books for a price, which is taken when the book has opened: nobody pays for one that stayed closed, nor twice for one that is
/// open. No place in a story is lost by it without a question.
/// </summary>
public static class PaidOpening
{
    /// <param name="opening">As the player has seen it. Nobody pays more than that.</param>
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
        else if (opening.Way == OpeningWay.Reread && BookOpening.Next(book) is { Way: OpeningWay.GoOn, Chapter: var begun })
            Ask(Localiz.G("LeaveChapterQuestion", begun, opening.Chapter), Localiz.G("PreBookRereadChip", opening.Chapter));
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
}
