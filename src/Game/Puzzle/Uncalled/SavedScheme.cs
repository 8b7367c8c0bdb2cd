using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Uncalled;

/// <summary>How often a level has been handed out.</summary>
public sealed class SavedScheme
{
    public ComplexityLevel ComplexityLevel;
    public int SchemsID;
    public bool IsUsed;

    /// <summary>The numbers of lamps whose cells have been turned already, in this order.</summary>
    public List<int> RotatedVariant = [];

    /// <summary>The numbers of lamps that its cells have, largest first.</summary>
    public List<int> TotalLampVariations = [];

    /// <summary>How often it came again after all variants.</summary>
    public int totalRotatedDisplays;

    public int CountCellsAndLamps;
}
