namespace Velmora.Game.Offers;

public sealed class PurchaseCurrencyShortage
{
    /// <summary>One entry for each time a currency ran short.</summary>
    public List<EShopSection> MissingCurrencies = [];
}
