namespace Velmora.Game.Analytics;

/// <summary>How far new players come, from the first launch to the end of the first chapter.</summary>
public static partial class FtueFunnel
{
    /// <summary>Records a step, once for each installation.</summary>
    public static void Step(string step, string? bookId = null)
    {
    }
}
