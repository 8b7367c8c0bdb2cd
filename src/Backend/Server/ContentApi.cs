/*
 * Serves what the game loads: the versions, the configuration in a personal and a general form,
 * and the bundles of genres and books. Documents are asked of Configuration anew for each request,
 * while bundles are looked up as files. Where no file is found, Reply.File turns the null into a
 * 404.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Server;

/// <summary>The content host: configuration, index of books, bundles.</summary>
internal static class ContentApi
{
    public static void Map(WebApplication app, Configuration configuration, BookLibrary library, GenreBundle genres)
    {
        app.MapGet("/versions.json", (HttpContext context) => Reply.Json(context, configuration.ReadVersions()));
        app.MapGet("/monetization/api/personalized_config.php", (HttpContext context) =>
            Reply.Json(context, configuration.Write(isPersonal: true)));

        foreach (var name in (string[])["appDataUpdated", "debugAppDataUpdated"])
        {
            // HEAD is answered too: Reply then sends type and length without the document.
            app.MapMethods($"/release/_JSON_MULTILANGUAGE/{name}.json", [HttpMethods.Get, HttpMethods.Head], (HttpContext context) =>
                Reply.Json(context, configuration.Write(isPersonal: false)));
        }

        app.MapGet("/android/release/newgenres/{name}", (HttpContext context, string name) =>
            Reply.File(context, genres.Find(name)));
        // Routing prefers the literal "newgenres" above to {book}, whatever the order of the two,
        // so no book can have that name. The two stars let the name contain slashes.
        app.MapGet("/android/release/{book}/{**name}", (HttpContext context, string book, string name) =>
            Reply.File(context, library.FindBundle(book, name)));
    }
}
