/*
 * Drives the second network's side of AdController by hand, with the test class itself standing in
 * as loader, film and partner program. Load only notes the time and Show does nothing, so a state
 * changes when a test calls one of the controller's OnFallback methods or lets the stage's clock
 * run. The lists of loads and revenues are what the tests count afterwards.
 */
namespace Velmora.Features.Tests.Services;

/// <summary>When the second advertising network is asked for a film, and what becomes of it.</summary>
public sealed class SecondNetworkTests : IDisposable, IFallbackAdLoader, IFallbackAd, IPartnerProgram
{
    private readonly TestGame _game = TestGame.Start();
    private readonly AdController _ads;
    private readonly List<double> _loads = [];
    private readonly List<string> _revenues = [];

    public SecondNetworkTests()
    {
        AdNetworks.CreateFallbackLoader = () => this;
        PartnerProgram.Service = this;
        _ads = AdController.Instance!;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_rests_until_a_player_has_waited_and_is_then_asked_ever_more_rarely()
    {
        // A failure of the first network alone does not wake the second; that takes a player's
        // tap.
        _ads.OnPrimaryAdFailedToLoad("", "NO_FILL", "");
        Assert.Equal("not_started", _ads.FallbackState);
        Assert.Empty(_loads);

        _ads.EnsureFallbackLoading(userTap: true);
        // The pause after each failure doubles from 10 seconds and stops growing at 60. Half a
        // second before it ends, a request without a tap changes nothing; half a second after it,
        // loading has begun again. For the first failure that means failed at 9.5 seconds and
        // loading at 10.5.
        foreach (var delay in new[] { 10, 20, 40, 60, 60 })
        {
            _ads.OnFallbackFailedToLoad(new string('x', 300));
            _game.Stage.Run(delay - 0.5f);
            _ads.EnsureFallbackLoading(userTap: false);
            Assert.Equal("failed", _ads.FallbackState);
            _game.Stage.Run(1);
            Assert.Equal("loading", _ads.FallbackState);
        }

        _ads.OnFallbackFailedToLoad(null);
        _ads.EnsureFallbackLoading(userTap: true);
        // One load for the first tap, five after the pauses, and one for this tap, which does not
        // wait for the pause to end. The 70 seconds that follow outlast the longest pause but add
        // nothing, because no new failure was reported.
        Assert.Equal(7, _loads.Count);
        _game.Stage.Run(70);
        Assert.Equal(7, _loads.Count);
    }

    [Fact]
    public void A_film_that_was_held_too_long_is_given_back()
    {
        _ads.EnsureFallbackLoading(userTap: true);
        _ads.OnFallbackLoaded(this);
        // The film is still ready after 2990 seconds and stale after 3001, so the limit lies
        // between the two. A stale film makes room for a new load even without a tap.
        _game.Stage.Run(2990);
        Assert.Equal("ready", _ads.FallbackState);
        _game.Stage.Run(11);
        Assert.Equal("stale", _ads.FallbackState);

        _ads.EnsureFallbackLoading(userTap: false);
        Assert.Equal("loading", _ads.FallbackState);
    }

    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(1.5f, false)]
    public void The_reward_may_be_told_a_moment_after_the_film_was_closed(float delay, bool expected)
    {
        bool? watched = null;
        _ads.EnsureFallbackLoading(userTap: true);
        _ads.OnFallbackLoaded(this);
        _ads.ShowRewardedVideo(answer => watched = answer);

        // Closing the film does not answer at once. A reward told 0.4 seconds later still counts
        // as watched; after 1.5 seconds the answer is already false, and the late reward does not
        // change it.
        _ads.OnFallbackDismissed();
        _game.Stage.Run(delay);
        _ads.OnFallbackRewarded();
        _game.Stage.Run(0.2f);

        Assert.Equal(expected, watched);
    }

    /// <summary>
    /// A revenueUSD above zero wins. When it is 0, revenue counts in its own currency, even when
    /// written as text, so "0.012" becomes 0.012 RUB. An empty currency is taken as USD, and
    /// unreadable data as 0 USD. The source is the network's name, or its adapter when there is no
    /// name.
    /// </summary>
    [Theory]
    [InlineData("", "0 USD", null)]
    [InlineData("{\"revenueUSD\": 0.5, \"revenue\": 40, \"currency\": \"RUB\", \"network\": {\"name\": \"N\", \"adapter\": \"X\"}}", "0.5 USD", "N")]
    [InlineData("{\"revenueUSD\": 0, \"revenue\": \"0.012\", \"currency\": \"RUB\", \"network\": {\"adapter\": \"X\"}}", "0.012 RUB", "X")]
    [InlineData("{\"revenue\": 0.25, \"currency\": \"\"}", "0.25 USD", null)]
    [InlineData("no document", "0 USD", null)]
    public void What_a_film_earned_is_passed_on(string data, string expected, string? source)
    {
        _ads.OnFallbackImpression(data);

        // Exactly one report is expected for each impression, even when nothing could be read from
        // it.
        Assert.Equal(expected, Assert.Single(_revenues));
        Assert.Equal(source, AdController.LastShownSource);
    }

    void IFallbackAdLoader.Load(string adUnitId, IFallbackAdListener listener) => _loads.Add(Clock.RealTime);

    void IFallbackAd.Show()
    {
    }

    void IFallbackAd.Destroy()
    {
    }

    /// <summary>
    /// Formatted without regard to the machine's culture, so that 0.5 is not written with a comma.
    /// </summary>
    void IPartnerProgram.AdRevenue(double revenue, string currency, string format, string network, string placement) =>
        _revenues.Add(FormattableString.Invariant($"{revenue} {currency}"));

    void IPartnerProgram.CurrencyEarned(string currency, int amount, string source, int balance)
    {
    }

    void IPartnerProgram.CurrencySpent(string currency, int amount, string sink, int balance)
    {
    }

    void IPartnerProgram.LevelStart(string level)
    {
    }

    void IPartnerProgram.LevelEnd(string level, bool win, int stars, float seconds)
    {
    }

    void IPartnerProgram.TutorialStep(int number, string name, bool skipped)
    {
    }

    void IPartnerProgram.Purchase(string product, double amount, string currency, string transaction, int days, PaymentSource source, string receipt) { }

    void IPartnerProgram.OfferPurchase(string offer, double amount, string transaction) { }

    void IPartnerProgram.OfferShown(string id, string name, float price, string currency, string kind)
    {
    }

    void IPartnerProgram.OfferDismissed(string id)
    {
    }

    void IPartnerProgram.OfferClicked(string id)
    {
    }

    void IPartnerProgram.Progression(string kind, int level, int cost)
    {
    }

    void IPartnerProgram.AdShown(string placement, string format, string network)
    {
    }

    void IPartnerProgram.AdCompleted(string placement, bool rewarded)
    {
    }
}
