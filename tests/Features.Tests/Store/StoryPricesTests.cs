/*
 * Checks how StoryPrices works out the price of a chapter in tickets and of a restart in hearts.
 * The constructor loads a save, Configure then puts a price list into ServerManager.JsonData, and
 * the test changes SLS.Data where a case needs it. Both prices are read last, since they depend on
 * that shared state.
 */
namespace Velmora.Features.Tests.Store;

public sealed class StoryPricesTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public StoryPricesTests() => _game.LoadSave();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// 1 × 2.5 = 2.5 and 5 × 0.5 = 2.5 go down to 2, while 1.5 goes up to 2 and 3.5 up to 4.
    /// Rounding halves always up would give 3 for the first.
    /// </summary>
    [Theory]
    [InlineData(1, 2.5f, 2)]
    [InlineData(3, 0.5f, 2)]
    [InlineData(5, 0.5f, 2)]
    [InlineData(7, 0.5f, 4)]
    public void Halves_are_rounded_to_the_even_price(int price, float factor, int expected)
    {
        Configure(price, new FactorsSchedule { DefaultTicketsFactor = factor, DefaultHeartsFactor = factor });

        Assert.Equal((expected, expected), (StoryPrices.Chapter, StoryPrices.RestartBook));
    }

    /// <summary>
    /// The action factor of 0.5 makes 5 out of 10, but only for the currency that the offer names.
    /// Horn names neither, and an expired offer changes nothing.
    /// </summary>
    [Theory]
    [InlineData(OfferName.NoTickets, OfferState.Active, 5, 10)]
    [InlineData(OfferName.NoHearts, OfferState.Active, 10, 5)]
    [InlineData(OfferName.NoHeartsNoTickets, OfferState.Active, 5, 5)]
    [InlineData(OfferName.Horn, OfferState.Active, 10, 10)]
    [InlineData(OfferName.NoHeartsNoTickets, OfferState.Expired, 10, 10)]
    public void An_offer_for_players_who_ran_short_lowers_what_they_lack(OfferName offer, OfferState state, int tickets, int hearts)
    {
        Configure(10, new FactorsSchedule { DefaultTicketsFactor = 1, DefaultHeartsFactor = 1, ActionTicketsFactor = 0.5f, ActionHeartsFactor = 0.5f });
        // The expiry lies as far ahead as possible, so that only OfferState decides whether the
        // offer counts.
        SLS.Data.Stats.DisplayedOffers.OfferEntries = [new OfferEntry { OfferMetaData = new OfferMetaData { OfferName = offer }, OfferState = state, ExpirationDatetime = DateTime.MaxValue }];

        Assert.Equal((tickets, hearts), (StoryPrices.Chapter, StoryPrices.RestartBook));
    }

    [Fact]
    public void Subscribers_read_for_nothing_but_pay_for_a_restart()
    {
        Configure(10, new FactorsSchedule { DefaultTicketsFactor = 1, DefaultHeartsFactor = 1 });
        SLS.Data.VIPSubscriptionState = true;

        Assert.Equal((0, 10), (StoryPrices.Chapter, StoryPrices.RestartBook));
    }

    /// <summary>
    /// Both base prices are the same, so a difference between the two results can only come from
    /// the factors, an offer or the subscription.
    /// </summary>
    private static void Configure(int price, FactorsSchedule factors) => ServerManager.JsonData = new ServerStoriesJSONData
    {
        valuesBox = new ValuesBox { chapterCostInTickets = price, reStartReadingCostInHearts = price },
        FactorsSchedule = factors,
    };
}
