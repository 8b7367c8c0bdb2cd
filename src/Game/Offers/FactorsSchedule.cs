namespace Velmora.Game.Offers;

/// <summary>By what prices in the story are multiplied. Offers for players who ran short lower them.</summary>
public sealed class FactorsSchedule
{
    public float DefaultHeartsFactor = 1;
    public float DefaultWardrobeFactor = 1;
    public float DefaultCardFactor = 1;
    public float DefaultTicketsFactor = 1;

    // While an offer lowers prices.
    public float ActionHeartsFactor = 1;
    public float ActionWardrobeFactor = 1;
    public float ActionTicketsFactor = 1;

    public static bool IsHeartAction => ActiveOffer is OfferName.NoHearts or OfferName.NoHeartsNoTickets;

    public static bool IsTicketAction => ActiveOffer is OfferName.NoTickets or OfferName.NoHeartsNoTickets;

    public float HeartsFactor => IsHeartAction ? ActionHeartsFactor : DefaultHeartsFactor;

    public float WardrobeFactor => IsHeartAction ? ActionWardrobeFactor : DefaultWardrobeFactor;

    public float TicketsFactor => IsTicketAction ? ActionTicketsFactor : DefaultTicketsFactor;

    private static OfferName? ActiveOffer => OfferJournalManager.GetActiveOffer()?.OfferMetaData?.OfferName;
}
