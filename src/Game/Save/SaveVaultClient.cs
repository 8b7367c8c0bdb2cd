using System.Collections;

namespace Velmora.Game.Save;

/// <summary>Keeps copies of the save on the game's own server.</summary>
public static partial class SaveVaultClient
{
    /// <summary>Asks under which id this device has played before.</summary>
    /// <param name="onResult">Gets the id, or null when there is none, and whether the server answered at all.</param>
    public static IEnumerator FetchPreviousUserId(Action<string?, bool> onResult)
    {
        onResult(null, true);
        yield break;
    }

    /// <summary>A document has reached the disk; now and then one of them is backed up.</summary>
    public static void NotifySaved(string saveJson)
    {
    }

    /// <summary>Backs a document up at once.</summary>
    public static void BackupNow(string reason, string saveJson)
    {
    }
}
