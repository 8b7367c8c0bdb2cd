namespace Velmora.Game.Services;

/// <summary>The platform's own players' club, which may know who plays, and what it keeps for its members.</summary>
public static class GameServices
{
    /// <summary>Null where there is no such club, as on the desktop.</summary>
    public static LocalUser? LocalUser { get; set; }

    public static ISavedGames SavedGames { get; set; } = new SavedGamesInFolder();
}

public sealed record LocalUser(string Id, bool IsSignedIn, string Name = "");
