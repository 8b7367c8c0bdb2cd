namespace Velmora.Game.Web;

/// <summary>What a page says to the game as a document.</summary>
public sealed class WebViewMessage
{
    public string? action;

    /// <summary>Hearts that were spent.</summary>
    public int amount;

    /// <summary>What they were spent for, where the page says so: a name that stays, as in "harbor/Maud/secret".</summary>
    public string? bought;

    /// <summary>Hearts that a photo has cost.</summary>
    public int cost;

    /// <summary>Of the store: "hearts", "tickets" or "vip".</summary>
    public string? section;

    /// <summary>What to sell at once.</summary>
    public string? product_id;
}
