namespace Velmora.Game.Shell.Menu;

/// <summary>The ways into a book and out of it.</summary>
public sealed partial class UIManager
{
    /// <summary>Opens a book for reading. A second call while one is under way does nothing.</summary>
    /// <param name="rereadChapter">The chapter to read again, counted from 1; 0 for none.</param>
    /// <param name="onResult">Told once whether the book is open.</param>
    public void StartBookLoad(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter, Action<bool>? onResult) => onResult?.Invoke(false);
}
