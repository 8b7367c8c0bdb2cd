namespace Velmora.Backend.Services.Payments;

/// <summary>A payment on the payment page. Nothing in it says who pays.</summary>
internal sealed class WebOrder
{
    /// <summary>Nobody takes longer to pay.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromHours(1);

    /// <summary>Empty for an order that was never made.</summary>
    public string Product { get; set; } = "";

    /// <summary>In roubles.</summary>
    public int Price { get; set; }

    public DateTimeOffset Made { get; set; }
    public bool IsPaid { get; set; }
    public bool IsCancelled { get; set; }

    /// <summary>"succeeded" and "canceled" stay for ever.</summary>
    public string StatusAt(DateTimeOffset now) => IsPaid ? "succeeded" : IsCancelled || now > Made + Patience ? "canceled" : "pending";
}
