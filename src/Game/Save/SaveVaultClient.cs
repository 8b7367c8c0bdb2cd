namespace Velmora.Game.Save;

/// <summary>Keeps copies of the save on the game's own server.</summary>
public static partial class SaveVaultClient
{
    /// <summary>A document has reached the disk; now and then one of them is backed up.</summary>
    public static void NotifySaved(string saveJson)
    {
    }

    /// <summary>Backs a document up at once.</summary>
    public static void BackupNow(string reason, string saveJson)
    {
    }
}
