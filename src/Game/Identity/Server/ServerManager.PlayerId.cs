namespace Velmora.Game.Identity.Server;

/// <summary>The id that all servers know the player by.</summary>
public sealed partial class ServerManager
{
    private const int Digits = 20;

    /// <summary>Seconds since 1970.</summary>
    public static int CurrentDate => (int)Clock.UnixNow;

    /// <summary>Never empty: the first call of an installation makes the id.</summary>
    public static string GetUserID()
    {
        if (PlayerIdentity.UserId is { Length: > 0 } known) return known;
        if (GameServices.LocalUser is { } user && PlayerIdentity.IsValidId(user.Id)) Preferences.SetText(PlayerIdentity.PrefUserId, user.Id);
        else GenerateUserID();
        PlayerIdentity.MarkIfProvisional();
        return PlayerIdentity.UserId;
    }

    /// <summary>Makes a new id and keeps it.</summary>
    public static void GenerateUserID()
    {
        // Money hangs on the id, so no two players may get the same one, and none may be guessed.
        var digits = System.Security.Cryptography.RandomNumberGenerator.GetString("0123456789", Digits);
        Preferences.SetText(PlayerIdentity.PrefUserId, (GetPlatform() == "ios" ? "a_" : "g_") + digits);
    }

    public static string GetPlatform() => PlatformProfile.Running is RuntimePlatform.IOS or RuntimePlatform.MacEditor ? "ios" : "android";
}
