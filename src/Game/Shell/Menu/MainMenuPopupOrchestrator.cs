namespace Velmora.Game.Shell.Menu;

/// <summary>Shows the pop-ups that greet the player in the menu, one after the other.</summary>
public static partial class MainMenuPopupOrchestrator
{
    public static void RunMainMenuPopupChain()
    {
    }
}
