using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Velmora.Backend.Bundles;
using Velmora.Backend.Server;

namespace Velmora.Backend.Services;

/// <summary>The bundle with the names and pictures of the catalog's genres, without which the game doesn't start.</summary>
internal sealed partial class GenreBundle(Configuration configuration, string contentFolder, string cacheFolder)
{
    private readonly PictureCache _pictures = new(Path.Combine(cacheFolder, "pictures"));
    private readonly Lock _building = new();

    public string? Find(string name)
    {
        var general = configuration.ReadGeneral();
        if (!BundleName().IsMatch(name) || name != "newgenres_v" + general["NewGenresVersion"]) return null;

        var file = Path.Combine(cacheFolder, "bundles", name + ".bundle");
        lock (_building)
        {
            if (!File.Exists(file)) Build(general["GenreNames"]?.AsObject() ?? [], file);
        }

        return file;
    }

    private void Build(JsonObject names, string file)
    {
        var bundle = new BundleWriter("Assets/Bundles/newgenres/");
        var categories = names.Select(genre => new JsonObject { ["ID"] = genre.Key, ["Name"] = genre.Value?.DeepClone() });
        bundle.Add("localiz-russian.json", new JsonObject { ["Categories"] = new JsonArray([.. categories]) }.ToJsonString(Reply.Options));
        foreach (var (id, _) in names)
        {
            if (PictureSource.Find(Path.Combine(contentFolder, "genres"), id) is { } picture)
                bundle.Add($"sprite-{id}.png", _pictures.Draw(picture, "sprite-" + id));
        }

        bundle.Save(file);
    }

    [GeneratedRegex("^newgenres_v[0-9A-Za-z.]+$")]
    private static partial Regex BundleName();
}
