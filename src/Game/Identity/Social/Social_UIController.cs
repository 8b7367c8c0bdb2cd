using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Game.Identity.Social;

/// <summary>Opens the windows of the social module, and shows rewards one after the other.</summary>
public sealed partial class Social_UIController
{
    private Social_ProfileUI? _profileUI;

    /// <param name="callback">Runs when the player leaves the window.</param>
    public void ShowWelcomUICode(Action? callback) => SocialWindow.Open(new Social_WelcomeUI_Code(callback));

    public void ShowGroupUI(Action? callback) => SocialWindow.Open(new Social_GroupUI(callback));

    public void ShowInviteUI() => SocialWindow.Open(new Social_InviteUI(Social_Module.Instance!.Data!.userData.referralCode));

    /// <summary>Each reward comes when the one before has been taken.</summary>
    public void ShowRewards(IReadOnlyList<ReciveRewardData> list)
    {
        if (list.Count > 0) SocialWindow.Open(new Social_RewardUI(list[0], () => ShowRewards([.. list.Skip(1)])));
    }

    public void ShowProfileUI()
    {
        if (_profileUI is { IsOpen: true }) _profileUI.Init();
        else _profileUI = SocialWindow.Open(new Social_ProfileUI());
    }

    public void UpdateProfile()
    {
        if (_profileUI is { IsOpen: true }) _profileUI.Init();
    }
}
