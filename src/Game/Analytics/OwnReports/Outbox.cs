using System.Globalization;

namespace Velmora.Game.Analytics.OwnReports;

/// <summary>
/// Batches on their way to the analytics server, a file each: what a killed game leaves here goes out at its next start. The file's
/// name begins with the time of its writing. Works on workers, one call at a time.
/// </summary>
internal sealed class Outbox(string folder)
{
    private const int MostFiles = 300;
    private const int LongestWait = 24 * 60 * 60;

    /// <param name="now">Seconds since 1970.</param>
    /// <returns>The file, or null when the folder is full or the disk refuses: the batch then has to do without.</returns>
    public string? Write(string batch, long now)
    {
        try
        {
            if (Files("*.json").Length >= MostFiles) return null;
            var file = Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{now}_{Guid.NewGuid().ToString("N")[..8]}.json"));
            SafeFile.Write(file, batch);
            return file;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ZIRerarerir] outbox write: {exception.Message}");
            return null;
        }
    }

    /// <summary>The files that can still be sent, the oldest first. All others are removed.</summary>
    public IReadOnlyList<string> Find(long now)
    {
        try
        {
            var isGood = Files("*").ToLookup(file => Path.GetExtension(file) == ".json" && TimeOf(file) is { } time && now - time <= LongestWait);
            foreach (var file in isGood[false]) Delete(file);
            return [.. isGood[true].Order(StringComparer.Ordinal)];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ZIRerarerir] outbox list: {exception.Message}");
            return [];
        }
    }

    /// <summary>The batch in a file; empty when it can't be read.</summary>
    public static string Read(string file)
    {
        try
        {
            return File.ReadAllText(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ZIRerarerir] outbox read: {exception.Message}");
            return "";
        }
    }

    public static void Delete(string? file)
    {
        try
        {
            if (file is not null) File.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ZIRerarerir] outbox delete: {exception.Message}");
        }
    }

    private string[] Files(string pattern) => Directory.Exists(folder) ? Directory.GetFiles(folder, pattern) : [];

    private static long? TimeOf(string file) =>
        Path.GetFileName(file).Split('_') is [var time, _, ..] && long.TryParse(time, NumberStyles.None, CultureInfo.InvariantCulture, out var seconds) ? seconds : null;
}
