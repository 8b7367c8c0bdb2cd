namespace Velmora.Game.Shell.Menu;

/// <summary>Decides what new players see first, and lets the menu's pop-ups follow when it is time for them.</summary>
public static partial class FirstScreenAb
{
    public static void RunFirstScreen(Action runPopupChain) => runPopupChain();
}
