namespace Velmora.Engine.Layout;

/// <summary>Nine places in a rectangle, row by row from the upper left.</summary>
public enum Alignment
{
    TopLeft, Top, TopRight,
    Left, Center, Right,
    BottomLeft, Bottom, BottomRight,
}
