namespace Velmora.Game.Content.Index;

/// <summary>Puts the books first whose covers the catalog shows first.</summary>
internal static class PreviewOrder
{
    /// <param name="enough">No further shelf is looked at once there are so many.</param>
    public static IReadOnlyList<ServerBookData> Of(IReadOnlyList<ServerBookData> books, IEnumerable<ServerGenreData>? shelves, int enough)
    {
        var left = new OrderedDictionary<string, ServerBookData>(StringComparer.OrdinalIgnoreCase);
        foreach (var book in books) left.TryAdd(book.UniqueID, book);

        var order = new List<ServerBookData>(left.Count);
        foreach (var shelf in shelves ?? [])
        {
            if (order.Count >= enough) break;
            foreach (var id in shelf.Books)
                if (id is not null && left.Remove(id, out var book)) order.Add(book);
        }

        order.AddRange(left.Values);
        return order;
    }
}
