using System.IO.Compression;
using System.Text.Json;
using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>Collects assets and writes them as a bundle file.</summary>
internal sealed class BundleWriter(string root)
{
    private readonly List<(BundleAsset Asset, byte[] Content)> _assets = [];

    /// <param name="path">Below the bundle's root, as in "Bin/Meta.json".</param>
    public void Add(string path, byte[] content, IReadOnlyList<SpriteRegion>? sprites = null) =>
        _assets.Add((new BundleAsset(root + path, sprites), content));

    public void Add(string path, string text) => Add(path, System.Text.Encoding.UTF8.GetBytes(text));

    public void Add(string path, DrawnPicture picture) => Add(path, picture.Content, picture.Sprites);

    /// <summary>The file appears whole or not at all.</summary>
    public void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var unfinished = $"{file}.{Guid.NewGuid():N}";
        using (var zip = new ZipArchive(File.Create(unfinished), ZipArchiveMode.Create))
        {
            var manifest = new BundleManifest([.. _assets.Select(asset => asset.Asset)]);
            Write(zip, BundleManifest.EntryName, JsonSerializer.SerializeToUtf8Bytes(manifest), CompressionLevel.Fastest);
            foreach (var (asset, content) in _assets)
            {
                // Pictures and sounds are compressed already.
                var isText = asset.Path.EndsWith(".json", StringComparison.Ordinal);
                Write(zip, asset.Path, content, isText ? CompressionLevel.Fastest : CompressionLevel.NoCompression);
            }
        }

        File.Move(unfinished, file, overwrite: true);
    }

    private static void Write(ZipArchive zip, string name, byte[] content, CompressionLevel compression)
    {
        using var entry = zip.CreateEntry(name, compression).Open();
        entry.Write(content);
    }
}
