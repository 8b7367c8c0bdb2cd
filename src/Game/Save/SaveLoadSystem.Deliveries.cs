using Velmora.Game.Store.Native;

namespace Velmora.Game.Save;

/// <summary>
/// What servers hand out, credited exactly once: the document that holds it, with a receipt, is on the disk before anything else
/// changes. A server may take a delivery off its list only after true; after false everything is as before.
/// </summary>
public sealed partial class SaveLoadSystem
{
    /// <summary>Credits the team's presents.</summary>
    /// <param name="confirmIds">The presents that are in the save now, also those that were before.</param>
    public bool TryApplyAdminBonuses(string userId, IReadOnlyCollection<AdminBonusGrant?>? grants, out List<int> confirmIds)
    {
        confirmIds = [];
        if (!CanTakeDeliveries) return false;

        AdminBonusSnapshot credited;
        try
        {
            var wallet = ResourcesR3;
            credited = AdminBonusSnapshot.Prepare(
                userId, grants, SaveText.Write(Data), wallet.HeartsR3.Value, wallet.TicketsR3.Value, wallet.PuzzleCoinsR3.Value);
        }
        catch (Exception exception) when (exception is ArgumentException or OverflowException)
        {
            Log.Warning($"[AdminBonus] Invalid delivery or save: {exception.Message}");
            return false;
        }

        if (!credited.TryPersist(text => TryWrite(text, "[AdminBonus] Local save failed; delivery will be retried")))
            return false;
        confirmIds = credited.ConfirmIds;
        if (credited.NewReceipts == 0) return true;

        (Data.Currencies.Hearts, Data.Currencies.Tickets, Data.PuzzleSaveData.Coins) = (credited.Hearts, credited.Tickets, credited.Coins);
        Data.AppliedAdminBonuses = credited.Receipts;
        foreach (var (id, receipt) in credited.Given) Data.Journal.Receipts[id] = receipt;
        ResourcesR3.SetAdminBonusWallet(credited.Hearts, credited.Tickets, credited.Coins);
        ProcessDataCurrencyFlow(credited.AddedHearts, credited.AddedTickets, null, "admin_bonus");
        AnnounceDelivery(credited.Json);
        return true;
    }

    /// <summary>Credits a confirmed payment of the device's store.</summary>
    /// <param name="account">The player's account with the payment service.</param>
    /// <param name="newlyApplied">False when the save had it already.</param>
    public bool TryApplyNativePayment(string account, NativePaymentGrant? grant, out bool newlyApplied)
    {
        newlyApplied = false;
        var owner = PlayerIdentity.UserId;
        if (!CanTakeDeliveries || grant is null || owner.Length == 0 || owner != Data.OwnerUserId || !PlayerIdentity.CanAuthenticate) return false;

        NativePaymentSnapshot credited;
        try
        {
            var wallet = ResourcesR3;
            credited = NativePaymentSnapshot.Prepare(
                owner, account, SaveText.Write(Data), grant,
                wallet.HeartsR3.Value, wallet.TicketsR3.Value, wallet.PuzzleCoinsR3.Value, wallet.LivesR3.Value, wallet.PromptR3.Value);
        }
        catch (Exception exception) when (exception is ArgumentException or OverflowException)
        {
            Log.Warning($"[NativePayment] Delivery does not match the current owned save; deferred. {exception.Message}");
            return false;
        }

        if (!credited.TryPersist(text => TryWrite(text, "[NativePayment] Local save failed; delivery remains unacknowledged"))) return false;
        if (!credited.IsNew) return true;

        newlyApplied = true;
        (Data.Currencies.Hearts, Data.Currencies.Tickets) = (credited.Hearts, credited.Tickets);
        (Data.PuzzleSaveData.Coins, Data.PuzzleSaveData.Lives, Data.PuzzleSaveData.Prompt) = (credited.Coins, credited.Lives, credited.Prompts);
        (Data.AppliedNativePayments, Data.VipUntilUnix, Data.Stats.isNoAds) = (credited.Receipts, credited.VipUntil, credited.NoAds);
        foreach (var (id, receipt) in credited.Given) Data.Journal.Receipts[id] = receipt;
        if (GlobalTime.IntUnixEpochCurrentTime < credited.VipUntil) Data.VIPSubscriptionState = Data.Stats.PlayerHasHadVIPEver = true;
        ResourcesR3.SetNativePaymentWallet(credited.Hearts, credited.Tickets, credited.Coins, credited.Lives, credited.Prompts);
        AnnounceDelivery(credited.Json);
        return true;
    }

    private bool CanTakeDeliveries => Initialized && !_isHandedOver;

    /// <summary>Brings a text that was made from the present document to the disk, or leaves the old one there.</summary>
    private bool TryWrite(string text, string failure)
    {
        // A write on its way is older, and must not come after this one.
        if (_running is not null) EndWrite();
        try
        {
            _store.Write(text, backUp: true);
            return true;
        }
        catch (IOException exception)
        {
            Log.Warning($"{failure}: {exception.Message}");
            return false;
        }
    }

    /// <summary>The delivery is on the disk; whoever fails from here on can't undo it.</summary>
    private void AnnounceDelivery(string text)
    {
        Guard.Run("[SaveVault]", () => SaveVaultClient.NotifySaved(text));
        Save(forceOnCloud: true);
    }
}
