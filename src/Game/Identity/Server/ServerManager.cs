using System.Collections;

namespace Velmora.Game.Identity.Server;

/// <summary>
/// The first game server, which only players in Russia still use; the team's presents, which come to everybody; and the id that
/// every server knows the player by.
/// </summary>
public sealed partial class ServerManager : Component
{
    /// <summary>Real seconds that a delivery waits for the save.</summary>
    private const float SaveReadyTimeout = 120;

    /// <summary>The start has better things to do at first.</summary>
    private const float StartDelay = 10;

    private const float IdentityTimeout = 30;
    private const float CountryTimeout = 5;
    private const float CountryPause = 0.5f;

    /// <summary>How many pictures the server has for players without one.</summary>
    private const int DefaultAvatars = 10;

    /// <summary>Null before the main scene.</summary>
    public static ServerManager? Instance { get; private set; }

    private static bool SaveReady => SLS.Instance is { Initialized: true };

    /// <summary>Begins the conversation of this run; outside Russia only with what everybody gets.</summary>
    public void Login()
    {
        if (IsConnection()) StartRoutine(LoginWithCountryCheck());
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive()) Owner.Destroy(this);
        else Instance = this;
    }

    protected override void OnFirstUpdate() => StartRoutine(SetUserInfo());

    private static bool IsConnection() => Http.Network != NetworkState.NotReachable;

    private static IEnumerator SetUserInfo()
    {
        yield return Wait.Seconds(StartDelay);
        for (var end = Clock.RealTime + IdentityTimeout; !PlayerIdentity.Ready && Clock.RealTime < end;) yield return null;
        SocialManager.Instance?.Init();
    }

    private static IEnumerator LoginWithCountryCheck()
    {
        yield return WaitForCountry();
        if (LegacyApiAllowed) yield return LoginData();
        else yield return CheckMonetizationBonuses();
    }

    private static IEnumerator WaitForCountry()
    {
        for (var waited = 0f; GlobalTime.CountryCod.Length == 0 && waited < CountryTimeout; waited += CountryPause) yield return Wait.Seconds(CountryPause);
    }

    /// <summary>Ends when the save can take something, or when there is no more hope of it.</summary>
    private static IEnumerator WaitForSaveReady()
    {
        for (var end = Clock.RealTime + SaveReadyTimeout; !SaveReady && Clock.RealTime < end;) yield return null;
    }

    /// <summary>Introduces the player. Whom the server doesn't take gets nothing from it either.</summary>
    private static IEnumerator LoginData()
    {
        if (SocialManager.Instance?.Own is not { } profile) yield break;
        using var call = Ask(
            "login", profile.ID,
            ("meta_id", profile.MetaID), ("nickname", profile.NickName), ("firstname", profile.FirstName), ("lastname", profile.LastName),
            ("photo", profile.Photo.Length > 0 ? profile.Photo : AvatarAddress($"avatar{Chance.Range(1, DefaultAvatars + 1)}.png")),
            ("firstphoto", profile.Photo.Length > 0 ? 0 : 1));
        yield return call;
        if (PairsOf(call, "login") is not { } answer) yield break;

        profile.MetaID = answer.GetValueOrDefault("meta", profile.MetaID);
        profile.NickName = answer.GetValueOrDefault("nickname", profile.NickName);
        profile.FirstName = answer.GetValueOrDefault("firstname", profile.FirstName);
        profile.LastName = answer.GetValueOrDefault("lastname", profile.LastName);
        Log.Info("^^^ServerManager^^^ Login success!");
        if (answer.TryGetValue("avatar", out var avatar))
        {
            profile.Photo = AvatarAddress(avatar);
            yield return profile.DownloadPhoto();
        }

        yield return GetBonusFromSingleServer(profile.ID);
        yield return CheckMonetizationBonuses();
    }
}
