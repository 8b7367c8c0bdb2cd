/*
 * Invites the player to the group and shows the reward for it. Joining starts the login, and
 * membership answers arrive at Callback by two ways: from the check this window asks for, and from
 * the receiver's signal, which it listens to while it exists. Each return to the game asks again.
 * Callback then chooses between an error with another try and the button that ends the window.
 */
namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Asks the player to the readers' group, and rewards whoever has joined.</summary>
public sealed class Social_GroupUI : SocialWindow
{
    private readonly Action? _onClose;
    private readonly SceneObject _main = SocialParts.Line("social_group_ui_main");
    private readonly SceneObject _error = SocialParts.Error("social_group_ui_error");
    private readonly SceneObject _loading = SocialParts.Line("social_group_ui_loading").Hidden();
    private readonly SceneObject _wheel = Social_UIElement_LoadingImage.Build().Hidden();
    private readonly SceneObject _rewardText = SocialParts.Quiet("social_group_ui_reward");
    /// <summary>
    /// Read while the window is being constructed, so the module and its data must exist by then.
    /// </summary>
    private readonly SceneObject _reward = Social_UIElement_Reward.Build(Social_Module.Instance!.Data!.rewardData.groupBonus);
    private readonly SceneObject _join;
    private readonly SceneObject _later;
    private readonly SceneObject _middle;
    private readonly SceneObject _continue;

    public Social_GroupUI(Action? onClose)
    {
        _onClose = onClose;
        _join = SocialParts.Button("social_join", OnJoin);
        _later = SocialParts.Button("social_later", Close, isSide: true);
        // Stands in for the other "later" button while an answer is awaited, so the player can
        // still leave.
        _middle = SocialParts.Button("social_later", Close, isSide: true).Hidden();
        _continue = SocialParts.Button("social_continue", Close).Hidden();
    }

    protected override IEnumerable<SceneObject> Parts =>
        [SocialParts.Title("social_free_diamonds"), _main, _error, _wheel, _loading, _rewardText, _reward, _join, _later, _middle, _continue];

    public override void GoBack() => Close();

    public void OnCheck() => Social_Module.Instance!.API.CheckGroup(Callback);

    protected override void OnCreated() => Social_Module.Instance!.Receiver.groupInfoCallback.Add(Callback);

    /// <summary>
    /// The module may already be gone when the window is destroyed, hence the null check that
    /// OnCreated does without.
    /// </summary>
    protected override void OnDestroyed() => Social_Module.Instance?.Receiver.groupInfoCallback.Remove(Callback);

    /// <summary>The player may have joined wherever they have been.</summary>
    protected override void OnAppFocus(bool focused)
    {
        // With a web view still alive, regaining focus starts no check.
        if (focused && !AIChatWebView.CurrentInstance.IsAlive()) OnCheck();
    }

    private void OnJoin()
    {
        foreach (var part in new[] { _main, _error, _rewardText, _reward, _join, _later }) part.Active = false;
        foreach (var part in new[] { _wheel, _loading, _middle }) part.Active = true;
        // The waiting parts are switched on first, so an immediate answer isn't covered up by
        // them.
        Social_Module.Instance!.API.Auth(OnCheck);
    }

    /// <summary>
    /// May run several times for one window. It sets each part except the title outright, so the
    /// last answer decides what is seen: after a "no", the error takes the place of the main text
    /// and joining is offered again.
    /// </summary>
    private void Callback(bool inGroup)
    {
        // The answer may come when the window has gone, and the reward is given all the same: the player has joined.
        if (inGroup) Social_API.TryGiveGroupBonus();
        if (!this.IsAlive()) return;
        foreach (var part in new[] { _main, _wheel, _loading, _middle }) part.Active = false;
        _error.Active = _join.Active = _later.Active = !inGroup;
        _rewardText.Active = _reward.Active = true;
        _continue.Active = inGroup;
    }

    /// <summary>
    /// Every way out leads here, the back key included, so the callback also runs when the player
    /// hasn't joined.
    /// </summary>
    private void Close()
    {
        Leave();
        _onClose?.Invoke();
    }
}
