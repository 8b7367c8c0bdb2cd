namespace Velmora.Game.Shell.Menu;

/// <summary>The five tabs below the menu: closes what the last one had open and opens what belongs to the next.</summary>
public sealed class TriggerMediator : Component
{
    /// <summary>How the next tab is reached, for the reports.</summary>
    private static string _nextVia = "";

    /// <summary>Null counts as home.</summary>
    private Toggle? _activeToggle;

    public static TriggerMediator? Instance { get; private set; }

    /// <summary>The puzzle may be left without a question.</summary>
    public static bool ShouldExitWithoutWarning { get; set; }

    /// <summary>The tab that was asked for last. The puzzle's question opens it once the player agrees.</summary>
    public static Action? OnLastButtonPressed { get; set; }

    public required Button _homeButton { get; init; }
    public required Toggle _homeBGToggle { get; init; }

    /// <summary>The chat's tab. Without a chat, it leads to the gallery of bonus pictures.</summary>
    public required Button _bonusPictureButton { get; init; }

    public required Toggle _bonusPictureBGToggle { get; init; }
    public required Button _collectionCardButton { get; init; }
    public required Toggle _collectionCardBGToggle { get; init; }

    /// <summary>The puzzle's tab. Switching it on is the tap.</summary>
    public required Toggle _cogmereToggle { get; init; }

    public required Button _roomDecorationButton { get; init; }
    public required Toggle _roomDecorationToggle { get; init; }

    /// <summary>The buttons that float over the catalog may be seen.</summary>
    public static bool HomeWidgetsAllowed => Instance?._activeToggle is not { } tab || tab == Instance._homeBGToggle;

    public static string ActiveTabName => Instance?.ScreenName(Instance._activeToggle) ?? "home";

    public static string ChatTabIcon => AIChatWebView.IsAvailable() ? "tab_chat" : "tab_pictures";

    private static UIManager Shell => UIManager.Instance!;

    public void OnHomeButtonClicked()
    {
        OnLastButtonPressed = OnHomeButtonClicked;
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivateToggle(_homeBGToggle);
        CatalogSectionBar.SelectStories();
        ShowHomeWidgets(true);
        FirstScreenAb.RunDeferredChainIfPending();
    }

    public void OnChatTabButton() => OpenChatTab("tab");

    public void OnBonusPicturesButtonClicked()
    {
        OnLastButtonPressed = OnBonusPicturesButtonClicked;
        if (!AIChatWebView.IsAvailable()) OpenBonusPictures();
        else if (!ChatAgeGate.IsConfirmed) ChatAgeGate.Run(OnBonusPicturesButtonClicked, "tab", ForgetSource);
        else if (!ShowPopupIfNeeded()) OpenChat();
    }

    public void OnCollectionCardButtonClicked()
    {
        OnLastButtonPressed = OnCollectionCardButtonClicked;
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivateToggle(_collectionCardBGToggle);
        ShowHomeWidgets(false);
        CardsController.ShowCollection();
    }

    public void OnCogmereToggleChanged(bool isOn)
    {
        if (!isOn) return;
        if (ClosedRooms.TurnAway(UIUnitsNames.Cogmere))
        {
            (_activeToggle ?? _homeBGToggle).IsOn = true;
            return;
        }

        TrackScreenChange(_cogmereToggle);
        _activeToggle = _cogmereToggle;
        ShowHomeWidgets(false);
        foreach (var page in UIManager.PagesList.Where(page => page.unitName != UIUnitsNames.Cogmere).ToArray()) page.Hide();
        AIChatWebView.CloseCurrentChat();
        if (!CogmereRunner.Installed.IsAlive()) CogmereRunner.Run(-1);
    }

    public void OnRoomDecorationButtonClicked()
    {
        OnLastButtonPressed = OnRoomDecorationButtonClicked;
        if (ClosedRooms.TurnAway(UIUnitsNames.RoomDecorationView) || ShowPopupIfNeeded()) return;
        if (UIManager.PagesList.Exists(page => page.unitName == UIUnitsNames.RoomDecorationView)) return;
        HideAllPagesAndActivateToggle(_roomDecorationToggle);
        ShowHomeWidgets(false);
        Preferences.SetInt(GameController.RoomOpenedPrefKey, 1);
        var room = GameController.DiContainer!.Resolve<RoomDecorationViewModel>();
        PrefabFactory.CreateBaseUnit(UIUnitsNames.RoomDecorationView, Shell.createdPageParent)?.SetValues(room).Show();
    }

    /// <summary>Opens the puzzle.</summary>
    public void SetCogmereIsOn() => _cogmereToggle.IsOn = true;

    /// <summary>The back button in the menu: closes the store, or leads home from anywhere else.</summary>
    public static void OnBackButtonAction()
    {
        if (UIManager.PagesList is [.., { unitName: UIUnitsNames.Store } store])
        {
            store.Hide();
            return;
        }

        _nextVia = "back";
        Instance?.OnHomeButtonClicked();
    }

    /// <param name="via">From where the chat is opened, for the reports.</param>
    public static void OpenChatTab(string via)
    {
        if (Instance is not { } tabs) return;
        _nextVia = via;
        AIChatWebView.NextOpenSource = via;
        tabs.OnBonusPicturesButtonClicked();
    }

    /// <summary>Lets a new player begin at the chat.</summary>
    /// <param name="onNotOpened">There is no chat, or the player is too young for it.</param>
    public static void OpenChatTabFirstScreen(Action onNotOpened)
    {
        const string source = "ab_first";
        if (Instance is not { } tabs || !AIChatWebView.IsAvailable()) onNotOpened();
        else if (ChatAgeGate.IsConfirmed) Open();
        else ChatAgeGate.Run(Open, source, onNotOpened);

        void Open()
        {
            OnLastButtonPressed = tabs.OnBonusPicturesButtonClicked;
            _nextVia = source;
            AIChatWebView.NextOpenSource = source;
            tabs.OpenChat();
        }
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

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstUpdate()
    {
        _homeButton.Clicked.Add(OnHomeButtonClicked);
        _bonusPictureButton.Clicked.Add(OnChatTabButton);
        _collectionCardButton.Clicked.Add(OnCollectionCardButtonClicked);
        _cogmereToggle.Changed.Add(OnCogmereToggleChanged);
        _roomDecorationButton.Clicked.Add(OnRoomDecorationButtonClicked);
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    private static void ForgetSource()
    {
        _nextVia = "";
        AIChatWebView.NextOpenSource = "";
    }

    private static void ShowHomeWidgets(bool visible)
    {
        FreeStoryHomeWidget.SetVisible(visible);
        CalendarMenuButton.SetVisible(visible);
        InboxMenuButton.SetVisible(visible);
        VezHubButton.SetVisible(visible);
    }

    private void OpenChat()
    {
        HideAllPagesAndActivateToggle(_bonusPictureBGToggle);
        ShowHomeWidgets(false);
        AIChatWebView.CreateAndShow(Shell.createdPageParent);
    }

    private void OpenBonusPictures()
    {
        AIChatWebView.NextOpenSource = "";
        if (ShowPopupIfNeeded()) return;
        HideAllPagesAndActivateToggle(_bonusPictureBGToggle);
        ShowHomeWidgets(false);
        BonusPictureHandler.CreateAndShow(Shell.createdPageParent);
    }

    private void HideAllPagesAndActivateToggle(Toggle toggle)
    {
        TrackScreenChange(toggle);
        toggle.IsOn = true;
        _activeToggle = toggle;
        // A page that is still coming in is not on the list yet, and one that is leaving still is.
        var pages = UIManager.PagesList.Union(Shell.createdPageParent.Children.Select(item => item.Get<Page>()).OfType<Page>());
        foreach (var page in pages.Where(page => !page.HasLeft).ToArray()) page.Hide();
        if (toggle != _bonusPictureBGToggle) AIChatWebView.CloseCurrentChat();
        OfferController.TryActivateOffer(TriggerEvent.MainMenu);
    }

    private void TrackScreenChange(Toggle next)
    {
        var via = _nextVia.Length > 0 ? _nextVia : "tab";
        _nextVia = "";
        if (next != (_activeToggle ?? _homeBGToggle)) TrackScreenOpen(ScreenName(next), via, ScreenName(_activeToggle));
    }

    private string ScreenName(Toggle? tab) =>
        tab is null || tab == _homeBGToggle ? "home"
        : tab == _bonusPictureBGToggle ? AIChatWebView.IsAvailable() ? "chat" : "bonus_pictures"
        : tab == _collectionCardBGToggle ? "collections"
        : tab == _cogmereToggle ? "puzzle"
        : tab == _roomDecorationToggle ? "room"
        : tab.Owner.Name;

    /// <summary>Leaving a puzzle in the middle of a level costs a life: true when the player is being asked.</summary>
    private static bool ShowPopupIfNeeded()
    {
        if (ShouldExitWithoutWarning || PuzzlePopUpHandler.Installed.IsAlive()) return false;
        if (!UIManager.PagesList.Exists(page => page.Get<CogmereRunner>() is not null)) return false;
        if (SLS.Data?.PuzzleSaveData is not { Lives: > 0 } || CogmereRunner.CurrentPuzzleProgress is { FinishTime: not null }) return false;

        var question = PuzzlePopUpHandler.CreatePuzzlePopUp(Shell.popUpParent);
        question?.SetToExitPopUp();
        question?.Show();
        return question is not null;
    }
}
