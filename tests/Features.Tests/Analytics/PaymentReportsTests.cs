/*
 * Checks how a payment is reported to the game's own servers and to an outside service, and how
 * AnalyticsC turns prices into dollars. Payments go in through AnalyticsC.RealPayment, and a
 * Recorder catches what the outside service is told. The rates come from an answer of the bank
 * that the tests replace by a fault on the test server; built-in rates serve until a usable answer
 * has arrived.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Analytics;

/// <summary>Payments as others learn of them, and what they are worth in dollars.</summary>
public sealed class PaymentReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("heart.pack.0", "usd", false, null, "yookassa", "consumable", 5)]
    [InlineData("heart.pack.0", "USD", true, null, "google_play", "consumable", 5)]
    [InlineData("vip.monthly", "XYZ", false, "rustore", "rustore", "subscription", 5)]
    public void A_payment_names_who_took_it(string product, string currency, bool isOfStore, string? provider, string store, string type, float dollars)
    {
        _game.EnterMenu();
        (MobileAnalytics.Service, var outside) = Recorder.Of<IMobileAnalytics>();
        // JSON within JSON: Payload is a text that has to be parsed a second time to reach
        // "signed" and "ink".
        var receipt = """{"Payload":"{\"Json\":\"signed\",\"Signature\":\"ink\"}"}""";
        AnalyticsC.RealPayment("t1", 5, product, currency, isOfStore ? new PlatformPurchase(4.99m, "EUR", receipt) : null, provider);

        var sent = Reports.Sent(_game).Single(line => line.StartsWith("purchase "));
        // Five of the unknown currency XYZ count as five dollars, and "usd" is reported in the
        // letters it was given in.
        Assert.Contains($"transaction_id:t1,product_id:{product},product_type:{type},price:5,currency:{currency},price_usd:{dollars},", sent);
        Assert.EndsWith($",is_subscription:{(type == "subscription" ? 1 : 0)},store:{store}}}", sent);
        Assert.Contains($"\"source\":\"{store.Replace("_", "")}\"}}", outside[0]);
        // Revenue is told in millionths. A store's purchase goes by its own price and currency,
        // 4.99 EUR as 4990000, and not by the 5 USD passed beside it. Without one, 5 becomes
        // 5000000, and the two blanks at the end are the empty receipt and signature.
        Assert.Equal(isOfStore ? "ReportRevenue 4990000 EUR signed ink" : $"ReportRevenue 5000000 {currency}  ", outside[1]);
    }

    [Fact]
    public void Prices_follow_the_banks_rates_when_it_can_be_asked()
    {
        // 80 roubles are a dollar, and 50 are ten crowns.
        _game.Server.Faults["daily_json"] = new Fault.Instead("""{"Valute":{"USD":{"Value":80},"SEK":{"Nominal":10,"Value":50},"EUR":null,"GBP":{"Value":0}}}""");
        // Before the bank has answered, 84 roubles make a dollar and crowns, which have no
        // built-in rate, are taken one to one.
        Assert.Equal((1, 10), (AnalyticsC.ConvertToUsd(84, "rub"), AnalyticsC.ConvertToUsd(10, "SEK")));
        _game.Stage.Until(() => AnalyticsC.ConvertToUsd(80, "RUB") == 1);
        // Ten crowns for 50 roubles are 5 roubles each, so 160 crowns are 800 roubles or 10
        // dollars. The pound's value of 0 is passed over and its built-in rate stays: 79 / 0.79 =
        // 100.
        Assert.Equal((10, 100), (AnalyticsC.ConvertToUsd(160, "sek"), AnalyticsC.ConvertToUsd(79, "GBP")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{\"Valute\":[]}")]
    [InlineData("{\"Valute\":{\"USD\":{\"Value\":0}}}")]
    [InlineData("{\"Valute\":{\"USD\":{\"Value\":\"much\"}}}")]
    [InlineData("<html>")]
    public void Nonsense_of_the_bank_changes_nothing(string answer)
    {
        _game.Server.Faults["daily_json"] = new Fault.Instead(answer);
        Assert.Equal(1, AnalyticsC.ConvertToUsd(84, "RUB"));
        // Gives the answer time to arrive, so that the second conversion would show any harm it
        // did.
        _game.Stage.Run(1);
        Assert.Equal(1, AnalyticsC.ConvertToUsd(84, "RUB"));
    }
}
