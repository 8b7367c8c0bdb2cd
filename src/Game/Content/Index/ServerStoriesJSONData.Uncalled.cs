/*
 * Reads two offer settings from the personalization section, with 0 or an empty array where it is
 * missing.
 */
namespace Velmora.Game.Content.Index;

public sealed partial class ServerStoriesJSONData
{
    /// <summary>Seconds.</summary>
    public int GetInsufficientFundsDelay() => _personalization?.offer_triggers?.insufficient_funds_delay ?? 0;

    public string[] GetPriorityOffers() => _personalization?.priority_offers ?? [];
}
