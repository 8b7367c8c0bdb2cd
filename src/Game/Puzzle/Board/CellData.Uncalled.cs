namespace Velmora.Game.Puzzle.Board;

public sealed partial class CellData
{
    /// <summary>Takes over what the cell is, but not where it is.</summary>
    public void Copy(CellData cellData)
    {
        ArgumentNullException.ThrowIfNull(cellData);
        IDXML = cellData.IDXML;
        // A stored record may lack its lamps.
        if (cellData.LampList is not { } lamps) CellType = CellType.None;
        else (CellType, LampList) = (cellData.CellType, [.. lamps]);
    }
}
