using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>
/// The rectangle of an object: anchored to its parent, with pivot, scale and rotation. y grows upwards. Sizes follow
/// the parent at once; what a layout group decides is there after the frame's layout, or after <see cref="LayOutNow"/>.
/// </summary>
public sealed class Placement
{
    private readonly SceneObject _owner;
    private Place _given = Place.Center(100, 100);
    private Vector3 _scale = Vector3.One;
    private float _rotation;
    private Vector2? _fixedSize;
    private Vector2 _size;
    private bool _sizeIsKnown;

    internal Placement(SceneObject owner)
    {
        _owner = owner;
        Wishes = new Wishes(owner);
    }

    /// <summary>What the object asks of the layout around it.</summary>
    internal Wishes Wishes { get; }

    /// <summary>Waits for the next layout because its wishes may have changed.</summary>
    internal bool IsMarked { get; set; }

    /// <summary>The values as set, without scale and rotation.</summary>
    public Place Given => _given;

    public Vector2 AnchorMin { get => _given.AnchorMin; set => Set(_given with { AnchorMin = value }); }

    public Vector2 AnchorMax { get => _given.AnchorMax; set => Set(_given with { AnchorMax = value }); }

    public Vector2 Pivot { get => _given.Pivot; set => Set(_given with { Pivot = value }); }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => _given.Position; set => Set(_given with { Position = value }); }

    /// <summary>Own size less the distance of the anchors; the size itself when both anchors are one point.</summary>
    public Vector2 SizeDelta { get => _given.SizeDelta; set => Set(_given with { SizeDelta = value }); }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => _given.Position - _given.SizeDelta * _given.Pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => _given.Position + _given.SizeDelta * (Vector2.One - _given.Pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>A negative x mirrors the object and all below it.</summary>
    public Vector3 Scale
    {
        get => _scale;
        set
        {
            if (_scale == value) return;
            _scale = value;
            Screen.RequestDraw();
        }
    }

    /// <summary>Degrees around the pivot, counter-clockwise.</summary>
    public float Rotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value) return;
            _rotation = value;
            Screen.RequestDraw();
        }
    }

    public Vector2 Size
    {
        get
        {
            if (_sizeIsKnown) return _size;
            _size = _fixedSize ?? Vector2.Max(ParentSize * (_given.AnchorMax - _given.AnchorMin) + _given.SizeDelta, Vector2.Zero);
            _sizeIsKnown = true;
            return _size;
        }
    }

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>The own rectangle, seen from the pivot.</summary>
    public Area Local => new(-Size.X * Pivot.X, -Size.Y * Pivot.Y, Size.X, Size.Y);

    /// <summary>The pivot seen from the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorPoint + AnchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    /// <summary>From this rectangle's space into the screen's, in screen pixels with y upwards.</summary>
    public Matrix3x2 ToScreen => _owner.Parent is { } parent ? ToParent * parent.Rect.ToScreen : ToParent;

    /// <summary>The pivot's point on the screen.</summary>
    public Vector2 ScreenPosition
    {
        get => Vector2.Transform(Vector2.Zero, ToScreen);
        set
        {
            var parent = _owner.Parent?.Rect.ToScreen ?? Matrix3x2.Identity;
            if (Matrix3x2.Invert(parent, out var inverse)) LocalPosition = Vector2.Transform(value, inverse);
        }
    }

    /// <summary>Position, size in screen pixels and turn on the screen, to keep them while the parent changes.</summary>
    internal (Vector2 Position, Vector2 Scale, float Rotation) OnScreen
    {
        get
        {
            var matrix = ToScreen;
            var x = new Vector2(matrix.M11, matrix.M12);
            var mirrored = matrix.GetDeterminant() < 0 ? -1 : 1;
            return (ScreenPosition, new(x.Length() * mirrored, new Vector2(matrix.M21, matrix.M22).Length()), MathF.Atan2(x.Y * mirrored, x.X * mirrored) * 180 / MathF.PI);
        }
        set
        {
            var size = Size;
            var above = _owner.Parent?.Rect.OnScreen ?? (Vector2.Zero, Vector2.One, 0);
            Scale = new(value.Scale.X / above.Scale.X, value.Scale.Y / above.Scale.Y, _scale.Z);
            Rotation = value.Rotation - above.Rotation;
            SetSize(size);
            ScreenPosition = value.Position;
        }
    }

    /// <summary>Lower left, upper left, upper right and lower right corner on the screen.</summary>
    public Vector2[] ScreenCorners() => CornersWith(ToScreen);

    /// <summary>The same corners in the space of another rectangle.</summary>
    public Vector2[] CornersIn(Placement other) =>
        Matrix3x2.Invert(other.ToScreen, out var inverse) ? CornersWith(ToScreen * inverse) : CornersWith(Matrix3x2.Identity);

    /// <summary>Gives the rectangle this size, whatever its anchors.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - ParentSize * (AnchorMax - AnchorMin);

    public void SetWidth(float width) => SizeDelta = SizeDelta with { X = width - ParentSize.X * (AnchorMax.X - AnchorMin.X) };

    public void SetHeight(float height) => SizeDelta = SizeDelta with { Y = height - ParentSize.Y * (AnchorMax.Y - AnchorMin.Y) };

    public void Take(Place place) => Set(place);

    /// <summary>Lays out this object, and whatever else has changed, without waiting for the end of the frame.</summary>
    public void LayOutNow() => LayoutPass.Run();

    /// <summary>From this rectangle's space into its parent's.</summary>
    internal Matrix3x2 ToParent
    {
        get
        {
            var matrix = Matrix3x2.CreateScale(_scale.X, _scale.Y);
            if (_rotation != 0) matrix *= Matrix3x2.CreateRotation(_rotation * MathF.PI / 180);
            matrix.Translation = LocalPosition;
            return matrix;
        }
    }

    /// <summary>A size that does not follow the parent, as a canvas has; null to follow again.</summary>
    internal void Fix(Vector2? size)
    {
        if (_fixedSize == size) return;
        _fixedSize = size;
        Invalidate();
    }

    internal void Invalidate()
    {
        if (!_sizeIsKnown) return;
        _sizeIsKnown = false;
        LayoutPass.Resized(_owner);
        foreach (var child in _owner.ChildList)
            if (child.Rect.FollowsParent) child.Rect.Invalidate();
    }

    private bool FollowsParent => _fixedSize is null && _given.AnchorMin != _given.AnchorMax;

    private Vector2 ParentSize => _owner.Parent?.Rect.Size ?? Screen.Size;

    private Vector2 AnchorPoint
    {
        get
        {
            var anchor = AnchorMin + (AnchorMax - AnchorMin) * Pivot;
            return _owner.Parent is { } parent ? parent.Rect.Size * (anchor - parent.Rect.Pivot) : Screen.Size * anchor;
        }
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        var size = max - min;
        Set(_given with { SizeDelta = size, Position = min + size * _given.Pivot });
    }

    private void Set(Place place)
    {
        if (_given == place) return;
        var resized = _given.SizeDelta != place.SizeDelta || _given.AnchorMin != place.AnchorMin || _given.AnchorMax != place.AnchorMax;
        _given = place;
        if (resized) Invalidate();
        Screen.RequestDraw();
    }

    private Vector2[] CornersWith(Matrix3x2 matrix)
    {
        var local = Local;
        return
        [
            Vector2.Transform(new(local.X, local.Y), matrix),
            Vector2.Transform(new(local.X, local.Top), matrix),
            Vector2.Transform(new(local.Right, local.Top), matrix),
            Vector2.Transform(new(local.Right, local.Y), matrix),
        ];
    }
}
