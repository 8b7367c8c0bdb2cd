/*
 * Holds an offer's identity, triggers and length; OfferConfiguration throws without the identity.
 */
namespace Velmora.Game.Offers.Rules;

public sealed class BasicOfferInfo
{
    public OfferMetaData? OfferMetaData;
    public TriggerEvent[]? TriggerEvents;
    public TimeSpan? Duration;
}
