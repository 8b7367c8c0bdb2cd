/*
 * Fills the invitation, records that it was shown and, on a tap, pays the hearts, opens the
 * community page and hides. CommunityInvite creates it and calls SetValues before Show. Both work
 * on the same saved journal: what is written here decides when the next invitation is due.
 */
using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Shell.Community;

/// <summary>Invites the player to the game's community page and pays hearts for the visit.</summary>
public sealed class JoinUsPopUpHandler : BaseUnit
{
    private const float WideScreen = 0.7f;

    private string _url = "";

    public required OnClickButtonAnimation _joinUsButton { get; init; }
    public required Label _heartsCountText { get; init; }
    public required SceneObject _vk { get; init; }
    public required SceneObject _fb { get; init; }
    public required Placement _joinUsText { get; init; }

    public static bool IsRussianUser() => GlobalTime.CountryCod == "RU";

    public static JoinUsPopUpHandler? CreateJoinUsPopUpHandler() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.JoinUs, PrefabFactory.parentPopUp) as JoinUsPopUpHandler;

    /// <summary>
    /// Ignores its argument. Each call adds another click handler and another shown time, so call
    /// it once for each pop-up.
    /// </summary>
    public override Page SetValues(object? data)
    {
        _joinUsButton.OnEndAnimation.Add(OnJoinUsClicked);
        _heartsCountText.Text = Gift.ToString(CultureInfo.InvariantCulture);
        _url = IsRussianUser() ? Settings.CommunityUrlRussia : Settings.CommunityUrl;
        _vk.Active = IsRussianUser();
        _fb.Active = !IsRussianUser();
        // An aspect of 0.75 gets the wide layout, one of 0.56 keeps the built one.
        if (Screen.Aspect >= WideScreen) FitWideScreen();

        Journal.ShownTimes.Add(GlobalTime.CurrentLocalDateTime);
        SLS.Save();
        return this;
    }

    /// <summary>
    /// Without server data the gift is 0, and the invitation still works.
    /// </summary>
    private static int Gift => ServerManager.JsonData?.valuesBox?.JoinUsInSocial.HeartsReward ?? 0;

    private static JoinUsData Journal => SLS.Data.Stats.JoinUsData ??= new JoinUsData();

    private void FitWideScreen()
    {
        var button = _joinUsButton.Rect;
        (button.AnchorMin, button.AnchorMax) = (new Vector2(0.25f, 0.06f), new Vector2(0.75f, 0.06f));
        (_joinUsText.AnchorMin, _joinUsText.AnchorMax) = (new Vector2(0.1f, 0.1f), new Vector2(0.9f, 0.18f));
    }

    private void OnJoinUsClicked()
    {
        // A second tap during the press animation must not pay again.
        if (Journal.WasJoined) return;
        // The taken callback sets WasJoined, which the check above reads and which also stops
        // IsDue from inviting again.
        StoreHandler.UseCurrencies(new Reward(Hearts: Gift), "social_reward", taken: () => Journal.WasJoined = true, receipt: "readers_room");
        Device.OpenAddress(_url);
        Hide();
    }
}
