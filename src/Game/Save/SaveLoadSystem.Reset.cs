namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>False while the progress is being reset, true once it has been.</summary>
    public bool IsProgressReset { get; private set; }

    /// <summary>Makes the document of a new player. Nothing reaches the disk before the next write.</summary>
    public void FirstLoad()
    {
        Data = FreshSave.Create();
        ReportStartingBalance("hearts", Data.Currencies.Hearts);
        ReportStartingBalance("tickets", Data.Currencies.Tickets);
    }

    /// <summary>Starts the story progress over; the wallet, purchases and collections stay.</summary>
    public void ResetProgress()
    {
        var old = Data;
        Guard.Run("[SaveVault]", () => SaveVaultClient.BackupNow("pre_reset", JsonMapper.Write(old)));
        BeginAnew(isSamePlayer: true, () => KeepAcrossReset(old, Data));
    }

    /// <summary>Forgets the player, whose account is gone.</summary>
    public void WipeForAccountDeletion()
    {
        ThisPlayer.Leave();
        BeginAnew(isSamePlayer: false, () =>
        {
            Guard.Run("[SLS] wipe: social data not reset", () => _socialModule?.ResetDataForAccountDeletion(Data.Social_Data));
            ResourcesR3.Show(Data);
        });
        Guard.Run("[SLS] wipe: damaged documents not removed", SaveStore.RemoveKeptAside);
    }

    private void BeginAnew(bool isSamePlayer, Action fill)
    {
        IsProgressReset = false;
        LastingKeys.DeleteOthers(isSamePlayer);
        _cloudSaveController?.ClearCloud();
        FirstLoad();
        fill();
        ReplaceOldDocument();
        IsProgressReset = true;
    }

    private void KeepAcrossReset(SaveLoadData old, SaveLoadData fresh)
    {
        fresh.Currencies.Hearts = ResourcesR3.HeartsR3.Value;
        fresh.Currencies.Tickets = ResourcesR3.TicketsR3.Value;
        (fresh.VIPSubscriptionState, fresh.VipUntilUnix) = (old.VIPSubscriptionState, old.VipUntilUnix);
        fresh.PuzzleSaveData = old.PuzzleSaveData;
        fresh.PremiumChoicesData = old.PremiumChoicesData;
        fresh.cardsCollection = old.cardsCollection;
        fresh.CardGalleryVisibility = old.CardGalleryVisibility;
        fresh.BonusPicturesList = old.BonusPicturesList;
        fresh.ReachedGoals = old.ReachedGoals;
        fresh.OpenSlotWin = old.OpenSlotWin;
        fresh.StorageRoomDecor = old.StorageRoomDecor;
        fresh.Social_Data = old.Social_Data;
        fresh.Social_Data.userData.storiesPass = 0;
        fresh.Social_Data.userData.chaptersPass = 0;
        // Without the receipts, the servers' next delivery would be credited a second time.
        fresh.AppliedAdminBonuses = old.AppliedAdminBonuses;
        fresh.AppliedNativePayments = old.AppliedNativePayments;
        fresh.CreditedRewards = old.CreditedRewards;

        fresh.Stats.PlayerConfirmedPush = old.Stats.PlayerConfirmedPush;
        fresh.Stats.PlayerHasHadVIPEver = old.Stats.PlayerHasHadVIPEver;
        fresh.Stats.FirstLoadDateTime = old.Stats.FirstLoadDateTime;
        fresh.Stats.adJournalList = old.Stats.adJournalList;
        fresh.Stats.isNoAds = old.Stats.isNoAds;
        fresh.Stats.DisplayedOffers = old.Stats.DisplayedOffers;
        fresh.Stats.PurchaseHistory = old.Stats.PurchaseHistory;
    }

    /// <summary>
    /// Puts the new document in the old one's place: with those who hold it, on the disk together with the cleared
    /// preferences, in the backup and in the cloud.
    /// </summary>
    private void ReplaceOldDocument()
    {
        BookInfo.Init(Data);
        EngagementController.MoveTo(Data.Stats.SessionJournalList);
        // The copy that was better went with the old document.
        _lateCloudIsBetter = false;
        _renewBackup = true;
        SaveNow(forceOnCloud: true);
    }

    private static void ReportStartingBalance(string currency, int amount)
    {
        if (amount <= 0) return;
        ZIRerarerir.TrackCurrencyChange(currency, amount, amount, "starter_balance");
        PartnerProgram.Tell(partner => partner.CurrencyEarned(currency, amount, "first_launch", amount));
    }
}
