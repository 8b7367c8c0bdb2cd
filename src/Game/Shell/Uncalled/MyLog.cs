/*
 * Puts the calling place in front of each message and hands the line to the engine's log. The
 * caller's file, member and line number are optional arguments that the compiler fills in at the
 * call, so callers leave them out, while a method that wraps these has to pass on its own caller's
 * values.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>Log lines that say where they were written.</summary>
public static class MyLog
{
    private const string LogPrefix = "<!>";

    public static void Log(object? message, [CallerFilePath] string file = "", [CallerMemberName] string member = "", [CallerLineNumber] int line = 0) =>
        Engine.Log.Info(FormatLogMessage(message, file, member, line));

    public static void LogWarning(object? message, [CallerFilePath] string file = "", [CallerMemberName] string member = "", [CallerLineNumber] int line = 0) =>
        Engine.Log.Warning(FormatLogMessage(message, file, member, line));

    public static void LogError(object? message, [CallerFilePath] string file = "", [CallerMemberName] string member = "", [CallerLineNumber] int line = 0) =>
        Engine.Log.Error(FormatLogMessage(message, file, member, line));

    public static Stopwatch StartNewStopwatch() => Stopwatch.StartNew();

    public static void LogTimeElapsed(
        Stopwatch stopwatch, string name, [CallerFilePath] string file = "", [CallerMemberName] string member = "", [CallerLineNumber] int line = 0)
    {
        stopwatch.Stop();
        // Passed on by hand, or the entry would name this method instead of its caller.
        Log($"{name} elapsed time: {stopwatch.ElapsedMilliseconds} ms", file, member, line);
    }

    internal static string FormatLogMessage(object? message, string file, string member, int line)
    {
        // The path was written down by the compiler and may come from another system than the one that reads it.
        var name = Path.GetFileNameWithoutExtension(file[(file.LastIndexOfAny(['/', '\\']) + 1)..]);
        // Main.cs, Load and 12 give "<!>.Main.Load.12: message"; an empty name or a line of 0 is
        // left out along with its dot.
        var where = LogPrefix;
        if (name.Length > 0) where += "." + name;
        if (member.Length > 0) where += "." + member;
        if (line != 0) where += "." + line;
        return $"{where}: {message}";
    }
}
