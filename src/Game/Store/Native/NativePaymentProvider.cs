namespace Velmora.Game.Store.Native;

/// <summary>How a product is paid for now.</summary>
public enum NativePaymentProvider
{
    /// <summary>As everywhere outside Russia.</summary>
    Legacy = 0,

    /// <summary>On the payment page.</summary>
    YooKassa = 1,

    /// <summary>In the phone's second store.</summary>
    RuStore = 2,

    /// <summary>Not at all.</summary>
    Disabled = 3,
}
