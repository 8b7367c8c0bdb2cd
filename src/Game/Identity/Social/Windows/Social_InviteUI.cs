/*
 * Offers the player's referral code for sharing, with the rewards for a friend's registration,
 * story pass and first purchase above it. Sharing goes out through the module's API, and the
 * answer comes back through the receiver's shareCallback, which this window listens to from
 * creation to destruction. That answer replaces the window with Social_InviteUI_RewardInfo, while
 * copying leaves it open.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Shows the player's own code, what it brings, and ways to pass it on.</summary>
public sealed class Social_InviteUI : SocialWindow
{
    private readonly string _code;

    public Social_InviteUI(string referralCode) => _code = referralCode;

    protected override IEnumerable<SceneObject> Parts
    {
        get
        {
            var rewards = Social_Module.Instance!.Data!.rewardData;
            yield return SocialParts.Title("social_free_diamonds");
            foreach (var (text, reward) in new[] { ("social_invite_ui_text_1", rewards.registrationBonus), ("social_invite_ui_text_2", rewards.storyPassBonus), ("social_invite_ui_text_3", rewards.firstBuyBonus) })
            {
                yield return SocialParts.Line(text);
                yield return Social_UIElement_Reward.Build(reward);
            }

            yield return SocialParts.Quiet("social_invite_ui_code_title");
            yield return SocialParts.Text(_code, Styles.Title with { Color = Palette.Amber });
            yield return SocialParts.Button("social_share", Share);
            yield return SocialParts.Button("social_copy", OnCopy, isSide: true);
            yield return SocialParts.Button("social_later", Leave, isSide: true);
        }
    }

    public override void GoBack() => Leave();

    protected override void OnCreated() => Social_Module.Instance!.Receiver.shareCallback.Add(Callback);

    /// <summary>
    /// The module may already be gone when the window is torn down, so it is allowed to be null
    /// here, unlike in OnCreated.
    /// </summary>
    protected override void OnDestroyed() => Social_Module.Instance?.Receiver.shareCallback.Remove(Callback);

    private void OnCopy() => Device.Clipboard = _code;

    private void Share() => Social_Module.Instance!.API.SendReferralCode(_code);

    /// <summary>
    /// Runs whenever shareCallback is raised while this window exists, not as a direct result of
    /// Share.
    /// </summary>
    private void Callback()
    {
        Leave();
        Open(new Social_InviteUI_RewardInfo());
    }
}
