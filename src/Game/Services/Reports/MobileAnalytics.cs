namespace Velmora.Game.Services.Reports;

/// <summary>On the desktop the service's reports stand in the log.</summary>
public sealed class MobileAnalytics : IMobileAnalytics
{
    public static IMobileAnalytics Service { get; set; } = new MobileAnalytics();

    /// <summary>Nothing that goes wrong there reaches the caller.</summary>
    public static void Report(string name, params (string Key, object? Value)[] members) =>
        Guard.Run($"[MobileAnalytics] {name}", () => Service.ReportEvent(name, OrderedJson.Write(members)));

    public void Activate(string apiKey, bool isUpdate) => Log.Info("[MobileAnalytics] Reports go to this log.");

    public void ReportEvent(string name, string json) => Log.Info($"[MobileAnalytics] {name} {json}");

    public void ReportRevenue(long micros, string currency, string receipt, string signature) => Log.Info($"[MobileAnalytics] revenue of {micros} millionths {currency}");
}
