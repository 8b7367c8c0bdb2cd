namespace Velmora.Game.Offers.Rules;

/// <summary>Conditions on what the player has, and on what has run short.</summary>
public sealed class ResourceCriteria
{
    /// <summary>The most hearts a player may have, in spite of the name.</summary>
    public int? MinHeartsCount;

    /// <summary>The most tickets a player may have, in spite of the name.</summary>
    public int? MinTicketsCount;

    public int? MissingHeartsCount;
    public int? MissingTicketsCount;

    // A comparison with a condition that isn't set is false.
    public bool Hold(GameDataProvider player) =>
        !(player.Hearts > MinHeartsCount)
        && !(player.Tickets > MinTicketsCount)
        && !(player.MissingCurrencies.Count(currency => currency == EShopSection.Hearts) < MissingHeartsCount)
        && !(player.MissingCurrencies.Count(currency => currency == EShopSection.Tickets) < MissingTicketsCount);
}
