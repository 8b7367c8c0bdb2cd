namespace Velmora.Game.Offers;

public sealed class ResourceCriteria
{
    /// <summary>The most hearts a player may have, in spite of the name.</summary>
    public int? MinHeartsCount;

    /// <summary>The most tickets a player may have, in spite of the name.</summary>
    public int? MinTicketsCount;

    public int? MissingHeartsCount;
    public int? MissingTicketsCount;
}
