/*
 * Keeps the letters and seen marks of all players in a single JSON file. Nothing stays in memory:
 * Read and Change load the file each time, and Change writes the whole of it back. Both hold the
 * same lock, so changes made through one Mailbox come one after the other and none overwrites
 * another.
 */
using System.Text.Json;

namespace Velmora.Backend.Server;

/// <summary>What players wrote to the support team, and which messages they have seen. Kept in one file.</summary>
internal sealed class Mailbox(string file)
{
    private readonly Lock _door = new();

    /// <summary>The player's own messages, the last first.</summary>
    public IReadOnlyList<Letter> Written(string userId) => Read(state => state.Letters.Where(letter => letter.UserId == userId).Reverse().ToArray());

    public bool HasSeen(string userId, string item) => Read(state => state.Seen.Contains($"{userId}/{item}"));

    /// <summary>
    /// Ids count on from the highest one of all players: after 1, 2 and 5 comes 6, and the first
    /// letter of all gets 1.
    /// </summary>
    public void Add(string userId, string text) => Change(state =>
        state.Letters.Add(new Letter(state.Letters.Select(letter => letter.Id).DefaultIfEmpty().Max() + 1, userId, text, DateTime.UtcNow)));

    public void MarkSeen(string userId, IEnumerable<string> items) => Change(state => state.Seen.UnionWith(items.Select(item => $"{userId}/{item}")));

    public void Forget(string userId) => Change(state =>
    {
        state.Letters.RemoveAll(letter => letter.UserId == userId);
        // The slash belongs to the comparison: without it, forgetting "12" would also take the
        // marks of "123".
        state.Seen.RemoveWhere(item => item.StartsWith($"{userId}/", StringComparison.Ordinal));
    });

    private T Read<T>(Func<State, T> read)
    {
        lock (_door) return read(Load());
    }

    private void Change(Action<State> change)
    {
        lock (_door)
        {
            // If the change throws, nothing is written and the file stays as it was.
            var state = Load();
            change(state);
            Engine.Storage.SafeFile.Write(file, JsonSerializer.Serialize(state, Reply.Options));
        }
    }

    /// <summary>
    /// A missing file counts as empty, and so does one that holds just "null". One that can't be
    /// parsed throws, so Change doesn't write over it.
    /// </summary>
    private State Load() => File.Exists(file) ? JsonSerializer.Deserialize<State>(File.ReadAllText(file)) ?? new State() : new State();

    public sealed record Letter(long Id, string UserId, string Text, DateTime Written);

    private sealed class State
    {
        public List<Letter> Letters { get; init; } = [];
        public HashSet<string> Seen { get; init; } = [];
    }
}
