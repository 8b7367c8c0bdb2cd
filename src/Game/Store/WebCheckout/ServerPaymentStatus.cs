/*
 * Carries the question about one payment's state and the server's answer, whose fields may be
 * null.
 */
namespace Velmora.Game.Store.WebCheckout;

internal sealed class ServerPaymentStatusRequest
{
    public string payment_id = "";
    public string product_id = "";
}

internal sealed class ServerPaymentStatusResponse
{
    public string? status;

    /// <summary>The buyer's, for the receipt.</summary>
    public string? email;

    public string? error;
}
