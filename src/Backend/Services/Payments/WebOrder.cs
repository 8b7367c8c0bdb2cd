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

    /// <summary>"succeeded" and "canceled" stay for ever.</summary>
    public string StatusAt(DateTimeOffset now) => IsPaid ? "succeeded" : now > Made + Patience ? "canceled" : "pending";

    /// <summary>Null for an order that was never made.</summary>
    public static WebOrder? Find(Players players, string? id) =>
        Guid.TryParse(id, out _) && players.Read<WebOrder>(FileOf(id)) is { Product.Length: > 0 } order ? order : null;

    /// <summary>Payments are asked for by their number alone, so each has a file of its own beside those of the players.</summary>
    public static string FileOf(string id) => $"order_{id}";
}
