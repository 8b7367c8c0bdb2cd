using System.Numerics;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Moves <see cref="Content"/> inside its object by dragging and with the wheel. A drag across its axis goes to the
/// scroll view around it.
/// </summary>
public sealed partial class ScrollView : Component
{
    private Vector2 _seenAt = new(float.NaN);

    public required SceneObject Content { get; set; }

    /// <summary>The visible part; the view's own object when null.</summary>
    public SceneObject? Viewport { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>May be pulled a little beyond its ends; otherwise it stops there.</summary>
    public bool Elastic { get; set; } = true;

    public bool Inertia { get; set; } = true;

    /// <summary>Units per wheel step.</summary>
    public float Sensitivity { get; set; } = 120;

    /// <summary>0 = left end or bottom, 1 = right end or top. Setting it lays out what has changed before.</summary>
    public Vector2 Position
    {
        get
        {
            var (view, content) = (View.Rect.Local, ContentArea);
            return new(
                content.Width > view.Width ? (view.X - content.X) / (content.Width - view.Width) : 0,
                content.Height > view.Height ? (view.Y - content.Y) / (content.Height - view.Height) : 1);
        }
        set
        {
            Stop();
            Content.Rect.LayOutNow();
            var (view, content) = (View.Rect.Local, ContentArea);
            var hidden = Vector2.Max(content.Size - view.Size, Vector2.Zero);
            var corner = new Vector2(view.X, view.Y) - Vector2.Clamp(value, Vector2.Zero, Vector2.One) * hidden;
            var movement = corner - new Vector2(content.X, content.Y);
            Move(new(hidden.X > 0 ? movement.X : 0, hidden.Y > 0 ? movement.Y : 0));
        }
    }

    /// <summary>Raised once a frame while <see cref="Position"/> changes, whoever changes it.</summary>
    public Signal<Vector2> Moved { get; } = new();

    /// <summary>Ends a movement that is still running out.</summary>
    public void Stop() => _speed = _wheel = Vector2.Zero;

    protected internal override void OnCreated()
    {
        // The gaps between the contents can be dragged too.
        if (View.Get<Graphic>() is { } graphic) graphic.TakesInput = true;
        else View.Add(new Picture { Color = Color.Clear, TakesInput = true });
    }

    protected internal override void OnLateUpdate()
    {
        if (!Content.IsAlive()) return;
        if (_isDragged) MeasureSpeed();
        else RunOut(Clock.UnscaledDelta);

        var position = Position;
        if (position == _seenAt) return;
        var isFirst = float.IsNaN(_seenAt.X);
        _seenAt = position;
        if (!isFirst) Moved.Raise(position);
    }

    private SceneObject View => Viewport ?? Owner;

    /// <summary>The content's rectangle in the space of the view.</summary>
    private Area ContentArea
    {
        get
        {
            var toView = Content.Rect.ToParent;
            for (var above = Content.Parent; above is not null && above != View; above = above.Parent) toView *= above.Rect.ToParent;
            return Content.Rect.Local.Through(toView);
        }
    }

    private void Move(Vector2 by)
    {
        by = new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);
        if (by != Vector2.Zero) Content.Rect.AnchoredPosition += by;
    }
}
