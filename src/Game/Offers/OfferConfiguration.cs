namespace Velmora.Game.Offers;

/// <summary>When an offer may appear and for how long.</summary>
public sealed class OfferConfiguration
{
    public BasicOfferInfo? BasicOfferInfo;

    /// <summary>When present, these windows alone decide.</summary>
    public ScheduledEvents? ScheduledEvents;

    public CompositeCriteria? CompositeCriteria;
}
