namespace Velmora.Game.Puzzle.Board;

/// <summary>A board that the player has left, as it stood.</summary>
public sealed class ExtendedSchemeData
{
    public int UniqueID;
    public ComplexityLevel ComplexityLevel;
    public SchemeSO.Schemes[] Schemes = [];
}
