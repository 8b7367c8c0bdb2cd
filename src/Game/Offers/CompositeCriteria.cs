namespace Velmora.Game.Offers;

/// <summary>What must hold for a player before an offer without a schedule is shown.</summary>
public sealed class CompositeCriteria
{
    public AffectingOfferCriteria? AffectingOfferCriteria;
    public ResourceCriteria? ResourceCriteria;
    public UserActivityCriteria? UserActivityCriteria;
}
