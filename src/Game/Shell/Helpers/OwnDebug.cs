namespace Velmora.Game.Shell.Helpers;

/// <summary>The game's log: chatter stays silent, warnings and errors are marked so that they can be seen from afar.</summary>
public static partial class OwnDebug
{
    /// <summary>Developer chatter; prints nothing.</summary>
    public static void Log(object? message, int id = 0) { }
}
