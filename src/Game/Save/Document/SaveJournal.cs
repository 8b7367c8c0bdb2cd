using Newtonsoft.Json.Linq;

namespace Velmora.Game.Save.Document;

/// <summary>
/// Where a document comes from and what has come into it. By this, copies that several computers have changed become one again, and
/// nothing counts twice or not at all.
/// </summary>
public sealed class SaveJournal
{
    /// <summary>Tells this computer from a copy of it; empty as long as there is none.</summary>
    internal const string OwnNameKey = "VM_JournalName";

    /// <summary>By then, every copy that is still in use has heard of a receipt.</summary>
    private const int SecondsToKeep = 365 * GlobalTime.SecondsADay;

    /// <summary>In 2034. After a clock that was further ahead, there is still room to count on.</summary>
    private const int LatestTime = int.MaxValue - 100_000_000;

    /// <summary>
    /// Purchases and presents by their ids. What has its receipt here has been given, and isn't given again, whoever offers it and on
    /// whichever computer.
    /// </summary>
    public Dictionary<string, WalletEntry> Receipts = [];

    /// <summary>By computer, the sum of all else that was earned and spent there.</summary>
    public Dictionary<string, WalletEntry> Computers = [];

    /// <summary>They end when the player's account is deleted.</summary>
    public Beginnings Player = new();

    /// <summary>They end when all stories are started over.</summary>
    public Beginnings Stories = new();

    /// <summary>They end when the lamps are started over.</summary>
    public Beginnings Lamps = new();

    /// <summary>Names this computer. A folder that was copied to another machine has brought its installation's id along.</summary>
    public static string Here => $"{ServerManager.GetDeviceId()}.{Device.MachineId}{Preferences.GetText(OwnNameKey)}";

    /// <summary>What is earned, spent and read here.</summary>
    public WalletEntry OfHere() => Computers.TryGetValue(Here, out var known) ? known : Computers[Here] = new WalletEntry();

    /// <summary>Something happens here. Other copies know by it that they don't have all of this one.</summary>
    public void NoteNews() => OfHere().Time = TimeAfter(OfHere().Time);

    /// <summary>The time of a save. Never goes back, even if the clock does: by it, the newer of two copies is known.</summary>
    public static int TimeAfter(int last) => Math.Max(Math.Min(GlobalTime.IntUnixEpochCurrentTime, LatestTime), Math.Min(last, int.MaxValue - 1) + 1);

    /// <summary>Until when a subscription was paid for, in seconds since 1970. Each purchase goes on where the ones before it end.</summary>
    public long PaidVipUntil()
    {
        var end = 0L;
        foreach (var paid in Subscriptions().OrderBy(paid => paid.VipFrom))
            end = Math.Max(end, paid.VipFrom ?? paid.Time) + (long)paid.VipDays!.Value * GlobalTime.SecondsADay;
        return end;
    }

    /// <summary>The part of the balances that has its entries here.</summary>
    public Reward Sum() => Receipts.Values.Concat(Computers.Values).Aggregate(new Reward(), (sum, entry) => sum + entry.Amounts());

    /// <summary>Nothing has happened in the other document that this one doesn't have.</summary>
    public bool Knows(SaveJournal other) =>
        other.Computers.Count > 0 && other.Computers.All(computer => Computers.GetValueOrDefault(computer.Key)?.Time >= computer.Value.Time);

    /// <summary>This document has gone on from what the book's record holds.</summary>
    public bool Knows(BookLoadData book) => book.ChangedOn is { } computer && Computers.GetValueOrDefault(computer)?.Time >= book.ChangedAt;

    public SaveJournal Join(SaveJournal other) => new()
    {
        // One day's present can be larger on the other computer, and nobody has to give back what it brought.
        Receipts = Join(Receipts, other.Receipts, receipt => (receipt.Hearts ?? 0, receipt.Time)),
        Computers = Join(Computers, other.Computers, sums => sums.Time),
        Player = Player.Join(other.Player),
        Stories = Stories.Join(other.Stories),
        Lamps = Lamps.Join(other.Lamps),
    };

    /// <summary>
    /// This journal, unless the document is of an older version and has none. Such a one is taken to hold what the other knows of the time
    /// before it was written: else everything would be added to its balances again, each time that the older version is played with.
    /// </summary>
    /// <param name="missing">Receipts that it can't hold, as its own lists of purchases and presents lack them.</param>
    public SaveJournal OrAssume(SaveJournal other, int time, IEnumerable<string?> missing) => Receipts.Count > 0 || Computers.Count > 0 ? this : new()
    {
        Receipts = other.Receipts.Where(receipt => receipt.Value.Time <= time).ExceptBy(missing, receipt => receipt.Key).ToDictionary(),
        Computers = other.Computers,
        Player = Player,
        Stories = Stories,
        Lamps = Lamps,
    };

    /// <summary>Forgets receipts that are so old that every copy has them; their amounts belong to the rest of the balances from then on.</summary>
    public void Fold()
    {
        foreach (var (id, receipt) in Receipts)
            if (GlobalTime.IntUnixEpochCurrentTime - Math.Max(receipt.Time, receipt.VipFrom ?? 0) > SecondsToKeep) Receipts.Remove(id);
    }

    /// <summary>Puts receipts into the text form of a document.</summary>
    internal static void Add(JObject document, IReadOnlyDictionary<string, WalletEntry> receipts)
    {
        const string journal = nameof(SaveLoadData.Journal);
        if (document[journal] is not JObject) document[journal] = new JObject();
        if (document[journal]![nameof(Receipts)] is not JObject) document[journal]![nameof(Receipts)] = new JObject();
        foreach (var (id, receipt) in receipts) document[journal]![nameof(Receipts)]![id] = JObject.FromObject(receipt);
    }

    /// <summary>Each once, as the computer has noted it that knew least of it.</summary>
    private IEnumerable<WalletEntry> Subscriptions() =>
        Receipts.Where(receipt => receipt.Value.VipDays > 0).GroupBy(receipt => SubscriptionOf(receipt.Key), receipt => receipt.Value).Select(notes => notes.MaxBy(note => note.VipDays)!);

    /// <summary>
    /// A register may tell several computers of one subscription, and tells only when it ends. Each has noted what it didn't know of it, as
    /// "vip:END:COMPUTER" or, in older versions, "vip:END".
    /// </summary>
    private static string SubscriptionOf(string receipt) => receipt.Split(':') is ["vip", var end, ..] && long.TryParse(end, out _) ? $"vip:{end}" : receipt;

    private static Dictionary<string, WalletEntry> Join<T>(Dictionary<string, WalletEntry> one, Dictionary<string, WalletEntry> other, Func<WalletEntry, T> rank) =>
        one.Concat(other).GroupBy(entry => entry.Key, entry => entry.Value).ToDictionary(entry => entry.Key, entry => entry.MaxBy(rank)!);
}
