namespace Velmora.Engine.Storage;

/// <summary>
/// Small values by key. A set is visible at once, and all that a frame has set reaches the disk together, soon after it. Who has to
/// know that it has arrived calls <see cref="Flush"/>. Text, integer and float values of one key are different things.
/// </summary>
public static class Preferences
{
    private static readonly Lock Gate = new();
    private static PreferenceStore? _store;
    private static PreferenceValues _values = new();
    private static Task _lastFlush = Task.CompletedTask;
    private static bool _hasChanges;

    /// <summary>
    /// Reads what is stored, as otherwise the first use does. Throws an <see cref="IOException"/> when that isn't possible now;
    /// nothing is lost then, as long as nothing is written.
    /// </summary>
    public static void Open() => Use(_ => true);

    public static string GetText(string key, string otherwise = "") => Use(values => values.Texts.GetValueOrDefault(key, otherwise));

    public static int GetInt(string key, int otherwise = 0) => Use(values => values.Integers.GetValueOrDefault(key, otherwise));

    public static float GetFloat(string key, float otherwise = 0) => Use(values => values.Floats.GetValueOrDefault(key, otherwise));

    public static void SetText(string key, string value) => Change(values => values.Texts[key] = value);

    public static void SetInt(string key, int value) => Change(values => values.Integers[key] = value);

    public static void SetFloat(string key, float value) => Change(values => values.Floats[key] = value);

    public static bool Has(string key) =>
        Use(values => values.Texts.ContainsKey(key) || values.Integers.ContainsKey(key) || values.Floats.ContainsKey(key));

    public static void Delete(string key) =>
        Change(values => values.Texts.Remove(key) | values.Integers.Remove(key) | values.Floats.Remove(key));

    public static void DeleteAll() => Change(_ => _values = new PreferenceValues());

    public static void DeleteAllBut(IReadOnlyCollection<string> keys) => Change(values => _values = values.Only(keys));

    /// <summary>
    /// Sets a text and returns when it is on the disk. When the disk refuses, the former text stays, and an
    /// <see cref="IOException"/> says so.
    /// </summary>
    public static void Keep(string key, string value)
    {
        // Set and written as one, so that the end of a frame doesn't take to the disk what this call then takes back.
        var (before, written) = Use(values =>
        {
            var former = values.Texts.GetValueOrDefault(key);
            values.Texts[key] = value;
            return (former, FlushSoon());
        });
        try
        {
            written.GetAwaiter().GetResult();
        }
        catch
        {
            if (before is null) Delete(key);
            else SetText(key, before);
            throw;
        }
    }

    /// <summary>Writes all changes now. Throws an <see cref="IOException"/> when the disk refuses; the old state is then still there.</summary>
    public static void Flush() => FlushSoon().GetAwaiter().GetResult();

    /// <summary>
    /// Writes the present state on a worker, after flushes that were asked for before; the task fails as <see cref="Flush"/>
    /// does.
    /// </summary>
    public static Task FlushSoon() => Use(values =>
    {
        _hasChanges = false;
        return _lastFlush = Write(_store!, values.Copy(), _lastFlush);
    });

    /// <summary>Forgets what was not flushed and reads the disk again, as a new start of the game does.</summary>
    public static void Reload()
    {
        FinishFlushes();
        lock (Gate) (_store, _hasChanges) = (null, false);
    }

    /// <summary>Ends a frame. What can't be written now goes along with the next change.</summary>
    internal static void WriteChanges()
    {
        if (_hasChanges) FlushSoon().ContinueWith(failed => Log.Warning($"[Preferences] {failed.Exception!.InnerException!.Message}"), TaskContinuationOptions.OnlyOnFaulted);
    }

    /// <summary>Returns when all flushes that were asked for have ended, well or badly.</summary>
    internal static void FinishFlushes() => _lastFlush.ContinueWith(_ => { }, TaskScheduler.Default).Wait();

    private static async Task Write(PreferenceStore store, PreferenceValues values, Task before)
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ForceYielding);
        store.Save(values);
    }

    private static void Change<T>(Func<PreferenceValues, T> change) => Use(values =>
    {
        _hasChanges = true;
        return change(values);
    });

    private static T Use<T>(Func<PreferenceValues, T> use)
    {
        lock (Gate)
        {
            if (_store?.Folder != PreferenceStore.FolderIn(Folders.Data))
            {
                var store = new PreferenceStore(PreferenceStore.FolderIn(Folders.Data));
                _values = store.Load();
                _store = store;
            }

            return use(_values);
        }
    }
}
