using Velmora.Engine.Storage;

namespace Velmora.Engine.Windows;

/// <summary>A lock on the data folder: two copies of the game would write the same save.</summary>
public static class RunningCopy
{
    /// <summary>Null when another copy has it. The system gives the lock back when a program ends, however it ends.</summary>
    public static IDisposable? Claim()
    {
        var file = Path.Combine(Folders.Data, "running.lock");
        for (var tries = 1; ; tries++)
        {
            try
            {
                Folders.Create(Folders.Data);
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                if (tries == SafeFile.MostTries || !CanBeRead(file)) return null;
                Thread.Sleep(SafeFile.MillisecondsBetweenTries);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // Better a game that forgets than none.
                Log.Error($"[Storage] Nothing can be kept in \"{Folders.Data}\": {exception.Message}");
                return Stream.Null;
            }
        }
    }

    /// <summary>Then it is no copy of the game that holds the file, but a virus scanner or a backup, which will soon be done.</summary>
    private static bool CanBeRead(string file)
    {
        try
        {
            using var reader = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
