namespace Velmora.Game.Offers;

/// <summary>By what prices in the story are multiplied.</summary>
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

    public float HeartsFactor => DefaultHeartsFactor;

    public float WardrobeFactor => DefaultWardrobeFactor;

    public float TicketsFactor => DefaultTicketsFactor;
}
