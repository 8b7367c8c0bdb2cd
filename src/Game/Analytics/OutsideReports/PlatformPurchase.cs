namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>What the phone's store says of a purchase. Missing where it doesn't know the product.</summary>
/// <param name="LocalizedPrice">In the player's own currency.</param>
/// <param name="IsoCurrencyCode">As in "EUR".</param>
/// <param name="Receipt">JSON, with what the store has signed.</param>
public sealed record PlatformPurchase(decimal? LocalizedPrice, string? IsoCurrencyCode, string? Receipt)
{
    /// <summary>The signed text and its signature; empty when there is no receipt.</summary>
    public (string Data, string Signature) ReadReceipt()
    {
        if (string.IsNullOrEmpty(Receipt) || JsonMapper.Read<ReceiptText>(Receipt)?.Payload is not { Length: > 0 } payload) return ("", "");
        var signed = JsonMapper.Read<PayloadAndroid>(payload);
        return (signed?.Json ?? "", signed?.Signature ?? "");
    }

    private sealed class ReceiptText
    {
        public string? Payload { get; set; }
    }

    private sealed class PayloadAndroid
    {
        public string? Json { get; set; }
        public string? Signature { get; set; }
    }
}
