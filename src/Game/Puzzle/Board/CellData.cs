namespace Velmora.Game.Puzzle.Board;

/// <summary>One cell of a level: its lamps, its place and what can be done with it. Two are equal when they have the same place.</summary>
public sealed partial class CellData : IEquatable<CellData>
{
    /// <summary>At most one lamp on each side.</summary>
    public List<Lamp> LampList = [];

    /// <summary>Clockwise from the top, sides without a neighbour left out. Null in a gap of the grid.</summary>
    public List<NeighbourCellAddress>? NeighborAddresses;

    /// <summary>Column from the left and row from the top.</summary>
    public int[]? CellAddress;

    public CellType CellType;

    /// <summary>What the cell was called where the level came from.</summary>
    public int IDXML;

    public CellData() { }

    public CellData(List<Lamp> lamps, List<NeighbourCellAddress>? neighbours, int[]? address, CellType type)
    {
        LampList = lamps;
        NeighborAddresses = neighbours;
        CellAddress = address;
        CellType = type;
    }

    public static bool ArraysEqual(int[]? first, int[]? second) => first is not null && second is not null && first.AsSpan().SequenceEqual(second);

    public bool Equals(CellData? other) => other is not null && ArraysEqual(CellAddress, other.CellAddress);

    public override bool Equals(object? other) => Equals(other as CellData);

    public override int GetHashCode() => CellAddress is [var column, var row] ? HashCode.Combine(column, row) : 0;
}
