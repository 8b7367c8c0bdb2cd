namespace Velmora.Game.Identity.Server;

/// <summary>Players as the first server knows them: the one who plays, and those of its leaderboards.</summary>
public sealed class SocialManager : Component
{
    /// <summary>Null before the main scene.</summary>
    public static SocialManager? Instance { get; private set; }

    /// <summary>Under which the player's own profile stands.</summary>
    public string UserId { get; private set; } = "";

    public Dictionary<string, SocialData> SocialData { get; } = [];

    // Rows by their id.
    public Dictionary<string, SocialData> TopAll { get; } = [];
    public Dictionary<string, SocialData> TopRegion { get; } = [];
    public Dictionary<string, SocialData> TopFriends { get; } = [];

    /// <summary>The profile of whoever plays now; null before the server was asked, and after the account was deleted.</summary>
    public SocialData? Own => SocialData.GetValueOrDefault(PlayerIdentity.UserId);

    /// <summary>What the player is called, as far as the first server or the social network has told; else empty.</summary>
    public string PlayerName
    {
        get
        {
            if (Own is { NickName.Length: > 0 } known) return known.NickName;
            var (first, last) = Own is { FirstName.Length: > 0 } named ? (named.FirstName, named.LastName)
                : GameController.instance?.Social_ModuleC.Data?.userData is { authorized: true } user ? (user.firstName, user.lastName) : ("", "");
            return $"{first} {last}".Trim();
        }
    }

    /// <summary>Begins the player's profile anew, with the name that the platform knows, and logs in.</summary>
    public void Init()
    {
        UserId = ServerManager.GetUserID();
        SocialData[UserId] = new SocialData { ID = UserId, NickName = GameServices.LocalUser is { IsSignedIn: true } user ? user.Name : "" };
        ServerManager.Instance?.Login();
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive()) Owner.Destroy(this);
        else Instance = this;
    }
}
