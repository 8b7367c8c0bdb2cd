namespace Velmora.Game.Identity.Social;

/// <summary>
/// The player's place among others: a name from the social network, a reward for joining the readers' group, and codes by which
/// players invite each other.
/// </summary>
public sealed partial class Social_Module : Component
{
    private const int ChaptersBeforeGroup = 3;

    /// <summary>Null before the main scene.</summary>
    public static Social_Module? Instance { get; private set; }

    /// <summary>The record in use; every save takes it over.</summary>
    public Social_Data? Data { get; set; }

    public Social_UIController UIController { get; } = new();

    public Social_Receiver Receiver { get; } = new();

    public Social_ServerAPI ServerApi { get; } = new();

    public Social_API API { get; } = new();

    /// <summary>The configuration has the module at work on this platform.</summary>
    public bool IsEnabled => PlatformProfile.Running == RuntimePlatform.IOS ? Data is { iosEnabled: true } : Data is { androidEnabled: true };

    /// <summary>Invitations, and the windows that come by themselves.</summary>
    private static bool RefferalSystemEnabled => Settings.ReferralSystem;

    /// <summary>Takes over the player's record and the server's switches.</summary>
    /// <param name="callback">The start may go on.</param>
    public void Init(Social_Data data, Social_JsonServerData? serverData, Action callback)
    {
        Data = data;
        data.rewardData = serverData?.rewardsData ?? new Social_RewardsData();
        (data.iosEnabled, data.androidEnabled) = (serverData is { iosEnabled: true }, serverData is { androidEnabled: true });
        if (!IsEnabled)
        {
            GameController.OpenGDPRWindow(callback);
            return;
        }

        ServerApi.Connect();
        if (!data.firstEntryMade) OnFirstEntry(data);
        callback();
    }

    /// <summary>A chapter was finished; after some of them the player is asked to the group, and later to invite others.</summary>
    public void OnPassChapter(int totalChaptersCount)
    {
        if (Data is null) return;
        Data.userData.chaptersPass++;
        if (!RefferalSystemEnabled || !IsEnabled) return;
        if (totalChaptersCount == ChaptersBeforeGroup && !Data.userData.groupBonusAdded) Greetings.Add(Greeting.Community, () => UIController.ShowGroupUI(null));
        // Without a code of their own, players have nothing to invite others with.
        if (totalChaptersCount <= ChaptersBeforeGroup || Data.userData is { playerHasSeenInviteWindow: true } or { referralCode.Length: 0 }) return;
        Greetings.Add(Greeting.Community, () =>
        {
            Data.userData.playerHasSeenInviteWindow = true;
            UIController.ShowInviteUI();
        });
    }

    /// <summary>Starts over with a new record that keeps what belongs to the game and not to the player.</summary>
    public void ResetDataForAccountDeletion(Social_Data? fresh)
    {
        if (fresh is null) return;
        if (Data is not null)
        {
            fresh.iosEnabled = Data.iosEnabled;
            fresh.androidEnabled = Data.androidEnabled;
            fresh.rewardData = Data.rewardData;
        }

        Data = fresh;
    }

    /// <summary>The player has paid for something.</summary>
    public static void OnPurchase()
    {
        if (Instance is not { IsEnabled: true, Data: { firstPurchaseMade: false } data }) return;
        data.firstPurchaseMade = true;
        SLS.Save();
        if (RefferalSystemEnabled) Instance.ServerApi.SendFirstBuy();
    }

    /// <summary>The player has read a story to its end.</summary>
    public static void OnPassStory()
    {
        if (Instance?.Data is not { } data) return;
        data.userData.storiesPass++;
        if (!RefferalSystemEnabled || !Instance.IsEnabled || data.userData is not { referralRegistered: true, storiesPass: 1 }) return;
        Instance.ServerApi.SendEndStorie();
        var reward = new ReciveRewardData { rewardType = "referral_pass_storie_self", data = data.rewardData.storyPassBonus };
        Greetings.Add(Greeting.FriendReward, () => Instance.UIController.ShowRewards([reward]));
    }

    protected override void OnCreated() => Instance ??= this;

    protected override void OnAppFocus(bool focused)
    {
        if (focused) API.ComeBack();
    }

    /// <summary>New players may tell who has invited them. The start doesn't wait for that.</summary>
    private void OnFirstEntry(Social_Data data)
    {
        if (RefferalSystemEnabled && PlatformProfile.Running != RuntimePlatform.IOS) Greetings.Add(Greeting.Community, () => UIController.ShowWelcomUICode(Finish));
        else data.firstEntryMade = true;

        void Finish()
        {
            data.firstEntryMade = true;
            SLS.Save();
        }
    }
}
