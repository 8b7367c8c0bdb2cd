namespace Velmora.Game.Identity;

/// <summary>Decides at the start under which id this installation plays.</summary>
public static partial class PlayerIdentity
{
    /// <summary>The decision has been made; the id is in the preference "userID".</summary>
    public static bool Ready { get; private set; }

    /// <summary>The id may still be replaced by an older one of the same player.</summary>
    public static string UserId => Preferences.GetText("userID");

    public static bool IsProvisional => Preferences.GetInt("userID_provisional") == 1;
}
