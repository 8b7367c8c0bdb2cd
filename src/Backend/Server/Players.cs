using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Backend.Books;
using Velmora.Engine;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Server;

/// <summary>
/// What the servers know of each player: one file a player, with a part for each service under the name of its class. A person
/// may open a file and change it while the servers run: it is read anew each time.
/// </summary>
internal sealed class Players(string folder)
{
    private static readonly JsonSerializerOptions Format = new(Reply.Options)
    {
        WriteIndented = true,
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    private readonly Lock _door = new();

    /// <summary>Files that were read in this run. One that is damaged before that was damaged while nobody looked.</summary>
    private readonly HashSet<string> _known = [];

    /// <summary>What is being changed at the moment.</summary>
    private readonly Dictionary<string, JsonObject> _open = [];

    /// <summary>A player's part for a service; a new one for whom it doesn't know yet.</summary>
    public TPart Read<TPart>(string player) where TPart : class, new()
    {
        lock (_door) return PartOf<TPart>(Load(FileOf(player)));
    }

    /// <summary>Everybody's part, but for files with a slip.</summary>
    public IReadOnlyList<TPart> ReadAll<TPart>() where TPart : class, new()
    {
        lock (_door)
        {
            return Directory.Exists(folder)
                ? [.. Directory.GetFiles(folder, "*.json").Select(file => Sources.ReadOrNull(() => PartOf<TPart>(Load(file)))).OfType<TPart>()]
                : [];
        }
    }

    /// <summary>
    /// Changes a player's part and writes it, or leaves the old one when that fails. Changes come one after the other; one that is made
    /// within another is written together with it, or not at all.
    /// </summary>
    public TResult Change<TPart, TResult>(string player, Func<TPart, TResult> change) where TPart : class, new()
    {
        lock (_door)
        {
            var file = FileOf(player);
            var all = Load(file);
            var isOuter = _open.TryAdd(file, all);
            try
            {
                var part = PartOf<TPart>(all);
                var result = change(part);
                all[typeof(TPart).Name] = JsonSerializer.SerializeToNode(part, Format);
                if (isOuter)
                {
                    if (File.Exists(file)) Guard.Run("[Players]", () => Copy(file, Before(file)));
                    SafeFile.Write(file, all.ToJsonString(Format));
                }

                return result;
            }
            finally
            {
                if (isOuter) _open.Remove(file);
            }
        }
    }

    public void Change<TPart>(string player, Action<TPart> change) where TPart : class, new() => Change(player, (TPart part) =>
    {
        change(part);
        return true;
    });

    public void Forget(string player)
    {
        lock (_door)
        {
            var file = FileOf(player);
            foreach (var kept in (string[])[file, Before(file), Damaged(file)])
                if (File.Exists(kept)) File.Delete(kept);
        }
    }

    /// <summary>Something that the servers knew of the player may be lost.</summary>
    public bool WasDamaged(string player) => File.Exists(Damaged(FileOf(player)));

    private static TPart PartOf<TPart>(JsonObject all) where TPart : class, new() => all[typeof(TPart).Name]?.Deserialize<TPart>(Format) ?? new TPart();

    private JsonObject Load(string file)
    {
        if (_open.TryGetValue(file, out var open)) return open;
        try
        {
            return Parse(file);
        }
        catch (JsonException exception)
        {
            var mistake = new BookException(new Mistake(file, exception));
            // Somebody has slipped while changing it. Nothing is written over it until that is mended.
            if (_known.Contains(file)) throw mistake;
            Log.Error($"{mistake.Message}\nThe file is kept as \"{Damaged(file)}\".");
            return Renew(file);
        }
        finally
        {
            _known.Add(file);
        }
    }

    /// <summary>Puts a damaged file aside. What was known before its last change takes its place.</summary>
    private JsonObject Renew(string file)
    {
        Copy(file, Damaged(file));
        File.Delete(file);
        try
        {
            var before = Parse(Before(file));
            if (before.Count > 0) Copy(Before(file), file);
            return before;
        }
        catch (JsonException)
        {
            return [];
        }
    }

    private static JsonObject Parse(string file) => File.Exists(file) ? JsonSerializer.Deserialize<JsonObject>(File.ReadAllText(file), Format) ?? [] : [];

    /// <summary>The same as it was before its last change.</summary>
    private string Before(string file) => Path.Combine(folder, "before", Path.GetFileName(file));

    private string Damaged(string file) => Path.Combine(folder, "damaged", Path.GetFileName(file));

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Copy(from, to, overwrite: true);
    }

    /// <summary>Websites know the same player with "vm_" before the id.</summary>
    private string FileOf(string player)
    {
        var id = player.StartsWith("vm_", StringComparison.Ordinal) ? player[3..] : player;
        // Ids come from outside, and some systems don't tell large letters from small ones.
        var name = string.Concat(id.Select(letter => letter is (>= 'a' and <= 'z') or (>= '0' and <= '9') or '_' or '-' ? $"{letter}" : $"%{(int)letter:x}"));
        if (name.Length is 0 or > 200) throw new BadHttpRequestException("This is no player's id.");
        return Path.Combine(folder, name + ".json");
    }
}
