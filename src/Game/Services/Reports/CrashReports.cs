namespace Velmora.Game.Services.Reports;

/// <summary>On the desktop there is no such service: the game itself notes its crashes and reports them at the next start.</summary>
public sealed class CrashReports : ICrashReports
{
    public static ICrashReports Service { get; set; } = new CrashReports();

    public Task Prepare() => Task.CompletedTask;

    public void ReportUncaught(string userId) => Log.Info("[CrashReports] Crashes are reported at the next start.");
}
