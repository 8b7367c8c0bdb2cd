namespace Velmora.Game.Services.Reports;

/// <summary>An outside service that shows the makers how the game does among others.</summary>
public interface IMobileAnalytics
{
    /// <param name="isUpdate">Players whom the service doesn't know yet had the game before.</param>
    void Activate(string apiKey, bool isUpdate);

    /// <param name="json">The event's members.</param>
    void ReportEvent(string name, string json);

    /// <param name="micros">Millionths of the currency.</param>
    /// <param name="receipt">What the store has signed; empty when there is no such thing.</param>
    void ReportRevenue(long micros, string currency, string receipt, string signature);
}
