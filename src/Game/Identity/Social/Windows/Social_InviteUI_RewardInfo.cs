namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Says when the rewards for an invitation come.</summary>
public sealed class Social_InviteUI_RewardInfo : SocialWindow
{
    protected override IEnumerable<SceneObject> Parts =>
        [SocialParts.Title("social_free_diamonds"), SocialParts.Line("social_invite_info_ui_text"), SocialParts.Button("social_continue", Leave)];

    public override void GoBack() => Leave();
}
