namespace Velmora.Engine;

/// <summary>Runs work that may fail without taking along what it is done beside: the failure ends in the log.</summary>
public static class Guard
{
    /// <param name="what">Begins the log line, as in "[Inbox] badge".</param>
    public static void Run(string what, Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, what);
        }
    }

    internal static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, NameOf(action));
        }
    }

    internal static void Run<T>(Action<T> action, T value)
    {
        try
        {
            action(value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, NameOf(action));
        }
    }

    private static string NameOf(Delegate action) => $"[{action.Method.DeclaringType?.Name}.{action.Method.Name}]";
}
