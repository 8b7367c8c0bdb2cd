/*
 * Puts a sign before warnings and errors and hands them to the engine's log, while the coloured
 * and formatted chatter methods have empty bodies and print nothing.
 */
namespace Velmora.Game.Shell.Helpers;

public static partial class OwnDebug
{
    private const string WarningSign = "\u26A0\uFE0F ";
    private const string ErrorSign = "\u2757\uFE0F ";

    /// <inheritdoc cref="Log"/>
    public static void LogColor(object? message, string colour) { }

    /// <inheritdoc cref="Log"/>
    public static void LogFormat(string format, params object?[] args) { }

    public static void LogWarning(object? message) => Engine.Log.Warning(WarningSign + message);

    public static void LogError(object? message) => Engine.Log.Error(ErrorSign + message);

    /// <summary>
    /// A literal brace in the format must be doubled, because string.Format reads a single one as a
    /// placeholder.
    /// </summary>
    public static void LogWarningFormat(string format, params object?[] args) => Engine.Log.Warning(string.Format(WarningSign + format, args));

    public static void LogErrorFormat(string format, params object?[] args) => Engine.Log.Error(string.Format(ErrorSign + format, args));
}
