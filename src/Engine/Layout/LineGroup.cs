using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>Lays children out in one line.</summary>
public abstract class LineGroup : LayoutGroup
{
    private float _spacing;
    private bool _controlWidth = true;
    private bool _controlHeight = true;
    private bool _expandWidth;
    private bool _expandHeight;

    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>The group gives children their preferred width; otherwise they keep their own.</summary>
    public bool ControlWidth { get => _controlWidth; set => Set(ref _controlWidth, value); }

    /// <inheritdoc cref="ControlWidth"/>
    public bool ControlHeight { get => _controlHeight; set => Set(ref _controlHeight, value); }

    /// <summary>Children share the width that is left over.</summary>
    public bool ExpandWidth { get => _expandWidth; set => Set(ref _expandWidth, value); }

    /// <summary>Children share the height that is left over.</summary>
    public bool ExpandHeight { get => _expandHeight; set => Set(ref _expandHeight, value); }

    private protected abstract bool IsColumn { get; }

    internal override Wish WidthWish()
    {
        var total = IsColumn ? Widest() : TotalWidth();
        return total.Plus(Padding.Across);
    }

    internal override Wish HeightWish(float width)
    {
        var room = width - Padding.Across;
        var total = IsColumn ? TotalHeight(room) : Highest(room, TotalWidth());
        return total.Plus(Padding.Along);
    }

    internal override void Arrange(Vector2 size)
    {
        var room = new Vector2(size.X - Padding.Across, size.Y - Padding.Along);
        if (IsColumn) ArrangeColumn(room);
        else ArrangeRow(room);
    }

    private void ArrangeColumn(Vector2 room)
    {
        var total = TotalHeight(room.X);
        var top = Padding.Top + Spare(room.Y, total) * AlignedY;
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            var width = WidthInColumn(child, room.X);
            var wish = HeightOf(child, width);
            var slot = wish.ShareOf(room.Y, total);
            var height = OwnHeight(wish, slot);
            Put(child, Padding.Left + (room.X - width) * AlignedX, top + (slot - height) * AlignedY, width, height);
            top += slot + Spacing;
        }
    }

    private void ArrangeRow(Vector2 room)
    {
        var total = TotalWidth();
        var left = Padding.Left + Spare(room.X, total) * AlignedX;
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            var wish = WidthOf(child);
            var slot = wish.ShareOf(room.X, total);
            var width = OwnWidth(wish, slot);
            var tall = HeightOf(child, width);
            var height = OwnHeight(tall, tall.Within(room.Y));
            Put(child, left + (slot - width) * AlignedX, Padding.Top + (room.Y - height) * AlignedY, width, height);
            left += slot + Spacing;
        }
    }

    private static float Spare(float room, Wish total) => total.Flexible > 0 ? 0 : MathF.Max(0, room - total.Preferred);

    private Wish TotalWidth()
    {
        var total = default(Wish);
        var count = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            total += WidthOf(child);
            count++;
        }

        return total.Plus(Spacing * Math.Max(0, count - 1));
    }

    private Wish TotalHeight(float room)
    {
        var total = default(Wish);
        var count = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            total += HeightOf(child, WidthInColumn(child, room));
            count++;
        }

        return total.Plus(Spacing * Math.Max(0, count - 1));
    }

    private Wish Widest()
    {
        var widest = default(Wish);
        foreach (var child in Owner.ChildList)
            if (child.Rect.Wishes.TakesPart) widest = Wish.Larger(widest, WidthOf(child));
        return widest;
    }

    private Wish Highest(float room, Wish total)
    {
        var highest = default(Wish);
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            var wish = WidthOf(child);
            highest = Wish.Larger(highest, HeightOf(child, OwnWidth(wish, wish.ShareOf(room, total))));
        }

        return highest;
    }

    private float WidthInColumn(SceneObject child, float room)
    {
        var wish = WidthOf(child);
        return OwnWidth(wish, wish.Within(room));
    }

    private Wish WidthOf(SceneObject child)
    {
        var wish = ControlWidth ? child.Rect.Wishes.Width
            : Wish.Exactly(child.Rect.Wishes.FitsWidth ? child.Rect.Wishes.Width.Preferred : child.Rect.Width);
        return ExpandWidth ? wish with { Flexible = MathF.Max(1, wish.Flexible) } : wish;
    }

    private Wish HeightOf(SceneObject child, float width)
    {
        var wish = ControlHeight ? child.Rect.Wishes.HeightAt(width)
            : Wish.Exactly(child.Rect.Wishes.FitsHeight ? child.Rect.Wishes.HeightAt(width).Preferred : child.Rect.Height);
        return ExpandHeight ? wish with { Flexible = MathF.Max(1, wish.Flexible) } : wish;
    }

    /// <summary>The room a child gets, or its own width when the group doesn't control it.</summary>
    private float OwnWidth(Wish wish, float room) => ControlWidth ? room : wish.Preferred;

    private float OwnHeight(Wish wish, float room) => ControlHeight ? room : wish.Preferred;
}
