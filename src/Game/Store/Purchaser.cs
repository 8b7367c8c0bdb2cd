using Velmora.Game.Store.Native;
using Velmora.Game.Store.WebCheckout;

namespace Velmora.Game.Store;

/// <summary>The catalogue of the store, what its products cost, and the ways to pay for them.</summary>
public sealed partial class Purchaser : Component, IStoreBillingListener
{
    public const string WeeklyVip = "vip.subscription.weekly";
    public const string MonthlyVip = "vip.subscription.monthly";
    public const string AnnualVip = "vip.subscription.annual";

    private static List<InAppData> _purchases = [];

    /// <summary>All products, as long as the game runs. A market id may stand there twice: the first one counts.</summary>
    public static IReadOnlyList<InAppData> Purchases => _purchases;

    /// <summary>The ways to pay. Each product takes the first that sells it; the device's store comes last.</summary>
    public static IReadOnlyList<IPaymentRoute> Routes { get; } = [new RussianStoreRoute(), new WebCheckoutRoute(), new DeviceStoreRoute()];

    public static InAppData? GetItemDataByMarketID(string? marketID) => _purchases.Find(product => product.marketID == marketID);

    public static List<InAppData> GetInAppDataByShopSection(EShopSection eShopSection) => _purchases.FindAll(product => product.eShopSection == eShopSection);

    /// <summary>What an offer sells; null when the configuration doesn't know it any more.</summary>
    public static InAppData? GetOfferInAppData(OfferEntry offerEntry) =>
        _purchases.Find(product => product.GetOfferMetaData() is { } offer && offer.Equals(offerEntry.OfferMetaData));

    /// <summary>Makes the catalogue and asks the device's store for it.</summary>
    public void StartInit()
    {
        if (_purchases.Count > 0) return;
        _purchases =
        [
            new(EShopSection.VIP, WeeklyVip, TypeCurrency.Hard),
            new(EShopSection.VIP, MonthlyVip, TypeCurrency.Hard),
            new(EShopSection.VIP, AnnualVip, TypeCurrency.Hard),
        ];
        if (ServerManager.JsonData is { } configuration)
        {
            foreach (var pack in (configuration.storePackSet ?? []).Where(pack => pack is { toExcludePackFromStore: false })) Add(pack);
            foreach (var offer in (configuration.Offers ?? []).Where(offer => offer is not null)) Add(offer);
        }
        else Log.Error("[Purchaser] ServerManager.JsonData is null, skipping store products");

        StoreBilling.Service.Initialize([.. _purchases.Where(product => !string.IsNullOrEmpty(product.marketID)).DistinctBy(product => product.marketID)], this);
    }

    /// <summary>A slip of its author keeps a product out of the catalogue, so that nobody pays for something else, or for nothing.</summary>
    private static void Add(SaleItemSet pack)
    {
        var product = new InAppData(pack);
        var gift = (product.GetReward(), pack.isNoAds);
        if (product.marketID is { Length: > 0 } id && GetItemDataByMarketID(id) is { saleItemSet: { } first } other && (other.GetReward(), first.isNoAds) != gift)
            Log.Error($"[Purchaser] \"{product.marketID}\" isn't sold a second time: the first gives something else.");
        else if (gift == default && product.eShopSection != EShopSection.VIP && product.GetOfferType() != OfferType.Free)
            Log.Error($"[Purchaser] \"{product.marketID}\" isn't sold: it gives nothing.");
        else
            _purchases.Add(product);
    }

    /// <summary>Lets the player pay for a product. <see cref="ShopInfo"/> hears how it ends.</summary>
    public static void BuyItem(InAppData inAppData)
    {
        if (GetItemDataByMarketID(inAppData.marketID) is not { } product)
        {
            Log.Error($"[Purchaser] Can't find product with marketID {inAppData.marketID}");
            ShopInfo.PurchaseFail();
            return;
        }

        try
        {
            foreach (var route in Routes)
                if (route.TryBuy(product)) return;
        }
        catch (Exception exception)
        {
            // Nobody else would take the waiting sign away.
            Log.Exception(exception, $"[Purchaser] \"{product.marketID}\" can't be paid for");
            ShopInfo.PurchaseFail();
        }
    }

    public void OnInitialized()
    {
        Log.Info("[Purchaser] The store is open.");
        _isStoreOpen = true;
        ShopInfo.UpdateVipState();
        // Now there are prices.
        if (UIManager.IsExist) UIManager.Instance!.UpdateStore();
    }

    public void OnInitializeFailed(string reason) => Log.Warning($"[Purchaser] The store stays closed: {reason}");

    public bool ProcessPurchase(StorePurchase purchase)
    {
        var isNew = !PurchaseJournalManager.Has(purchase.TransactionID);
        var isSafe = ShopInfo.PurchaseComplete(purchase.MarketID, purchase.TransactionID, purchase.Receipt, DeviceStoreRoute.Source, sold: InAppData.Read(purchase.Note));
        if (isNew && PurchaseJournalManager.Has(purchase.TransactionID) && StoreBilling.Service.Find(purchase.MarketID) is { } product)
        {
            AnalyticsC.RealPayment(
                purchase.TransactionID, (float)product.Price, purchase.MarketID, product.Currency, new PlatformPurchase(product.Price, product.Currency, purchase.Receipt));
        }

        return isSafe;
    }

    public void OnPurchaseFailed(string marketID, string reason)
    {
        Log.Info($"[Purchaser] \"{marketID}\" was not bought: {reason}");
        ShopInfo.PurchaseFail();
    }
}
