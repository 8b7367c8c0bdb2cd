/*
 * Names the offers; name and OfferType together are the identity by which OfferMetaData compares
 * offers and the journal finds an offer's entries.
 */
namespace Velmora.Game.Offers;

public enum OfferName
{
    None = 0,
    MarlenaBounty = 1,
    LoryLavishness = 2,
    Horn = 3,
    Smile = 4,
    MerryXmas = 5,
    LuckyDay = 6,
    AdventureRoad = 7,
    UnlimitedChoice = 8,
    HappyTickets = 9,
    SecretOffer = 10,
    HappyHours = 11,
    EndlessJourney = 12,
    HelpingHand = 13,
    FabulousChance = 14,
    WelcomeBack = 15,
    Pumpkin = 16,
    Ultimatum = 17,
    NewYearParty = 18,
    NoTickets = 19,
    NoHearts = 20,
    NoHeartsNoTickets = 21,
}
