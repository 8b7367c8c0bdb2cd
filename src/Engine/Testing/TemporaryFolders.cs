using Velmora.Engine.Storage;

namespace Velmora.Engine.Testing;

/// <summary>
/// Folders that are gone when the process has ended. What a killed one leaves behind, the next one removes. A process that uses them
/// stays away from the player's own files, also with work that outlives its test.
/// </summary>
public static class TemporaryFolders
{
    private const string Name = "velmora-tests-";

    private static readonly string Root = Directory.CreateTempSubdirectory(Name).FullName;

    /// <summary>Open as long as the process lives, so that others see that the folder is still needed.</summary>
    private static readonly FileStream InUse = Lock(Root);

    private static int _count;

    static TemporaryFolders()
    {
        (Folders.Data, Folders.Cache) = (Path.Combine(Root, "data"), Path.Combine(Root, "cache"));
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Remove(Root, () => InUse);
        Task.Run(RemoveLeftovers);
    }

    public static string Create() => Directory.CreateDirectory(Path.Combine(Root, $"{Interlocked.Increment(ref _count)}")).FullName;

    private static void RemoveLeftovers()
    {
        // One that has just been made may not be locked yet.
        var old = DateTime.UtcNow.AddMinutes(-1);
        foreach (var folder in Directory.GetDirectories(Path.GetTempPath(), Name + "*").Where(folder => Directory.GetCreationTimeUtc(folder) < old))
            Remove(folder, () => Lock(folder));
    }

    private static FileStream Lock(string folder) => new(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

    /// <summary>The lock goes last: a process that is killed meanwhile leaves something that can still be removed.</summary>
    private static void Remove(string folder, Func<FileStream> takeLock)
    {
        try
        {
            using (takeLock())
                foreach (var part in Directory.GetDirectories(folder)) Directory.Delete(part, recursive: true);
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Somebody still works there: a later process removes it.
        }
    }
}
