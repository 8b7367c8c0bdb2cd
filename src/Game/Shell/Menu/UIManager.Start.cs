namespace Velmora.Game.Shell.Menu;

public sealed partial class UIManager
{
    /// <summary>Enters the menu at the end of the start.</summary>
    /// <param name="bookID">Opened at once; null for none.</param>
    public void InitMenu(string? bookID)
    {
    }
}
