namespace Velmora.Game.Store.Native;

/// <summary>A product as the phone's second store offers it.</summary>
/// <param name="Sku">Its id there.</param>
/// <param name="Label">The price as the store writes it.</param>
/// <param name="AmountMinor">The price in kopecks.</param>
public sealed record NativeStoreProduct(string Sku, string Label, string Currency, int AmountMinor, bool Subscription);
