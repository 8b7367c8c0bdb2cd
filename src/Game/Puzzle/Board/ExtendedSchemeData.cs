namespace Velmora.Game.Puzzle.Board;

/// <summary>A board that the player has left, as it stood.</summary>
public sealed class ExtendedSchemeData
{
    public int UniqueID;
    public ComplexityLevel ComplexityLevel;
    public SchemeSO.Schemes[] Schemes = [];

    /// <summary>What the lamps went back to then, see <see cref="SaveJournal.Lamps"/>. Older versions didn't write it.</summary>
    public List<string>? Beginnings;
}
