using System.Text;
using Velmora.Engine.Drawing;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Assets;

/// <summary>
/// What ships with the game, by path without extension, as in "VelmoraSprites/tickets.0", in any letter case. Names are
/// indexed once, contents are read on first use, and a miss is logged once. Usable on any thread.
/// </summary>
public static class Resources
{
    private static readonly string[] Pictures = [".svg", ".png", ".webp", ".jpg", ".jpeg"];
    private static readonly string[] Texts = [".txt", ".json", ".csv", ".tsv"];
    private static readonly string[] SoundFiles = [".ogg", ".wav"];

    private static readonly Lock Gate = new();
    private static readonly HashSet<(string Prefix, string Folder)> Mounted = [];
    private static readonly ResourceIndex<Sprite> Sprites = new("picture");
    private static readonly ResourceIndex<string> TextFiles = new("text");
    private static readonly ResourceIndex<SoundClip> Sounds = new("sound");

    /// <summary>
    /// Makes the files below a folder available under a prefix: ("VelmoraSprites/", "content/sprites"). Where two files have
    /// one path, the folder that was mounted first counts.
    /// </summary>
    public static void Mount(string prefix, string folder)
    {
        lock (Gate)
        {
            if (!Directory.Exists(folder))
            {
                Log.Error($"[Resources] There is no folder \"{folder}\".");
                return;
            }

            if (!Mounted.Add((prefix, folder))) return;
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)) Add(prefix, folder, file);
        }
    }

    /// <summary>Forgets all folders and what was read from them.</summary>
    public static void UnmountAll()
    {
        lock (Gate)
        {
            Mounted.Clear();
            Sprites.Clear();
            TextFiles.Clear();
            Sounds.Clear();
        }
    }

    public static bool Exists(string path)
    {
        lock (Gate) return Sprites.Has(path) || TextFiles.Has(path) || Sounds.Has(path);
    }

    public static Sprite? LoadSprite(string path)
    {
        lock (Gate) return Sprites.Load(path);
    }

    /// <summary>All sprites of a folder and the folders below it, ordered by path.</summary>
    public static IReadOnlyList<Sprite> LoadSprites(string folder)
    {
        lock (Gate) return [.. Sprites.PathsBelow(folder).Select(path => Sprites.Load(path)!)];
    }

    /// <summary>The first sprite with a name below a folder, in the order of the paths.</summary>
    public static Sprite? FindSprite(string folder, string name)
    {
        lock (Gate)
        {
            var path = Sprites.PathsBelow(folder).FirstOrDefault(path => path.AsSpan(path.LastIndexOf('/') + 1).Equals(name, StringComparison.OrdinalIgnoreCase));
            return path is null ? null : Sprites.Load(path);
        }
    }

    public static string? LoadText(string path)
    {
        lock (Gate) return TextFiles.Load(path);
    }

    public static SoundClip? LoadSound(string path)
    {
        Lazy<SoundClip?>? sound;
        lock (Gate) sound = Sounds.Find(path);
        // Reading one takes a while, in which others may want a picture.
        return sound?.Value;
    }

    /// <summary>Paths below a folder, ordered.</summary>
    public static IReadOnlyList<string> List(string folder)
    {
        lock (Gate)
        {
            return [.. Sprites.PathsBelow(folder).Concat(TextFiles.PathsBelow(folder)).Concat(Sounds.PathsBelow(folder))
                .Distinct(StringComparer.OrdinalIgnoreCase).Order(StringComparer.OrdinalIgnoreCase)];
        }
    }

    private static void Add(string prefix, string folder, string file)
    {
        // Only a known ending is an extension: "tickets.0.svg" is called "tickets.0".
        var extension = Path.GetExtension(file).ToLowerInvariant();
        var path = prefix + Path.GetRelativePath(folder, file)[..^extension.Length].Replace('\\', '/');
        var name = path[(path.LastIndexOf('/') + 1)..];

        if (Pictures.Contains(extension)) Sprites.Add(path, () => ReadSprite(file, name));
        else if (Texts.Contains(extension)) TextFiles.Add(path, () => File.ReadAllText(file, Encoding.UTF8));
        else if (SoundFiles.Contains(extension)) Sounds.Add(path, () => SoundClip.Decode(File.ReadAllBytes(file), name));
    }

    private static Sprite ReadSprite(string file, string name)
    {
        var texture = Texture.Later(file, () => File.ReadAllBytes(file));
        if (!file.EndsWith(".svg", StringComparison.OrdinalIgnoreCase)) return new Sprite(texture, name);
        var notes = DrawingNotes.Read(file);
        return new Sprite(texture, name, notes.Pivot, border: notes.Border);
    }
}
