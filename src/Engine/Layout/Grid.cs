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
}
