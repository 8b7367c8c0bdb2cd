namespace Velmora.Game.Shell;

/// <summary>For work that may fail without taking along what it is done beside.</summary>
public static class Guarded
{
    /// <summary>Does the work; a failure ends in the log.</summary>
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
}
