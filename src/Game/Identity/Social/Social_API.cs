using System.Globalization;

namespace Velmora.Game.Identity.Social;

/// <summary>What the game and its windows ask of the social network.</summary>
public sealed class Social_API
{
    /// <summary>The readers' group, among others that the network has.</summary>
    private const int GroupId = 1;

    private Action? _onAuth;

    public static ISocialNetwork Network { get; set; } = new ReadersCircle();

    private static Social_Data? Data => Social_Module.Instance?.Data;

    /// <summary>Leads the player to the network, to sign in there, to change their name, or to join the group.</summary>
    /// <param name="callback">Called when the player is back, whatever they have done.</param>
    public void Auth(Action callback)
    {
        _onAuth = callback;
        Network.Visit(ComeBack);
    }

    /// <summary>The player may have been at the network.</summary>
    public void ComeBack()
    {
        if (_onAuth is not null && !AIChatWebView.CurrentInstance.IsAlive()) GetUserInfo();
    }

    public void GetUserInfo() => Network.Ask("users.get?fields=photo_100", answer =>
    {
        foreach (var user in AuthInfo.ReadAll(answer)) TakeProfile(user);
        var done = _onAuth;
        _onAuth = null;
        done?.Invoke();
    });

    /// <param name="callback">Not called any more when the reward for joining was given.</param>
    public void CheckGroup(Action<bool> callback)
    {
        if (Data is { userData.groupBonusAdded: false }) Network.Ask($"execute.inGroup?groupId={GroupId}", answer => callback(AuthInfo.IsInGroup(answer)));
    }

    /// <summary>Gives the reward for joining the group, once: several answers may say that the player has joined.</summary>
    /// <returns>False when the player had it already.</returns>
    public static bool TryGiveGroupBonus()
    {
        if (Data is not { userData: { groupBonusAdded: false } user } data) return false;
        user.groupBonusAdded = true;
        ModuleHelper.AddHardCurrencies(data.rewardData.groupBonus.diamonds, data.rewardData.groupBonus.tickets, receipt: "readers_group");
        SLS.Save();
        return true;
    }

    /// <summary>Lets the player pass their code on.</summary>
    public void SendReferralCode(string referralCode)
    {
        var elsewhere = Settings.StorePageUrlIOS == Settings.StorePageUrl ? "" : Settings.StorePageUrlIOS;
        var text = string.Format(CultureInfo.InvariantCulture, Localiz.G("social_share_text_new"), referralCode, Settings.StorePageUrl, elsewhere);
        ShareSheet.Show(text.TrimEnd(), () => Social_Module.Instance?.Receiver.ReciveData("shareCallback|"));
    }

    /// <summary>Keeps what the network has told of the player.</summary>
    internal void TakeProfile(AuthInfo user)
    {
        if (Social_Module.Instance is not { Data.userData: { } known } module) return;
        (known.authorized, known.firstName, known.lastName, known.photo) = (true, user.first_name, user.last_name, user.photo_100);
        if (user.id > 0) known.socialId = user.id;
        module.UIController.UpdateProfile();
        SLS.Save();
        module.ServerApi.SendVkId(known.socialId, known.photo);
    }
}
