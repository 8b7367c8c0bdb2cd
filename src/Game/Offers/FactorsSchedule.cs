namespace Velmora.Game.Offers;

/// <summary>By what prices in the story are multiplied. Offers for players who ran short lower them.</summary>
public sealed class FactorsSchedule
{
    public float DefaultHeartsFactor;
    public float DefaultWardrobeFactor;
    public float DefaultCardFactor;
    public float DefaultTicketsFactor;

    // While an offer lowers prices.
    public float ActionHeartsFactor;
    public float ActionWardrobeFactor;
    public float ActionTicketsFactor;

    public static bool IsHeartAction => ActiveOffer is OfferName.NoHearts or OfferName.NoHeartsNoTickets;

    public static bool IsTicketAction => ActiveOffer is OfferName.NoTickets or OfferName.NoHeartsNoTickets;

    public float HeartsFactor => IsHeartAction ? ActionHeartsFactor : DefaultHeartsFactor;

    public float WardrobeFactor => IsHeartAction ? ActionWardrobeFactor : DefaultWardrobeFactor;

    public float TicketsFactor => IsTicketAction ? ActionTicketsFactor : DefaultTicketsFactor;

    private static OfferName? ActiveOffer => OfferJournalManager.GetActiveOffer()?.OfferMetaData?.OfferName;
}
