/*
 * Presents a date story before it is read: title, description, cover and a button whose caption
 * follows the reading progress. SetValues fills it from an AvailableBookInfo, while OnEnabled
 * makes the button close the pop-up. A tap therefore both brings up the waiting pop-up and hides
 * this one.
 */
namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>What a short story about a date is about, and how far it has been read.</summary>
public sealed class DatePreviewPopUp : BaseUnit
{
    public required Label title { get; init; }
    public required Label description { get; init; }
    public required Label btnText { get; init; }
    public required Picture img { get; init; }
    public required Button btn { get; init; }

    /// <param name="data">An <see cref="AvailableBookInfo"/>.</param>
    public override Page SetValues(object? data)
    {
        // The pattern rejects null as well, so wrong data throws before anything on the pop-up has
        // changed.
        if (data is not AvailableBookInfo(var book, var preview)) throw new ArgumentException("A date needs an AvailableBookInfo.");
        var texts = preview.GetDescriptions()?.Data;
        title.Text = Label.Escape(texts?.GetValueOrDefault("BookName") ?? "");
        description.Text = Label.Escape(texts?.GetValueOrDefault("BookDescription") ?? "");
        img.Sprite = preview.GetPreviewCover();
        img.Enabled = img.Sprite is not null;
        btn.Clicked.Add(() => UIMenuManager.Instance!.ToShowWaitPopUp(true));
        // Any progress other than finished or paused gets the start caption.
        btnText.Text = Localiz.G(BookInfo.GetReadingProgress(book.UniqueID) switch
        {
            ReadingProgress.Finished => "RestartBookButton",
            ReadingProgress.Pause => "PreBookContinueButton",
            _ => "PreBookStartBook",
        });
        return this;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        btn.Clicked.Add(Hide);
    }
}
