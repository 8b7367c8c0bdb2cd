/*
 * Pairs paths with contents that are read late: Add stores an unread Lazy, Find hands it out and
 * Load forces its value, while the caller has to lock around the two collections, which don't do
 * so themselves.
 */
namespace Velmora.Engine.Assets;

/// <summary>The resources of one kind, ordered by path and read once.</summary>
internal sealed class ResourceIndex<T>(string kind) where T : class
{
    private readonly SortedDictionary<string, Lazy<T?>> _items = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> _missed = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string path, Func<T?> read) => _items.TryAdd(path, new Lazy<T?>(() => Read(path, read)));

    public void Clear()
    {
        _items.Clear();
        _missed.Clear();
    }

    public bool Has(string path) => _items.ContainsKey(path);

    public T? Load(string path) => Find(path)?.Value;

    /// <summary>Without reading it yet.</summary>
    public Lazy<T?>? Find(string path)
    {
        if (_items.TryGetValue(path, out var item)) return item;
        // Add is true only for a path not yet in the set, so repeated misses log once until Clear.
        if (_missed.Add(path)) Log.Info($"[Resources] There is no {kind} \"{path}\".");
        return null;
    }

    public IEnumerable<string> PathsBelow(string folder)
    {
        // The added slash keeps "ui" from matching "ui2/a"; an empty folder matches every path.
        var start = folder.Length == 0 || folder.EndsWith('/') ? folder : folder + "/";
        return _items.Keys.Where(path => path.StartsWith(start, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// The Lazy keeps a null from here, so a file that failed isn't tried again before Clear.
    /// </summary>
    private static T? Read(string path, Func<T?> read)
    {
        try
        {
            return read();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[Resources] \"{path}\" can't be read: {exception.Message}");
            return null;
        }
    }
}
