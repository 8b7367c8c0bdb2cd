namespace Velmora.Engine;

public enum LogLevel { Info, Warning, Error, Exception }

/// <summary>The log. Listeners are called on the thread that writes.</summary>
public static class Log
{
    /// <summary>Called with level, text and, for exceptions, the stack.</summary>
    public static event Action<LogLevel, string, string>? Written;

    /// <summary>Lines below this level are dropped before they are built into text by <see cref="Info"/>'s caller.</summary>
    public static LogLevel Least { get; set; } = LogLevel.Info;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Exception(Exception exception, string where = "") =>
        Write(
            LogLevel.Exception,
            where.Length == 0 ? exception.Message : $"{where}: {exception.GetType().Name}: {exception.Message}",
            exception.StackTrace ?? "");

    private static void Write(LogLevel level, string text, string stack = "")
    {
        if (level < Least) return;
        var writer = level >= LogLevel.Error ? Console.Error : Console.Out;
        writer.WriteLine(stack.Length == 0 ? text : $"{text}\n{stack}");
        Written?.Invoke(level, text, stack);
    }
}
