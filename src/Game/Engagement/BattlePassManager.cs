namespace Velmora.Game.Engagement;

/// <summary>Tells the battle pass what the player has done.</summary>
public static partial class BattlePassManager
{
    /// <summary>The address of the server that knows the player.</summary>
    public static string IdentityHost => $"https://{Settings.GameApiHost}";

    public static void Initialize(string gamePlayerId)
    {
    }

    public static void TrackGameLogin()
    {
    }

    /// <summary>Looks for rewards that wait to be handed over.</summary>
    public static void CheckPendingRewards()
    {
    }

    /// <summary>A chapter has been read to its end.</summary>
    public static void TrackDateCompleted()
    {
    }

    /// <summary>A level of the lamp puzzle is won.</summary>
    public static void TrackPuzzleCompleted()
    {
    }
}
