namespace Velmora.Game.Puzzle.Board;

public enum ComplexityLevel
{
    /// <summary>Whichever the player is ready for.</summary>
    None = -1,

    Easy = 0,
    Medium = 1,
    Hard = 2,
}
