/*
 * Fills the home, store and calendar pages when Fill calls for it on opening. Each method clears
 * its parent first, so a repeated call replaces the content instead of doubling it. The parent
 * must be set, as none of them checks for null.
 */
namespace Velmora.Game.Shell.Uncalled.OldMenu;

public sealed partial class UIMenuManager
{
    private const int SamplePacks = 6;

    public void CreateDatesPanels()
    {
        datePanelsParent!.DestroyChildren();
        // OfType drops null, so a story whose book isn't found gets no card.
        foreach (var book in Settings.DateStories.Select(ServerBookData.GetBook).OfType<ServerBookData>())
            PrefabFactory.CreatePrefab<DateInfoPanel>(datePanelsParent).SetData(book);
    }

    /// <summary>Samples that show how the page looks; the real store is elsewhere.</summary>
    public void CreateStorePacks()
    {
        storePacksParent!.DestroyChildren();
        for (var i = 0; i < SamplePacks; i++)
        {
            // The index runs to 5 but ribbons end at 3, so the last two packs get none. For i = 2
            // the pack costs 15, holds 70, has a pink ribbon and shows "ruby.3".
            var ribbon = Enum.IsDefined((RibbonType)i) ? (RibbonType)i : RibbonType.None;
            PrefabFactory.CreatePrefab<StorePack>(storePacksParent).SetPackData(new StorePackConfig(5 + 5 * i, 50 + 10 * i, ribbon, $"ruby.{i + 1}"));
        }
    }

    /// <summary>The week of gifts without its last day.</summary>
    public void CreateCalendarGifts()
    {
        calendarParent!.DestroyChildren();
        var config = new CalendarGiftsConfig(Clock.LocalNow.AddDays(dayRegister));
        foreach (var gift in CalendarGiftsPanel.gifts.SkipLast(1)) PrefabFactory.CreatePrefab<CalendarGiftsPanel>(calendarParent!).SetData(config, gift);
    }
}
