using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Game.Identity.Social.Uncalled;

/// <summary>The same greeting with a way to the privacy policy.</summary>
public sealed class Social_WelcomeUI(Action? callback) : Social_WelcomeUI_Code(callback)
{
    protected override IEnumerable<SceneObject> Further => [SocialParts.Button("social_weclome_ui_policy", () => Device.OpenAddress(Settings.PrivacyUrl), isSide: true)];
}
