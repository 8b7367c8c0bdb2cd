/*
 * Shows the player's profile and fills it again whenever something changes. The constructor makes
 * the scene objects once, Parts lays them out, and Init only rewrites their texts and switches
 * them on or off, so it can be run repeatedly. OnCreated draws what is known at once, then asks
 * the servers; the group check and the referral check redraw from their callbacks if the window is
 * still alive. All of it reads the shared record in Social_Module, which must be there before the
 * window is constructed.
 */
using System.Globalization;
using Velmora.Game.Engagement.Hub;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Who the player is to others: name, picture, what they have read, and whom they have invited.</summary>
public sealed class Social_ProfileUI : SocialWindow
{
    private readonly Picture _photo;
    private readonly SceneObject _face;
    private readonly SceneObject _crown = new("Crown") { new LayoutElement { PreferredWidth = 90, PreferredHeight = 90 }, Looks.Icon("UI/vip_crown") };
    private readonly SceneObject _name = SocialParts.Text("", Styles.Heading with { Alignment = Alignment.Left });
    private readonly SceneObject _titles = SocialParts.Text("", Styles.Small with { Size = 32, Color = Palette.Amber, Bold = true, Alignment = Alignment.Left });
    private readonly SceneObject _id = SocialParts.Text("", Styles.Small with { Alignment = Alignment.Left });
    private readonly SceneObject _info = SocialParts.Text("", Styles.Body with { Alignment = Alignment.Left });
    /// <summary>
    /// These three arrays keep hold of parts that Init shows or hides as a group: the VIP offer,
    /// the group bonus and the code entry.
    /// </summary>
    private readonly SceneObject[] _vip;
    private readonly SceneObject[] _invitation;
    private readonly SceneObject[] _codes;
    private readonly Social_ProfileUI_Table _table = new();

    public Social_ProfileUI()
    {
        // Face hands out the picture inside the frame, so that Init can load the photo into it
        // later.
        _face = SocialParts.Face(180, out _photo);
        _vip = [SocialParts.Quiet("profile_vip_activation_text"), SocialParts.Button("profile_activate_text", OnVip, isSide: true)];
        _invitation =
        [
            SocialParts.Quiet(LocalizController.IsRussian ? "profile_vk_auth_text" : "profile_fb_auth_text"),
            Social_UIElement_Reward.Build(Data.rewardData.groupBonus),
        ];
        _codes = [SocialParts.Quiet("profile_invite_title_text"), new CodeEntry(OnSuccessCallback).Whole];
    }

    protected override IEnumerable<SceneObject> Parts =>
    [
        SocialParts.Title("profile_title"), _crown, Who(), .. _vip,
        .. _invitation, SocialParts.Button("profile_join_group_text", OnJoin), .. _codes, _table.Build(),
    ];

    private static Social_Data Data => Social_Module.Instance!.Data!;

    /// <summary>Shows what is known now.</summary>
    public void Init()
    {
        var (user, stats, isVip) = (Data.userData, SLS.Data.Stats, ShopInfo.GetVIPSubscriptionState());
        // Who isn't known to the referral server has no number yet.
        object number = user.id < 0 ? "" : user.id;
        // Trim removes the space left by a missing part: "Anna" with an empty last name gives
        // "Anna", not "Anna ".
        _name.Say(user.authorized ? $"{user.firstName} {user.lastName}".Trim() : Social_RewardUI.PlayerName(number).Trim());
        _titles.Say(string.Join(" · ", GoalsHub.Titles));
        // Players who aren't logged in already have their number in the name line, so the ID is
        // shown to authorized ones only.
        _id.Say(user.id < 0 || !user.authorized ? "" : $"ID: {user.id}");
        _info.Say(string.Format(CultureInfo.InvariantCulture, Localiz.G("profile_info_text"), stats.TotalStoriesCount, stats.TotalChaptersCount));
        // Only ever sets the flag: a subscription that has ended doesn't clear it. The crown
        // follows the present state instead.
        user.vipActivated |= isVip;
        _crown.Active = isVip;
        if (user.authorized) ImageDownloader.Load(_photo, user.photo);

        // Each group goes once its purpose is met: VIP is active, the group bonus has been added,
        // or a referral is registered. The VIP offer and the code entry also depend on their own
        // switches.
        foreach (var part in _vip) part.Active = !isVip && VipOfferModal.IsEnabled();
        foreach (var part in _invitation) part.Active = !user.groupBonusAdded;
        foreach (var part in _codes) part.Active = Settings.ReferralSystem && !user.referralRegistered;
        _table.Update(user.referralsData);
    }

    public override void GoBack() => Leave();

    protected override void OnCreated()
    {
        Owner.Child("Card").Add(CloseButton.Build(Leave));
        Init();
        // The subscription may be bought from here.
        Owner.Add(new Listener(StoreHandler.Changed, Init));
        // What was done there in a run that was cut off, or on another computer, counts as well.
        Social_Module.Instance!.API.GetUserInfo();
        CheckGroup();
        AskForFriends();
    }

    private SceneObject Who() => new("Who")
    {
        new Row { Spacing = 40, Alignment = Alignment.Center },
        _face,
        new SceneObject("Words") { new LayoutElement { MinWidth = 0 }, new Column { Spacing = 6, Alignment = Alignment.Left }, _name, _titles, _id, _info },
    };

    private static void OnVip() => VipOfferModal.Show("profile");

    /// <summary>
    /// CheckGroup is passed as the callback of Auth, so membership is looked up again after the
    /// login.
    /// </summary>
    private void OnJoin() => Social_Module.Instance!.API.Auth(CheckGroup);

    private void CheckGroup() => Social_Module.Instance!.API.CheckGroup(isInGroup =>
    {
        // The order matters: the bonus is tried even if the window has been closed meanwhile, and
        // only the redraw needs a living window.
        if (isInGroup && Social_API.TryGiveGroupBonus() && this.IsAlive()) Init();
    });

    /// <summary>Whoever has come through the player's code since the last look, and what that has brought.</summary>
    private void AskForFriends()
    {
        var server = Social_Module.Instance!.ServerApi;
        server.SendReferralCheck(() =>
        {
            // The answer may come after the window has closed. The list is read from the record
            // anew, not kept from before the request.
            if (this.IsAlive()) _table.Update(Data.userData.referralsData);
        });
        server.SendRewardCheck();
    }

    /// <summary>
    /// CodeEntry dictates the three parameters; the reward shown depends on none of them.
    /// </summary>
    private static void OnSuccessCallback(string name, string url, int genre) =>
        Social_Module.Instance!.UIController.ShowRewards([new ReciveRewardData { rewardType = "referral_registration_self", data = Data.rewardData.registrationBonus }]);
}
