using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>The shell of the main scene: where pages and pop-ups live, and whether the player reads or browses.</summary>
public sealed partial class UIManager : MonoSingleton<UIManager>
{
    private BookLoadingScreenController? _loadingCover;

    public MenuStates currentMenuState { get; private set; }

    /// <summary>The main canvas.</summary>
    public Placement CanvasRect => Rect;

    /// <summary>Parent of every pop-up. Whatever is put here must be destroyed when it hides.</summary>
    public required SceneObject popUpParent { get; init; }

    /// <summary>Parent of the pages that fill the menu between its two bars.</summary>
    public required SceneObject createdPageParent { get; init; }

    /// <summary>Holds the catalog's shelves.</summary>
    public required SceneObject homeBookModulesParent { get; init; }

    /// <summary>The strip for offers above the catalog.</summary>
    public required LayoutElement offerBannersParent { get; init; }

    /// <summary>The whole menu.</summary>
    public required Page safeArea { get; init; }

    public required Page mainWindowsParent { get; init; }
    public required Page bottomMenuParent { get; init; }
    public required Page BG { get; init; }

    public required OnClickButtonAnimation _backButton { get; init; }
    public required OnClickButtonAnimation _storeButton { get; init; }
    public required OnClickButtonAnimation _settingsButton { get; init; }

    /// <summary>What leaves when a book opens. The background comes last: its end closes the loading screen.</summary>
    private Page[] _pagesToSwitchOnReading => field ??= [mainWindowsParent, bottomMenuParent, BG];

    /// <summary>Sets up the menu at the end of the start.</summary>
    /// <param name="bookID">A book to open at once, or null.</param>
    public void InitMenu(string? bookID)
    {
        offerBannersParent.Owner.Active = false;
        currentMenuState = MenuStates.Home;
        _backButton.OnEndAnimation.Add(OnBackButtonClicked);
        _storeButton.OnEndAnimation.Add(OnClickStoreButton);
        _settingsButton.OnEndAnimation.Add(OnClickSettingsButton);
        UpdateBackButton();
        UpdateCurrencyInfo();
        safeArea.Owner.Need<FadeGroup>().Opacity = 1;
        // The first shelves are there when the menu has faded in.
        InstallCatalog();
        if (string.IsNullOrEmpty(bookID)) safeArea.Show();
        else OpenBook(bookID, BookOpening.Next(bookID));
    }

    /// <param name="loadingCover">Closed as soon as the menu has left the picture.</param>
    public void ToSwitchMenuOnState(MenuStates state, BookLoadingScreenController? loadingCover)
    {
        currentMenuState = state;
        var books = GameController.instance?.BookC;
        if (state == MenuStates.Home)
        {
            UpdatePreviewBookInfo();
            books?.PauseSoundsAndMusic();
        }
        else if (state == MenuStates.OnReadingStories) books?.ContinueSoundsAndMusic();

        // Covers the reading screen, which stays behind the menu.
        if (BG.Owner.Parent?.Get<Picture>() is { } curtain) curtain.Color = Color.Black.WithAlpha(state == MenuStates.Home ? 1 : 0);
        if (state == MenuStates.Home) ShowMenu();
        else HideMenu(loadingCover);
        UpdateBackButton();
    }

    /// <summary>Shows a message over everything else.</summary>
    public static InfoPopUpHandler? CreateInfoPopUp(InfoConfig config)
    {
        var popUp = InfoPopUpHandler.CreateInfoPopUp(Instance!.popUpParent);
        popUp?.SetValues(config);
        return popUp;
    }

    /// <summary>A message without a title. Before there is a screen, nobody can read it.</summary>
    public static void Say(string message)
    {
        if (IsExist) CreateInfoPopUp(new InfoConfig(message, ""));
    }

    public static void ShowWaitingPopUp() => WaitDisplay.Show();

    public static void HideWaitingPopUp() => WaitDisplay.Hide();

    /// <summary>The catalog stands: it begins at its top, and the first offer may come.</summary>
    public static void SkipIntroScrollKeepOffer(ScrollView? scrollRect)
    {
        if (scrollRect.IsAlive()) scrollRect.Position = scrollRect.Position with { Y = 1 };
        Instance!.StartRoutine(Instance.OfferOnBareMenu());
    }

    /// <summary>Shows on the covers and in the open preview how far the last book has been read.</summary>
    public static void UpdateReadingProgressToDisplay()
    {
        foreach (var cover in CoverBookHandler.GetCurrentBook() ?? []) cover.UpdateReadingProgress();
        UpdatePreviewBookInfo();
    }

    /// <summary>The save has got what was read, bought and reached on another computer.</summary>
    public void ShowPlayedElsewhere()
    {
        foreach (var cover in CoverBookHandler.AllCoverBooks) cover.UpdateReadingProgress();
        UpdatePreviewBookInfo();
        BookModulesHandler.Refresh(homeBookModulesParent);
        UpdateStore();
        foreach (var widget in HomeWidget.All) widget.RefreshBadge();
        // Today's free chapter may be among it.
        NewDay.Look();
    }

    public static void UpdatePreviewBookInfo()
    {
        foreach (var page in PagesList) page.Get<PreviewBookHandler>()?.UpdateReadingProgress();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        Owner.Add(new Listener(ResourcesR3.Changed, UpdateCurrencyInfo));
        Owner.Add(new Listener(GlobalTime.CountryChanged, UpdateStore));
        WaitDisplay.Show();
        safeArea.Owner.Need<FadeGroup>().Opacity = 0;
    }

    protected override void OnFirstUpdate() => Owner.Add(new Listener(GameController.OnInit, BeginWithPlayer));

    protected override void OnUpdate()
    {
        if (Input.WasPressed(Key.Escape) && !Overlays.GoBack()) OnBackButtonClicked();
        StoryPrices.FollowOffers();
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused) VipServerSync.CheckExternalStoreReturn();
    }

    protected override void OnAppPause(bool paused)
    {
        if (paused) return;
        VipServerSync.CheckExternalStoreReturn();
        AntiBouncePopup.ComeBack();
    }

    /// <summary>Whoever has come this far has agreed to the rules.</summary>
    protected override void OnDisabled() => Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);

    private static void OnClickSettingsButton() => SettingsPopUp.CreateSettingsPopUp()?.SetValues(null).Show();

    private void BeginWithPlayer()
    {
        FollowWallet();
        TryConsumeAntiBouncePendingBook();
    }

    private void InstallCatalog() => StartRoutine(BookModulesHandler.InstallAllModulesCouratine(homeBookModulesParent));

    private void ShowMenu()
    {
        // The book is left again before the menu has gone.
        if (_loadingCover.IsAlive()) _loadingCover.Hide();
        foreach (var page in _pagesToSwitchOnReading) page.Show();
        UpdateReadingProgressToDisplay();
        BookModulesHandler.Refresh(homeBookModulesParent);
        foreach (var widget in HomeWidget.All) widget.RefreshBadge();
    }

    private void HideMenu(BookLoadingScreenController? loadingCover)
    {
        _loadingCover = loadingCover;
        var firstStory = FindOpen(UIUnitsNames.FirstStory);
        BG.PostHideAction.Clear();
        BG.PostHideAction.Add(_ =>
        {
            loadingCover?.Hide();
            firstStory?.Hide();
            ShowStory();
        });
        loadingCover?.PostHideAction.Add(_ => ShowStory());
        foreach (var page in _pagesToSwitchOnReading) page.Hide();

        // Taps reach it while the cover fades, and it can be read when that has gone.
        static void ShowStory() => World.FindComponent<Story.Screen.UIController>()?.Owner.ComeInSight();
    }

    private IEnumerator OfferOnBareMenu()
    {
        while (!Overlays.IsMenuFree) yield return null;
        // What runs already doesn't wait for a new one's turn.
        OfferController.RefreshBanner(OfferJournalManager.GetActiveOffer());
        OfferController.ConsiderInMenu(TriggerEvent.GameStart);
    }
}
