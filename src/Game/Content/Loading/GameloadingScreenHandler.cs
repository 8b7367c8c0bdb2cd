using System.Collections;
using System.Globalization;

namespace Velmora.Game.Content.Loading;

/// <summary>The screen that the player sees while the game starts. At its end it leads into the menu or, the first time, into a story.</summary>
public sealed partial class GameloadingScreenHandler : BaseUnit
{
    /// <summary>Null before the main scene and after the start.</summary>
    public static GameloadingScreenHandler? LoadingScreen { get; private set; }

    /// <summary>The first launch led into a start book, or to a choice of them.</summary>
    public static bool FirstLaunchUsedStartBooks { get; private set; }

    public required Picture loadingLianeImage { get; init; }
    public required Label percentText { get; init; }
    public required Page topPart { get; init; }
    public required Page bottomPart { get; init; }

    /// <summary>Stands in until the servers have named the logo.</summary>
    public required SceneObject usualLogo { get; init; }

    public required Picture logo { get; init; }

    public static GameloadingScreenHandler? CreateGameLoadingScreen()
    {
        LoadingScreen = PrefabFactory.CreateBaseUnit(UIUnitsNames.GameLoading, PrefabFactory.parentPopUp) as GameloadingScreenHandler;
        LoadingScreen?.SetValues(new LoadingValues(0));
        return LoadingScreen;
    }

    /// <summary>The bar never goes back.</summary>
    /// <param name="value">0 to 1; anything else counts as the nearer of the two.</param>
    public static void SetLoadingProgress(float value)
    {
        if (LoadingScreen.IsAlive()) LoadingScreen.ShowProgress(Math.Clamp(value, LoadingScreen.loadingLianeImage.Fill, 1));
    }

    /// <summary>Follows the covers of the catalog.</summary>
    public static void UpdateLoadingProgress(int availableBook, int loadedBook) =>
        SetLoadingProgress(availableBook == 0 ? 0.15f : 0.15f + 0.85f * loadedBook / availableBook);

    /// <summary>Leaves the loading screen for the place where this player goes on.</summary>
    public static void OnFinishedLoading()
    {
        FtueFunnel.Step("loading_end");
        // On a new computer, the books may have come from another one.
        var isNewPlayer = SLS.Instance!.IsFirstLoad && SLS.Data.Books.Count == 0 && SaveVaultClient.PendingRestore is null;
        var startBooks = isNewPlayer ? StartBooksData.ForPlayer() : [];
        FirstLaunchUsedStartBooks = startBooks.Count > 0;
        if (startBooks.Count > 1) GreetBeforeFirstStory();
        else LoadingScreenHideInitMenu(startBooks.FirstOrDefault());
    }

    public override Page SetValues(object? data)
    {
        if (data is not LoadingValues values) throw new ArgumentException("The loading screen needs LoadingValues.");
        ShowProgress(values.value);
        logo.Owner.Active = false;
        StartRoutine(ShowLogo());
        return this;
    }

    private static void GreetBeforeFirstStory()
    {
        var message = Localiz.G("ProgressSavingWarning");
        if (ServerManager.ServerBookDataList.Any(book => book.IsBookAITranslated(LocalizController.CurrentLanguageTag))) message += "\n" + Localiz.G("AITranslatedWarning");
        var notice = UIManager.CreateInfoPopUp(new InfoConfig(message, ShowFirstStories) { textAlignmentOptions = Alignment.Left });
        notice?.messageTMP.Justified = true;
    }

    private static void ShowFirstStories()
    {
        LoadingScreenHideInitMenu(null);
        if (FirstStoryHandler.CreateFirstStoryUnit() is not { } stories) return;
        stories.PostShowAction.Add(_ => stories.SetValues(null));
        stories.Show();
    }

    private static void LoadingScreenHideInitMenu(string? bookID)
    {
        // It fades, which gives the catalog's pictures a moment to come.
        if (LoadingScreen.IsAlive()) LoadingScreen.Hide();
        LoadingScreen = null;
        UIManager.Instance!.InitMenu(bookID);
    }

    private void ShowProgress(float value)
    {
        loadingLianeImage.Fill = value;
        percentText.Text = MathF.Round(value * 100).ToString(CultureInfo.InvariantCulture) + "%";
    }

    private IEnumerator ShowLogo()
    {
        while (ServerManager.JsonData is null) yield return null;
        if (Cover.Logo(ServerManager.JsonData.valuesBox?.gameLogoSpriteName ?? "") is not { } sprite) yield break;
        logo.Sprite = sprite;
        logo.Owner.Active = true;
        usualLogo.Active = false;
    }
}
