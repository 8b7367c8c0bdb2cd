namespace Velmora.Game.Puzzle.Board;

/// <summary>Where lamps of one colour meet.</summary>
public sealed partial class Cell
{
    /// <summary>Each lamp with the neighbour it faces, if any, and then the neighbours that face a side without a lamp.</summary>
    public List<(Lamp? Lamp, NeighbourCellAddress? Neighbour)> GetMatchingPairs()
    {
        var neighbours = _neighbourCellsData;
        return
        [
            .. LampList.Select(lamp => ((Lamp?)lamp, neighbours.Find(neighbour => neighbour.ClockDirection == lamp.ClockDirection))),
            .. neighbours.Where(neighbour => LampOn(neighbour.ClockDirection) is null).Select(neighbour => ((Lamp?)null, (NeighbourCellAddress?)neighbour)),
        ];
    }

    /// <summary>Lets the cell's lamps, and those that face them, show whether they have met their like.</summary>
    public void UpdateJoins()
    {
        foreach (var (lamp, neighbour) in GetMatchingPairs())
        {
            var facing = neighbour is null ? null : LampFacing(neighbour);
            var state = lamp is not null && lamp.LampColor == facing?.LampColor ? LampConnectionState.PartiallyConnected : LampConnectionState.NotConnected;
            CellLampsHandler.UpdateLampColor(state, lamp);
            CellLampsHandler.UpdateLampColor(state, facing);
        }
    }

    public bool AreAllLampsConnectedByColor() =>
        GetMatchingPairs().TrueForAll(pair => pair.Lamp is null || (pair.Neighbour is { } neighbour && LampFacing(neighbour)?.LampColor == pair.Lamp.LampColor));

    /// <summary>Changes what the lamps of a colour show.</summary>
    public void SetLampState(LampConnectionState state, LampColor color)
    {
        foreach (var lamp in LampList.Where(lamp => lamp.LampColor == color)) CellLampsHandler.UpdateLampColor(state, lamp);
    }

    private Lamp? LampOn(ClockDirection side) => LampList.Find(lamp => lamp.ClockDirection == side);

    private static Lamp? LampFacing(NeighbourCellAddress neighbour) =>
        CellUtils.GetCellFromActiveCellList(neighbour.NeighbourAddress)?.LampOn(Lamp.GetJointClockDirection(neighbour.ClockDirection));
}
