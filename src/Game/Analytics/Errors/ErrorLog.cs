/*
 * Filters log errors in OnLog, by level, by known bundle messages and by two limits per run, and
 * queues the rest for Take, which returns null when nothing waits. Add goes past the filter and
 * the limits. Logging threads share the counters under a lock; the queue needs none.
 */
using System.Collections.Concurrent;

namespace Velmora.Game.Analytics.Errors;

/// <summary>Takes errors from the log, on whichever thread they are written, until the main thread reports them.</summary>
internal sealed class ErrorLog
{
    private const int MAX_PER_HASH_PER_SESSION = 5;
    private const int MAX_ERRORS_PER_SESSION = 200;
    private const int HashedLength = 200;

    private const string DamagedBundle = "Failed to read data for the AssetBundle ";

    // Such a bundle is fetched again, and the player sees nothing of it.
    private static readonly string[] RenewedBundles = ["baseresources_", "_preview_", "_bin_", "chapter1_", "chapter2_", "offers_"];

    private readonly Dictionary<(int Message, int Stack), int> _seenHashes = [];
    private readonly ConcurrentQueue<ErrorRecord> _queue = [];
    private int _totalSent;

    public void OnLog(LogLevel level, string message, string stack)
    {
        if (level < LogLevel.Error || IsBenign(message)) return;
        int count;
        lock (_seenHashes)
        {
            if (_totalSent >= MAX_ERRORS_PER_SESSION) return;
            var key = (Hash(message), Hash(stack));
            count = _seenHashes.GetValueOrDefault(key) + 1;
            // Of six equal errors the sixth stops here: its count isn't stored and _totalSent
            // doesn't grow, so repeats don't use up the 200.
            if (count > MAX_PER_HASH_PER_SESSION) return;
            _seenHashes[key] = count;
            _totalSent++;
        }

        Add(new ErrorRecord(level.ToString(), message, stack, count));
    }

    public void Add(ErrorRecord record) => _queue.Enqueue(record);

    public ErrorRecord? Take() => _queue.TryDequeue(out var record) ? record : null;

    private static bool IsBenign(string message) =>
        message.StartsWith(DamagedBundle, StringComparison.Ordinal) && RenewedBundles.Any(name => message.Contains(name, StringComparison.Ordinal));

    /// <summary>
    /// Text past the first 200 letters is ignored, so messages that differ later on share one count
    /// if their stacks hash alike.
    /// </summary>
    private static int Hash(string text)
    {
        var hash = 23;
        foreach (var letter in text.AsSpan(0, Math.Min(text.Length, HashedLength))) hash = unchecked((hash * 31) + letter);
        return hash;
    }
}
