/*
 * Gathers assets in memory and turns them into one zip archive. The Add overloads all end in the
 * one that takes bytes, which puts the root before the path. Write then stores a manifest of the
 * assets first and their contents after it, in the order in which they were added.
 */
using System.IO.Compression;
using System.Text.Json;
using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>Collects assets and makes a bundle of them.</summary>
internal sealed class BundleWriter(string root)
{
    private readonly List<(BundleAsset Asset, byte[] Content)> _assets = [];

    /// <param name="path">Below the bundle's root, as in "Bin/Meta.json".</param>
    public void Add(string path, byte[] content, IReadOnlyList<SpriteRegion>? sprites = null) =>
        _assets.Add((new BundleAsset(root + path, sprites), content));

    public void Add(string path, string text) => Add(path, System.Text.Encoding.UTF8.GetBytes(text));

    public void Add(string path, DrawnPicture picture) => Add(path, picture.Content, picture.Sprites);

    public byte[] Write()
    {
        var content = new MemoryStream();
        // The archive writes its list of entries only when it is disposed, so this block has to
        // end before ToArray; leaveOpen keeps the stream usable.
        using (var zip = new ZipArchive(content, ZipArchiveMode.Create, leaveOpen: true))
        {
            var manifest = new BundleManifest([.. _assets.Select(asset => asset.Asset)]);
            Write(zip, BundleManifest.EntryName, JsonSerializer.SerializeToUtf8Bytes(manifest), CompressionLevel.Fastest);
            foreach (var (asset, data) in _assets)
            {
                // Pictures and sounds are compressed already.
                var isText = asset.Path.EndsWith(".json", StringComparison.Ordinal);
                Write(zip, asset.Path, data, isText ? CompressionLevel.Fastest : CompressionLevel.NoCompression);
            }
        }

        return content.ToArray();
    }

    private static void Write(ZipArchive zip, string name, byte[] content, CompressionLevel compression)
    {
        // An archive in Create mode allows one open entry at a time, so this one must be closed
        // before the next is created.
        using var entry = zip.CreateEntry(name, compression).Open();
        entry.Write(content);
    }
}
