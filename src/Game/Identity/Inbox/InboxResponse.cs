namespace Velmora.Game.Identity.Inbox;

/// <summary>The player's messages, as the server lists them.</summary>
public sealed class InboxResponse
{
    public bool ok;
    public int unread_count;
    public InboxItem[]? items;
}
