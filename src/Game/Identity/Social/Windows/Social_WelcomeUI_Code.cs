/*
 * Welcomes a player and lets them enter a referral code, with the rewards kept hidden until the
 * code succeeds. CodeEntry then calls OnSuccessCallback, which swaps the request for the inviter's
 * name, picture and the rewards. Going back or continuing with a settled entry ends in Finish,
 * which closes the window and calls whoever opened it.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Greets a new player, who may type the code of whoever has invited them.</summary>
public class Social_WelcomeUI_Code : SocialWindow
{
    private readonly Action? _callback;
    private readonly CodeEntry _entry;
    private readonly Picture _photo;
    private readonly SceneObject _codeTitle = SocialParts.Line("social_weclome_ui_ref_code");
    private readonly SceneObject _info = SocialParts.Quiet("social_weclome_ui_info");
    private readonly SceneObject _invitedBy = SocialParts.Text("", Styles.Body).Hidden();
    private readonly SceneObject _name = SocialParts.Text("", Styles.Heading).Hidden();
    private readonly SceneObject[] _success;

    public Social_WelcomeUI_Code(Action? callback)
    {
        _callback = callback;
        _entry = new CodeEntry(OnSuccessCallback);
        var rewards = Social_Module.Instance!.Data!.rewardData;
        // The module's reward data is read here, so it must be loaded before the window is
        // constructed.
        _success =
        [
            SocialParts.Face(200, out _photo).Hidden(),
            SocialParts.Line("social_weclome_ui_reward_title").Hidden(),
            Social_UIElement_Reward.Build(rewards.registrationBonus).Hidden(),
            SocialParts.Quiet("social_weclome_ui_next_reward").Hidden(),
            Social_UIElement_Reward.Build(rewards.storyPassBonus).Hidden(),
        ];
    }

    protected override IEnumerable<SceneObject> Parts =>
    [
        SocialParts.Title("social_weclome_ui_title"), _codeTitle, _entry.Whole, _info,
        _invitedBy, _name, .. _success, .. Further, SocialParts.Button("social_continue", OnContinue),
    ];

    /// <summary>What a kindred window adds.</summary>
    protected virtual IEnumerable<SceneObject> Further => [];

    /// <summary>
    /// Unlike OnContinue, this leaves without sending a code that was typed.
    /// </summary>
    public override void GoBack() => Finish();

    private void OnSuccessCallback(string name, string url, int genre)
    {
        _codeTitle.Active = _info.Active = false;
        // Switches only the outer row of a reward; a currency with a count of 0 inside it stays
        // hidden.
        foreach (var part in _success) part.Active = true;
        _invitedBy.Say(Localiz.G(genre == 1 ? "social_weclome_ui_invite_w" : "social_weclome_ui_invite_m"));
        // Without a picture the name is put into the general player text, as Social_RewardUI does
        // with an id.
        _name.Say(url.Length > 0 ? name : Social_RewardUI.PlayerName(name));
        ImageDownloader.Load(_photo, url);
    }

    /// <summary>A code that was typed but not sent is meant to count.</summary>
    private void OnContinue()
    {
        // An unsettled entry is sent and the window stays open, so the player has to continue once
        // more afterwards.
        if (_entry.IsSettled) Finish();
        else _entry.Send();
    }

    private void Finish()
    {
        Leave();
        _callback?.Invoke();
    }
}
