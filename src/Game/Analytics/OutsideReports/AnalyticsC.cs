namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>
/// Reports on reading and payments, passed on to everybody who collects them; whoever of them fails doesn't keep the others from
/// theirs, nor the caller from going on. Silent until it is started.
/// </summary>
public static partial class AnalyticsC
{
    private const int TutorialEnd = 100;

    public static bool Active { get; private set; }

    /// <summary>Nobody's money: developers and testers.</summary>
    public static bool IsDebugState() => Platform.IsDebug();

    public static void Init()
    {
        Active = true;
        _ = StartCrashReports();
        Preferences.SetInt(SessionTimeKey, Identity.Server.ServerManager.CurrentDate);
        Preferences.SetInt(SessionBooksKey, 0);
        Guard.Run("[MobileAnalytics]", () => MobileAnalytics.Service.Activate(Settings.MobileAnalyticsKey, isUpdate: false));
    }

    public static void SendTutorialStep(int step)
    {
        if (Active && !IsDebugState() && step == TutorialEnd) FinishTutorial();
    }

    public static void FinishTutorial()
    {
        if (Active) SLS.Instance?.FinishTutorial();
    }

    /// <summary>The player went on to another book in the middle of the tutorial.</summary>
    public static void BreakTutorial() => FinishTutorial();

    private static async Task StartCrashReports()
    {
        try
        {
            await CrashReports.Service.Prepare();
            CrashReports.Service.ReportUncaught(Preferences.GetText(PlayerIdentity.PrefUserId, "unknown"));
        }
        catch (Exception exception)
        {
            Log.Error($"[CrashReports] They can't be used: {exception.Message}");
        }
    }
}
