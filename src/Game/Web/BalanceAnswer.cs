namespace Velmora.Game.Web;

/// <summary>What a website answers about the hearts that its pages spend. Each question has members of its own.</summary>
public sealed class BalanceAnswer
{
    public bool success;
    public string? session_token;

    /// <summary>Since the session began.</summary>
    public int spent_hearts;

    /// <summary>The same at its end.</summary>
    public int total_spent;

    /// <summary>All that the player has ever paid for there, where the website says so.</summary>
    public List<string>? bought;

    public string? error;
}
