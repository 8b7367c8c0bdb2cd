namespace Velmora.Game.Catalog.Preview;

/// <summary>The buttons that open the book, and what they cost.</summary>
public sealed partial class PreviewBookHandler
{
    /// <summary>Looked up anew for every use: prices and the book's record change while the window is open.</summary>
    private IEnumerable<BookAction> Actions =>
        BookAction.For(BookInfo.GetBookLoadData(bookName), BookInfo.GetAvailableChapters(bookName), PriceOf, StoryPrices.RestartBook);

    private IEnumerable<BookAction> Rereads =>
        BookAction.Rereads(BookInfo.GetBookLoadData(bookName), BookInfo.GetAvailableChapters(bookName), PriceOf);

    private int PriceOf(int chapter) => StoryPrices.ChapterOf(bookName, chapter);

    private void InstallButtons()
    {
        buttonsParent.DestroyChildren();
        foreach (var action in Actions)
        {
            if (ButtonTemplateHandler.CreateButton(buttonsParent) is not { } button) continue;
            button.SetValues(new ButtonTemplateConfig(() => Take(action), Caption(action.Kind), action.Price, action.Currency));
            if (action.Kind is BookActionKind.Restart or BookActionKind.AwaitChapters) button.StepBack();
        }
    }

    private static string Caption(BookActionKind kind) => Localiz.G(kind switch
    {
        BookActionKind.NextChapter => "NextChapter",
        BookActionKind.Continue => "PreBookContinueButton",
        BookActionKind.Restart => "RestartBookButton",
        BookActionKind.AwaitChapters => "AllChaptersReadTitle",
        _ => "PreBookStartBook",
    });

    private void Take(BookAction shown)
    {
        var action = Actions.Concat(Rereads).FirstOrDefault(action => action.Kind == shown.Kind && action.Chapter == shown.Chapter);
        if (action is null || action.Price > shown.Price)
        {
            // Nobody gets or pays anything else than the button says: the player has to read it again first.
            Log.Warning($"[Preview] {bookName}: {shown} has become {action}");
            UpdateReadingProgress();
            return;
        }

        if (SLS.ResourcesR3.GetCurrencyAmount(action.Currency) < action.Price)
        {
            StoreHandler.CreateStorePopUp(action.Currency, PurchaseSourceEnum.PreviewWindow, action.Price);
            return;
        }

        if (action.Kind == BookActionKind.Restart) AskToRestart(action);
        else Open(action);
    }

    /// <summary>One tap beside "Continue" must not cost a whole playthrough.</summary>
    private void AskToRestart(BookAction action) => UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("RestartBookQuestion"), Caption(action.Kind),
    [
        new ButtonTemplateConfig(() => { }, Localiz.G("AskWindowNoButton")),
        new ButtonTemplateConfig(() => Open(action), Localiz.G("AskWindowYesButton"), action.Price, action.Currency),
    ]));

    private void Open(BookAction action)
    {
        var reread = action.Kind == BookActionKind.Reread ? action.Chapter : 0;
        if (reread > 0) Report("reread_chapter_open", ("chapter", reread), ("cost", action.Price));
        PaidOpening.Open(bookName, action.Currency, action.Price, SourceOf(action.Kind), action.Kind == BookActionKind.Restart, reread);
    }

    private static string SourceOf(BookActionKind kind) => kind switch
    {
        BookActionKind.Restart => "restart_story",
        BookActionKind.Reread => "reread_chapter",
        _ => "start_chapter",
    };

    private void Report(string name, params (string Key, object? Value)[] members) =>
        ZIRerarerir.TrackEvent(name, "engagement", [.. members, ("book_id", bookName)]);
}
