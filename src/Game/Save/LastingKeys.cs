namespace Velmora.Game.Save;

/// <summary>The preferences that outlive a player whose account was deleted: they belong to the device, whoever plays on it.</summary>
internal static class LastingKeys
{
    private static readonly string[] OfDevice = ["GDPRAccepted", LocalizController.LangPrefKey, SaveJournal.OwnNameKey];

    /// <summary>Deletes everything else. The caller has more to write, and brings both to the disk together.</summary>
    public static void DeleteOthers() => Preferences.DeleteAllBut(OfDevice);
}
