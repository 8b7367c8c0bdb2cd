namespace Velmora.Game.Offers.Windows;

public static partial class OfferPopUpLocal
{
    /// <summary>From here on, the saving is worth a word.</summary>
    public const float MinRatioForBadge = 1.2f;

    /// <summary>What the hearts and tickets of an offer cost at the store's best price, for each coin of the offer's own; 0 when nobody can say.</summary>
    public static float GetValueRatio(InAppData? offer)
    {
        if (offer is not { marketID: { } id, saleItemSet: { } given } || (given.heartsAmount <= 0 && given.ticketsAmount <= 0)) return 0;
        var price = Purchaser.GetNumericPriceByID(id, out var viaWeb);
        var hearts = given.heartsAmount > 0 ? BestShelfRate(EShopSection.Hearts, viaWeb) : 0;
        var tickets = given.ticketsAmount > 0 ? BestShelfRate(EShopSection.Tickets, viaWeb) : 0;
        if (price <= 0 || (given.heartsAmount > 0 && hearts <= 0) || (given.ticketsAmount > 0 && tickets <= 0)) return 0;
        return (float)((given.heartsAmount * hearts + given.ticketsAmount * tickets) / price);
    }

    /// <summary>The lowest price of one heart or ticket among the packs that hold nothing else.</summary>
    private static decimal BestShelfRate(EShopSection section, bool viaWeb)
    {
        return Purchaser.GetInAppDataByShopSection(section).Select(Rate).Where(rate => rate > 0).DefaultIfEmpty().Min();

        decimal Rate(InAppData pack)
        {
            if (pack is not { marketID: { } id, IsAvailableForAds: false, typeCurrency: TypeCurrency.Hard, saleItemSet: { isAdBonus: false, toExcludePackFromStore: false } given }) return 0;
            var (amount, other) = section == EShopSection.Hearts ? (given.heartsAmount, given.ticketsAmount) : (given.ticketsAmount, given.heartsAmount);
            if (amount <= 0 || other > 0) return 0;
            var price = Purchaser.GetNumericPriceByID(id, out var packViaWeb);
            return packViaWeb == viaWeb ? price / amount : 0;
        }
    }
}
