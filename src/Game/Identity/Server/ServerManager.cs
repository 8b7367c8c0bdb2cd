namespace Velmora.Game.Identity.Server;

/// <summary>The first game server, which only players in Russia still use; and the id that every server knows the player by.</summary>
public sealed partial class ServerManager : Component
{
    /// <summary>Null before the main scene.</summary>
    public static ServerManager? Instance { get; private set; }

    /// <summary>The player has bought something on the web.</summary>
    public static bool HasWebShopPurchase { get; set; }

    /// <summary>Adds to the server's statistics of a book; without a book's name all that is known is sent.</summary>
    public void SetStatistics(string bookName, int chapter, int book, int date, int card)
    {
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive()) Owner.Destroy(this);
        else Instance = this;
    }
}
