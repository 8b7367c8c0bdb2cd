using System.Globalization;

namespace Velmora.Game.Content.Loading;

/// <summary>The cover that the player sees while a book opens, and how far that has come.</summary>
public sealed partial class BookLoadingScreenController : BaseUnit
{
    /// <summary>Seconds until the player may change their mind; most books are open long before.</summary>
    private const float Patience = 10;

    private BookLoad? _load;
    private float _waited;

    public required Picture coverImage { get; init; }
    public required Label loadingPercentText { get; init; }

    /// <summary>Lies over a full bar and gives it free.</summary>
    public required Picture loadingFilledLineImage { get; init; }

    /// <summary>Holds the cross.</summary>
    public required SceneObject wayOut { get; init; }

    /// <summary>Id of the book that is being opened.</summary>
    public string bookName { get; private set; } = "";

    /// <summary>Told once whether the book has opened.</summary>
    public Action<bool>? OnLoadResult { get; set; }

    /// <summary>The screen has fully entered.</summary>
    public bool WasShown { get; private set; }

    /// <summary>The player doesn't want to wait any longer.</summary>
    public bool WasLeft { get; private set; }

    /// <param name="toShowCover">The cover is shown whenever there is one.</param>
    public static BookLoadingScreenController? CreateBookLoadingScreen(string bookName, SceneObject parent, bool toShowCover)
    {
        if (PrefabFactory.CreateBaseUnit(UIUnitsNames.BookLoading, parent) is not BookLoadingScreenController screen) return null;
        screen.SetValues(bookName);
        screen.Owner.MoveLast();
        screen.Show();
        return screen;
    }

    /// <param name="data">The book's id.</param>
    public override Page SetValues(object? data)
    {
        bookName = data as string ?? "";
        FitCoverImage.FitCoverBook(coverImage, bookName);
        SetLoadingValue(0);
        return this;
    }

    /// <summary>Shows from now on how far a book has come.</summary>
    public void Follow(BookLoad load) => _load = load;

    public void Leave() => WasLeft = true;

    protected override void OnUpdate()
    {
        if (_load is null) return;
        SetLoadingValue(MathF.Ceiling(_load.Progress * 100));
        _waited += Clock.UnscaledDelta;
        wayOut.Active = _waited > Patience && !_load.Content.IsCompleted;
    }

    /// <param name="value">In percent.</param>
    private void SetLoadingValue(float value)
    {
        loadingPercentText.Text = value.ToString(CultureInfo.InvariantCulture) + "%";
        loadingFilledLineImage.Fill = 1 - value / 100;
    }

    public void CompleteLoad(bool opened)
    {
        var result = OnLoadResult;
        OnLoadResult = null;
        result?.Invoke(opened);
    }

    protected override void PostShowAct(Page page)
    {
        WasShown = true;
        base.PostShowAct(page);
    }
}
