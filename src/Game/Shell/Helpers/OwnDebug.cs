namespace Velmora.Game.Shell.Helpers;

/// <summary>The game's log: chatter stays silent, warnings and errors are marked so that they can be seen from afar.</summary>
public static partial class OwnDebug
{
    private const string WarningSign = "\u26A0\uFE0F ";
    private const string ErrorSign = "\u2757\uFE0F ";

    /// <summary>Developer chatter; prints nothing.</summary>
    public static void Log(object? message, int id = 0) { }
}
