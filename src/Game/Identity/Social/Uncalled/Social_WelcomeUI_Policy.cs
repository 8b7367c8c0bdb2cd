using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Game.Identity.Social.Uncalled;

/// <summary>Lets the player read what they agree to, and agree or leave the game.</summary>
public sealed class Social_WelcomeUI_Policy(Action? policyAcceptCallback) : SocialWindow
{
    protected override IEnumerable<SceneObject> Parts =>
    [
        SocialParts.Title("social_weclome_ui_title"),
        SocialParts.Line("social_weclome_ui_policy_text"),
        SocialParts.Button("social_weclome_ui_url_terms_text", () => Device.OpenAddress(Settings.TermsUrl), isSide: true),
        SocialParts.Button("social_weclome_ui_url_policy_text", () => Device.OpenAddress(Settings.PrivacyUrl), isSide: true),
        SocialParts.Button("social_continue", OnContinue),
        SocialParts.Button("social_weclome_ui_quit", Device.Quit, isSide: true),
    ];

    /// <summary>There is no way around an answer.</summary>
    public override void GoBack()
    {
    }

    private void OnContinue()
    {
        Leave();
        policyAcceptCallback?.Invoke();
    }
}
