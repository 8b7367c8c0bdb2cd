namespace Velmora.Game.Services.DeviceStore;

/// <summary>What the store remembers of a payment.</summary>
internal sealed class SoldProduct
{
    public string MarketID = "";
    public string TransactionID = "";
    public string Token = "";

    /// <summary>What the game wanted to have kept with the payment.</summary>
    public string Note = "";

    /// <summary>The end of a subscription, in UTC.</summary>
    public DateTime? Expires;

    /// <summary>The game has said that the player has it.</summary>
    public bool IsDelivered;

    /// <summary>In the form that servers know from phones: documents written as text within documents.</summary>
    public string GetReceipt() => JsonMapper.Write(new
    {
        Store = "GooglePlay",
        TransactionID,
        Payload = JsonMapper.Write(new { json = JsonMapper.Write(new { orderId = TransactionID, productId = MarketID, purchaseToken = Token }), signature = "" }),
    });
}
