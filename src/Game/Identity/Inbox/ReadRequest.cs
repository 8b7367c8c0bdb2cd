namespace Velmora.Game.Identity.Inbox;

/// <summary>Tells the server which messages the player has seen.</summary>
public sealed class ReadRequest
{
    public string user_id = "";
    public long timestamp;
    public string signature = "";
    public ReadItem[] items = [];
}

public sealed class ReadItem
{
    public string kind = "";
    public long id;
    public string? reply_revision;
}

public sealed class ReadResponse
{
    public bool ok;
}
