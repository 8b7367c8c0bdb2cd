using System.Collections;
using Velmora.Game.Decor.Views;

namespace Velmora.Game.Shell.Menu;

/// <summary>The tabs below the menu: closes what the last one had open and opens what belongs to the next.</summary>
public sealed partial class TriggerMediator : Component
{
    /// <summary>A little more than pages need to fade.</summary>
    private const float ChangeSeconds = 0.4f;

    /// <summary>How the next tab is reached, for the reports.</summary>
    private static string _nextVia = "";

    private readonly MenuTab _home;
    private readonly MenuTab _chat;
    private readonly MenuTab _cards;
    private readonly MenuTab _puzzle;
    private readonly MenuTab _room;
    private MenuTab _active;
    private Routine? _hidingShelves;

    public TriggerMediator()
    {
        _active = _home = new("Home", OnHomeButtonClicked);
        // Without a chat, its tab leads to the gallery of bonus pictures.
        _chat = AIChatWebView.IsAvailable()
            ? new("Chat", OnChatTabButton)
            : new("Pictures", OnChatTabButton) { Count = () => SLS.Data?.BonusPicturesList?.Count ?? 0 };
        _cards = new("Collections", OnCollectionCardButtonClicked) { Count = () => CollectionCardPage.Cards(hidden: false).Count };
        _puzzle = new("Puzzle", SetCogmereIsOn);
        _room = new("Room", OnRoomDecorationButtonClicked);
        Tabs = [_home, _chat, _cards, _puzzle, _room];
        Light(_home);
    }

    public static TriggerMediator? Instance { get; private set; }

    /// <summary>The puzzle may be left without a question.</summary>
    public static bool ShouldExitWithoutWarning { get; set; }

    /// <summary>The tab that was asked for last. The puzzle's question opens it once the player agrees.</summary>
    public static Action? OnLastButtonPressed { get; set; }

    /// <summary>From left to right.</summary>
    public IReadOnlyList<MenuTab> Tabs { get; }

    /// <summary>What stands below the catalog may be seen.</summary>
    public static bool HomeWidgetsAllowed => Instance is not { } tabs || tabs._active == tabs._home;

    public static string ActiveTabName => Instance?._active.Screen ?? "home";

    private static UIManager Shell => UIManager.Instance!;

    public static void RefreshBadges()
    {
        foreach (var tab in Instance?.Tabs ?? []) tab.RefreshBadge();
    }

    public void OnHomeButtonClicked()
    {
        OnLastButtonPressed = OnHomeButtonClicked;
        if (!ShowPopupIfNeeded()) GoHome();
    }

    /// <summary>Closes everything over the catalog, whatever the player is doing.</summary>
    public void GoHome()
    {
        HideAllPagesAndActivate(_home);
        CatalogSectionBar.SelectStories();
        FirstScreenAb.RunDeferredChainIfPending();
    }

    public void OnCollectionCardButtonClicked()
    {
        OnLastButtonPressed = OnCollectionCardButtonClicked;
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivate(_cards);
        CardsController.ShowCollection();
    }

    /// <summary>Opens the puzzle.</summary>
    public void SetCogmereIsOn()
    {
        Activate(_puzzle);
        HidePagesBut(UIUnitsNames.Cogmere);
        AIChatWebView.CloseCurrentChat();
        if (CogmereRunner.Installed is not { HasLeft: false }) CogmereRunner.Run(-1);
    }

    public void OnRoomDecorationButtonClicked()
    {
        OnLastButtonPressed = OnRoomDecorationButtonClicked;
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivate(_room, UIUnitsNames.RoomDecorationView);
        if (Shell.OpenPages.Any()) return;
        Preferences.SetInt(GameController.RoomOpenedPrefKey, 1);
        var room = GameController.DiContainer!.Resolve<RoomDecorationViewModel>();
        PrefabFactory.CreateBaseUnit(UIUnitsNames.RoomDecorationView, Shell.createdPageParent)?.SetValues(room).Show();
    }

    /// <summary>The back button in the menu: closes the store or a web page, whichever lies over the other, or a category of the room, goes
    /// from the pictures to the cards that led there, and home from anywhere else.</summary>
    public static void OnBackButtonAction()
    {
        var store = UIManager.PagesList is [.., { unitName: UIUnitsNames.Store } top] ? top : null;
        if (AIChatWebView.CurrentInstance is { } page && page.IsAlive() && !page.IsCoveredBy(store))
        {
            page.GoBack();
            return;
        }

        if (store is not null)
        {
            Shell.LeaveStore();
            return;
        }

        if (UIManager.PagesList is [.., RoomDecorationView room] && room.LeaveCategory()) return;

        _nextVia = "back";
        if (UIManager.PagesList is [.., { unitName: UIUnitsNames.BonusPicturesPage }] && Instance is { } tabs && tabs._active == tabs._cards)
        {
            tabs.OnCollectionCardButtonClicked();
            return;
        }

        Instance?.OnHomeButtonClicked();
    }

    public static void SetLastButtonPressedToHome() => OnLastButtonPressed = Instance is { } tabs ? tabs.OnHomeButtonClicked : null;

    /// <summary>Reports that the player has come to another screen.</summary>
    /// <param name="from">The present tab when null.</param>
    public static void TrackScreenOpen(string? screen, string? via, string? from = null)
    {
        from ??= Instance is null ? "" : ActiveTabName;
        ZIRerarerir.TrackEvent(
            "screen_open",
            "navigation",
            [("screen", screen ?? ""), ("via", via ?? ""), ("from", from), .. ZIRerarerir.Given("ab_first_screen", FirstScreenAb.Variant)]);
    }

    protected override void OnCreated()
    {
        Instance = this;
        RefreshBadges();
        Owner.Add(new Listener(SaveLoadSystem.OnLoadData, RefreshBadges));
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    /// <param name="kept">The tab's own page, where it may be open already.</param>
    private void HideAllPagesAndActivate(MenuTab tab, UIUnitsNames kept = UIUnitsNames.None)
    {
        Activate(tab);
        HidePagesBut(kept);
        if (tab != _chat) AIChatWebView.CloseCurrentChat();
        OfferController.ConsiderInMenu(TriggerEvent.MainMenu);
    }

    /// <summary>A page that is still coming in is not on the list yet, and one that is leaving still is.</summary>
    private static void HidePagesBut(UIUnitsNames kept)
    {
        foreach (var page in UIManager.PagesList.Union(Shell.OpenPages).Where(page => !page.HasLeft && page.unitName != kept).ToArray()) page.Hide();
    }

    private void Activate(MenuTab tab)
    {
        var via = _nextVia.Length > 0 ? _nextVia : "tab";
        _nextVia = "";
        if (tab != _active) TrackScreenOpen(tab.Screen, via, _active.Screen);
        StopRoutine(_hidingShelves);
        if (tab != _home && (Shell.OpenPages.Any() || AIChatWebView.CurrentInstance.IsAlive())) _hidingShelves = StartRoutine(HideShelves());
        _active = tab;
        if (tab == _home) Greetings.BeginVisit();
        Light(tab);
        foreach (var widget in HomeWidget.All) widget.SetVisible(tab == _home);
    }

    /// <summary>While one page fades away and another comes, the shelves behind both would shine through.</summary>
    private static IEnumerator HideShelves()
    {
        var shelves = World.FindPath(MainScene.HomePath)!.Need<FadeGroup>();
        shelves.Opacity = 0;
        try
        {
            yield return Wait.Seconds(ChangeSeconds);
        }
        finally
        {
            shelves.Opacity = 1;
        }
    }

    private void Light(MenuTab active)
    {
        foreach (var tab in Tabs) tab.IsLit = tab == active;
    }

    /// <summary>Leaving a puzzle in the middle of a level costs a life: true when the player is being asked.</summary>
    private static bool ShowPopupIfNeeded()
    {
        if (ShouldExitWithoutWarning || PuzzlePopUpHandler.Installed is { HasLeft: false }) return false;
        if (!Shell.OpenPages.Any(page => page is CogmereRunner)) return false;
        if (SLS.Data?.PuzzleSaveData is not { Lives: > 0 } || CogmereRunner.CurrentPuzzleProgress is { FinishTime: not null }) return false;

        var question = PuzzlePopUpHandler.CreatePuzzlePopUp(Shell.popUpParent);
        question?.SetToExitPopUp();
        question?.Show();
        return question is not null;
    }
}
