namespace Velmora.Game.Services.Reports;

/// <summary>An outside service that collects crashes.</summary>
public interface ICrashReports
{
    /// <summary>Gets ready. The task fails when the device lacks something for it.</summary>
    Task Prepare();

    /// <summary>From now on an exception that nobody catches is reported as the end of the game.</summary>
    void ReportUncaught(string userId);
}
