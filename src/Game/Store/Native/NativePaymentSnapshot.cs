using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Store.Native;

/// <summary>
/// The save document with one confirmed payment credited in it. A receipt in the document proves that; a payment whose receipt is
/// there already adds nothing. Nothing here changes the game: whoever has written the document takes over the new values.
/// </summary>
public sealed partial class NativePaymentSnapshot
{
    private const int LongestPerson = 160;
    private const int LongestNumber = 150;
    private const long EndOfYear9999 = 253402300799;

    private NativePaymentSnapshot()
    {
    }

    /// <summary>The new text of the document.</summary>
    public required string Json { get; init; }

    /// <summary>The payment had not been credited before.</summary>
    public required bool IsNew { get; init; }

    public required int Hearts { get; init; }
    public required int Tickets { get; init; }
    public required int Coins { get; init; }
    public required int Lives { get; init; }
    public required int Prompts { get; init; }
    public required long VipUntil { get; init; }
    public required bool NoAds { get; init; }

    /// <summary>All of them, a new one last.</summary>
    public required List<NativePaymentReceipt> Receipts { get; init; }

    /// <summary>What the payment gives now, for the document's journal.</summary>
    public required Dictionary<string, WalletEntry> Given { get; init; }

    /// <summary>Throws an <see cref="ArgumentException"/> or an <see cref="OverflowException"/> that says why the payment can't be credited.</summary>
    /// <param name="owner">The present player.</param>
    /// <param name="account">The player's account with the payment service.</param>
    /// <param name="currentSave">The document as it is now, apart from the five balances.</param>
    public static NativePaymentSnapshot Prepare(
        string owner, string account, string currentSave, NativePaymentGrant? grant, int hearts, int tickets, int coins, int lives, int prompts)
    {
        if (grant is null || !Valid(owner, LongestPerson) || !Valid(account, LongestPerson) || grant.owner_user_id != owner || grant.account != account)
            throw new ArgumentException("Payment owner does not match the current game account.");
        if (!IsWellFormed(grant)) throw new ArgumentException("Invalid verified payment delivery.");
        if (hearts < 0 || tickets < 0 || coins < 0 || lives < 0 || prompts < 0) throw new ArgumentException("The current wallet cannot be negative.");
        if (JsonTree.Parse(currentSave) is not JObject save || TextOf(save, nameof(SaveLoadData.OwnerUserId)) != owner
            || save["Currencies"] is not JObject currencies || save["PuzzleSaveData"] is not JObject puzzle || save["Stats"] is not JObject stats)
            throw new ArgumentException("An owned and initialized game save is required.");

        var receipts = ReadReceipts(save);
        var fingerprint = Fingerprint(grant);
        var isNew = !IsAmong(receipts, owner, account, grant, fingerprint);
        if (isNew)
        {
            receipts.Add(new NativePaymentReceipt
            {
                Account = account,
                OwnerUserId = owner,
                Environment = grant.environment,
                InvoiceId = grant.invoice_id,
                PurchaseId = grant.purchase_id,
                OrderId = grant.order_id,
                Fingerprint = fingerprint,
            });
        }

        var given = isNew ? grant : new NativePaymentGrant();
        var vipUntil = (long?)save["VipUntilUnix"] ?? 0;
        // The servers may not know of all that was paid for before.
        var vipDays = given.subscription ? ShopInfo.GetSubscriptionDays(given.sku) : 0;
        if (vipDays > 0) vipUntil = ShopInfo.ExtendVip(vipUntil, vipDays);
        vipUntil = Math.Max(vipUntil, given.vip_until);
        var startsVip = vipDays > 0 || Clock.UnixNow < given.vip_until;
        var noAds = (bool?)stats["isNoAds"] == true || given.no_ads || startsVip;

        currencies["Hearts"] = hearts = checked(hearts + given.hearts);
        currencies["Tickets"] = tickets = checked(tickets + given.tickets);
        puzzle["Coins"] = coins = checked(coins + given.coins);
        puzzle["Lives"] = lives = checked(lives + given.lives);
        puzzle["Prompt"] = prompts = checked(prompts + given.prompts);
        save["VipUntilUnix"] = vipUntil;
        stats["isNoAds"] = noAds;
        if (startsVip) save["VIPSubscriptionState"] = stats["PlayerHasHadVIPEver"] = true;
        save["AppliedNativePayments"] = JArray.FromObject(receipts);
        Dictionary<string, WalletEntry> journal = isNew ? new() { [ReceiptOf(grant)] = EntryFor(grant, vipDays, vipUntil) } : [];
        SaveJournal.Add(save, journal);

        return new NativePaymentSnapshot
        {
            Json = JsonTree.Write(save),
            IsNew = isNew,
            Hearts = hearts,
            Tickets = tickets,
            Coins = coins,
            Lives = lives,
            Prompts = prompts,
            VipUntil = vipUntil,
            NoAds = noAds,
            Receipts = receipts,
            Given = journal,
        };
    }

    /// <summary>Of all that was paid for and promised: the same payment must never come with other contents.</summary>
    public static string Fingerprint(NativePaymentGrant grant)
    {
        object?[] facts =
        [
            "rustore-gp-v1", grant.account, grant.owner_user_id, grant.environment, grant.order_id, grant.invoice_id, grant.purchase_id, grant.sku,
            grant.hearts, grant.tickets, grant.coins, grant.lives, grant.prompts, grant.no_ads ? 1 : 0, grant.vip_until, grant.subscription ? 1 : 0,
        ];
        var text = string.Join('\n', facts.Select(fact => Convert.ToString(fact, CultureInfo.InvariantCulture)));
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
    }

    /// <summary>Whether a text may be an id or a number of an order.</summary>
    public static bool Valid([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? value, int max) =>
        value is not null && value.Length <= max && Identifier().IsMatch(value);

    /// <summary>Brings the text to the disk when there is something new in it. False when that failed.</summary>
    public bool TryPersist(Func<string, bool> persist) => !IsNew || persist(Json);

    /// <summary>The payment's name in the document's journal.</summary>
    public static string ReceiptOf(NativePaymentGrant grant) => $"{grant.environment}:{grant.invoice_id}";

    private static WalletEntry EntryFor(NativePaymentGrant grant, int vipDays, long vipUntil)
    {
        var entry = new WalletEntry(GlobalTime.IntUnixEpochCurrentTime, new Reward(grant.hearts, grant.tickets, grant.coins, grant.prompts, grant.lives));
        if (vipDays > 0) entry.PayVip(vipDays, vipUntil);
        return entry;
    }

    private static bool IsWellFormed(NativePaymentGrant grant) =>
        IsPayment(grant.environment, grant.invoice_id, grant.order_id, grant.purchase_id) && Valid(grant.sku, LongestNumber)
        && grant is { hearts: >= 0, tickets: >= 0, coins: >= 0, lives: >= 0, prompts: >= 0, vip_until: >= 0 and <= EndOfYear9999 };

    private static bool IsPayment(string? environment, string? invoice, string? order, string? purchase) =>
        environment is "sandbox" or "production" && invoice is not null && Invoice().IsMatch(invoice) && Valid(order, LongestNumber) && Valid(purchase, LongestNumber);

    private static List<NativePaymentReceipt> ReadReceipts(JObject save) => save["AppliedNativePayments"] switch
    {
        null or { Type: JTokenType.Null } => [],
        JArray list => [.. list.Select(ReadReceipt)],
        _ => throw new ArgumentException("Invalid saved payment receipt list."),
    };

    private static NativePaymentReceipt ReadReceipt(JToken stored)
    {
        if (stored is not JObject receipt) throw new ArgumentException("Invalid saved payment receipt.");
        return new NativePaymentReceipt
        {
            Account = TextOf(receipt, "Account"),
            OwnerUserId = TextOf(receipt, "OwnerUserId"),
            Environment = TextOf(receipt, "Environment"),
            InvoiceId = TextOf(receipt, "InvoiceId"),
            PurchaseId = TextOf(receipt, "PurchaseId"),
            OrderId = TextOf(receipt, "OrderId"),
            Fingerprint = TextOf(receipt, "Fingerprint"),
        };
    }

    private static string TextOf(JObject record, string member) => record[member] is JValue { Type: JTokenType.String } text ? (string)text! : "";

    /// <summary>
    /// Whether the payment has its receipt. All of the player's receipts are looked at: a save with a false one takes no payments. Those of
    /// somebody whose game was joined with this one say nothing about it.
    /// </summary>
    private static bool IsAmong(List<NativePaymentReceipt> receipts, string owner, string account, NativePaymentGrant grant, string fingerprint)
    {
        var isThere = false;
        var seen = new HashSet<(string, string)>();
        foreach (var receipt in receipts.Where(receipt => receipt.OwnerUserId == owner))
        {
            if (!IsPayment(receipt.Environment, receipt.InvoiceId, receipt.OrderId, receipt.PurchaseId)
                || !Valid(receipt.Account, LongestPerson) || !Hash().IsMatch(receipt.Fingerprint))
                throw new ArgumentException("Invalid saved payment receipt.");
            if (!seen.Add((receipt.Environment, receipt.InvoiceId))) throw new ArgumentException("Duplicate saved payment receipt.");
            if (receipt.Environment != grant.environment || receipt.InvoiceId != grant.invoice_id) continue;
            if (receipt.Account != account || receipt.Fingerprint != fingerprint) throw new ArgumentException("The payment changed after delivery.");
            isThere = true;
        }

        return isThere;
    }

    [GeneratedRegex(@"\A[a-zA-Z0-9_.:\-]+\z")]
    private static partial Regex Identifier();

    [GeneratedRegex(@"\A[0-9]{1,30}\z")]
    private static partial Regex Invoice();

    [GeneratedRegex(@"\A[0-9a-f]{64}\z")]
    private static partial Regex Hash();
}
