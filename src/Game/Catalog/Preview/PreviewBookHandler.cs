using System.Collections;

namespace Velmora.Game.Catalog.Preview;

/// <summary>
/// What the player sees of a book before opening it, and the buttons that open it for a price. Stays below the reading screen
/// while the book is read. Several can lie over each other, one for each book.
/// </summary>
public sealed partial class PreviewBookHandler : BaseUnit
{
    /// <summary>On wider screens the logo would cover the picture.</summary>
    private const float WideScreen = 0.7f;

    public required Picture coverImage { get; init; }
    public required Picture coverLogoImage { get; init; }
    public required Toggle arrowToggle { get; init; }
    public required Picture upArrow { get; init; }
    public required Picture downArrow { get; init; }
    public required Label bookNameTMP { get; init; }
    public required Label authorTMP { get; init; }
    public required Label tagsTMP { get; init; }
    public required Label chaptersTMP { get; init; }
    public required Label descriptionTMP { get; init; }

    /// <summary>Holds all texts and rows, one below the other.</summary>
    public required SceneObject descriptionParent { get; init; }

    public required SceneObject similarBooksParent { get; init; }
    public required SceneObject buttonsParent { get; init; }

    /// <summary>The book that the window is about.</summary>
    public string bookName { get; private set; } = "";

    private FoldingSheet Sheet => Owner.GetBelow<FoldingSheet>()!;

    /// <param name="data">The book's id.</param>
    public override Page SetValues(object? data)
    {
        bookName = data as string ?? throw new ArgumentException("A preview needs the id of a book.");
        StartRoutine(Describe());
        SoundC.Play(GameSoundE.M_OpenPreBookWindowClick);
        FavoriteBooks.AttachHeart(bookNameTMP.Owner.Parent, bookName);
        UpdateReadingProgress();
        if (bookName == "ZRK_1") BannerZRK.CreateBannerZRK(Owner)?.SetValues(null).Show();
        return this;
    }

    /// <summary>Shows how far the book has been read by now, and what that makes possible.</summary>
    public void UpdateReadingProgress()
    {
        chaptersTMP.Text = Localiz.G("ReadingProgress").Replace("{0}", BookInfo.GetCurrentChapterAndTotal(bookName));
        InstallButtons();
        // Whatever is wrong with other playthroughs, this one can be read.
        Guard.Run("[Preview] rows failed", InstallRows);
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        arrowToggle.Changed.Add(SwitchUpDown);
        Sheet.Folded.Add(similarBooksParent.DestroyChildren);
        ShowArrow();
        Owner.Add(new Listener(StoryPrices.Changed, UpdateReadingProgress));
        PreHideAction.Add(_ => LeaveEmptySlot());
    }

    /// <summary>Unfolds or folds the description and the books like this one.</summary>
    private void SwitchUpDown(bool unfold)
    {
        Sheet.IsUnfolded = unfold;
        ShowArrow();
        if (unfold && similarBooksParent.Children.Count == 0) ShowSimilarBooks();
    }

    /// <summary>Says what the book is about, and once more when its preview has only now been loaded.</summary>
    private IEnumerator Describe()
    {
        if (ServerBookData.GetBook(bookName)?.BookPreviewInfo is { PreviewBundle: null } preview)
        {
            BundlesController.Instance?.BM.RequestPreviewPriority(bookName);
            Write();
            while (preview.PreviewBundle is null) yield return null;
        }

        Write();
    }

    private void Write()
    {
        FitCoverImage.FitCoverBook(coverImage, bookName);
        coverLogoImage.Sprite = BookInfo.GetCoverLogoSprite(bookName);
        coverLogoImage.Owner.Active = coverLogoImage.Sprite is not null && Screen.Aspect < WideScreen;
        bookNameTMP.Text = Label.Escape(BookInfo.GetLocalizedBookName(bookName));
        Write(authorTMP, BookInfo.GetAuthor(bookName) is { Length: > 0 } author ? Localiz.G("story_author", author) : "");
        Write(tagsTMP, string.Join("  ·  ", BookInfo.GetTagNames(bookName)));
        Write(descriptionTMP, BookInfo.GetLocalizedBookDescription(bookName));
    }

    private void ShowArrow() => (upArrow.Enabled, downArrow.Enabled) = (!arrowToggle.IsOn, arrowToggle.IsOn);

    private void ShowSimilarBooks()
    {
        if (BookInfo.GetSimilarBooks(bookName) is { Count: > 0 } books)
            BookModulesHandler.InstallAModule(similarBooksParent, new ServerGenreData { ID = "Similar", Books = books });
    }

    /// <summary>An empty text takes no room.</summary>
    private static void Write(Label label, string text)
    {
        label.Owner.Active = text.Length > 0;
        label.Text = Label.Escape(text);
    }
}
