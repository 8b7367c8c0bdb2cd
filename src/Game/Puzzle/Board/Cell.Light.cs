using System.Collections;

namespace Velmora.Game.Puzzle.Board;

/// <summary>Light that runs through a won board, from lamp to lamp.</summary>
public sealed partial class Cell
{
    /// <summary>Lights the lamps of one colour, beginning with the one on the side from which the light comes, and hands it on.</summary>
    /// <param name="reached">Where the light has been: lamps may stand in a ring.</param>
    public IEnumerator RunChainLight(ClockDirection enterDirection, HashSet<(Cell, LampColor)> reached)
    {
        if (LampOn(enterDirection) is not { } entered || !reached.Add((this, entered.LampColor))) yield break;
        SetLampState(LampConnectionState.FullyLit, entered.LampColor);
        yield return null;
        foreach (var lamp in LampList.Where(lamp => lamp.LampColor == entered.LampColor && (lamp != entered || CellType == CellType.Enter)))
        {
            if (_neighbourCellsData.Find(neighbour => neighbour.ClockDirection == lamp.ClockDirection) is not { } side) continue;
            var next = CellUtils.GetCellFromActiveCellList(side.NeighbourAddress);
            if (next.IsAlive()) yield return next.RunChainLight(Lamp.GetJointClockDirection(lamp.ClockDirection), reached);
        }
    }
}
