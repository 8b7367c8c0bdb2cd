using System.Text;

namespace Velmora.Game.Save;

/// <summary>
/// Where the document lies on the disk: a preference, and a copy in a file that is older by half a minute at most. One
/// thread at a time.
/// </summary>
internal sealed class SaveStore
{
    internal const string Key = "Data";
    private const double SecondsBetweenBackups = 30;

    private string? _lastText;
    private double _lastBackup = double.NegativeInfinity;

    private static string BackupFile => Path.Combine(Folders.Data, "save_backup.json");

    private static string HandOffFile => Path.Combine(Folders.Cache, "tempSaveData.json");

    /// <summary>
    /// The newest document that can be read whole, or else what is left of the newest damaged one; null when there is none.
    /// Damaged texts are kept aside. One that can't be read for now is an <see cref="IOException"/>: going on without it would cost
    /// the player what it holds.
    /// </summary>
    public static SaveLoadData? Read()
    {
        SafeFile.RemoveUnfinished(BackupFile);
        TakeHandOff();
        SaveLoadData? damaged = null;
        foreach (var text in Texts())
        {
            var document = SaveText.Read(text, out var isWhole);
            if (isWhole) return document;
            KeepAside(text);
            damaged ??= document;
        }

        return damaged;
    }

    /// <summary>Brings a text to the disk and tells whether it was a new one. Throws an <see cref="IOException"/> when the disk refuses.</summary>
    /// <param name="backUp">Renew the copy in any case, because the old one must not come back.</param>
    public bool Write(string text, bool backUp)
    {
        if (text == _lastText && !backUp) return false;

        // What is reported as not saved must not reach the disk later, with the next small flag.
        Preferences.Keep(Key, text);
        _lastText = text;
        if (backUp || Clock.RealTime - _lastBackup >= SecondsBetweenBackups) BackUp(text);
        return true;
    }

    /// <summary>Removes the texts kept aside, for a player who wants to be forgotten.</summary>
    public static void RemoveKeptAside()
    {
        if (!Directory.Exists(Folders.Data)) return;
        foreach (var file in Directory.GetFiles(Folders.Data, "save_damaged_*.json")) File.Delete(file);
    }

    private static IEnumerable<string> Texts()
    {
        if (Preferences.GetText(Key) is { Length: > 0 } stored) yield return stored;
        if (ReadFile(BackupFile) is { Length: > 0 } backup) yield return backup;
    }

    /// <summary>A document that was left for this start takes the place of the stored one.</summary>
    private static void TakeHandOff()
    {
        var text = ReadFile(HandOffFile);
        if (text.Length == 0) return;

        SaveText.Read(text, out var isWhole);
        try
        {
            if (isWhole) Preferences.Keep(Key, text);
            else KeepAside(text);
            File.Delete(HandOffFile);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[Save] The document left for this start is still there: {exception.Message}");
        }
    }

    private void BackUp(string text)
    {
        _lastBackup = Clock.RealTime;
        try
        {
            SafeFile.Write(BackupFile, text);
        }
        catch (IOException exception)
        {
            Log.Error($"[Save] The backup was not written: {exception.Message}");
        }
    }

    private static string ReadFile(string file) => Encoding.UTF8.GetString(SafeFile.Read(file) ?? []).TrimStart('\ufeff');

    private static void KeepAside(string text)
    {
        var file = Path.Combine(Folders.Data, $"save_damaged_{Guid.NewGuid():N}.json");
        Log.Error($"[Save] A damaged document is kept in \"{file}\".");
        try
        {
            SafeFile.Write(file, text);
        }
        catch (IOException exception)
        {
            Log.Error($"[Save] It was not kept: {exception.Message}");
        }
    }
}
