namespace Velmora.Game.Content.Index;

/// <summary>Which events may bring up an offer, and how soon after each other. Times are in seconds.</summary>
public sealed class OfferTriggersConfig
{
    /// <summary>When it names any, only these count.</summary>
    public string[]? enabled;

    public string[]? disabled;
    public int insufficient_funds_delay;
    public int min_interval_between_offers;

    public bool IsTriggerEnabled(string triggerName) =>
        enabled is { Length: > 0 } ? enabled.Contains(triggerName) : disabled?.Contains(triggerName) != true;
}
