namespace Velmora.Game.Story.Script;

/// <summary>Names of the variables behind a book's currencies.</summary>
public static class BookCurrency
{
    public const string Prefix = "Currency.";

    /// <summary>The player's tickets.</summary>
    public const string Keys = Prefix + "Keys";

    /// <summary>The player's hearts.</summary>
    public const string Premium = Prefix + "Premium";

    /// <summary>As in "Currency.Gold" for "gold".</summary>
    public static string Variable(string name) => name.Length == 0 ? Prefix : Prefix + char.ToUpperInvariant(name[0]) + name[1..];

    /// <summary>Tickets and hearts, then the book's own currencies in the order of the plates.</summary>
    public static List<string> Variables(AJLinkerMeta? meta)
    {
        var own = meta?.CurrenciesInOrderOfUI ?? [];
        return [.. own.Skip(own is ["keys", ..] ? 2 : 0).Select(Variable).Prepend(Premium).Prepend(Keys).Distinct()];
    }
}
