namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>False while the game begins anew, true once it has.</summary>
    public bool IsProgressReset { get; private set; }

    /// <summary>Makes the document of a new player. Nothing reaches the disk before the next write.</summary>
    public void FirstLoad()
    {
        Data = FreshSave.Create();
        ReportStartingBalance("hearts", Data.Currencies.Hearts);
        ReportStartingBalance("tickets", Data.Currencies.Tickets);
    }

    /// <summary>Starts all stories over. What was earned, bought or set stays.</summary>
    /// <param name="followed">Set when the player has started over on another computer, see <see cref="Beginnings.Anew"/>.</param>
    public void ResetProgress(Beginnings? followed = null)
    {
        IsProgressReset = false;
        Guard.Run("[SaveVault]", () => SaveVaultClient.BackupNow("pre_reset", JsonMapper.Write(Data)));
        // Both go by what has been read.
        VezHubRewards.DeliverPendingSafe();
        FreeStoryDailyHandler.CancelActiveGrantIfMatches(null, "reset");

        StoriesRead.Forget(Data);
        foreach (var key in StoriesRead.Keys) Preferences.Delete(key);
        Data.Journal.Stories = Data.Journal.Stories.Anew(followed);
        ReplaceOldDocument();
    }

    /// <summary>Forgets the player, whose account is gone.</summary>
    /// <param name="elsewhere">The document with which a new game has begun on another computer, when the account was deleted there.</param>
    public void WipeForAccountDeletion(SaveLoadData? elsewhere = null)
    {
        IsProgressReset = false;
        // Whose document that is must still be known when it has been written.
        if (_running is not null) EndWrite();
        var old = Data;
        ForgetPlayer();
        if (PlayerIdentity.IsValidId(elsewhere?.OwnerUserId)) Preferences.SetText(PlayerIdentity.PrefUserId, elsewhere.OwnerUserId);
        else _cloudSaveController?.ClearCloud();
        // The document names its owner from the beginning, or the new player couldn't buy anything.
        Identity.Server.ServerManager.GetUserID();

        FirstLoad();
        Data.Journal.Player = old.Journal.Player.Anew(elsewhere?.Journal.Player);
        // How loud it is belongs to the computer.
        Data.Settings = old.Settings;
        Guard.Run("[SLS] wipe: social data not reset", () => _socialModule?.ResetDataForAccountDeletion(Data.Social_Data));
        ResourcesR3.Show(Data);
        EngagementController.MoveTo(Data.Stats.SessionJournalList);
        ReplaceOldDocument();
    }

    /// <summary>
    /// The player has deleted the account on another computer, and the game here was closed meanwhile: it is forgotten before anybody asks
    /// who plays.
    /// </summary>
    public void ForgetDeletedPlayer()
    {
        if (CloudData is not { Stats: not null } copy || Stored is not { } stored) return;
        Complete(copy);
        Complete(stored);
        if (!stored.Journal.Player.IsEndedBy(copy.Journal.Player)) return;
        Log.Info("[Save] The account was deleted on another computer.");
        Guard.Run("[SLS] wipe: servers not told", () => AccountDeletion.FollowOnServers(stored.OwnerUserId));
        ForgetPlayer();
        _stored = Task.FromResult<SaveLoadData?>(null);
        _renewBackup = true;
    }

    private static void ForgetPlayer()
    {
        ThisPlayer.Leave();
        LastingKeys.DeleteOthers();
        Guard.Run("[SLS] wipe: damaged documents not removed", SaveStore.RemoveKeptAside);
    }

    /// <summary>
    /// Puts the new document in the old one's place: with those who hold it, on the disk together with the cleared
    /// preferences, in the backup and in the cloud.
    /// </summary>
    private void ReplaceOldDocument()
    {
        BookInfo.Init(Data);
        // The copy that was better went with the old document.
        _lateCloudIsBetter = false;
        _renewBackup = true;
        SaveNow(forceOnCloud: true);
        IsProgressReset = true;
    }

    private static void ReportStartingBalance(string currency, int amount)
    {
        if (amount <= 0) return;
        ZIRerarerir.TrackCurrencyChange(currency, amount, amount, "starter_balance");
        PartnerProgram.Tell(partner => partner.CurrencyEarned(currency, amount, "first_launch", amount));
    }
}
