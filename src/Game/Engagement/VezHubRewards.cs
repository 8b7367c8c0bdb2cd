namespace Velmora.Game.Engagement;

/// <summary>Hands over what the player has earned with the partner.</summary>
public static partial class VezHubRewards
{
    /// <summary>Begins to listen for rewards; only the first call of a run does.</summary>
    public static void EnsureWired()
    {
    }

    /// <summary>Hands over what waits. Never throws.</summary>
    public static void DeliverPendingSafe()
    {
    }

    /// <summary>The partner's pages speak the player's new language.</summary>
    public static void SetHubLanguage(Language language)
    {
    }
}
