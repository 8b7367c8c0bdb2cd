using System.Collections;
using Velmora.Game.Store.Native;

namespace Velmora.Game.Store;

/// <summary>The player asks for what was paid for before.</summary>
public sealed partial class Purchaser
{
    private const double SecondsToAnswer = 30;

    /// <summary>Asks everybody who may know of a payment, and says what has come of it.</summary>
    public static void RestorePurchases() => CoroutineRunner.StartRoutine(Restore());

    private static IEnumerator Restore()
    {
        var (purchases, vipUntil) = (PurchaseJournalManager.PurchaseEntries.Count, ShopInfo.GetVipUntilUnix());
        bool? hasAnswered = null;
        UIManager.ShowWaitingPopUp();
        try
        {
            foreach (var route in Routes) route.ReportUndelivered();
            if (NativeGpPaymentsService.IsForPlayer) yield return NativeGpPaymentsService.Restore(answered => hasAnswered = answered);
            else StoreBilling.Service.Restore((restored, message) =>
            {
                Log.Info($"[Purchaser] Restoring ended: {restored}. {message}");
                hasAnswered = restored;
            });

            for (var end = Clock.RealTime + SecondsToAnswer; hasAnswered is null && Clock.RealTime < end;) yield return null;
            // What was bought on web pages.
            VipServerSync.ForceRefresh(afterPayment: false);
            while (VipServerSync.StoreStatus == StoreCheck.Checking) yield return null;
        }
        finally
        {
            UIManager.HideWaitingPopUp();
        }

        // A purchase that has come tells of itself.
        if (PurchaseJournalManager.PurchaseEntries.Count > purchases) yield break;
        var isVipLonger = ShopInfo.GetVipUntilUnix() is var until && until > vipUntil;
        var message = isVipLonger ? Localiz.G("VipHelpUntil").Replace("{0}", Localiz.Date(until)) : Localiz.G(hasAnswered == true ? "NothingToRestore" : "PurchasesNotRestored");
        UIManager.Say(message);
    }
}
