using Newtonsoft.Json.Linq;

namespace Velmora.Game.Save.Deliveries;

/// <summary>
/// The save document with the team's presents credited in it, and a receipt for each. One whose receipt is there already adds
/// nothing, but is confirmed again.
/// </summary>
public sealed class AdminBonusSnapshot
{
    private AdminBonusSnapshot()
    {
    }

    /// <summary>The new text of the document.</summary>
    public string Json { get; private set; } = "";

    public int Hearts { get; private set; }
    public int Tickets { get; private set; }
    public int Coins { get; private set; }
    public int AddedHearts { get; private set; }
    public int AddedTickets { get; private set; }
    public int AddedCoins { get; private set; }

    /// <summary>How many presents are credited now.</summary>
    public int NewReceipts { get; private set; }

    /// <summary>What the server may strike off its list.</summary>
    public List<int> ConfirmIds { get; } = [];

    public List<AdminBonusReceipt> Receipts { get; private set; } = [];

    /// <summary>What is credited now, for the document's journal.</summary>
    public Dictionary<string, WalletEntry> Given { get; } = [];

    /// <summary>Throws an <see cref="ArgumentException"/> or an <see cref="OverflowException"/> that says why nothing of the delivery can be credited.</summary>
    /// <param name="currentSave">The document as it is now, apart from the three balances.</param>
    public static AdminBonusSnapshot Prepare(
        string userId, IReadOnlyCollection<AdminBonusGrant?>? grants, string currentSave, int hearts, int tickets, int coins)
    {
        if (string.IsNullOrWhiteSpace(userId) || grants is not { Count: > 0 }) throw new ArgumentException("A user and at least one bonus are required.");
        if (hearts < 0 || tickets < 0 || coins < 0) throw new ArgumentException("The current wallet cannot be negative.");
        if (JsonTree.Parse(currentSave) is not JObject save || save["Currencies"] is not JObject currencies || save["PuzzleSaveData"] is not JObject puzzle)
            throw new ArgumentException("The wallet has not been loaded.");

        var snapshot = new AdminBonusSnapshot { Receipts = ReadReceipts(save) };
        snapshot.Add(userId, grants);
        currencies["Hearts"] = snapshot.Hearts = checked(hearts + snapshot.AddedHearts);
        currencies["Tickets"] = snapshot.Tickets = checked(tickets + snapshot.AddedTickets);
        puzzle["Coins"] = snapshot.Coins = checked(coins + snapshot.AddedCoins);
        save["AppliedAdminBonuses"] = JArray.FromObject(snapshot.Receipts);
        SaveJournal.Add(save, snapshot.Given);
        snapshot.Json = JsonTree.Write(save);
        return snapshot;
    }

    /// <summary>Brings the text to the disk when there is something new in it. False when that failed.</summary>
    public bool TryPersist(Func<string, bool> persist) => NewReceipts == 0 || persist(Json);

    /// <summary>The present's name in the document's journal.</summary>
    public static string ReceiptOf(AdminBonusReceipt present) => $"team_{present.UserId}_{present.Id}";

    private void Add(string userId, IEnumerable<AdminBonusGrant?> grants)
    {
        var credited = Receipts.Where(receipt => receipt.UserId == userId).Select(receipt => receipt.Id).ToHashSet();
        foreach (var grant in grants)
        {
            if (grant is not { id: > 0, diamonds: >= 0, ruby: >= 0, energy: >= 0 } || ConfirmIds.Contains(grant.id))
                throw new ArgumentException("Invalid or duplicate bonus in delivery.");
            ConfirmIds.Add(grant.id);
            if (credited.Contains(grant.id)) continue;

            AddedHearts = checked(AddedHearts + grant.diamonds);
            AddedTickets = checked(AddedTickets + grant.energy);
            AddedCoins = checked(AddedCoins + grant.ruby);
            var receipt = new AdminBonusReceipt { Id = grant.id, UserId = userId };
            Receipts.Add(receipt);
            Given[ReceiptOf(receipt)] = new WalletEntry(GlobalTime.IntUnixEpochCurrentTime, new Reward(grant.diamonds, grant.energy, grant.ruby));
            NewReceipts++;
        }
    }

    private static List<AdminBonusReceipt> ReadReceipts(JObject save)
    {
        try
        {
            var receipts = save["AppliedAdminBonuses"]?.ToObject<List<AdminBonusReceipt?>>() ?? [];
            if (receipts.TrueForAll(receipt => receipt is { Id: > 0 } && !string.IsNullOrWhiteSpace(receipt.UserId))) return receipts!;
        }
        catch (Exception exception) when (exception is Newtonsoft.Json.JsonException or FormatException or OverflowException)
        {
            // A list of something else.
        }

        throw new ArgumentException("Invalid saved bonus receipt.");
    }
}
