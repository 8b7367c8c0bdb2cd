using System.Collections;
using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>Changing places and turning.</summary>
public sealed partial class Cell
{
    private const float MoveDuration = 0.125f;

    private Routine? _wayHome;

    /// <summary>The player exchanges two cells.</summary>
    public void Swap(Cell cell)
    {
        SwapProperties(cell);
        StartRoutine(UpdateJointsCoroutine(cell));
    }

    /// <summary>Exchanges two cells without consequences, as the shuffle does.</summary>
    public IEnumerator SwapMixing(Cell cell)
    {
        SwapProperties(cell);
        yield return BringHome(cell);
    }

    /// <summary>Exchanges the places of two cells. They are seen there after <see cref="GoHome"/>.</summary>
    public void SwapProperties(Cell cell)
    {
        (Parent, cell.Parent) = (cell.Parent, Parent);
        (SiblingIndex, cell.SiblingIndex) = (cell.SiblingIndex, SiblingIndex);
        (LocalPosition, cell.LocalPosition) = (cell.LocalPosition, LocalPosition);
        (Data.CellAddress, cell.Data.CellAddress) = (cell.Data.CellAddress, Data.CellAddress);
        (Data.NeighborAddresses, cell.Data.NeighborAddresses) = (cell.Data.NeighborAddresses, Data.NeighborAddresses);
    }

    /// <summary>Takes the cell off the board, over all others.</summary>
    public void Lift()
    {
        StopRoutine(_wayHome);
        Owner.MoveTo(Owner.GetAbove<Level>()!._lifted);
    }

    /// <summary>Lets the cell glide to its place.</summary>
    public Routine GoHome()
    {
        Lift();
        return _wayHome = StartRoutine(UpdatePositionCoroutine());
    }

    /// <summary>Every lamp goes on by one side.</summary>
    public void UpdateRotationZ()
    {
        foreach (var lamp in LampList) lamp.ClockDirection = Lamp.Get60ZRotationClockDirection(lamp.ClockDirection);
    }

    private IEnumerator UpdateJointsCoroutine(Cell cell)
    {
        yield return BringHome(cell);
        CellUtils.FinishSwapOrRotation(this, cell);
    }

    private IEnumerator BringHome(Cell cell)
    {
        var (one, other) = (GoHome(), cell.GoHome());
        yield return one;
        yield return other;
        CogmereRunner.Installed?.PlaySwap();
    }

    private IEnumerator UpdatePositionCoroutine()
    {
        var start = Rect.ScreenPosition;
        var place = Vector2.Transform(LocalPosition, Parent.Rect.ToScreen);
        for (var elapsed = 0f; elapsed < MoveDuration; elapsed += Clock.UnscaledDelta)
        {
            var share = elapsed / MoveDuration;
            Rect.ScreenPosition = Vector2.Lerp(start, place, share * (2 - share));
            yield return null;
        }

        Parent.Add(Owner);
        Owner.SiblingIndex = SiblingIndex;
        Rect.Scale = Vector3.One;
        Rect.LocalPosition = LocalPosition;
    }
}
