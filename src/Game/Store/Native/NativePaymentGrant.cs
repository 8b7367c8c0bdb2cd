namespace Velmora.Game.Store.Native;

/// <summary>What one confirmed payment of the device's store gives.</summary>
public sealed class NativePaymentGrant
{
    public string account = "";

    /// <summary>The player whom the order was made for.</summary>
    public string owner_user_id = "";

    public string order_id = "";
    public string invoice_id = "";
    public string purchase_id = "";

    /// <summary>The product, as the game calls it.</summary>
    public string sku = "";

    /// <summary>"sandbox" or "production".</summary>
    public string environment = "";

    public int hearts;
    public int tickets;
    public int coins;
    public int lives;
    public int prompts;
    public bool no_ads;

    /// <summary>The product is the VIP subscription.</summary>
    public bool subscription;

    /// <summary>When VIP ends, in seconds since 1970; 0 when the product has nothing to do with it.</summary>
    public long vip_until;
}
