namespace Velmora.Game.Analytics;

/// <summary>Tells the team of errors, and of times when the game stands still.</summary>
public static partial class ErrorReporter
{
    /// <summary>What the start was doing last; a report names it.</summary>
    public static string StageName { get; private set; } = "boot";

    public static void Stage(string? stage) => StageName = stage ?? "?";
}
