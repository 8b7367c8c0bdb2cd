using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Shelves;

/// <summary>Beside the only story that is being read: which chapter comes, and what the last one promised of it.</summary>
internal sealed class PlaceInBook : Component
{
    private readonly string _book;
    private readonly Label _number = new() { Style = Styles.Small with { Color = Palette.Amber, Bold = true, Alignment = Alignment.Left } };
    private readonly Label _title = new() { Style = Styles.Heading with { Font = Styles.StoryFont, Alignment = Alignment.Left }, MaxLines = 2, MinSize = 28, Tags = false };
    private readonly Label _promise = new() { Style = Styles.Small with { Font = Styles.StoryFont, Size = 30, Alignment = Alignment.TopLeft }, MaxLines = 6, Ellipsis = true, Tags = false };
    private int _chapter;
    private string? _told;

    private PlaceInBook(string book) => _book = book;

    /// <param name="cover">The story's cover, which does the same when it is tapped.</param>
    public static SceneObject Build(string book, CoverBookHandler cover, float width)
    {
        var place = new PlaceInBook(book);
        var open = new Button();
        open.Clicked.Add(() => cover.Owner.Need<Button>().Click());
        return new SceneObject("PlaceInBook")
        {
            place,
            new LayoutElement { PreferredWidth = width, PreferredHeight = cover.Owner.Need<LayoutElement>().PreferredHeight },
            new Picture { Color = Color.Clear, TakesInput = true },
            open,
            new Column { Spacing = Spacing.Tight, Alignment = Alignment.Left, ExpandWidth = true, Padding = new Padding(Spacing.Tight, 0, 0, 0) },
            new SceneObject("Number") { place._number },
            new SceneObject("Title") { place._title },
            new SceneObject("Promise") { place._promise },
        };
    }

    /// <summary>The texts of a book come after its cover, and its reader may be a chapter further when the menu is back.</summary>
    protected override void OnUpdate()
    {
        // In each frame, so without the price.
        var next = BookOpening.Of(BookInfo.GetBookLoadData(_book), BookInfo.GetAvailableChapters(_book)).Chapter;
        var told = BookInfo.GetLocalizedChapterDescriptionForBook(_book, next);
        if (_chapter == next && _told == told) return;
        (_chapter, _told) = (next, told);
        _number.Text = Localiz.G("PreBookRereadChip", _chapter);
        // Not every book has a title for each chapter.
        _title.Text = told.Length > 0 ? BookInfo.DescribeChapter(_book, next).Title : BookInfo.GetLocalizedBookName(_book);
        _promise.Text = BookInfo.DescribeChapter(_book, next - 1).Promise;
        if (_promise.Text.Length == 0) _promise.Text = BookInfo.GetLocalizedBookDescription(_book);
        _promise.Owner.Active = _promise.Text.Length > 0;
    }
}
