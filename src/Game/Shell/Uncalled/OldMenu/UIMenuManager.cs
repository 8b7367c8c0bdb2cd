/*
 * Switches between whole pages behind tabs and opens pop-ups over them. The first update collects
 * the pages, switches them off, wires the tabs and turns on the start tab, which reaches
 * SwitchMenuTo through MenuToggle. With no earlier page the new one opens at once; otherwise the
 * earlier one is hidden and AfterHide opens the newest entry of _pageTrasingList. Showing a page
 * starts Fill, which waits for GetAllDatesInfo before it builds the content, and hiding the page
 * destroys that content again.
 */
using System.Collections;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>The older menu: whole pages behind tabs. The catalog's date windows still open their pop-ups through it.</summary>
public sealed partial class UIMenuManager : MonoSingleton<UIMenuManager>
{
    /// <summary>
    /// Filled once, in OnFirstUpdate: GetPage doesn't know a page that is put under windowsParent
    /// afterwards.
    /// </summary>
    private readonly List<Page> _allPagesMenuList = [];
    /// <summary>
    /// Pages in the order they were asked for. The last entry is the page that is open, or that
    /// opens once the one before it has gone.
    /// </summary>
    private readonly List<Page> _pageTrasingList = [];
    private MenuToggle[] _menuToggles = [];

    /// <summary>The books are known, so that pages can fill themselves.</summary>
    public static bool HasAllBookInfoBeenRecieved { get; private set; }

    /// <summary>For those who want to follow the menu. Nothing raises it so far.</summary>
    public static Signal<(UIUnitsNames From, UIUnitsNames To)> OnMenuChangeEvent { get; } = new();

    /// <summary>The last book index that arrived.</summary>
    public static ServerStoriesJSONData? JSONsData { get; private set; }

    /// <summary>Where open pop-ups are looked for.</summary>
    public SceneObject? popUpParent { get; init; }

    public UIUnitsNames startMenu { get; init; } = UIUnitsNames.Home;

    /// <summary>Holds "BackButton", "SettingButton" and "StoreButton".</summary>
    public SceneObject? topMenuParent { get; init; }

    public SceneObject? windowsParent { get; init; }
    public SceneObject? toggleBottomMenuParent { get; init; }
    public SceneObject? datePanelsParent { get; init; }
    public SceneObject? storePacksParent { get; init; }
    public SceneObject? calendarParent { get; init; }

    /// <summary>Days to add to today for the calendar's gifts.</summary>
    public int dayRegister { get; set; }

    /// <summary>
    /// Releases the Fill routines that are waiting. The flag is static and isn't taken back here,
    /// so a menu created later fills its pages without waiting.
    /// </summary>
    public static void GetAllDatesInfo() => HasAllBookInfoBeenRecieved = true;

    public Page? GetPage(UIUnitsNames menu) => _allPagesMenuList.Find(page => page.unitName == menu);

    /// <summary>
    /// Inactive pages don't count, so a pop-up that is still in the tree but switched off isn't
    /// reported as open.
    /// </summary>
    public Page? GetPopUp(UIUnitsNames menu) => (popUpParent ?? PrefabFactory.parentPopUp).AllBelow<Page>().FirstOrDefault(page => page.unitName == menu && page.Owner.IsActiveInTree);

    /// <summary>Makes a pop-up, sets it up and shows it.</summary>
    public void CreatePopUp(UIUnitsNames menu, object? config) => PrefabFactory.CreateBaseUnit(menu, PrefabFactory.parentPopUp)?.SetValues(config).Show();

    public void CreateSettingsPopUp() => CreatePopUp(UIUnitsNames.Settings, new PopUpConfig("Settings", new Signal(), "Save"));

    /// <summary>
    /// Looks for an open one first: asking twice for the pop-up doesn't stack a second, and asking
    /// to hide it when there is none does nothing.
    /// </summary>
    public void ToShowWaitPopUp(bool state)
    {
        var open = GetPopUp(UIUnitsNames.Waiting);
        if (!state) open?.Hide();
        else if (open is null) CreatePopUp(UIUnitsNames.Waiting, WaitingPopUpHandler.AnimationType.Loader);
    }

    /// <summary>Hides the menu while a book is read.</summary>
    public void ToSetMenuForReading(bool state)
    {
        // True means reading, hence the negation. An area that isn't set, or a "BG" that isn't
        // found, is passed over.
        foreach (var area in new[] { windowsParent, toggleBottomMenuParent, Owner.Parent?.Find("BG") })
            if (area is not null) area.Active = !state;
    }

    /// <summary>Turns the page's tab on, which opens the page.</summary>
    public void ToSwichMenuOnToggle(UIUnitsNames menu) => _menuToggles.First(toggle => toggle.menu == menu).toggle.IsOn = true;

    /// <summary>Shows a page once the last one has left.</summary>
    public void SwitchMenuTo(UIUnitsNames menu)
    {
        // Leaves before the list is touched, because AfterHide opens whatever the list ends with.
        if (GetPage(menu) is not { } page) return;
        // Has to be read before the new page is added; afterwards it would be the new page itself.
        var last = _pageTrasingList.LastOrDefault();
        _pageTrasingList.Add(page);
        if (last is null) Open(page);
        else last.Hide();
    }

    protected override void OnFirstUpdate()
    {
        ServerManager.ServerStoriesJSONDataEvent.Add(Remember);
        if (topMenuParent is not null) ListenToTopMenu(topMenuParent);
        foreach (var page in windowsParent?.AllBelow<Page>() ?? [])
        {
            _allPagesMenuList.Add(page);
            // Open switches a page on again just before showing it.
            page.Owner.Active = false;
            page.PreShowAction.Add(opening => StartRoutine(Fill(opening.unitName)));
            page.PostHideAction.Add(AfterHide);
        }

        if (toggleBottomMenuParent is not { } tabs) return;
        _menuToggles = [.. tabs.AllBelow<MenuToggle>()];
        var group = tabs.Need<ToggleGroup>();
        // Lets the loop below turn off every tab. The group goes back to requiring one as soon as
        // the start tab is on.
        group.AllowsNone = true;
        foreach (var toggle in _menuToggles)
        {
            // Turned off before Init starts to listen, so this change reaches no handler, and the
            // start tab then really changes from off to on, which opens its page.
            toggle.toggle.IsOn = false;
            toggle.Init();
        }

        // Comes after the loop, since the tab must already be listening. A startMenu without a tab
        // makes First throw.
        ToSwichMenuOnToggle(startMenu);
        group.AllowsNone = false;
    }

    protected override void OnDestroyed()
    {
        // Takes back the subscription from OnFirstUpdate, so that it doesn't outlast this menu.
        ServerManager.ServerStoriesJSONDataEvent.Remove(Remember);
        base.OnDestroyed();
    }

    private static void Remember(ServerStoriesJSONData data) => JSONsData = data;

    private static void Open(Page page)
    {
        page.Owner.Active = true;
        page.Show();
    }

    private void ListenToTopMenu(SceneObject menu)
    {
        // Ends the reading state, which brings the pages, the tabs and the background back.
        menu.Child("BackButton").Need<Button>().Clicked.Add(() => ToSetMenuForReading(false));
        menu.Child("SettingButton").Need<Button>().Clicked.Add(CreateSettingsPopUp);
        menu.Child("StoreButton").Need<Button>().Clicked.Add(() => ToSwichMenuOnToggle(UIUnitsNames.Store));
    }

    private void AfterHide(Page page)
    {
        // Pages without a content parent have nothing to clear. For the others Fill builds the
        // content afresh at the next opening.
        ContentOf(page.unitName)?.DestroyChildren();
        page.Owner.Active = false;
        // SwitchMenuTo adds the new page before it hides the old one, so the last entry is the
        // page being waited for.
        Open(_pageTrasingList[^1]);
    }

    private SceneObject? ContentOf(UIUnitsNames page) => page switch
    {
        UIUnitsNames.Calendar => calendarParent,
        UIUnitsNames.Store => storePacksParent,
        UIUnitsNames.Home => datePanelsParent,
        _ => null,
    };

    /// <summary>
    /// Checks once a frame until the books are known. Pages other than these three keep what their
    /// prefab holds.
    /// </summary>
    private IEnumerator Fill(UIUnitsNames page)
    {
        while (!HasAllBookInfoBeenRecieved) yield return null;
        switch (page)
        {
            case UIUnitsNames.Home: CreateDatesPanels(); break;
            case UIUnitsNames.Store: CreateStorePacks(); break;
            case UIUnitsNames.Calendar: CreateCalendarGifts(); break;
        }
    }
}
