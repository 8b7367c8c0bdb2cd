namespace Velmora.Game.Offers;

/// <summary>By what prices in the story are multiplied.</summary>
public sealed class FactorsSchedule
{
    public float DefaultHeartsFactor;
    public float DefaultWardrobeFactor;
    public float DefaultCardFactor;

    public float HeartsFactor => DefaultHeartsFactor;

    public float WardrobeFactor => DefaultWardrobeFactor;
}
