using System.Security.Cryptography;

namespace Velmora.Backend.Services.Payments;

/// <summary>A player's orders that are paid in the phone's second store.</summary>
internal sealed class StoreOrders
{
    public List<StoreOrder> Orders { get; init; } = [];

    public StoreOrder? Find(string? id) => Orders.Find(order => order.Id == id);
}

/// <summary>An order, and below it the payment that the store has made for it.</summary>
internal sealed class StoreOrder
{
    /// <summary>By this the game knows its orders among all that the store holds.</summary>
    private const string Prefix = "gp1-";

    public string Id { get; init; } = Prefix + Guid.NewGuid().ToString("N");

    /// <summary>Chosen by the game: whoever asks twice gets one order.</summary>
    public required string RequestId { get; init; }

    /// <summary>The player in whose saved game the reward belongs.</summary>
    public required string Owner { get; init; }

    public required string Product { get; init; }
    public required int Price { get; init; }
    public required Reward Reward { get; init; }

    /// <summary>The game has given it up. A payment that comes all the same counts.</summary>
    public bool IsClosed { get; set; }

    /// <summary>Who was last told what the order brings, and so may say that it has arrived.</summary>
    public string Holder { get; set; } = "";

    /// <summary>The reward is in the saved game.</summary>
    public bool IsDelivered { get; set; }

    /// <summary>In seconds since 1970; 0 for anything but VIP.</summary>
    public long VipUntil { get; set; }

    public string Invoice { get; set; } = "";
    public string Purchase { get; set; } = "";
    public bool IsPaid { get; set; }

    /// <summary>The store keeps a purchase in its list until the game has acknowledged it.</summary>
    public bool IsAcknowledged { get; set; }

    /// <summary>The store opens a payment. For one order there is never a second.</summary>
    public void Bill()
    {
        if (Invoice.Length > 0) return;
        // No counter: a player who begins anew must not meet the old numbers, which saved games remember.
        Invoice = $"{RandomNumberGenerator.GetInt32(100_000_000, int.MaxValue)}{RandomNumberGenerator.GetInt32(100_000, 1_000_000)}";
        Purchase = Guid.NewGuid().ToString();
    }
}
