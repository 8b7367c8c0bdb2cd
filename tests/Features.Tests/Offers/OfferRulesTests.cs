/*
 * Checks the rules that decide which offer a player gets, without starting a game. They are tested
 * from the inside out: the scheduled events, the criteria on history and player, the reading of
 * times from JSON, and then OfferChoice, which filters with Suitable and picks with Best or
 * LeastShown. The last theory covers how a saving is written. Offers and histories come from the
 * small builders at the end, and most dates are counted from the fixed Now.
 */
using System.Globalization;
using Newtonsoft.Json;
using Velmora.Game.Offers.Uncalled;

namespace Velmora.Features.Tests.Offers;

public sealed class OfferRulesTests
{
    /// <summary>
    /// The criteria and the histories below both refer to this offer, which is how an entry is
    /// matched to a condition.
    /// </summary>
    private static readonly OfferMetaData Horn = new() { OfferName = OfferName.Horn };
    /// <summary>
    /// A Friday at noon. The tests with weekly events rely on the day of the week, so another date
    /// would break them.
    /// </summary>
    private static readonly DateTime Now = new(2026, 5, 15, 12, 0, 0);

    /// <summary>
    /// Both ends belong to the offer: it starts on 24 December at 10:00 and still runs exactly two
    /// days later, but not one second after that.
    /// </summary>
    [Theory]
    [InlineData("2026-12-24 09:59:59", false)]
    [InlineData("2026-12-24 10:00:00", true)]
    [InlineData("2026-12-26 10:00:00", true)]
    [InlineData("2026-12-26 10:00:01", false)]
    public void A_yearly_offer_runs_on_its_days(string moment, bool runs) =>
        Assert.Equal(runs, new AnnualEvent { Month = Month.December, Day = 24, StartTime = TimeSpan.FromHours(10), Duration = TimeSpan.FromDays(2) }.CanBeShown(DateTime.Parse(moment, CultureInfo.InvariantCulture)));

    /// <summary>
    /// April 2026 begins on a Wednesday, so its Mondays are the 6th, the 13th and so on. The 6th is
    /// refused although 19:00 lies within the hours, because it is only the first Monday.
    /// </summary>
    [Theory]
    [InlineData("2026-04-13 17:59:00", false)]
    [InlineData("2026-04-13 18:00:00", true)]
    [InlineData("2026-04-13 23:59:00", true)]
    [InlineData("2026-04-06 19:00:00", false)]
    public void A_monthly_offer_finds_the_second_monday(string moment, bool runs) =>
        Assert.Equal(runs, new MonthlyEvent { DayOfWeek = DayOfWeek.Monday, WeekNumber = 2, StartTime = TimeSpan.FromHours(18), Duration = TimeSpan.FromHours(6) }.CanBeShown(DateTime.Parse(moment, CultureInfo.InvariantCulture)));

    /// <summary>
    /// 15 May 2026 is a Friday. A full day from 20:00 would last until Saturday evening, but
    /// Saturday at 01:00 is already refused: a weekly event doesn't reach into the next day.
    /// </summary>
    [Theory]
    [InlineData("2026-05-15 19:59:00", false)]
    [InlineData("2026-05-15 21:00:00", true)]
    [InlineData("2026-05-16 01:00:00", false)]
    public void A_weekly_offer_ends_at_midnight(string moment, bool runs) =>
        Assert.Equal(runs, new WeeklyEvent { Day = DayOfWeek.Friday, StartTime = TimeSpan.FromHours(20), Duration = TimeSpan.FromDays(1) }.CanBeShown(DateTime.Parse(moment, CultureInfo.InvariantCulture)));

    /// <summary>
    /// The interval is counted from the end of the other offer's last showing, and exactly 24 hours
    /// are enough. If the other offer never came, the condition fails even after nine days, unless
    /// IsSelfRepeating is set. Then the time since an earlier launch counts instead, and one day is
    /// enough.
    /// </summary>
    public static TheoryData<string, AffectingOfferCriteria, GameDataProvider, bool> Histories => new()
    {
        { "never shown", new() { MustBeShown = true }, new(), false },
        { "shown", new() { MustBeShown = true }, Shown(hoursAgo: 1), true },
        { "not bought", new() { MustBePurchased = true }, Shown(hoursAgo: 1), false },
        { "too soon after the last time", new() { OfferIntervalTimeSpan = TimeSpan.FromDays(1) }, Shown(hoursAgo: 23), false },
        { "late enough", new() { OfferIntervalTimeSpan = TimeSpan.FromDays(1) }, Shown(hoursAgo: 24), true },
        { "waits for another that never came", new() { OfferIntervalTimeSpan = TimeSpan.FromDays(1) }, Started(daysAgo: 9), false },
        { "comes by itself after a day", new() { OfferIntervalTimeSpan = TimeSpan.FromDays(1), IsSelfRepeating = true }, Started(daysAgo: 1), true },
        { "not on the first day", new() { OfferIntervalTimeSpan = TimeSpan.FromDays(1), IsSelfRepeating = true }, Started(daysAgo: 0), false },
    };

    [Theory]
    [MemberData(nameof(Histories))]
    public void An_offer_may_depend_on_another(string when, AffectingOfferCriteria criteria, GameDataProvider player, bool holds)
    {
        // The rows leave the other offer out, and it is filled in here for all of them.
        criteria.OfferMetaData = Horn;
        // The copy gets the fixed Now, while the row's own data stays unchanged.
        Assert.True(criteria.Hold(player with { Now = Now }) == holds, when);
    }

    /// <summary>
    /// Empty criteria let through only players who have paid nothing. MinHeartsCount acts as an
    /// upper limit: 10 hearts pass and 11 don't. MissingHeartsCount counts only the entries for
    /// hearts, so hearts and tickets make one, not two. Three days away means 72 hours between the
    /// launches, and 71 are too few. One showing uses up a limit of 1, however long ago it was.
    /// </summary>
    public static TheoryData<string, CompositeCriteria, GameDataProvider, bool> Players => new()
    {
        { "for everybody", new(), new(), true },
        { "for who has never paid", new(), new() { PaidPurchaseCount = 1 }, false },
        { "few hearts", new() { ResourceCriteria = new() { MinHeartsCount = 10 } }, new() { Hearts = 10 }, true },
        { "too many hearts", new() { ResourceCriteria = new() { MinHeartsCount = 10 } }, new() { Hearts = 11 }, false },
        { "short of hearts once", new() { ResourceCriteria = new() { MissingHeartsCount = 2 } }, new() { MissingCurrencies = [EShopSection.Hearts, EShopSection.Tickets] }, false },
        { "short of hearts twice", new() { ResourceCriteria = new() { MissingHeartsCount = 2 } }, new() { MissingCurrencies = [EShopSection.Hearts, EShopSection.Hearts] }, true },
        { "two days away", new() { UserActivityCriteria = new() { DaysAbsentCount = 3 } }, new() { Launches = [Now.AddHours(-71), Now] }, false },
        { "three days away", new() { UserActivityCriteria = new() { DaysAbsentCount = 3 } }, new() { Launches = [Now.AddHours(-72), Now] }, true },
        { "shown often enough", new() { UserActivityCriteria = new() { OfferShowLimit = 1 } }, Shown(hoursAgo: 900), false },
        { "only for decorators", new() { UserActivityCriteria = new() { PlayGameType = GameType.Decoration } }, new(), false },
    };

    [Theory]
    [MemberData(nameof(Players))]
    public void An_offer_looks_for_its_players(string who, CompositeCriteria criteria, GameDataProvider player, bool holds)
    {
        var offer = new OfferConfiguration { BasicOfferInfo = new() { OfferMetaData = Horn, TriggerEvents = [TriggerEvent.MainMenu], Duration = TimeSpan.FromDays(1) }, CompositeCriteria = criteria };
        Assert.True(offer.CanBeShown(player, Now, TriggerEvent.MainMenu) == holds, who);
        // A trigger that the offer doesn't list is refused even when the criteria hold.
        Assert.False(offer.CanBeShown(player, Now, TriggerEvent.GameStart));
    }

    /// <summary>
    /// The tolerant reader takes "20:00" as hours and minutes and a bare "3" as days, which makes
    /// 72 hours. Text that is no time gives null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("2.00:00:00", 48)]
    [InlineData("20:00", 20)]
    [InlineData("3", 72)]
    [InlineData("soon", null)]
    public void A_time_that_nobody_can_read_is_left_out(string text, int? hours)
    {
        // With two dollar signs only the doubled braces are filled in, and single ones stay JSON.
        // The name and the triggers beside the duration must be read even when the duration can't
        // be.
        var offer = JsonMapper.ReadTolerantly<OfferConfiguration>($$"""{ "BasicOfferInfo": { "Duration": "{{text}}", "TriggerEvents": ["Never", "MainMenu", 1], "OfferMetaData": { "OfferName": "Horn" } } }""")!;
        Assert.Equal(hours, offer.BasicOfferInfo!.Duration?.TotalHours);
        Assert.Equal((OfferName.Horn, true), (offer.BasicOfferInfo.OfferMetaData!.OfferName, offer.BasicOfferInfo.TriggerEvents!.Contains(TriggerEvent.GameStart)));
    }

    /// <summary>
    /// The strict converter wants two digits for the hours and also the seconds, so "20:00" and
    /// "1:00:00" are refused although the tolerant reader takes the former. A number fails by its
    /// token type, with another message.
    /// </summary>
    [Theory]
    [InlineData("\"2.00:00:00\"", 48)]
    [InlineData("\"20:00:00\"", 20)]
    [InlineData("\"\"", 0)]
    [InlineData("\"20:00\"", "Invalid TimeSpan format: 20:00")]
    [InlineData("\"1:00:00\"", "Invalid TimeSpan format: 1:00:00")]
    [InlineData("5", "Unexpected token type when parsing TimeSpan.")]
    public void Where_a_time_must_be_exact_others_are_refused(string json, object expected)
    {
        var strict = new CustomTimeSpanConverter();
        // The type of the expected value picks the branch: an int stands for hours, a string for
        // the message of the exception.
        if (expected is int hours) Assert.Equal(hours, JsonConvert.DeserializeObject<TimeSpan>(json, strict).TotalHours);
        else Assert.Equal(expected, Assert.Throws<JsonSerializationException>(() => JsonConvert.DeserializeObject<TimeSpan>(json, strict)).Message);
    }

    [Fact]
    public void The_best_level_comes_first_and_then_the_offer_that_was_seen_least()
    {
        // Three offers share level 1, LuckyDay has level 2 and the secret one has no level. The
        // array begins with the last two, so its order alone can't give the right answer.
        var (horn, smile, pumpkin, secret) = (Offer(OfferName.Horn, 1), Offer(OfferName.Smile, 1), Offer(OfferName.Pumpkin, 1), Offer(OfferName.SecretOffer, null));
        InAppData[] offers = [secret, Offer(OfferName.LuckyDay, 2), horn, smile, pumpkin];

        // With no history the three of level 1 are equal, and the first of them in the array wins.
        Assert.Same(horn, OfferChoice.Best(offers, []));
        // Smile is the only one of level 1 without an entry.
        Assert.Same(smile, OfferChoice.Best(offers, [Entry(horn, 1), Entry(pumpkin, 1)]));
        // Now the three have one entry each, so the count can't decide. Pumpkin was activated
        // longest ago, seven days before Now, and wins.
        Assert.Same(pumpkin, OfferChoice.Best(offers, [Entry(horn, 1), Entry(smile, 2), Entry(pumpkin, 7)]));
        // Best passes over an offer without a level, even when there is no other. LeastShown takes
        // it all the same.
        Assert.Null(OfferChoice.Best([secret], []));
        Assert.Same(secret, OfferChoice.LeastShown([secret], []));
    }

    /// <summary>Each of these once threw into whatever the player was doing.</summary>
    [Fact]
    public void Offers_that_make_no_sense_leave_the_others_alone()
    {
        var good = Offer(OfferName.Horn, 1);
        // Each entry before the last lacks something or names an impossible date. An exception on
        // one of them, or one of them let through, would fail the test.
        InAppData[] offers =
        [
            new() { marketID = "no_configuration", saleItemSet = new() },
            With("no_name", new() { CompositeCriteria = new() }),
            With("no_triggers", new() { BasicOfferInfo = new() { OfferMetaData = Horn, Duration = TimeSpan.FromHours(1) }, CompositeCriteria = new() }),
            With("no_end", new() { BasicOfferInfo = new() { OfferMetaData = Horn, TriggerEvents = [TriggerEvent.MainMenu] }, CompositeCriteria = new() }),
            On("30 February", new() { AnnualEvent = new() { Month = Month.February, Day = 30, Duration = TimeSpan.FromDays(1) } }),
            On("no day", new() { MonthlyEvent = new() { Duration = TimeSpan.FromDays(1) } }),
            On("no duration", new() { OneTimeEvent = new() { StartDateTime = Now } }),
            good,
        ];

        Assert.Same(good, Assert.Single(OfferChoice.Suitable(offers, new() { Now = Now }, TriggerEvent.MainMenu)));

        // There are no triggers, criteria or basic duration here, so only the schedule could let
        // such an offer through.
        static InAppData On(string id, ScheduledEvents events) => With(id, new() { BasicOfferInfo = new() { OfferMetaData = Horn }, ScheduledEvents = events });
    }

    [Fact]
    public void An_offer_of_the_calendar_is_made_once_to_whoever_takes_it()
    {
        // Neither triggers nor criteria are given, so the schedule alone makes the offer suitable:
        // Now is a Friday and lies within the event.
        var friday = With("friday", new()
        {
            BasicOfferInfo = new() { OfferMetaData = new() { OfferName = OfferName.HappyTickets, OfferType = OfferType.Scheduled } },
            ScheduledEvents = new() { WeeklyEvent = new() { Day = DayOfWeek.Friday, Duration = TimeSpan.FromDays(1) } },
        });

        Assert.Single(Suitable());
        // A purchase counts when it was made while the event ran. Seven days before Now is Friday
        // 8 May, so the offer isn't made again. Six days before is Saturday 9 May, outside the
        // event, and doesn't count.
        Assert.Empty(Suitable(BoughtDaysAgo(7)));
        // For instance from the store's page.
        Assert.Single(Suitable(BoughtDaysAgo(6)));

        List<InAppData> Suitable(params PurchaseEntry[] purchases) => OfferChoice.Suitable([friday], new() { Now = Now, Purchases = purchases }, TriggerEvent.MainMenu);

        PurchaseEntry BoughtDaysAgo(int days) => new() { InAppData = friday, PurchaseDateTime = Now.AddDays(-days) };
    }

    [Theory]
    [InlineData("2026-12-31 13:00:00", 1)]
    [InlineData("2027-01-01 13:00:00", 1)]
    [InlineData("2027-01-02 13:00:00", 0)]
    public void The_new_year_is_greeted_on_both_days_and_bought_once(string moment, int expected)
    {
        // Reads the configuration from the repository, so a change to the New Year offer there can
        // fail this test.
        var configuration = JsonMapper.ReadTolerantly<ServerStoriesJSONData>(File.ReadAllText(Path.Combine(TestContent.Repository, "content", "config", "offers.json")))!;
        var party = configuration.Offers!.Select(pack => new InAppData(pack)).Where(offer => offer.GetOfferMetaData()!.OfferName == OfferName.NewYearParty).ToList();
        // Bought on the evening of 31 December, it has to rule out the offer on 1 January as well.
        // On 2 January nothing is suitable even without a purchase.
        var purchase = new PurchaseEntry { InAppData = party[0], PurchaseDateTime = new DateTime(2026, 12, 31, 20, 0, 0) };

        Assert.Equal(expected, OfferChoice.Suitable(party, new() { Now = DateTime.Parse(moment, CultureInfo.InvariantCulture) }, TriggerEvent.MainMenu).Count);
        Assert.Empty(OfferChoice.Suitable(party, new() { Now = DateTime.Parse(moment, CultureInfo.InvariantCulture), Purchases = [purchase] }, TriggerEvent.MainMenu));
    }

    /// <summary>
    /// Below 2 the gain is written in percent, from 2 on as a multiple. Digits are cut off, not
    /// rounded: 1.999 gives 99 percent and 2.57 gives 2.5. The language decides between comma and
    /// point.
    /// </summary>
    [Theory]
    [InlineData(1.2f, Language.English, "+20%")]
    [InlineData(1.999f, Language.English, "+99%")]
    [InlineData(2, Language.Russian, "×2")]
    [InlineData(2.57f, Language.Russian, "×2,5")]
    [InlineData(2.57f, Language.Japanese, "×2.5")]
    public void A_saving_is_never_rounded_up(float ratio, Language language, string expected) =>
        Assert.Equal(expected, OfferPopUpLocal.FormatRatio(ratio, language));

    /// <summary>
    /// Valid for MainMenu with empty criteria, so the tests of choice differ only in name and
    /// level. A null level keeps the offer out of Best.
    /// </summary>
    private static InAppData Offer(OfferName name, int? level) => With($"{name}", new()
    {
        BasicOfferInfo = new() { OfferMetaData = new() { OfferName = name, OfferPriorityLevel = level }, TriggerEvents = [TriggerEvent.MainMenu], Duration = TimeSpan.FromDays(1) },
        CompositeCriteria = new(),
    });

    private static InAppData With(string id, OfferConfiguration configuration) => new() { marketID = id, saleItemSet = new() { OfferConfiguration = configuration } };

    /// <summary>
    /// Uses the offer's own metadata, so the entry is matched to it. The activation time settles a
    /// tie between equal counts.
    /// </summary>
    private static OfferEntry Entry(InAppData offer, int daysAgo) => new() { OfferMetaData = offer.GetOfferMetaData(), ActivationDateTime = Now.AddDays(-daysAgo) };

    /// <summary>
    /// The hours are counted from the expiry, not from the activation, and there are no purchases
    /// or launches.
    /// </summary>
    private static GameDataProvider Shown(int hoursAgo) => new() { OfferEntries = [new OfferEntry { OfferMetaData = Horn, ExpirationDatetime = Now.AddHours(-hoursAgo) }] };

    /// <summary>
    /// Two launches and no offer entries. With zero days both fall on Now, which makes it the
    /// player's first day.
    /// </summary>
    private static GameDataProvider Started(int daysAgo) => new() { Launches = [Now.AddDays(-daysAgo), Now] };
}
