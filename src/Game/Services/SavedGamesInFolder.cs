namespace Velmora.Game.Services;

/// <summary>
/// Saved games for a computer without a club of players: a folder beside the game's own, which outlives it, or one that the settings
/// name. When that one is synchronised with other computers, so is the game.
/// </summary>
public sealed class SavedGamesInFolder : ISavedGames
{
    private const string Home = "~/";

    private static string Folder => Settings.SavedGamesFolder switch
    {
        "" => $"{Path.TrimEndingDirectorySeparator(Folders.Data)}-saved-games",
        var named when named.StartsWith(Home, StringComparison.Ordinal) =>
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), named[Home.Length..]),
        var named => named,
    };

    /// <summary>A folder that somebody has named isn't made: it may lie on a disk that is missing now.</summary>
    public bool SignIn() => Settings.SavedGamesFolder.Length == 0 || Directory.Exists(Folder);

    public byte[]? Read(string name) => SafeFile.Read(FileOf(name));

    public void Write(string name, byte[] data) => SafeFile.Write(FileOf(name), data);

    public void Delete(string name)
    {
        try
        {
            if (File.Exists(FileOf(name))) File.Delete(FileOf(name));
        }
        catch (UnauthorizedAccessException exception)
        {
            throw new IOException(exception.Message, exception);
        }
    }

    private static string FileOf(string name) => Path.Combine(Folder, $"{name}.json");
}
