using Velmora.Game.Identity.Social.Windows;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Uncalled;

/// <summary>Shows whose code it was that has brought the player something.</summary>
/// <param name="name">A number, when there is no picture.</param>
/// <param name="url">Of the picture; perhaps empty.</param>
/// <param name="genre">1 for a woman.</param>
public sealed class Social_ProfileReward(string name, string url, int genre) : SocialWindow
{
    protected override IEnumerable<SceneObject> Parts
    {
        get
        {
            yield return SocialParts.Title("social_group_ui_reward");
            yield return SocialParts.Face(200, out var photo);
            ImageDownloader.Load(photo, url);
            yield return SocialParts.Line(genre == 1 ? "social_weclome_ui_invite_w" : "social_weclome_ui_invite_m");
            yield return SocialParts.Text(url.Length > 0 ? name : Social_RewardUI.PlayerName(name), Styles.Heading);
            yield return Social_UIElement_Reward.Build(Social_Module.Instance!.Data!.rewardData.registrationBonus);
            yield return SocialParts.Button("social_continue", Leave);
        }
    }

    public override void GoBack() => Leave();
}
