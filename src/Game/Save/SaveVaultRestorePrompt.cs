using System.Collections;

namespace Velmora.Game.Save;

/// <summary>Offers a player who has installed the game anew what was kept of the old game.</summary>
public static partial class SaveVaultRestorePrompt
{
    /// <summary>The player has just chosen to get the old game back.</summary>
    public static bool RestoreChosen { get; private set; }

    /// <summary>Asks when there is something to get back; ends when the player has answered.</summary>
    public static IEnumerator CheckAndShow()
    {
        RestoreChosen = false;
        yield break;
    }
}
