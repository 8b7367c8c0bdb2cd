/*
 * Maps the addresses where the game fetches configuration, book index and bundles; each handler
 * passes what the configuration, library or genres give it on to Reply.
 */
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>The content host: configuration, index of books, bundles.</summary>
internal sealed class ContentApi(Configuration configuration, BookLibrary library, GenreBundle genres) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/versions.json", (HttpContext context) => Reply.Json(context, configuration.Read("versions")));
        routes.MapGet("/monetization/api/personalized_config.php", (HttpContext context) =>
            Reply.Json(context, configuration.Write(isPersonal: true)));

        // Both names answer with the same shared configuration, to HEAD as well as GET.
        foreach (var name in (string[])["appDataUpdated", "debugAppDataUpdated"])
        {
            routes.MapMethods($"/release/_JSON_MULTILANGUAGE/{name}.json", [HttpMethods.Get, HttpMethods.Head], (HttpContext context) =>
                Reply.Json(context, configuration.Write(isPersonal: false)));
        }

        // The fixed part "newgenres" wins over {book} below, so a genre's bundle isn't looked up
        // as a book's.
        routes.MapGet("/android/release/newgenres/{name}", (HttpContext context, string name) =>
            Reply.Bundle(context, genres.Find(name)));
        // The catch-all also takes names with slashes in them.
        routes.MapGet("/android/release/{book}/{**name}", (HttpContext context, string book, string name) =>
            Reply.Bundle(context, library.FindBundle(book, name)));
    }
}
