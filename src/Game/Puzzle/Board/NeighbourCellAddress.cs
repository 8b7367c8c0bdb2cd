namespace Velmora.Game.Puzzle.Board;

public sealed class NeighbourCellAddress
{
    /// <summary>The side that touches the neighbour.</summary>
    public ClockDirection ClockDirection;

    /// <summary>Column and row.</summary>
    public int[] NeighbourAddress = [];
}
