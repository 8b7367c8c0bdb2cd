/*
 * Fills a story's panel from a book's server data and lets a tap open that book's preview, by its
 * id.
 */
using Velmora.Game.Shell.OldMenu;

namespace Velmora.Game.Catalog.Preview;

/// <summary>One of the short stories about a date, on the older menu's home page.</summary>
public sealed class DateInfoPanel : Component
{
    public required Label title { get; init; }
    public required Label description { get; init; }
    public required Picture girl { get; init; }
    public required Picture progress { get; init; }

    public void SetData(ServerBookData book)
    {
        // Missing texts, or a missing key, leave the label empty.
        title.Text = Label.Escape(book.SharedStringJson?.Data.GetValueOrDefault("BookName") ?? "");
        description.Text = Label.Escape(book.SharedStringJson?.Data.GetValueOrDefault("BookDescription") ?? "");
        girl.Sprite = book.BookPreviewInfo.GetPreviewCover();
        // Either sprite can be null; the picture is then switched off.
        progress.Sprite = CoverBookHandler.SignOf(BookInfo.GetReadingProgress(book.UniqueID));
        (girl.Enabled, progress.Enabled) = (girl.Sprite is not null, progress.Sprite is not null);

        var tapped = Owner.Need<OnClickButtonAnimation>().OnEndAnimation;
        // A panel given another book would otherwise still open the earlier one too.
        tapped.Clear();
        tapped.Add(() => UIMenuManager.Instance!.CreatePopUp(UIUnitsNames.BookPreview, book.UniqueID));
    }
}
