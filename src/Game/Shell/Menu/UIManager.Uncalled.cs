namespace Velmora.Game.Shell.Menu;

public sealed partial class UIManager
{
    /// <summary>Width of a cell when so many lie side by side on the screen, with spacing around each.</summary>
    public static float GetGridCellX(int countInColumn, float spacing) =>
        (Instance!.CanvasRect.Width - (spacing + countInColumn * spacing)) / countInColumn;
}
