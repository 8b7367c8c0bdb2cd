namespace Velmora.Game.Web.Accounts;

/// <summary>The address of the chat for some players. "*" stands for every country.</summary>
public sealed class ChatRoute
{
    public string[]? countries;
    public string[]? langs;
    public string[]? players;
    public string? url;

    /// <summary>The chat may spend the player's hearts.</summary>
    public bool heartsBridge;
}
