using System.IO.Compression;
using System.IO.Hashing;
using System.Text;
using System.Text.Json;
using Velmora.Engine.Drawing;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Assets;

/// <summary>
/// An open bundle file, see <see cref="BundleManifest"/>. An asset is found by its full path or by its bare name without
/// extension, in any letter case. Contents are read when asked for, on any thread. Sprites end with the bundle; one that is
/// still shown stays visible until it is drawn no more.
/// </summary>
public sealed class Bundle : IDisposable
{
    private const long MostBytes = 256 << 20;

    private readonly Lock _gate = new();
    private readonly ZipArchive _zip;
    private readonly Dictionary<string, BundleAsset> _byPath = new(StringComparer.OrdinalIgnoreCase);
    private readonly ILookup<string, BundleAsset> _byName;
    private readonly ILookup<string, BundleAsset> _picturesByFolder;
    private readonly Dictionary<string, (BundleAsset Atlas, SpriteRegion Region)> _regions = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<SpriteRegion, Sprite> _sprites = new(ReferenceEqualityComparer.Instance);

    public string Name { get; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>Something in it could not be read. Everything else still can.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>Raised on whatever thread finds the first damage.</summary>
    internal Action? Damaged { get; set; }

    /// <summary>Full paths of all assets.</summary>
    public IReadOnlyList<string> Paths { get; }

    private Bundle(string name, ZipArchive zip, BundleManifest manifest)
    {
        Name = name;
        _zip = zip;
        Paths = [.. manifest.Assets.Select(asset => asset.Path)];
        _byName = manifest.Assets.ToLookup(asset => Path.GetFileNameWithoutExtension(asset.Path), StringComparer.OrdinalIgnoreCase);
        _picturesByFolder = manifest.Assets.Where(asset => asset.Sprites is not null).ToLookup(asset => Path.GetFileName(Path.GetDirectoryName(asset.Path)) ?? "", StringComparer.OrdinalIgnoreCase);
        foreach (var asset in manifest.Assets)
        {
            _byPath.TryAdd(asset.Path, asset);
            foreach (var region in asset.Sprites ?? []) _regions.TryAdd(region.Name, (asset, region));
        }
    }

    /// <summary>Null, with a log line, when the file is missing, cut or no bundle.</summary>
    public static Bundle? Open(string file) =>
        Open(Path.GetFileNameWithoutExtension(file), () => new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete));

    /// <summary>A bundle that lies in memory, as the disk has no room for it. Null, with a log line, when it is none.</summary>
    public static Bundle? Open(string name, byte[] data) => Open(name, () => new MemoryStream(data, writable: false));

    private static Bundle? Open(string name, Func<Stream> open)
    {
        Stream? stream = null;
        try
        {
            stream = open();
            var zip = new ZipArchive(stream);
            var entry = zip.GetEntry(BundleManifest.EntryName) ?? throw new InvalidDataException("it has no table of contents");
            var manifest = JsonSerializer.Deserialize(ReadAll(entry), BundleManifestReader.Default.BundleManifest);
            if (manifest?.Assets is null || !manifest.Assets.All(IsWhole)) throw new InvalidDataException("its table of contents is incomplete");
            return new Bundle(name, zip, manifest);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or JsonException or UnauthorizedAccessException)
        {
            stream?.Dispose();
            Log.Error($"[Bundle] \"{name}\" can't be opened: {exception.Message}");
            return null;
        }
    }

    private static bool IsWhole(BundleAsset? asset) => asset?.Path is not null && asset.Sprites?.All(region => region?.Name is not null) != false;

    public bool Contains(string asset) => _byPath.ContainsKey(asset) || _byName.Contains(asset) || _regions.ContainsKey(asset);

    public string? LoadText(string asset) =>
        Find(asset, found => found.Sprites is null && !IsSound(found)) is { } text && Read(text) is { } data ? Encoding.UTF8.GetString(data).TrimStart('\ufeff') : null;

    public byte[]? LoadBytes(string asset) => Find(asset, _ => true) is { } found ? Read(found) : null;

    /// <summary>A picture, or a cut-out of an atlas by its own name.</summary>
    public Sprite? LoadSprite(string asset)
    {
        if (_regions.TryGetValue(asset, out var cut)) return SpriteOf(cut.Atlas, cut.Region);
        return Find(asset, found => found.Sprites is { Count: > 0 }) is { } picture ? SpriteOf(picture, picture.Sprites![0]) : null;
    }

    /// <summary>All cut-outs of an atlas, which is one picture or a folder of them.</summary>
    public IReadOnlyList<Sprite> LoadSprites(string atlas)
    {
        var pictures = Find(atlas, found => found.Sprites is not null) is { } single ? [single] : _picturesByFolder[atlas];
        return [.. pictures.SelectMany(picture => picture.Sprites!.Select(region => SpriteOf(picture, region))).OfType<Sprite>()];
    }

    public SoundClip? LoadSound(string asset) =>
        Find(asset, IsSound) is { } found && Read(found) is { } data ? SoundClip.Decode(data, Path.GetFileNameWithoutExtension(found.Path)) : null;

    public void Dispose()
    {
        lock (_gate)
        {
            if (!IsAlive) return;
            IsAlive = false;
            _zip.Dispose();
        }

        foreach (var texture in _textures.Values) texture.Dispose();
    }

    private BundleAsset? Find(string asset, Func<BundleAsset, bool> isOfKind) =>
        _byPath.TryGetValue(asset, out var exact) ? isOfKind(exact) ? exact : null : _byName[asset].FirstOrDefault(isOfKind);

    private Sprite? SpriteOf(BundleAsset picture, SpriteRegion region)
    {
        lock (_gate)
        {
            if (!IsAlive) return null;
            if (_sprites.TryGetValue(region, out var known)) return known;
            if (!_textures.TryGetValue(picture.Path, out var texture))
                _textures[picture.Path] = texture = Texture.Later($"{Name}: {picture.Path}", () => Read(picture));
            return _sprites[region] = new Sprite(texture, region);
        }
    }

    private byte[]? Read(BundleAsset asset)
    {
        // A zip archive has one file position, so only one thread can read at a time.
        lock (_gate)
        {
            if (!IsAlive) return null;
            try
            {
                return ReadAll(_zip.GetEntry(asset.Path) ?? throw new InvalidDataException("it is not in the file"));
            }
            catch (Exception exception) when (exception is IOException or InvalidDataException)
            {
                Log.Error($"[Bundle] \"{asset.Path}\" of \"{Name}\" can't be read: {exception.Message}");
                if (!IsDamaged) Damaged?.Invoke();
                IsDamaged = true;
                return null;
            }
        }
    }

    private static byte[] ReadAll(ZipArchiveEntry entry)
    {
        if (entry.Length > MostBytes) throw new InvalidDataException($"{entry.Length} bytes are too many");
        var data = new byte[entry.Length];
        using var content = entry.Open();
        content.ReadExactly(data);
        // The archive itself doesn't look whether its contents are still what was put into it.
        return Crc32.HashToUInt32(data) == entry.Crc32 ? data : throw new InvalidDataException("it is damaged");
    }

    private static bool IsSound(BundleAsset asset) => Path.GetExtension(asset.Path).ToLowerInvariant() is ".ogg" or ".wav";
}
