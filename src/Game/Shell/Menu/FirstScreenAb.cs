namespace Velmora.Game.Shell.Menu;

/// <summary>Decides what new players see first, and lets the menu's pop-ups follow when it is time for them.</summary>
public static partial class FirstScreenAb
{
    private const string PrefVariant = "AB_FIRST_SCREEN_V1";

    /// <summary>"A" begins at the catalog, "B" at the chat; empty for players who take no part.</summary>
    public static string Variant => Preferences.GetText(PrefVariant);

    public static void RunFirstScreen(Action runPopupChain) => runPopupChain();
}
