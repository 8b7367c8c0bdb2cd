namespace Velmora.Game.Store.Native;

/// <summary>What the server says about payments in Russia, for one player and for some minutes.</summary>
public sealed class NativePaymentConfiguration
{
    public int schema_version;
    public long revision;

    /// <summary>In seconds since 1970.</summary>
    public long expires_at;

    public string channel = "";
    public string country = "";
    public string account = "";
    public bool new_purchases_enabled;

    /// <summary>What the phone's second store can't sell is sold on the payment page.</summary>
    public bool yookassa_fallback_enabled;

    public List<NativePaymentRoute> routes = [];
}
