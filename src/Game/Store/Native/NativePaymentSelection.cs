namespace Velmora.Game.Store.Native;

/// <summary>How a product is paid for now, and why.</summary>
/// <param name="ProviderSku">The product's id there; null when it can't be bought.</param>
/// <param name="Reason">A word for the rule that has decided.</param>
public sealed record NativePaymentSelection(NativePaymentProvider Provider, string? ProviderSku, string Reason);
