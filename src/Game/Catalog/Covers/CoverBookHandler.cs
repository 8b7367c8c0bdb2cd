using System.Numerics;

namespace Velmora.Game.Catalog.Covers;

/// <summary>A book's cover on a shelf: what it is, how far the player has read it, and the way into it.</summary>
public sealed partial class CoverBookHandler : BaseUnit
{
    private const float CATALOG_DENSITY = 0.65f;

    /// <summary>Up to so many books would leave half the screen empty if their covers were small.</summary>
    private const int SmallCatalog = 8;

    private const float SmallCatalogDensity = 0.92f;

    private const float DATE_XY = 300;

    private static readonly Vector2 COVER_VECTOR2 = new(400, 550);

    private string _bookID = "";
    private string _shelfId = "";
    private int _slotIndex = -1;
    private bool _isDate;

    /// <summary>The covers of the present catalog. Those of shelves that have left stay until it is built again.</summary>
    public static List<CoverBookHandler> AllCoverBooks { get; set; } = [];

    /// <summary>How large covers and what lies on them are shown, compared with their drawings.</summary>
    public static float Density => ServerManager.ServerBookDataList.Count > SmallCatalog ? CATALOG_DENSITY : SmallCatalogDensity;

    /// <summary>A tap opens the book itself rather than its preview. Set before <see cref="SetValues"/>.</summary>
    public bool isStartBook { get; set; }

    public required Picture coverImage { get; init; }
    public required Picture coverLogoImage { get; init; }
    public required Picture readingStateImage { get; init; }
    public required SceneObject newMark { get; init; }
    public required Label chaptersText { get; init; }
    public required Label languageText { get; init; }
    public required Label bookNameText { get; init; }

    /// <summary>The book that is shown.</summary>
    public string BookId => _bookID;

    public static CoverBookHandler? CreateCoverBookUnit(SceneObject parent) => PrefabFactory.CreateBaseUnit(UIUnitsNames.Cover, parent) as CoverBookHandler;

    public static (LayoutElement box, BaseUnit? unit) CreateCoverBookUnitInsideBox(SceneObject parent) =>
        PrefabFactory.CreateUnitInsideBox(UIUnitsNames.Cover, parent);

    /// <param name="data">The book's id.</param>
    public override Page SetValues(object? data)
    {
        _bookID = data as string ?? "";
        _isDate = BookInfo.IsDate(_bookID);
        var size = (_isDate ? new Vector2(DATE_XY) : COVER_VECTOR2) * Density;
        Rect.SetSize(size);
        var element = Owner.Need<LayoutElement>();
        (element.PreferredWidth, element.PreferredHeight) = (size.X, size.Y);

        ShowCover();
        UpdateReadingProgress();

        var tapped = Owner.Need<OnClickButtonAnimation>().OnEndAnimation;
        tapped.Clear();
        tapped.Add(OnTapped);
        FavoriteBooks.AttachCardHeart(Owner, _bookID, Density);
        return this;
    }

    /// <summary>Says where the cover stands, for the reports about what is seen and opened.</summary>
    public void SetShelfContext(string? shelfId, int slotIndex)
    {
        (_shelfId, _slotIndex) = (shelfId ?? "", slotIndex);
        var tracker = Get<CatalogImpressionTracker>() ?? Owner.With(new CatalogImpressionTracker());
        tracker.Arm(_bookID, _shelfId, _slotIndex);
    }

    /// <summary>Shows how far the book has been read by now.</summary>
    public void UpdateReadingProgress()
    {
        if (!this.IsAlive()) return;
        var progress = BookInfo.GetReadingProgress(_bookID);
        newMark.Active = BookInfo.IsNew(_bookID) && progress == ReadingProgress.Locked;
        readingStateImage.Sprite = SignOf(progress);
        readingStateImage.Owner.Active = readingStateImage.Sprite is not null;

        chaptersText.Text = _isDate ? "" : BookInfo.GetCurrentChapterAndTotal(_bookID);
        chaptersText.Owner.Parent!.Rect.SetWidth(76 + 18 * chaptersText.Text.Length);
        languageText.Text = ServerManager.GetLanguageCode(_bookID);
        foreach (var text in (Label[])[chaptersText, languageText]) text.Owner.Parent!.Active = text.Text.Length > 0;
    }

    /// <summary>The picture that says how far a book has been read; null for one that was never begun.</summary>
    internal static Sprite? SignOf(ReadingProgress progress) => progress switch
    {
        ReadingProgress.Finished => Getter.GetSprite("finishedState"),
        ReadingProgress.LastAvailableChapter => Getter.GetSprite("comingSoon"),
        ReadingProgress.Pause => Getter.GetSprite("pauseState"),
        _ => null,
    };

    /// <summary>Shows the cover and its title as far as they have been loaded.</summary>
    private void ShowCover()
    {
        coverImage.Sprite = BookInfo.GetPreviewCover(_bookID);
        coverImage.Owner.Active = coverImage.Sprite is not null;
        FitCoverImage.FitPicture(coverImage);

        coverLogoImage.Sprite = BookInfo.GetCoverLogoSprite(_bookID);
        coverLogoImage.Owner.Active = coverLogoImage.Sprite is not null;
        var needsName = coverLogoImage.Sprite is null && ServerBookData.GetBook(_bookID)?.MaxAvailableChaptersBundle is { IsCoverWithoutTitle: true };
        bookNameText.Text = needsName ? BookInfo.GetLocalizedBookName(_bookID) : "";
        bookNameText.Color = CoverTitleColors.Of(_bookID);
    }

    private void OnTapped()
    {
        if (isStartBook) OpenBook();
        else OpenPreview();
    }

    private void OpenBook()
    {
        FtueFunnel.Step("first_preview", _bookID);
        PaidOpening.Open(_bookID, BookOpening.Next(_bookID) with { Price = 0 }, PurchaseSourceEnum.Home);
        UIManager.PagesList.Find(page => page.unitName == UIUnitsNames.FirstStory)?.Hide();
    }

    private void OpenPreview()
    {
        ZIRerarerir.TrackPreviewOpened(_bookID);
        ZIRerarerir.TrackEvent("catalog_open", "catalog", ("book_id", _bookID), ("shelf", _shelfId), ("slot", _slotIndex));
        FtueFunnel.Step("first_preview", _bookID);
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)?.SetValues(_bookID).Show();
    }
}
