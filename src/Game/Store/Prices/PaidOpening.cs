namespace Velmora.Game.Store.Prices;

/// <summary>
/// Opens books for a price. Each request carries its own payment, which is taken when that very request has opened the book:
/// nobody pays for a book that stayed closed, nor twice for one that is open.
/// </summary>
public static class PaidOpening
{
    /// <param name="price">In <paramref name="currency"/>, as the player has seen it. Covered by the balance.</param>
    /// <param name="source">What the payment is called in reports.</param>
    /// <param name="reread">The chapter to read again; 0 for none.</param>
    public static void Open(string book, EShopSection currency, int price, string source, bool restart = false, int reread = 0) =>
        UIManager.Instance?.StartBookLoad(book, restart, false, reread, opened =>
        {
            if (opened && price > 0) StoreHandler.UseCurrencies(currency, -price, source);
        });
}
