using System.Collections;

namespace Velmora.Game.Puzzle.Board;

public static partial class CellUtils
{
    private const int MostPasses = 3;

    /// <summary>Exchanges cells in pairs until hardly any stands where it belongs.</summary>
    public static IEnumerator MixCell()
    {
        var passes = 0;
        do
        {
            var cells = GetCellsCanBeMixed();
            for (var pairs = cells.Count / 2; pairs > 0; pairs--)
                if (TakeAndRemoveRandomPair(cells) is [var one, var other]) yield return one.SwapMixing(other);
            passes++;
        }
        while (passes < MostPasses && GetCellsCanBeMixed().Count > 1);

        if (passes == MostPasses) Log.Warning($"MixCell reached maximum number = {MostPasses} of allowed iterations");
    }

    /// <summary>What can be moved and is still in its place.</summary>
    public static List<Cell> GetCellsCanBeMixed() => Level.ActiveCellsList.FindAll(cell => cell.IsMovable && cell.HasPlacedCorrectly());

    /// <summary>Two cells that are then no longer in the list; none when there aren't two.</summary>
    public static List<Cell> TakeAndRemoveRandomPair(List<Cell> list)
    {
        return list.Count < 2 ? [] : [Take(), Take()];

        Cell Take()
        {
            var index = Chance.Range(0, list.Count);
            var cell = list[index];
            list.RemoveAt(index);
            return cell;
        }
    }
}
