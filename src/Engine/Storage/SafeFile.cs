using System.Text;

namespace Velmora.Engine.Storage;

/// <summary>
/// Writes files so that a crash leaves the old or the new contents, never a mixture. Only the player can read them. A disk
/// that refuses is an <see cref="IOException"/>, and the old contents stay.
/// </summary>
public static class SafeFile
{
    /// <summary>For a file that another program holds.</summary>
    internal const int MostTries = 20;
    internal const int MillisecondsBetweenTries = 100;

    /// <summary>Called before each write; tests throw here what a full disk would.</summary>
    internal static Action<string>? Writing { get; set; }

    /// <summary>
    /// The contents, or null when there is no such file. While another program holds it, as virus scanners and backups do, it is
    /// tried again for two seconds; then, and without the right to read it, an <see cref="IOException"/> says so.
    /// </summary>
    public static byte[]? Read(string file)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                return File.ReadAllBytes(file);
            }
            catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
            {
                return null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                if (tries == MostTries) throw new IOException($"\"{file}\" can't be read: {exception.Message}", exception);
                Thread.Sleep(MillisecondsBetweenTries);
            }
        }
    }

    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));

    public static void Write(string file, byte[] data)
    {
        // The name of its own lets two threads write the same file: the later one wins, whole.
        var beside = $"{file}.{Guid.NewGuid():N}{Unfinished}";
        try
        {
            Writing?.Invoke(file);
            if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Folders.Create(folder);
            using (var stream = new FileStream(beside, PlayerOnly()))
            {
                stream.Write(data);
                stream.Flush(flushToDisk: true);
            }

            Replace(file, beside);
        }
        catch (Exception exception)
        {
            Remove(beside);
            if (exception is UnauthorizedAccessException) throw new IOException(exception.Message, exception);
            throw;
        }
    }

    /// <summary>Removes what a crash has left half written beside a file. Nobody may be writing it now.</summary>
    public static void RemoveUnfinished(string file)
    {
        if (Path.GetDirectoryName(file) is not { Length: > 0 } folder || !Directory.Exists(folder)) return;
        foreach (var left in Directory.GetFiles(folder, $"{Path.GetFileName(file)}.*{Unfinished}")) Remove(left);
    }

    /// <summary>Ending of files that a crash left half written.</summary>
    internal const string Unfinished = ".part";

    /// <summary>Deletes a file if that is possible; a file that stays does no harm.</summary>
    internal static void Remove(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (DirectoryNotFoundException)
        {
            // Then it isn't there either.
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[Storage] \"{file}\" stays: {exception.Message}");
        }
    }

    /// <summary>Windows replaces no file that another program reads: it is tried again as long as <see cref="Read"/> does.</summary>
    private static void Replace(string file, string newer)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                File.Move(newer, file, overwrite: true);
                return;
            }
            catch (Exception exception) when (OperatingSystem.IsWindows() && tries < MostTries && exception is (IOException or UnauthorizedAccessException))
            {
                Thread.Sleep(MillisecondsBetweenTries);
            }
        }
    }

    private static FileStreamOptions PlayerOnly()
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
