namespace Velmora.Game.Store.WebCheckout;

/// <summary>A payment that was begun on the payment page.</summary>
/// <param name="ID">The payment's own number.</param>
/// <param name="Item">The product.</param>
public readonly record struct Transaction(string ID, string Item);
