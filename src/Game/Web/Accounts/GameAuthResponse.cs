namespace Velmora.Game.Web.Accounts;

/// <summary>What a website answers to a login.</summary>
public sealed class GameAuthResponse
{
    public bool success;
    public string? token;

    /// <summary>The player's number on this website.</summary>
    public int user_id;

    /// <summary>The token's end as a date, and in seconds since 1970; 0 when the website doesn't say.</summary>
    public string? expires_at;
    public long expires_at_unix;

    /// <summary>The chat's page, with the token.</summary>
    public string? chat_url;

    /// <summary>Why the website refuses.</summary>
    public string? error;
}
