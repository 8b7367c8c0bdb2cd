namespace Velmora.Engine;

/// <summary>Runs foreign code so that its failure ends only that call.</summary>
internal static class Guard
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Report(exception, action);
        }
    }

    public static void Run<T>(Action<T> action, T value)
    {
        try
        {
            action(value);
        }
        catch (Exception exception)
        {
            Report(exception, action);
        }
    }

    private static void Report(Exception exception, Delegate action) =>
        Log.Exception(exception, $"[{action.Method.DeclaringType?.Name}.{action.Method.Name}]");
}
