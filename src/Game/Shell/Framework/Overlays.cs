namespace Velmora.Game.Shell.Framework;

/// <summary>
/// What lies over the game. Everything that opens does so on one layer, the latest on top: a message can be read whatever is open
/// below it. A new window has to say nothing else about itself.
/// </summary>
public static class Overlays
{
    // Sheets from back to front. The windows lie on the menu's.
    public const int ChapterSwitcher = 50;
    public const int Menu = 100;

    /// <summary>Over the first screens, which come before the menu.</summary>
    public const int Waiting = 200;

    /// <summary>The foremost window that takes input; null when nothing lies over the game.</summary>
    public static SceneObject? Top => UIManager.IsExist ? UIManager.Instance!.popUpParent.Children.LastOrDefault(IsOpen) : null;

    /// <summary>The player is at the catalog, and neither a window nor a page lies over it.</summary>
    public static bool IsMenuFree => UIManager.IsExist && UIManager.Instance!.IsBare && TriggerMediator.HomeWidgetsAllowed;

    /// <summary>Puts a window over everything that is open. It comes and goes like a page.</summary>
    public static void Open(SceneObject window)
    {
        var page = new Page { EntryMode = EntryMode.FADE, ExitMode = EntryMode.FADE };
        page.PostHideAction.Add(_ => window.Destroy());
        window.Add(page);
        PrefabFactory.parentPopUp.Add(window);
        page.Show();
    }

    /// <summary>Lets a window go that came with <see cref="Open"/>.</summary>
    public static void Close(SceneObject? window)
    {
        if (window.IsAlive()) window.Need<Page>().Hide();
    }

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
