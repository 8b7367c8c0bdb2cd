namespace Velmora.Game.Services.DeviceStore;

/// <summary>Hears from an <see cref="IStoreBilling"/>, on the main thread.</summary>
public interface IStoreBillingListener
{
    void OnInitialized();

    void OnInitializeFailed(string reason);

    /// <summary>Somebody has paid, now or in an earlier run. After false the store says it again at the next occasion.</summary>
    /// <returns>What they paid for is theirs, also after the game is killed.</returns>
    bool ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(string marketID, string reason);
}
