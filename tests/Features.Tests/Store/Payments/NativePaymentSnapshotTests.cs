/*
 * Exercises NativePaymentSnapshot.Prepare, which takes a save as text, a payment grant and the
 * current balances, and returns the new balances, the receipts and the rewritten JSON. The helpers
 * at the end build the inputs: Grant makes the delivery, Save and WithReceipts the save text,
 * Receipt one earlier receipt. The private Prepare wraps the tested call with a fixed owner,
 * account and balances, so that a test states just what differs. The started game supplies the
 * clock for the subscription dates.
 */
using Velmora.Game.Store.Native;

namespace Velmora.Features.Tests.Store.Payments;

/// <summary>Putting a payment into the text of a save.</summary>
public sealed class NativePaymentSnapshotTests : IDisposable
{
    private const string Owner = "g_1", Account = "ru:7";

    private readonly TestGame _game = TestGame.Start();

    /// <summary>
    /// Taken from the stage's clock, because the computer's own clock may disagree with the time
    /// inside the game.
    /// </summary>
    private long Tomorrow => new DateTimeOffset(_game.Stage.UtcNow.AddDays(1)).ToUnixTimeSeconds();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_payment_is_added_once_and_leaves_a_receipt()
    {
        var grant = Grant();
        var first = Prepare(Save(), grant);
        // The wrapper passes balances of 10, 2, 0, 1 and 2; the grant adds 5 hearts and 1 of the
        // other kinds, hence 15, 3, 1, 2, 3. The 1 heart written in the save plays no part in the
        // sum.
        Assert.Equal((true, 15, 3, 1, 2, 3), (first.IsNew, first.Hearts, first.Tickets, first.Coins, first.Lives, first.Prompts));
        var save = SaveText.Read(first.Json, out var isWhole)!;
        Assert.True(isWhole);
        Assert.Equal((15, 3, "kept"), (save.Currencies.Hearts, save.Currencies.Tickets, save.Stats.PlayerGender));
        Assert.Equal((Account, Owner, "sandbox", "12", 64), (
            save.AppliedNativePayments[0].Account, save.AppliedNativePayments[0].OwnerUserId, save.AppliedNativePayments[0].Environment,
            save.AppliedNativePayments[0].InvoiceId, save.AppliedNativePayments[0].Fingerprint.Length));

        // The receipt inside first.Json marks the invoice as delivered, so the hearts stay at the
        // 10 passed in and no second receipt appears.
        var again = Prepare(first.Json, grant);
        Assert.Equal((false, 10, 1), (again.IsNew, again.Hearts, again.Receipts.Count));
        // A repeat has nothing to store: TryPersist must report success without calling the
        // writer, which would throw here.
        Assert.True(again.TryPersist(_ => throw new InvalidOperationException("Nothing is to be written.")));

        // The same invoice of the other environment is another payment.
        Assert.True(Prepare(first.Json, Grant(environment: "production")).IsNew);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void A_subscription_counts_while_it_lasts(int days, bool isVip)
    {
        // For 1 this is tomorrow; for -1 it is tomorrow less four days, so three days ago. The
        // date is stored in both cases, while the flags depend on whether it has passed.
        var until = Tomorrow + (days - 1) * 86400L * 2;
        var save = SaveText.Read(Prepare(Save(), Grant(vipUntil: until)).Json, out _)!;
        Assert.Equal((until, isVip, isVip, isVip), (save.VipUntilUnix, save.VIPSubscriptionState, save.Stats.isNoAds, save.Stats.PlayerHasHadVIPEver));
    }

    /// <summary>
    /// A row holds the message, the save text and the grant. Rows with a bad delivery pass a save
    /// without an owner and still expect the delivery's message, so the delivery has to be judged
    /// before the save. In the last row the receipt has the grant's invoice 12 but another
    /// fingerprint, which counts as a changed payment.
    /// </summary>
    public static TheoryData<string, string, NativePaymentGrant?> Refused => new()
    {
        { "Payment owner does not match the current game account.", "{}", null },
        { "Payment owner does not match the current game account.", "{}", Grant(owner: "g_2") },
        { "Invalid verified payment delivery.", "{}", Grant(hearts: -1) },
        { "Invalid verified payment delivery.", "{}", Grant(invoice: "+12") },
        { "Invalid verified payment delivery.", "{}", Grant(environment: "test") },
        { "Invalid verified payment delivery.", "{}", Grant(vipUntil: 253402300800) },
        { "An owned and initialized game save is required.", "{", Grant() },
        { "An owned and initialized game save is required.", Save().Replace(Owner, "g_2"), Grant() },
        { "Invalid saved payment receipt list.", WithReceipts("5"), Grant() },
        { "Invalid saved payment receipt.", WithReceipts("[null]"), Grant() },
        { "Invalid saved payment receipt.", WithReceipts($"[{Receipt("12").Replace(new string('a', 64), new string('A', 64))}]"), Grant() },
        { "Duplicate saved payment receipt.", WithReceipts($"[{Receipt("5")},{Receipt("5")}]"), Grant() },
        { "The payment changed after delivery.", WithReceipts($"[{Receipt("12")}]"), Grant() },
    };

    [Theory]
    [MemberData(nameof(Refused))]
    public void A_delivery_that_makes_no_sense_is_refused(string message, string save, NativePaymentGrant? grant) =>
        Assert.Equal(message, Assert.Throws<ArgumentException>(() => Prepare(save, grant)).Message);

    /// <summary>
    /// The receipt has the same invoice 12 as the grant and would be refused as changed, were its
    /// owner not g_2.
    /// </summary>
    [Fact]
    public void Receipts_of_somebody_whose_game_was_joined_with_this_one_neither_count_nor_block() =>
        Assert.True(Prepare(WithReceipts($"[{Receipt("12").Replace(Owner, "g_2")}]"), Grant()).IsNew);

    /// <summary>
    /// The 10 hearts already there plus int.MaxValue do not fit into an int, and the sum must
    /// throw, not wrap round to a negative balance.
    /// </summary>
    [Fact]
    public void A_full_wallet_takes_no_payment() => Assert.Throws<OverflowException>(() => Prepare(Save(), Grant(hearts: int.MaxValue)));

    private static NativePaymentSnapshot Prepare(string save, NativePaymentGrant? grant) => NativePaymentSnapshot.Prepare(Owner, Account, save, grant, 10, 2, 0, 1, 2);

    private static NativePaymentGrant Grant(
        string owner = Owner, int hearts = 5, string invoice = "12", string environment = "sandbox", long vipUntil = 0) => new()
        {
            account = Account,
            owner_user_id = owner,
            order_id = "gp1-1",
            invoice_id = invoice,
            purchase_id = "p-1",
            sku = "hearts_small",
            environment = environment,
            hearts = hearts,
            tickets = 1,
            coins = 1,
            lives = 1,
            prompts = 1,
            vip_until = vipUntil,
        };

    /// <summary>
    /// With three dollar signs the two closing braces at the end of the JSON are plain text.
    /// </summary>
    private static string Save() =>
        $$$"""{"OwnerUserId":"{{{Owner}}}","Currencies":{"Hearts":1},"PuzzleSaveData":{},"Stats":{"PlayerGender":"kept"}}""";

    /// <summary>
    /// The list goes in as raw text before the single mention of Stats, so that a row can also try
    /// values that are no list at all.
    /// </summary>
    private static string WithReceipts(string receipts) => Save().Replace("\"Stats\"", $"\"AppliedNativePayments\":{receipts},\"Stats\"");

    private static string Receipt(string invoice) =>
        $$"""{"Account":"{{Account}}","OwnerUserId":"{{Owner}}","Environment":"sandbox","InvoiceId":"{{invoice}}","PurchaseId":"p","OrderId":"o","Fingerprint":"{{new string('a', 64)}}"}""";
}
