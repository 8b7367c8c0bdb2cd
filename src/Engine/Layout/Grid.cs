using System.Numerics;

namespace Velmora.Engine.Layout;

/// <summary>Children in cells of one size.</summary>
public sealed class Grid : LayoutGroup
{
    private Vector2 _cell = new(100, 100);
    private Vector2 _spacing;
    private int _columns;
    private int _rows;
    private Corner _start;
    private bool _columnsFirst;

    public Vector2 Cell { get => _cell; set => Set(ref _cell, value); }

    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>A fixed number of columns; 0 = as many as fit, or as <see cref="Rows"/> asks for.</summary>
    public int Columns { get => _columns; set => Set(ref _columns, value); }

    /// <summary>A fixed number of rows; 0 = as many as are needed.</summary>
    public int Rows { get => _rows; set => Set(ref _rows, value); }

    /// <summary>The corner where the first child lies.</summary>
    public Corner Start { get => _start; set => Set(ref _start, value); }

    /// <summary>Fill one column after the other instead of one row after the other.</summary>
    public bool ColumnsFirst { get => _columnsFirst; set => Set(ref _columnsFirst, value); }

    public enum Corner { TopLeft, TopRight, BottomLeft, BottomRight }

    internal override Wish WidthWish()
    {
        var count = CountChildren();
        var columns = Columns > 0 ? Columns : Rows > 0 ? Divide(count, Rows) : count;
        var preferred = Length(columns, Cell.X, Spacing.X);
        var isFixed = Columns > 0 || Rows > 0;
        return new Wish(isFixed ? preferred : MathF.Min(preferred, Cell.X), preferred, 0).Plus(Padding.Across);
    }

    internal override Wish HeightWish(float width)
    {
        var count = CountChildren();
        return Wish.Exactly(Length(Divide(count, ColumnsAt(width, count)), Cell.Y, Spacing.Y) + Padding.Along);
    }

    internal override void Arrange(Vector2 size)
    {
        var count = CountChildren();
        if (count == 0) return;
        var columns = ColumnsAt(size.X, count);
        var rows = Divide(count, columns);
        columns = ColumnsFirst ? Divide(count, rows) : Math.Min(columns, count);

        var left = Padding.Left + (size.X - Padding.Across - Length(columns, Cell.X, Spacing.X)) * AlignedX;
        var top = Padding.Top + (size.Y - Padding.Along - Length(rows, Cell.Y, Spacing.Y)) * AlignedY;
        var index = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!child.Rect.Wishes.TakesPart) continue;
            var (column, row) = ColumnsFirst ? (index / rows, index % rows) : (index % columns, index / columns);
            if (Start is Corner.TopRight or Corner.BottomRight) column = columns - 1 - column;
            if (Start is Corner.BottomLeft or Corner.BottomRight) row = rows - 1 - row;
            Put(child, left + column * (Cell.X + Spacing.X), top + row * (Cell.Y + Spacing.Y), Cell.X, Cell.Y);
            index++;
        }
    }

    private int ColumnsAt(float width, int count)
    {
        if (Columns > 0) return Columns;
        if (Rows > 0) return Math.Max(1, Divide(count, Rows));
        // A hair more room, so that a width made of whole cells holds all of them.
        var fitting = (width - Padding.Across + Spacing.X + 0.01f) / (Cell.X + Spacing.X);
        return Math.Max(1, (int)Math.Min(fitting, count));
    }

    private int CountChildren()
    {
        var count = 0;
        foreach (var child in Owner.ChildList)
            if (child.Rect.Wishes.TakesPart) count++;
        return count;
    }

    private static float Length(int cells, float cell, float spacing) => cells * cell + Math.Max(0, cells - 1) * spacing;

    private static int Divide(int count, int by) => (count + by - 1) / by;
}
