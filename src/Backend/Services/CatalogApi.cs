using System.Text.Json.Nodes;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>What the catalog shows beside the books: how many readers like them, and which suit a player.</summary>
internal sealed class CatalogApi(Configuration configuration, BookLibrary library, BookLikes likes) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/monetization/api/book_likes.php", (HttpContext context) => Reply.Json(context, new { likes = CountLikes() }));
        routes.MapGet("/api/aipm/recommend_next", (HttpContext context) => Reply.Json(context, new { recommendation = Another(context.Request.Query) }));
        routes.MapGet("/monetization/api/smart_shelf.php", (HttpContext context, string device_id) =>
            Reply.Json(context, configuration.Read("readers")["smart_shelf"]!));
    }

    private JsonObject CountLikes()
    {
        var counts = configuration.Read("readers")["likes"]!.AsObject();
        foreach (var (book, count) in likes.Count()) counts[book] = ((int?)counts[book] ?? 0) + count;
        return counts;
    }

    /// <summary>
    /// A book that the reader hasn't opened yet, in the reader's language if there is one: much like the one they have just finished, or
    /// unlike the one they have given up. Of several, the one that most readers go on with.
    /// </summary>
    private object? Another(IQueryCollection query)
    {
        var shares = configuration.Read("readers")["finished"]!.AsObject();
        var books = library.FindBooks().Select(book => book.Facts).ToArray();
        var left = query["exited_book"].ToString();
        string[] known = [left, .. query["known"].ToString().Split(',')];
        var tags = books.FirstOrDefault(book => book.Id == left)?.Tags ?? [];
        var likeness = query["finished"] == "1" ? 1 : -1;
        return books.Where(book => shares.ContainsKey(book.Id) && !known.Contains(book.Id))
            .OrderByDescending(book => book.Languages.Any(language => language.Code == query["lang"]))
            .ThenByDescending(book => likeness * book.Tags.Intersect(tags).Count())
            .ThenByDescending(book => (int)shares[book.Id]!)
            .Select(book => new { book_id = book.Id, complete_pct = (int)shares[book.Id]! })
            .FirstOrDefault();
    }
}
