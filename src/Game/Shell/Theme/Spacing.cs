namespace Velmora.Game.Shell.Theme;

/// <summary>Distances in canvas units. Whatever lies on the screen keeps one of these from its neighbour.</summary>
public static class Spacing
{
    public const float Tight = 12;
    public const float Normal = 24;
    public const float Wide = 48;

    /// <summary>From the edge of the screen.</summary>
    public const float Edge = 40;

    /// <summary>Width of a window that tells or asks something.</summary>
    public const float Window = 900;

    /// <summary>Width of a window that holds a list or several things to choose from.</summary>
    public const float Sheet = 960;

    /// <summary>Below a window's last button; the button's own shadow is part of it.</summary>
    public const float WindowEnd = 72;

    /// <summary>Smallest side of anything that is tapped.</summary>
    public const float Touch = 96;
}
