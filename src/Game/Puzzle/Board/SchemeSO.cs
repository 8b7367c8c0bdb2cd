namespace Velmora.Game.Puzzle.Board;

/// <summary>
/// One level as it looks when it is solved. The cells stand in columns; the odd ones are longer by one and stand half a cell
/// higher than their neighbours.
/// </summary>
public sealed partial class SchemeSO
{
    /// <summary>The level's number.</summary>
    public int UniqueID;

    public ComplexityLevel ComplexityLevel;

    /// <summary>How many columns, and how long the even ones are.</summary>
    public int[] SchemeSize = [0, 0];

    public Schemes[] SchemeArray = [];

    /// <summary>The cells without the gaps, column by column; the same records as in <see cref="SchemeArray"/>.</summary>
    public List<CellData> SchemeActiveCellData = [];

    /// <summary>Unless it is none, all lamps get this colour.</summary>
    public LampColor _lampColorSingle;

    public int CountLamps;

    /// <summary>How much there is to look at: decides the complexity.</summary>
    public int countCellsAndLamps;

    /// <summary>A board can be reached from this level by moving and turning its cells. One from outside may be anything.</summary>
    public bool CanBecome(Schemes[]? board)
    {
        if (board is null || !board.Select(column => column?.SchemeElementArray?.Length).SequenceEqual(SchemeArray.Select(column => (int?)column.SchemeElementArray.Length))) return false;
        var left = AllCells.ToList();
        foreach (var cell in board.SelectMany(column => column.SchemeElementArray))
        {
            if (cell?.LampList is null) return false;
            var found = left.FindIndex(known => known.CellType == cell.CellType
                && (cell.CellType is CellType.Mobile or CellType.MobileRotatable || known.Equals(cell))
                && Lamp.CanMatchAfterRotation(known.LampList, cell.LampList));
            if (found < 0) return false;
            left.RemoveAt(found);
        }

        return true;
    }

    private IEnumerable<CellData> AllCells => SchemeArray.SelectMany(column => column.SchemeElementArray);

    /// <summary>One column, from top to bottom.</summary>
    public sealed class Schemes
    {
        public CellData[] SchemeElementArray = [];
    }
}
