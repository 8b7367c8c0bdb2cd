using Velmora.Game.Shell.Uncalled;

namespace Velmora.Game.Shell.Menu;

public sealed partial class UIManager
{
    /// <summary>As <see cref="OpenBook"/>, for whoever knows nothing of <see cref="BookOpening"/>.</summary>
    /// <param name="rereadChapter">The chapter to read again, counted from 1; 0 for none.</param>
    public void StartBookLoad(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter, Action<bool>? onResult) => OpenBook(
        bookNameToLoad,
        rereadChapter > 0 ? BookOpening.Reread(bookNameToLoad, rereadChapter)
            : toRestart ? BookOpening.Restart(bookNameToLoad)
            : toRestartCurrentChapter ? BookOpening.RestartChapter(bookNameToLoad)
            : BookOpening.Next(bookNameToLoad),
        onResult);

    /// <inheritdoc cref="StartBookLoad"/>
    public void LoadBook(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter) =>
        StartBookLoad(bookNameToLoad, toRestart, toRestartCurrentChapter, rereadChapter, null);

    /// <inheritdoc cref="StartBookLoad"/>
    public void LoadBook(string bookNameToLoad, Action<bool>? onResult) => StartBookLoad(bookNameToLoad, false, false, 0, onResult);

    /// <summary>Width of a cell when so many lie side by side on the screen, with spacing around each.</summary>
    public static float GetGridCellX(int countInColumn, float spacing) =>
        (Instance!.CanvasRect.Width - (spacing + countInColumn * spacing)) / countInColumn;

    /// <param name="progress">0 to 1.</param>
    public static void UpdateLoadingProgress(float progress) => WaitingPopUpHandler.InstalledWaitingPopUp?.UpdateProgress(progress);
}
