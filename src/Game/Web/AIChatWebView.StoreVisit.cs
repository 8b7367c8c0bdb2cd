/*
 * Runs one visit to the game's store on behalf of the page. OpenGameStoreFromChat notes hearts and
 * VIP, opens an offer, a purchase or the store, and waits until IsOpen finds nothing left or the
 * time is up. It then compares the new state with the old, brings the website up to date where
 * needed, and tells the page. _inGameStore keeps a second visit from starting while the first is
 * waiting.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Web;

/// <summary>A page sends the player to the game's own store, which opens over it, and hears what has come of it.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>
    /// In seconds, so half an hour. After that the visit counts as over, even with the store still
    /// open.
    /// </summary>
    private const double LongestVisit = 1800;

    private bool _inGameStore;

    private static bool VipActiveSafe() => ChatVipStatus.Get().Active;

    /// <summary>
    /// Null, "vip" and unknown names lead to the hearts.
    /// </summary>
    private static EShopSection StoreSectionFor(string? section) =>
        string.Equals(section, "tickets", StringComparison.OrdinalIgnoreCase) ? EShopSection.Tickets : EShopSection.Hearts;

    private IEnumerator OpenGameStoreFromChat(string? section, string? productId)
    {
        // A request during a visit is dropped, and the page isn't told.
        if (_inGameStore || !UIManager.IsExist) yield break;
        _inGameStore = true;
        var (before, hadVip, isVip, wasRewarded) = (GetCurrentHearts(), VipActiveSafe(), string.Equals(section, "vip", StringComparison.OrdinalIgnoreCase), false);
        var popUps = UIManager.Instance!.popUpParent;
        // Windows that were already there don't count as the store; IsOpen looks for more than
        // this number.
        var others = popUps.Children.Count;
        // Listens before anything opens, so that a quick purchase isn't missed.
        ShopInfo.PurchaseRewarded.Add(Note);
        try
        {
            TrackStoreBridge("chat_store_open", before, false);
            if (OpenStore())
            {
                // IsOpen is first asked two frames later, so a window that takes that long to
                // appear isn't taken for a closed one.
                yield return null;
                yield return null;
                for (var end = Clock.RealTime + LongestVisit; IsOpen() && Clock.RealTime < end;) yield return null;
            }
        }
        finally
        {
            // In the finally block, so that an exception leaves neither the listener nor the lock
            // behind.
            ShopInfo.PurchaseRewarded.Remove(Note);
            _inGameStore = false;
        }

        var (after, hasVip) = (GetCurrentHearts(), VipActiveSafe());
        // Any one sign is enough: 40 hearts before and 90 after, VIP that wasn't there before, or
        // a reward that left the sum at 40. Going from 40 to 30 without a reward is no purchase.
        var purchased = wasRewarded || after > before || (hasVip && !hadVip);
        // The website first, so that it already knows the new sum when the page spends it.
        if (after != _lastKnownHearts || isVip || hasVip != hadVip)
        {
            _lastKnownHearts = after;
            yield return SyncBalanceToServer(after);
        }

        TellPageBalance();
        // With a purchase and 90 hearts the page receives {"purchased":true,"balance":90}. A page
        // that doesn't define the function is left alone.
        if (IsOurPage) _web.Run(string.Create(CultureInfo.InvariantCulture, $$"""if (window.onUnityStoreClosed) window.onUnityStoreClosed({"purchased":{{(purchased ? "true" : "false")}},"balance":{{after}}});"""));
        TrackStoreBridge("chat_store_closed", after, purchased);

        void Note(string product) => wasRewarded = true;

        // A purchase may still be running after its window has gone, so it keeps the visit open.
        bool IsOpen() => popUps.Children.Count > others || VipOfferModal.IsBusy || ShopInfo.IsPurchaseInProgress;

        // True when there is something to wait for. A false, as for a player who already has VIP,
        // skips only the wait: the page still gets its answer. A VIP offer that doesn't come up
        // falls through to the store's hearts.
        bool OpenStore()
        {
            try
            {
                if (isVip)
                {
                    if (hadVip) return false;
                    VipOfferModal.Show("chat_vip");
                    if (VipOfferModal.IsBusy) return true;
                }
                else if (StoreHandler.StartChatPurchase(productId)) return true;

                return StoreHandler.CreateChatStorePopUp(StoreSectionFor(section)) is not null;
            }
            catch (Exception exception)
            {
                // A failure to open ends here, so that the routine goes on and answers the page.
                Log.Error($"[AIChatWebView] open_store failed: {exception.Message}");
                return false;
            }
        }

        void TrackStoreBridge(string what, int now, bool bought) => ZIRerarerir.TrackEvent(
            what,
            "monetization",
            ("section", section ?? ""),
            ("product_id", productId ?? ""),
            ("hearts_before", before),
            ("hearts_after", now),
            ("purchased", bought));
    }
}
