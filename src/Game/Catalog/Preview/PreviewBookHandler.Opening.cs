namespace Velmora.Game.Catalog.Preview;

/// <summary>The buttons that open the book, and what they cost.</summary>
public sealed partial class PreviewBookHandler
{
    /// <summary>What the player can do with the book, the likeliest first. Looked up anew for every use: prices and the book's record change while the window is open.</summary>
    private IEnumerable<BookOpening> Openings
    {
        get
        {
            yield return BookOpening.Next(bookName);
            if (BookInfo.GetReadingProgress(bookName) == ReadingProgress.Pause) yield return BookOpening.Restart(bookName);
        }
    }

    private void InstallButtons()
    {
        buttonsParent.DestroyChildren();
        foreach (var opening in Openings)
        {
            if (ButtonTemplateHandler.CreateButton(buttonsParent) is not { } button) continue;
            button.SetValues(new ButtonTemplateConfig(() => Take(opening), Caption(opening), opening.Price, opening.Currency));
            if (opening.Way is OpeningWay.RestartBook or OpeningWay.NothingNew) button.StepBack();
        }
    }

    private static string Caption(BookOpening opening) => Localiz.G(opening.Way switch
    {
        OpeningWay.NewChapter when opening.Chapter > 1 => "NextChapter",
        OpeningWay.GoOn => "PreBookContinueButton",
        OpeningWay.RestartBook => "RestartBookButton",
        OpeningWay.NothingNew => "AllChaptersReadTitle",
        _ => "PreBookStartBook",
    });

    private void Take(BookOpening shown)
    {
        var opening = Openings.Concat(BookOpening.Rereads(bookName)).FirstOrDefault(opening => opening.Way == shown.Way && opening.Chapter == shown.Chapter);
        if (opening is null || opening.Price > shown.Price)
        {
            // Nobody gets or pays anything else than the button says: the player has to read it again first.
            Log.Warning($"[Preview] {bookName}: {shown} has become {opening}");
            UpdateReadingProgress();
            return;
        }

        PaidOpening.Open(bookName, opening, PurchaseSourceEnum.PreviewWindow);
    }

    private void Report(string name, params (string Key, object? Value)[] members) =>
        ZIRerarerir.TrackEvent(name, "engagement", [.. members, ("book_id", bookName)]);
}
