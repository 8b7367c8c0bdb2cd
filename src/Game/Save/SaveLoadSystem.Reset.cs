namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    // What has been paid for and not yet delivered, or delivered and not yet acknowledged; and who this installation is to the vault,
    // which takes the old game in at that very moment.
    private static readonly string[] KeptKeys = ["YookassaTransactions", "YKS_ProcessedKeys", "vm_native_gp_payments_v1", .. VaultIdentity.Keys];

    /// <summary>False while the progress is being reset, true once it has been.</summary>
    public bool IsProgressReset { get; private set; }

    /// <summary>Makes the document of a new player. Nothing reaches the disk before the next write.</summary>
    /// <param name="forced">The player starts over: their preferences and the cloud's copy go as well.</param>
    public void FirstLoad(bool forced)
    {
        if (forced)
        {
            var consent = Preferences.GetInt("GDPRAccepted");
            WebAccountIdentity.ClearGameplayPrefsPreservingAccount();
            Preferences.SetInt("GDPRAccepted", consent);
            _cloudSaveController?.ClearCloud();
        }

        Data = FreshSave.Create();
        ReportStartingBalance("hearts", Data.Currencies.Hearts);
        ReportStartingBalance("tickets", Data.Currencies.Tickets);
    }

    /// <summary>Starts the story progress over; the wallet, purchases and collections stay.</summary>
    public void ResetProgress()
    {
        IsProgressReset = false;
        var old = Data;
        Guard.Run("[SaveVault]", () => SaveVaultClient.BackupNow("pre_reset", JsonMapper.Write(old)));

        var kept = KeptKeys.Where(Preferences.Has).Select(key => (Key: key, Value: Preferences.GetText(key))).ToArray();
        FirstLoad(forced: true);
        foreach (var (key, value) in kept) Preferences.SetText(key, value);
        KeepAcrossReset(old, Data);
        ReplaceOldDocument();
        IsProgressReset = true;
    }

    /// <summary>Forgets the player, whose account is gone.</summary>
    public void WipeForAccountDeletion()
    {
        IsProgressReset = false;
        FirstLoad(forced: true);
        Guard.Run("[SLS] wipe: social data not reset", () => _socialModule?.ResetDataForAccountDeletion(Data.Social_Data));
        ResourcesR3.Show(Data);
        ReplaceOldDocument();
        Guard.Run("[SLS] wipe: damaged documents not removed", SaveStore.RemoveKeptAside);
        IsProgressReset = true;
    }

    private void KeepAcrossReset(SaveLoadData old, SaveLoadData fresh)
    {
        fresh.Currencies.Hearts = ResourcesR3.HeartsR3.Value;
        fresh.Currencies.Tickets = ResourcesR3.TicketsR3.Value;
        fresh.PuzzleSaveData = old.PuzzleSaveData;
        fresh.PremiumChoicesData = old.PremiumChoicesData;
        fresh.cardsCollection = old.cardsCollection;
        fresh.CardGalleryVisibility = old.CardGalleryVisibility;
        fresh.BonusPicturesList = old.BonusPicturesList;
        fresh.StorageRoomDecor = old.StorageRoomDecor;
        fresh.Social_Data = old.Social_Data;
        fresh.Social_Data.userData.storiesPass = 0;
        fresh.Social_Data.userData.chaptersPass = 0;
        // Without the receipts, the servers' next delivery would be credited a second time.
        fresh.AppliedAdminBonuses = old.AppliedAdminBonuses;
        fresh.AppliedNativePayments = old.AppliedNativePayments;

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
