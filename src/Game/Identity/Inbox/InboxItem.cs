namespace Velmora.Game.Identity.Inbox;

/// <summary>A piece of news, or the support team's answer to a message of the player.</summary>
public sealed class InboxItem
{
    /// <summary>"news" or "reply".</summary>
    public string kind = "";
    public long id;
    public string? title;
    public string? body;
    public string? image_url;

    /// <summary>For an answer: what the player had written.</summary>
    public string? orig;

    /// <summary>As the server writes it.</summary>
    public string? created_at;
    public bool is_read;

    /// <summary>Changes when the team edits its answer.</summary>
    public string? reply_revision;
}
