/*
 * Pins down when an offer may be shown: by the calendar, by the history of another offer, by the
 * state of the player, and by which offer has waited longest. All moments are fixed, so the clock
 * of the machine plays no part. The tables of histories and players build their data with the
 * small helpers at the end, which count back from one shared moment. The first column of such a
 * table is only the message shown when its row fails.
 */
using Velmora.Game.Offers;

namespace Velmora.Game.Tests.Offers;

public sealed class OfferRulesTests
{
    /// <summary>
    /// The offer that the histories and the journal refer to. Entries made by the helpers carry
    /// this same metadata, so criteria must point to it to find them.
    /// </summary>
    private static readonly OfferMetaData Horn = new() { OfferName = OfferName.Horn };
    private static readonly DateTime Now = new(2026, 5, 15, 12, 0, 0);

    /// <summary>
    /// The window opens on 24 December at 10:00 and lasts two days, with both ends included:
    /// 10:00:00 on the 26th still counts, one second later doesn't.
    /// </summary>
    [Theory]
    [InlineData("2026-12-24 09:59:59", false)]
    [InlineData("2026-12-24 10:00:00", true)]
    [InlineData("2026-12-26 10:00:00", true)]
    [InlineData("2026-12-26 10:00:01", false)]
    public void A_yearly_offer_runs_on_its_days(string moment, bool runs) =>
        Assert.Equal(runs, new AnnualEvent { Month = Month.December, Day = 24, StartTime = TimeSpan.FromHours(10), Duration = TimeSpan.FromDays(2) }.CanBeShown(DateTime.Parse(moment)));

    /// <summary>
    /// April 2026 begins on a Wednesday, so its Mondays are the 6th and the 13th. The last row lies
    /// within the hours of the offer and fails only because it is the first Monday.
    /// </summary>
    [Theory]
    [InlineData("2026-04-13 17:59:00", false)]
    [InlineData("2026-04-13 18:00:00", true)]
    [InlineData("2026-04-13 23:59:00", true)]
    [InlineData("2026-04-06 19:00:00", false)]
    public void A_monthly_offer_finds_the_second_monday(string moment, bool runs) =>
        Assert.Equal(runs, new MonthlyEvent { DayOfWeek = DayOfWeek.Monday, WeekNumber = 2, StartTime = TimeSpan.FromHours(18), Duration = TimeSpan.FromHours(6) }.CanBeShown(DateTime.Parse(moment)));

    /// <summary>
    /// 15 May 2026 is a Friday. Twenty o'clock plus one day would reach into Saturday evening, yet
    /// one in the morning on Saturday is already too late: the day of the week limits the offer,
    /// not only its duration.
    /// </summary>
    [Theory]
    [InlineData("2026-05-15 19:59:00", false)]
    [InlineData("2026-05-15 21:00:00", true)]
    [InlineData("2026-05-16 01:00:00", false)]
    public void A_weekly_offer_ends_at_midnight(string moment, bool runs) =>
        Assert.Equal(runs, new WeeklyEvent { Day = DayOfWeek.Friday, StartTime = TimeSpan.FromHours(20), Duration = TimeSpan.FromDays(1) }.CanBeShown(DateTime.Parse(moment)));

    /// <summary>
    /// The interval runs from the expiry of the other offer, and its end is included: 23 hours are
    /// too few for one day, 24 are enough. Without any entry even nine days since the first launch
    /// don't help, unless the criteria are self-repeating; then the launches take the place of the
    /// missing entry.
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
        // The rows leave out the offer and the present moment; both are filled in here. The player
        // is copied for that, while the criteria object of the row itself is changed.
        criteria.OfferMetaData = Horn;
        Assert.True(criteria.Hold(player with { Now = Now }) == holds, when);
    }

    /// <summary>
    /// Empty criteria already turn away a player who has paid. MinHeartsCount works as an upper
    /// limit, so 10 hearts pass and 11 don't. Of the missing currencies only hearts count towards
    /// MissingHeartsCount. Three days of absence are 72 full hours between launches, and one
    /// showing uses up a limit of one, even 900 hours later.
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
        var offer = new OfferConfiguration { BasicOfferInfo = new BasicOfferInfo { OfferMetaData = Horn, TriggerEvents = [TriggerEvent.MainMenu] }, CompositeCriteria = criteria };
        Assert.True(offer.CanBeShown(player, Now, TriggerEvent.MainMenu) == holds, who);
        // The offer names only the main menu as its trigger, so at the start of the game it stays
        // hidden even from players who meet all the criteria.
        Assert.False(offer.CanBeShown(player, Now, TriggerEvent.GameStart));
    }

    [Fact]
    public void The_offer_that_was_seen_least_comes_first()
    {
        // With an empty journal the first of the list wins, and an offer without an entry comes
        // before those that have one. When all have one, the activation furthest back decides: 1,
        // 2 and 7 days ago give the last offer.
        OfferMetaData[] offers = [Horn, new() { OfferName = OfferName.Smile }, new() { OfferName = OfferName.Pumpkin }];
        Assert.Equal(Horn, Choose([]));
        Assert.Equal(offers[1], Choose([Entry(offers[0], 1), Entry(offers[2], 1)]));
        Assert.Equal(offers[2], Choose([Entry(offers[0], 1), Entry(offers[1], 2), Entry(offers[2], 7)]));

        OfferMetaData? Choose(OfferEntry[] journal) => OfferJournalManager.SelectLeastShownOfferByTime(offers, offer => offer, journal);
    }

    /// <summary>
    /// Sets only the expiry, because the criteria measure from there. The history is a single
    /// showing.
    /// </summary>
    private static GameDataProvider Shown(int hoursAgo) => new() { OfferEntries = [new OfferEntry { OfferMetaData = Horn, ExpirationDatetime = Now.AddHours(-hoursAgo) }] };

    /// <summary>
    /// Two launches, the first some days back and the other now. With zero days both fall on the
    /// same moment, which is the player's first day.
    /// </summary>
    private static GameDataProvider Started(int daysAgo) => new() { Launches = [Now.AddDays(-daysAgo), Now] };

    /// <summary>
    /// Sets only the activation, which is what the choice between offers goes by.
    /// </summary>
    private static OfferEntry Entry(OfferMetaData offer, int daysAgo) => new() { OfferMetaData = offer, ActivationDateTime = Now.AddDays(-daysAgo) };
}
