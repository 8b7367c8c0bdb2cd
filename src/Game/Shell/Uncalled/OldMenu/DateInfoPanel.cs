/*
 * Turns a book into one story card: texts, plates, background, cover and the sign for reading
 * progress, with a tap that opens the book's preview. SetData does it all and calls Dress for the
 * pictures that depend on the story's id. It can run again on the same card, since it overwrites
 * each value and replaces the tap handler.
 */
namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>One of the short stories about a date, on the older menu's home page.</summary>
public sealed class DateInfoPanel : Component
{
    private const string Pictures = "VelmoraSprites/Dates/";

    /// <summary>The story's own place, when there is a picture of it.</summary>
    public required Picture bg { get; init; }

    public required Picture titleBG { get; init; }
    public required Picture descriptionBG { get; init; }
    public required Label title { get; init; }
    public required Label description { get; init; }
    public required Picture girl { get; init; }
    public required Picture progress { get; init; }

    public void SetData(ServerBookData book)
    {
        title.Text = Label.Escape((book.SharedStringJson?.Data.GetValueOrDefault("BookName")).safe());
        description.Text = Label.Escape((book.SharedStringJson?.Data.GetValueOrDefault("BookDescription")).safe());
        Dress(book.UniqueID);
        girl.Sprite = book.BookPreviewInfo.GetPreviewCover();
        progress.Sprite = CoverBookHandler.SignOf(BookInfo.GetReadingProgress(book.UniqueID));
        (girl.Enabled, progress.Enabled) = (girl.Sprite is not null, progress.Sprite is not null);

        var tapped = Owner.Need<OnClickButtonAnimation>().OnEndAnimation;
        // Without this, a second SetData would leave the earlier book's handler in place and one
        // tap would open two previews.
        tapped.Clear();
        tapped.Add(() => UIMenuManager.Instance!.CreatePopUp(UIUnitsNames.BookPreview, book.UniqueID));
    }

    /// <summary>The first of the stories has colours of its own.</summary>
    private void Dress(string story)
    {
        var look = story == Settings.DateStories.FirstOrDefault() ? 1 : 0;
        titleBG.Sprite = Resources.LoadSprite($"{Pictures}title_{look}");
        descriptionBG.Sprite = Resources.LoadSprite($"{Pictures}description_{look}");
        // The name must contain both the story's id, in the same case, and a "2". With no such
        // picture the sprite is null and the background is switched off.
        bg.Sprite = Resources.LoadSprites(Pictures).FirstOrDefault(picture => picture.Name.Contains(story, StringComparison.Ordinal) && picture.Name.Contains('2'));
        bg.Enabled = bg.Sprite is not null;
    }
}
