namespace Velmora.Game.Save;

/// <summary>
/// What this run knows of its player beside the save. A deleted account takes all of it along; an answer that comes later for the one
/// who has gone is written to the object that was there when it was asked for.
/// </summary>
public sealed class ThisPlayer
{
    public static ThisPlayer Now { get; private set; } = new();

    /// <summary>The last list of letters that has arrived.</summary>
    public InboxResponse? Letters { get; set; }

    /// <summary>New answers of the support team have opened by themselves.</summary>
    public bool HasSeenReplies { get; set; }

    /// <summary>By book: how many liked it when this player came, as the server says; null as long as it wasn't asked.</summary>
    public Dictionary<string, int>? ServerLikes { get; set; }

    /// <summary>By book: what the player has added to and taken from the likes since.</summary>
    public Dictionary<string, int> Likes { get; } = [];

    /// <summary>Who the player is to the battle pass; empty as long as nobody is.</summary>
    public string BattlePassId { get; set; } = "";

    public BattlePassStatus? BattlePass { get; set; }

    public FreeStoryTodayResponse? FreeStory { get; set; }

    /// <summary>What has happened at which an offer may appear, and hasn't had its turn, the first one first.</summary>
    public List<TriggerEvent> OfferTriggers { get; } = [];

    /// <summary>Somebody else plays from now on.</summary>
    public static void Leave() => Now = new ThisPlayer();
}
