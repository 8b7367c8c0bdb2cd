namespace Velmora.Game.Analytics;

/// <summary>How far new players come, from the first launch to the end of the first chapter.</summary>
public static partial class FtueFunnel
{
    /// <summary>This is the very first launch after installing.</summary>
    public static bool IsFirstBootOfFreshInstall { get; private set; }

    /// <summary>Counts this launch. Only the first call of a run does.</summary>
    public static void BootAndAppOpen()
    {
    }

    /// <summary>From now on steps are sent.</summary>
    public static void MarkAnalyticsReady()
    {
    }

    /// <summary>Records a step, once for each installation.</summary>
    public static void Step(string step, string? bookId = null)
    {
    }
}
