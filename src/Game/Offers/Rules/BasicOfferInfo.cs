namespace Velmora.Game.Offers;

public sealed class BasicOfferInfo
{
    public OfferMetaData? OfferMetaData;
    public TriggerEvent[]? TriggerEvents;
    public TimeSpan? Duration;
}
