namespace Velmora.Game.Analytics.Errors;

/// <summary>
/// Tells the team what goes wrong at the players': errors in the log, times when the game stands still, and runs that ended in a
/// crash. Nothing in here may disturb the game.
/// </summary>
public static class ErrorReporter
{
    private static readonly Lock Door = new();
    private static ErrorWatch? _instance;
    private static string _stageName = "boot";
    private static double _stageStart = Clock.RealTime;

    /// <summary>What the start was doing last, and for how long; a report of a standstill names it. Any thread may ask.</summary>
    internal static string StageNow
    {
        get
        {
            lock (Door) return $"stage={_stageName} stage_age_ms={(long)((Clock.RealTime - _stageStart) * 1000)}";
        }
    }

    /// <summary>Begins to watch. Only the first call of a run does.</summary>
    public static void Bootstrap()
    {
        if (_instance.IsAlive()) return;
        _instance = new ErrorWatch();
        var host = new SceneObject(nameof(ErrorReporter)) { _instance };
        SceneLoader.Keep(host);
        World.Add(host);
    }

    /// <summary>The start goes on to its next stage.</summary>
    public static void Stage(string? stage)
    {
        lock (Door) (_stageName, _stageStart) = (stage ?? "?", Clock.RealTime);
    }
}
