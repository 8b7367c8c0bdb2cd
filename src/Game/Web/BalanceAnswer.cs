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

    public string? error;
}
