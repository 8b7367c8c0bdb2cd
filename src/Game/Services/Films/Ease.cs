namespace Velmora.Game.Services.Films;

/// <summary>Ways from 0 to 1 between two moments.</summary>
internal static class Ease
{
    public static float Even(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>Starts and ends gently.</summary>
    public static float Soft(float time, float from, float to)
    {
        var t = Even(time, from, to);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Goes a little too far and comes back.</summary>
    public static float Pop(float time, float from, float to)
    {
        var t = Even(time, from, to) - 1;
        return 1 + 2.7f * t * t * t + 1.7f * t * t;
    }

    /// <summary>Ever faster.</summary>
    public static float Fall(float time, float from, float to)
    {
        var t = Even(time, from, to);
        return t * t;
    }

    /// <summary>There and back again.</summary>
    public static float Visit(float time, float from, float to) => MathF.Sin(MathF.PI * Even(time, from, to));

    /// <summary>Comes in a moment, stays, and goes.</summary>
    public static float Stay(float time, float from, float to, float change = 0.35f) =>
        Math.Min(Soft(time, from, from + change), 1 - Soft(time, to - change, to));
}
