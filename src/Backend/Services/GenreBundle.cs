/*
 * Offers one bundle, made of a JSON list of genre categories and the sprites that go with it. Find
 * admits only the name with the configured version and hands Build to the bundle cache as a
 * function. Build takes the genres from GenreNames and draws their pictures through the picture
 * cache.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>The bundle with the names and pictures of the catalog's genres, without which the game doesn't start.</summary>
internal sealed partial class GenreBundle(Configuration configuration, string contentFolder, string cacheFolder)
{
    private readonly PictureCache _pictures = new(Path.Combine(cacheFolder, "pictures"));
    private readonly KeptBundles _bundles = new(Path.Combine(cacheFolder, "bundles"));

    public BuiltBundle? Find(string name)
    {
        var general = configuration.ReadGeneral();
        // With NewGenresVersion "7" only "newgenres_v7" passes; without a version, the bare
        // "newgenres_v" fails the pattern.
        if (!BundleName().IsMatch(name) || name != "newgenres_v" + general["NewGenresVersion"]) return null;

        return _bundles.Get(name, () => Build(general["GenreNames"]?.AsObject() ?? []));
    }

    private BundleWriter Build(JsonObject names)
    {
        var bundle = new BundleWriter("Assets/Bundles/newgenres/");
        // A JsonNode can have only one parent, so the name must be cloned.
        var categories = names.Select(genre => new JsonObject { ["ID"] = genre.Key, ["Name"] = genre.Value?.DeepClone() });
        bundle.Add("localiz-russian.json", new JsonObject { ["Categories"] = new JsonArray([.. categories]) }.ToJsonString(Reply.Options));
        foreach (var (id, _) in names)
        {
            // Without a picture the genre keeps its category and only lacks the sprite.
            if (PictureSource.Find(Path.Combine(contentFolder, "genres"), id) is { } source && Sources.ReadOrNull(() => _pictures.Draw(source, "sprite-" + id)) is { } picture)
                bundle.Add($"sprite-{id}.png", picture);
        }

        return bundle;
    }

    [GeneratedRegex("^newgenres_v[0-9A-Za-z.]+$")]
    private static partial Regex BundleName();
}
