namespace Velmora.Game.Puzzle.Board;

/// <summary>What the player can do with a cell. The values are stored.</summary>
public enum CellType
{
    /// <summary>No cell, only a gap in the grid.</summary>
    None = 0,

    /// <summary>A gate: one lamp, which neither moves nor turns.</summary>
    Enter = 1,

    /// <inheritdoc cref="Enter"/>
    Exit = 2,

    Fixed = 3,

    /// <summary>Turns where it is.</summary>
    FixedRotatable = 4,

    /// <summary>Changes places with others that can be moved.</summary>
    Mobile = 5,

    MobileRotatable = 6,
}
