/*
 * Plain data about an offer; metadata and interval may be null, flags start false.
 */
namespace Velmora.Game.Offers;

public sealed class AffectingOfferCriteria
{
    public OfferMetaData? OfferMetaData;
    public TimeSpan? OfferIntervalTimeSpan;
    public bool MustBePurchased;
    public bool MustBeShown;
    public bool IsSelfRepeating;
}
