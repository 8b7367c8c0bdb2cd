namespace Velmora.Game.Store;

public static partial class StoreHandler
{
    /// <summary>Sells a pack that the chat recommends. False for what it may not sell.</summary>
    public static bool StartChatPurchase(string? marketId)
    {
        if (Purchaser.GetItemDataByMarketID(marketId) is not { IsAvailableForAds: false, eShopSection: EShopSection.Hearts or EShopSection.Tickets or EShopSection.MixedPacks } pack) return false;
        ShopInfo.ActivatePurchaseHandler(pack, PurchaseSourceEnum.Chat);
        return true;
    }

    /// <summary>Offers a currency to a player who is in the chat.</summary>
    public static Page? CreateChatStorePopUp(EShopSection currency) =>
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G(currency == EShopSection.Tickets ? "ShortOfTickets" : "ShortOfHearts"), ""));
}
