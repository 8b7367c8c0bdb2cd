using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Game.Identity.Social.Uncalled;

/// <summary>Says why an iPhone is about to ask about tracking. It doesn't make the phone ask.</summary>
public sealed class Social_WelcomeUI_ATT_iOS(Action? continueCallback) : SocialWindow
{
    protected override IEnumerable<SceneObject> Parts =>
    [
        SocialParts.Title("social_weclome_ui_att_ios_title"),
        SocialParts.Line("social_weclome_ui_att_ios_text"),
        SocialParts.Button("social_continue", GoBack),
    ];

    public override void GoBack()
    {
        Leave();
        continueCallback?.Invoke();
    }
}
