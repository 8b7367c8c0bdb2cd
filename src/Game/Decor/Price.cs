namespace Velmora.Game.Decor;

/// <summary>What something costs: hearts, or else the coins of the lamp puzzle.</summary>
public sealed class Price
{
    public EShopSection Type = EShopSection.PuzzleCoins;

    /// <summary>Before the servers' factor.</summary>
    public int Value;

    /// <summary>What the player pays.</summary>
    public int Charged
    {
        get
        {
            var factors = ServerManager.JsonData?.DecorData ?? new DecorData();
            var factor = Type == EShopSection.Hearts ? factors.DecorPriceCoefficient : factors.CharacterPriceCoefficient;
            return (int)MathF.Ceiling(factor * Value);
        }
    }
}
