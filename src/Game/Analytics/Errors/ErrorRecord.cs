namespace Velmora.Game.Analytics.Errors;

/// <param name="Type">"Error" and "Exception" come from the log; see the constants for the others.</param>
/// <param name="Occurrence">How often this has happened in this run, counted from 1.</param>
/// <param name="AnrSeconds">How long the game has stood still.</param>
internal sealed record ErrorRecord(string Type, string Message, string Stack, int Occurrence = 1, double AnrSeconds = 0)
{
    public const string Standstill = "ANR";
    public const string Crash = "JavaCrash";
    public const string UnexpectedEnd = "UnexpectedTermination";
}
