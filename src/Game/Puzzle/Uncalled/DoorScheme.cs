namespace Velmora.Game.Puzzle.Uncalled;

/// <summary>A level behind a door: which one, and whether the player has solved it.</summary>
public sealed class DoorScheme(SavedScheme savedScheme, int schemesId, bool isComplete)
{
    public int SchemesID { get; } = schemesId;
    public bool IsComplete { get; set; } = isComplete;
    public SavedScheme SavedScheme { get; } = savedScheme;

    /// <summary>The board as the player has left it.</summary>
    public Board.ExtendedSchemeData? ExtendedSchemeData { get; set; }
}
