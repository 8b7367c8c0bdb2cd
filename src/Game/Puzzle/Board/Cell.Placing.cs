namespace Velmora.Game.Puzzle.Board;

/// <summary>Where cells belong in the solved level.</summary>
public sealed partial class Cell
{
    /// <summary>What stands here in the solved level.</summary>
    public CellData CorrectCellDataForThisAddress => GetTemplateCellData()!;

    public List<Lamp> CorrectLamListForThisAddress => CorrectCellDataForThisAddress.LampList;

    public CellData? GetTemplateCellData() => CellUtils.GetTemplateCellData(CellAddress);

    /// <summary>The right lamps are in this place, turned the right way.</summary>
    public bool HasPlacedCorrectly() => IsRightAt(this);

    /// <summary>The cell would be right, as it is turned now, where another one is.</summary>
    public bool IsRightAt(Cell other) => Lamp.AreLampListsEqual(LampList, other.CorrectLamListForThisAddress);

    /// <summary>Turning is all that may be missing.</summary>
    public bool IsOnItsPlaceAfterRotation() => IsRotatable && Lamp.CanMatchAfterRotation(LampList, CorrectLamListForThisAddress);

    /// <summary>The other cells that have to be moved.</summary>
    public List<Cell> GetMisplacedCell() =>
        Level.ActiveCellsList.FindAll(cell => !cell.IsAddressEqual(CellAddress) && cell.IsMovable && !cell.HasPlacedCorrectly() && !cell.IsOnItsPlaceAfterRotation());

    public List<Cell> FindMatchingCellsByLampLists(List<Cell> cells) => cells.FindAll(cell => Lamp.AreLampListsEqual(cell.LampList, CorrectLamListForThisAddress));

    public List<Cell> FindPotentialMatchingCells(List<Cell> cells) => cells.FindAll(cell => Lamp.CanMatchAfterRotation(CorrectLamListForThisAddress, cell.LampList));

    /// <summary>The cells that would be right in this place; the cell itself when it only has to be turned.</summary>
    public List<Cell> GetMatchingCellsForThisAddress()
    {
        if (CellType == CellType.FixedRotatable) return [this];
        var misplaced = GetMisplacedCell();
        var isInPlace = IsOnItsPlaceAfterRotation();
        if (misplaced.Count == 0 && isInPlace) return [this];

        var stiff = misplaced.FindAll(cell => !cell.IsRotatable);
        if (stiff.Count == 0 && isInPlace) return [this];
        var same = FindMatchingCellsByLampLists(stiff);
        if (same.Count > 0) return same;
        return isInPlace ? [this] : FindPotentialMatchingCells(misplaced.FindAll(cell => cell.IsRotatable));
    }
}
