namespace Velmora.Game.Catalog.Shelves;

/// <summary>A shelf of the catalog: a title over a row of covers.</summary>
public sealed partial class BookModulesHandler : BaseUnit
{
    /// <summary>Part of the id of the partner's shelf, which has a colour of its own.</summary>
    private const string TellaruneGenre = "Tellarune";

    /// <summary>So many stories that are being read have room beside their covers to say where the reader stands.</summary>
    private const int MostPlaces = 2;

    private static readonly Color TellaruneColor = new(0, 1, 0.5725f);

    private readonly List<(string Id, CoverBookHandler Cover)> _originalCovers = [];
    private string _shelfId = "";

    /// <summary>The title row and the row of covers.</summary>
    public required LayoutElement[] layoutElements { get; init; }

    public required Label genresNameText { get; init; }
    public required ScrollView scrollRectEx { get; init; }

    /// <summary>The box in which the shelf stands, and this shelf.</summary>
    public (LayoutElement box, BaseUnit? unit) ModuleInBox { get; private set; }

    /// <summary>Puts one shelf below a parent and lets it enter.</summary>
    public static (LayoutElement box, BaseUnit? unit) InstallAModule(SceneObject parent, ServerGenreData genre)
    {
        wasShown = false;
        var module = PrefabFactory.CreateUnitInsideBox(UIUnitsNames.BookModule, parent);
        if (module.unit is not BookModulesHandler shelf) return module;
        module.box.FlexibleWidth = 1;
        shelf.ModuleInBox = module;
        shelf.toDestroyParentOnHide = true;
        shelf.SetValues(genre);
        return module;
    }

    /// <param name="data">A <see cref="ServerGenreData"/>.</param>
    public override Page SetValues(object? data)
    {
        if (data is not ServerGenreData genre)
        {
            Log.Error("Переданные данные не соответствуют типу ServerGenreData");
            return this;
        }

        _shelfId = genre.ID;
        genresNameText.Text = Localiz.GF($"GenreName_{genre.ID}", genre.ID);
        if (genre.ID.Contains(TellaruneGenre) && layoutElements[0].Get<Picture>() is { } ground) ground.Color = TellaruneColor;
        FillRow(genre);
        FitBox();

        PostShowAction.Add(_ => wasShown = true);
        // Neighbours come in from different sides.
        EntryDirection = Owner.Parent?.Parent?.Children.Count % 2 == 1 ? DirectionEnum.RIGHT : DirectionEnum.LEFT;
        Show();
        return this;
    }

    public CoverBookHandler? CreateCoverBook(string bookId)
    {
        if (CoverBookHandler.CreateCoverBookUnit(scrollRectEx.Content) is not { } cover) return null;
        cover.SetValues(bookId);
        CoverBookHandler.AllCoverBooks.Add(cover);
        return cover;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // An entrance that was cut off, because the player went elsewhere, is not made up for.
        Rect.AnchoredPosition = default;
    }

    private void FillRow(ServerGenreData genre)
    {
        Log.Info($"Обработка жанра: {genre.ID}");
        _originalCovers.Clear();
        foreach (var id in BooksOn(genre))
        {
            if (CreateCoverBook(id) is not { } cover) continue;
            cover.SetShelfContext(_shelfId, _originalCovers.Count);
            _originalCovers.Add((id, cover));
        }

        ApplyTasteOrder("catalog_build");
        if (genre.ID == CatalogShelves.RecentId && (_originalCovers.Count <= MostPlaces || CatalogShelves.FromTopToBottom().Count == 1)) ShowPlaces();
    }

    /// <summary>The books that are there, in their order. That of what is being read is the order in which it was opened.</summary>
    private static IEnumerable<string> BooksOn(ServerGenreData genre) =>
        (genre.ID == CatalogShelves.RecentId ? genre.Books : CatalogLanguageOrder.SortBooks(genre.Books))
            .Where(id => !id.Contains(CatalogLanguageOrder.NewBookSoon) && ServerBookData.GetBook(id) is not null);

    /// <summary>Few covers would leave half the screen empty: they stand one below the other, each with what comes next in its story.</summary>
    private void ShowPlaces()
    {
        var row = scrollRectEx.Content.Need<Row>();
        var lines = new SceneObject("Lines") { new Column { Spacing = row.Spacing } };
        scrollRectEx.Content.Add(lines);
        foreach (var (book, cover) in _originalCovers)
        {
            var line = new SceneObject("Line") { new Row { Spacing = row.Spacing } };
            lines.Add(line);
            line.Add(cover.Owner);
            line.Add(PlaceInBook.Build(book, cover, Screen.Width - row.Padding.Left - cover.Rect.Width - row.Spacing - row.Padding.Right));
        }
    }

    /// <summary>All covers of a shelf have one height, and the box has the height of all rows.</summary>
    private void FitBox()
    {
        if (_originalCovers is [var (_, first), ..])
        {
            var (height, lines) = (first.Owner.Need<LayoutElement>().PreferredHeight ?? 0, scrollRectEx.Content.Find("Lines")?.Children.Count ?? 1);
            layoutElements[1].PreferredHeight = lines * height + (lines - 1) * scrollRectEx.Content.Need<Row>().Spacing;
        }

        if (Owner.Parent?.Get<LayoutElement>() is not { } box || Get<Column>() is not { } column) return;
        box.PreferredHeight = layoutElements.Sum(row => row.PreferredHeight ?? 0) + column.Spacing * (layoutElements.Length - 1);
    }
}
