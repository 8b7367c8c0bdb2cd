namespace Velmora.Game.Web.Accounts;

/// <summary>What a website answers to a login.</summary>
public sealed class GameAuthResponse
{
    public bool success;
    public string? token;

    /// <summary>The player's number on this website.</summary>
    public int user_id;

    /// <summary>See <see cref="Ends"/>.</summary>
    public string? expires_at;
    public long expires_at_unix;

    /// <summary>When the token ends, in seconds since 1970; 0 when the website doesn't say, or nobody can read it.</summary>
    public long Ends() => expires_at_unix > 0 ? expires_at_unix : AIChatWebView.ParseUnixTime(expires_at);

    /// <summary>The chat's page, with the token.</summary>
    public string? chat_url;

    /// <summary>Why the website refuses.</summary>
    public string? error;
}
