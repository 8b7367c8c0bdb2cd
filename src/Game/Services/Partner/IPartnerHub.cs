namespace Velmora.Game.Services.Partner;

/// <summary>The partner's hub: goals that the player reaches in the game, and the rewards that wait for them.</summary>
public interface IPartnerHub
{
    /// <summary>"#" and six hexadecimal digits.</summary>
    string AccentColor { set; }

    /// <summary>Two letters.</summary>
    string Language { set; }

    /// <summary>How many rewards wait.</summary>
    int PendingCount { get; }

    Signal<int> PendingCountChanged { get; }

    /// <summary>Hands rewards over, each once. Whoever listens credits them at once.</summary>
    Signal<HubReward[]> RewardsReady { get; }

    /// <summary>Lets the hub know the player by the game's own id.</summary>
    void IdentifyPlayer(string playerId);

    /// <summary>Asks for everything that waits.</summary>
    void DeliverPending();

    void Open();

    /// <summary>What a reward consists of, by its id; nothing when the id has another form.</summary>
    IReadOnlyList<(string Currency, int Amount)> ParseReward(string rewardId);
}

/// <param name="TitleText">A title that the player may bear from now on; may be empty.</param>
/// <param name="RarityShare">The share of players who have come so far, from 0 to 1; null when nobody knows.</param>
public sealed record HubReward(string Id, string Title, string TitleText = "", float? RarityShare = null);
