using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>What the player's finger does with a cell: a tap turns it, a drag onto another exchanges the two.</summary>
public sealed class CellEventTrigger : Component
{
    private const float LiftedScale = 1.08f;
    private const float MakingWayScale = 0.88f;

    private Cell _cell = null!;
    private Vector2 _offset;
    private Cell? _dropTarget;
    private bool _isDragging;

    public required PointerArea _pointer { get; init; }
    public required CellShape _collider2D { get; init; }

    public void Init(Cell cell)
    {
        _cell = cell;
        _collider2D.TakesInput = cell.CellType != CellType.None && !cell.IsGate;
        _pointer.Clicked.Add(_ => StartRoutine(cell.CellLampsHandler.SmoothRotationCoroutine(false)));
        // A cell that can't be dragged takes a slip of the finger for a tap.
        if (!cell.IsMovable) return;
        _pointer.DragBegan.Add(OnBeginDrag);
        _pointer.Dragged.Add(OnDrag);
        _pointer.DragEnded.Add(_ => OnEndDrag());
    }

    /// <summary>The level was won while a cell was still in the air.</summary>
    protected override void OnDisabled()
    {
        _pointer.Enabled = false;
        if (!_isDragging || !Owner.IsActiveInTree) return;
        Aim(null);
        OnEndDrag();
    }

    private void OnBeginDrag(PointerEvent pointer)
    {
        _isDragging = true;
        _cell.Lift();
        Rect.Scale *= LiftedScale;
        _offset = Rect.ScreenPosition - pointer.PressedAt;
        OnDrag(pointer);
    }

    private void OnDrag(PointerEvent pointer)
    {
        if (!_isDragging) return;
        Rect.ScreenPosition = pointer.Position + _offset;
        Aim(Level.ActiveCellsList.Find(cell => cell != _cell && cell.IsMovable && cell.CellEventTrigger._collider2D.CoversOnScreen(pointer.Position)));
    }

    private void OnEndDrag()
    {
        if (!_isDragging) return;
        _isDragging = false;
        var target = _dropTarget;
        Aim(null);
        if (target.IsAlive()) _cell.Swap(target);
        else _cell.GoHome();
    }

    /// <summary>The cell that would be exchanged makes a little room.</summary>
    private void Aim(Cell? target)
    {
        if (_dropTarget == target) return;
        if (_dropTarget.IsAlive()) _dropTarget.Rect.Scale = Vector3.One;
        if (target is not null) target.Rect.Scale = new Vector3(MakingWayScale);
        _dropTarget = target;
    }
}
