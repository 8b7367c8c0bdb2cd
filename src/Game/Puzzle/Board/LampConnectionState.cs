namespace Velmora.Game.Puzzle.Board;

/// <summary>What a lamp shows.</summary>
public enum LampConnectionState
{
    None = 0,
    NotConnected = 1,

    /// <summary>Faces a lamp of its own colour.</summary>
    PartiallyConnected = 2,

    /// <summary>Burns brightly, once the level is won.</summary>
    FullyLit = 3,
}
