using Velmora.Engine.Storage;

namespace Velmora.Engine.Windows;

/// <summary>A lock on the data folder: two copies of the game would write the same save.</summary>
public static class RunningCopy
{
    /// <summary>Null when another copy has it. The system gives the lock back when a program ends, however it ends.</summary>
    public static IDisposable? Claim()
    {
        var file = Path.Combine(Folders.Data, "running.lock");
        try
        {
            Folders.Create(Folders.Data);
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(file))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Better a game that forgets than none.
            Log.Error($"[Storage] Nothing can be kept in \"{Folders.Data}\": {exception.Message}");
            return Stream.Null;
        }
    }
}
