namespace Velmora.Engine;

/// <summary>The random source of the game. Tests seed it.</summary>
public static class Chance
{
    public static Random Source { get; set; } = new();

    /// <summary>A whole number from <paramref name="from"/> up to, not including, <paramref name="to"/>.</summary>
    public static int Range(int from, int to) => to <= from ? from : Source.Next(from, to);

    public static float Range(float from, float to) => from + (float)Source.NextDouble() * (to - from);
}
