namespace Velmora.Game.Shell.Menu;

/// <summary>The shell of the main scene: what is open, where pages and pop-ups live, and whether the player reads or browses.</summary>
public sealed partial class UIManager : MonoSingleton<UIManager>
{
    /// <summary>The open pages, in the order in which they finished showing.</summary>
    public static List<Page> PagesList { get; } = [];

    /// <summary>The main canvas.</summary>
    public required Placement CanvasRect { get; init; }

    /// <summary>Parent of every pop-up. Whatever is put here must be destroyed when it hides.</summary>
    public required SceneObject popUpParent { get; init; }

    public static void ToAddRemoveUnitIntoList(Page? page, bool toAdd)
    {
        if (page is null) return;
        if (toAdd)
        {
            // The two galleries never stay open together.
            if (page.unitName == UIUnitsNames.BonusPicturesPage) FindOpen(UIUnitsNames.CollectionCardPage)?.Hide();
            if (page.unitName == UIUnitsNames.CollectionCardPage) FindOpen(UIUnitsNames.BonusPicturesPage)?.Hide();
            if (page.unitName != UIUnitsNames.None) PagesList.Add(page);
        }
        else PagesList.Remove(page);
    }

    /// <summary>Shows a message over everything else.</summary>
    public static InfoPopUpHandler? CreateInfoPopUp(InfoConfig config)
    {
        var popUp = InfoPopUpHandler.CreateInfoPopUp(Instance!.popUpParent);
        popUp?.SetValues(config);
        return popUp;
    }

    /// <summary>Shows the present balances.</summary>
    public void UpdateCurrencyInfo() { }

    public static void ShowWaitingPopUp() => WaitDisplay.Show();

    public static void HideWaitingPopUp() => WaitDisplay.Hide();

    private static Page? FindOpen(UIUnitsNames unit) => PagesList.Find(page => page.unitName == unit);
}
