namespace Velmora.Game.Shell.Framework;

/// <summary>
/// What lies over the game: everything on the layer of pop-ups, and every sheet whose canvas has one of the orders below. A new
/// window belongs to one of the two, and has to say nothing else about itself.
/// </summary>
public static class Overlays
{
    // Sheets from back to front. The pop-ups lie on the menu's.
    public const int ChapterSwitcher = 50;
    public const int Menu = 100;
    public const int Window = 9000;
    public const int Question = 9998;
    public const int Film = 15000;
    public const int Waiting = 20000;

    /// <summary>Of the device rather than of the game.</summary>
    public const int Payment = 25000;

    /// <summary>The foremost window that takes input; null when nothing lies over the game.</summary>
    public static SceneObject? Top => Open.LastOrDefault();

    /// <summary>All windows that take input, from back to front.</summary>
    public static IEnumerable<SceneObject> Open =>
    [
        .. UIManager.IsExist ? UIManager.Instance!.popUpParent.Children.Where(IsOpen) : [],
        .. World.Roots.Where(root => root.Get<Canvas>() is { Order: > Menu } && IsOpen(root)).OrderBy(root => root.Need<Canvas>().Order),
    ];

    /// <summary>The player is in the menu, and nothing lies over it.</summary>
    public static bool IsMenuFree =>
        UIManager.IsExist && UIManager.Instance!.currentMenuState == MenuStates.Home && UIManager.Instance.popUpParent.Children.Count == 0 && Top is null;

    /// <summary>The back key: closes the foremost window, if it can be closed. False when there is none.</summary>
    public static bool GoBack()
    {
        if (Top is not { } window) return false;
        if (window.Get<IBackTarget>() is { } target) target.GoBack();
        else window.FindBelow(CloseButton.Name)?.Get<Button>()?.Click();
        return true;
    }

    /// <summary>A window that leaves takes no input any more.</summary>
    private static bool IsOpen(SceneObject window) => window.IsActiveInTree && window.Get<FadeGroup>() is null or { TakesInput: true };
}
