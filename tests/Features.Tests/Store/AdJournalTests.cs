/*
 * Checks how AdJournal works out days, films and waiting time from the watched films in the save,
 * and that OfferEntry counts its remaining time by the same rule. Each test writes the list into
 * the save first and creates the journal afterwards.
 */
namespace Velmora.Features.Tests.Store;

public sealed class AdJournalTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    /// <summary>Three films a day for five days; each digit says how many were watched on a day, the last one today.</summary>
    [Theory]
    [InlineData("", 0, 0, 0)]
    [InlineData("1", 1, 1, 600)]
    [InlineData("3230", 2, 6, 0)]
    [InlineData("3231", 3, 7, 600)]
    [InlineData("33333", 5, 15, 43200)]
    [InlineData("333330", 0, 0, 0)]
    [InlineData("333331", 1, 1, 600)]
    public void A_programme_counts_full_days_and_forgives_the_others(string days, int day, int total, int wait)
    {
        _game.LoadSave();
        var now = GlobalTime.CurrentLocalDateTime;
        // Moves the clock to noon of the next day. No film then lies near midnight, and a player
        // who has used up today's three films waits 12 hours, the 43200 seconds of "33333".
        _game.Stage.Pass(now.Date.AddHours(36) - now);
        var noon = GlobalTime.CurrentLocalDateTime;
        // The last digit falls on today and the ones before it on earlier days. Each film is
        // entered a second time under another id, which must not be counted.
        SLS.Data.Stats.adJournalList =
        [
            .. days.SelectMany((watched, i) => Enumerable.Repeat(noon.AddDays(i - days.Length + 1), watched - '0'))
                .SelectMany(date => new[] { new AdJournal("hearts_week", date), new AdJournal("another", date) }),
        ];
        var journal = new AdJournal(new InAppData(new SaleItemSet
        {
            marketID = "hearts_week",
            adBonusLimits = new AdBonusLimits { timesADay = 3, days = 5, intervalInSeconds = 600 },
        }));

        Assert.Equal((day, total), (journal.GetCalculatedDays(), journal.GetcountTotalAdsViewed()));
        Assert.InRange(journal.GetTimeLeft(), Math.Max(0, wait - 2), wait);
    }

    /// <summary>Older versions wrote down the player's own time.</summary>
    [Theory]
    [InlineData("a minute ago", -1, true, 540)]
    [InlineData("a minute ago, by an older version", -1, false, 540)]
    [InlineData("before a flight from Tokyo to Los Angeles", 17 * 60 - 660, false, 0)]
    [InlineData("while the clock was a year ahead", 365 * 24 * 60, true, 0)]
    public void What_lies_ahead_has_been_waited_for_and_is_over(string when, int minutes, bool isUtc, int left)
    {
        _game.Stage.Zone = TimeZoneInfo.FindSystemTimeZoneById("America/Los_Angeles");
        _game.Restart();
        _game.LoadSave();
        // The older form is local time with no kind, so nothing in the value tells that it is not
        // UTC.
        var began = (isUtc ? GlobalTime.UtcNow : DateTime.SpecifyKind(GlobalTime.CurrentLocalDateTime, DateTimeKind.Unspecified)).AddMinutes(minutes);
        SLS.Data.Stats.adJournalList = [new AdJournal("hearts_week", began)];
        var journal = new AdJournal(new InAppData(new SaleItemSet { marketID = "hearts_week", adBonusLimits = new AdBonusLimits { timesADay = 3, intervalInSeconds = 600 } }));
        var offer = new OfferEntry { ActivationDateTime = began, ExpirationDatetime = began.AddMinutes(10) };

        Assert.True(Math.Abs(journal.GetTimeLeft() - left) <= 2 && Math.Abs(offer.GetSecondsLeft() - left) <= 2, $"Watched {when}: {journal.GetTimeLeft()} and {offer.GetSecondsLeft()} seconds left.");
    }

    public void Dispose() => _game.Dispose();
}
