using System.Collections;
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Shows one reward, and gives it when the player takes it.</summary>
public sealed class Social_RewardUI : SocialWindow
{
    private readonly ReciveRewardData _reward;
    private readonly Action _onTake;
    private bool _taken;

    public Social_RewardUI(ReciveRewardData reward, Action onTake) => (_reward, _onTake) = (reward, onTake);

    protected override IEnumerable<SceneObject> Parts
    {
        get
        {
            var (title, lines, isAboutSomebody) = Words();
            yield return SocialParts.Title(title);
            if (isAboutSomebody && _reward.referralData.photo.Length > 0)
            {
                yield return SocialParts.Face(220, out var photo);
                ImageDownloader.Load(photo, _reward.referralData.photo);
            }

            foreach (var line in lines) yield return SocialParts.Text(line, Styles.Body);
            yield return SocialParts.Quiet("social_group_ui_reward");
            yield return Social_UIElement_Reward.Build(_reward.data);
            yield return SocialParts.Button("social_continue", OnTake);
        }
    }

    /// <summary>Whoever wants to be rid of the window gets the reward all the same.</summary>
    public override void GoBack() => OnTake();

    private void OnTake()
    {
        if (_taken) return;
        _taken = true;
        CoroutineRunner.StartRoutine(Give());
        Leave();
        _onTake();
    }

    /// <summary>The server forgets a reward as soon as it hears that it was taken.</summary>
    private IEnumerator Give()
    {
        var saving = ModuleHelper.AddHardCurrencies(_reward.data.diamonds, _reward.data.tickets, _reward.id > 0 ? $"friends_{_reward.id}" : null);
        yield return saving;
        if (saving.Result) Social_Module.Instance?.ServerApi.SendRewardReceive(_reward.id);
    }

    private (string Title, string[] Lines, bool IsAboutSomebody) Words()
    {
        const string usual = "social_reward_ui_compensation_reward_title";
        return _reward.rewardType switch
        {
            "competition_reward" => (usual, [L("compensation_text"), L("compensation_text_1")], false),
            "compensation" => ("social_reward_ui_compensation_title", [L("competition_reward_text"), L("competition_reward_text_2")], false),
            "referral_registration" => (usual, [About("reg1"), L("text2"), L("text3")], true),
            "referral_pass_storie" => (usual, [About("story_pass"), L("text2"), L("text4")], true),
            "referral_first_buy" => (usual, [About("first_buy"), L("text4")], true),
            "referral_pass_storie_self" => (usual, [L("text5"), L("text6")], false),
            "referral_registration_self" => (usual, [L("text7"), L("text6"), L("text8")], false),
            _ => (usual, [], true),
        };

        static string L(string key) => Localiz.G($"social_reward_ui_{key}");

        // Of somebody without a picture only the number is known.
        string About(string key)
        {
            var friend = _reward.referralData;
            var name = friend.photo.Length > 0 ? $"{friend.first_name} {friend.last_name}" : PlayerName(friend.id);
            return string.Format(CultureInfo.InvariantCulture, L($"{key}_{(friend is { photo.Length: > 0, gender: "female" } ? "w" : "m")}"), name);
        }
    }

    /// <summary>For a player who has no name, or whose name nobody knows.</summary>
    internal static string PlayerName(object id) => string.Format(CultureInfo.InvariantCulture, Localiz.G("profile_player"), id);
}
