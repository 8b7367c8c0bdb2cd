/*
 * Kinds of offer, which CompositeCriteria checks against the paid purchase count.
 */
namespace Velmora.Game.Offers;

public enum OfferType
{
    Conversion = 0,
    Progressive = 1,
    Free = 2,
    Scheduled = 3,
}
