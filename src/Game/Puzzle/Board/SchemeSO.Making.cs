/*
 * Derives addresses, neighbours, the list of active cells and the difficulty from the grid in
 * SchemeArray. GenerateScheme lays out the empty grid, and SetCellTypesForActiveCellData decides
 * from the number of lamps what each cell is. RefreshActiveCellData then recomputes the rest, and
 * it reads the types, so they have to be set before it runs. The steps hand results on through
 * fields, so their order matters.
 */
namespace Velmora.Game.Puzzle.Board;

/// <summary>Working out what follows from the lamps and places of the cells, when a level is made.</summary>
public sealed partial class SchemeSO
{
    private const int MostOfEasy = 64;
    private const int MostOfMedium = 94;

    /// <summary>Makes an empty grid of <see cref="SchemeSize"/>.</summary>
    public void GenerateScheme()
    {
        // Odd columns get one cell more: a size of 3 by 4 gives columns of 4, 5 and 4.
        SchemeArray = [.. Enumerable.Range(0, SchemeSize[0]).Select(column => new Schemes
        {
            SchemeElementArray = [.. Enumerable.Range(0, SchemeSize[1] + column % 2).Select(_ => new CellData())],
        })];
        SetCellAddress();
    }

    public void SetCellAddress()
    {
        for (var column = 0; column < SchemeArray.Length; column++)
            for (var row = 0; row < SchemeArray[column].SchemeElementArray.Length; row++) SchemeArray[column].SchemeElementArray[row].CellAddress = [column, row];
    }

    public void CreateAllNeighborsList()
    {
        // Gaps are skipped by AssignNeighborAddresses, so without this a cell that became a gap
        // would keep its old neighbours.
        foreach (var cell in AllCells) cell.NeighborAddresses = null;
        // Max throws on an empty sequence, so the grid needs at least one column.
        var longest = SchemeArray.Max(column => column.SchemeElementArray.Length);
        for (var column = 0; column < SchemeArray.Length; column++)
            for (var row = 0; row < SchemeArray[column].SchemeElementArray.Length; row++) AssignNeighborAddresses(column, row, longest);
    }

    /// <param name="maxLen">Length of the longest column.</param>
    public void AssignNeighborAddresses(int i, int j, int maxLen)
    {
        var cell = SchemeArray[i].SchemeElementArray[j];
        if (cell.CellType == CellType.None) return;

        // A long column stands half a cell higher, so the rows beside it count differently from those beside a short one.
        var (above, below) = SchemeArray[i].SchemeElementArray.Length == maxLen ? (j - 1, j) : (j, j + 1);
        // With columns of 4, 5 and 4, cell [1, 2] meets [2, 1] at two o'clock and [2, 2] at four,
        // while cell [0, 1] meets [1, 1] and [1, 2].
        var neighbours = new List<NeighbourCellAddress>();
        AddNeighborIfValid(neighbours, ClockDirection.Twelve, i, j - 1);
        AddNeighborIfValid(neighbours, ClockDirection.Two, i + 1, above);
        AddNeighborIfValid(neighbours, ClockDirection.Four, i + 1, below);
        AddNeighborIfValid(neighbours, ClockDirection.Six, i, j + 1);
        AddNeighborIfValid(neighbours, ClockDirection.Eight, i - 1, below);
        AddNeighborIfValid(neighbours, ClockDirection.Ten, i - 1, above);
        cell.NeighborAddresses = neighbours;
    }

    public void AddNeighborIfValid(List<NeighbourCellAddress> list, ClockDirection direction, int neighborI, int neighborJ)
    {
        // The bounds check has to come first, since it guards the indexing after it.
        if (!IsValidNeighbor(neighborI, neighborJ) || SchemeArray[neighborI].SchemeElementArray[neighborJ].CellType == CellType.None) return;
        list.Add(new NeighbourCellAddress { ClockDirection = direction, NeighbourAddress = [neighborI, neighborJ] });
    }

    public bool IsValidNeighbor(int neighborI, int neighborJ) =>
        neighborI >= 0 && neighborI < SchemeArray.Length && neighborJ >= 0 && neighborJ < SchemeArray[neighborI].SchemeElementArray.Length;

    /// <summary>
    /// The list holds the grid's own cell objects, so edits show in both, but a changed type needs
    /// a new list.
    /// </summary>
    public void UpdateActiveCellData() => SchemeActiveCellData = [.. AllCells.Where(cell => cell.CellType != CellType.None)];

    public void SortLampList()
    {
        foreach (var cell in SchemeActiveCellData) cell.LampList = [.. cell.LampList.OrderBy(lamp => lamp.ClockDirection)];
    }

    public void CalculateElements()
    {
        CountLamps = SchemeActiveCellData.Sum(cell => cell.LampList.Count);
        countCellsAndLamps = CountLamps + SchemeActiveCellData.Count;
    }

    /// <summary>
    /// Both limits are inclusive: 20 cells with 44 lamps make 64 and are easy, 65 is medium, 95 is
    /// hard.
    /// </summary>
    public ComplexityLevel CalculateComplexity() => countCellsAndLamps switch
    {
        <= MostOfEasy => ComplexityLevel.Easy,
        <= MostOfMedium => ComplexityLevel.Medium,
        _ => ComplexityLevel.Hard,
    };

    public void SortLampsAndCalculateComplexity()
    {
        SortLampList();
        // Must precede CalculateComplexity, which reads the sum stored here.
        CalculateElements();
        ComplexityLevel = CalculateComplexity();
    }

    /// <summary>Works out everything that follows from lamps, types and places.</summary>
    public void RefreshActiveCellData()
    {
        SetCellAddress();
        CreateAllNeighborsList();
        // Sorting and counting below work on this list, so it is rebuilt first.
        UpdateActiveCellData();
        SortLampsAndCalculateComplexity();
    }

    /// <summary>Several lamps make a cell that moves, one lamp makes a gate. The gates of a colour are exit and entrance in turn.</summary>
    public void SetCellTypesForActiveCellData()
    {
        var lastGates = new Dictionary<LampColor, CellType>();
        foreach (var cell in AllCells)
        {
            // Matches exactly one lamp; an empty list falls into this branch too and becomes a
            // gap.
            if (cell.LampList is not [var lamp])
            {
                cell.CellType = cell.LampList.Count > 1 ? CellType.Mobile : CellType.None;
                continue;
            }

            // A colour not met yet yields None, so its first gate is an exit, the second an
            // entrance, the third an exit again.
            cell.CellType = lastGates.GetValueOrDefault(lamp.LampColor) == CellType.Exit ? CellType.Enter : CellType.Exit;
            lastGates[lamp.LampColor] = cell.CellType;
            lamp.IsGateLamp = true;
        }

        // Runs after the loop, so gates alternate by the colours they had before a single colour
        // replaces them.
        SetSingleLampColor();
    }

    public void SetSingleLampColor()
    {
        if (_lampColorSingle == LampColor.None) return;
        foreach (var lamp in AllCells.SelectMany(cell => cell.LampList)) lamp.LampColor = _lampColorSingle;
    }
}
