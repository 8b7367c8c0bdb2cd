namespace Velmora.Game.Puzzle.Board;

public sealed partial class SchemeSO
{
    /// <summary>The different numbers of lamps on the cells that have several, largest first.</summary>
    public List<int> GetCellsWithLampCount() =>
        [.. AllCells.Select(cell => cell.LampList.Count).Where(count => count > 1).Distinct().OrderDescending()];
}
