/*
 * Plays March 2026 with three visits a day, moving the stage's clock and pressing the home button,
 * and compares the offers that came with a list of days and names. The constructor sets the clock
 * and the server's time before the menu is entered. xUnit builds a new instance for each row, so
 * each player begins with a game of their own.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Offers;

/// <summary>A month of play with the offers that the game ships with.</summary>
public sealed class OfferMonthTests : IDisposable
{
    private static readonly DateTime Start = new(2026, 3, 2);

    private readonly TestGame _game = TestGame.Start();

    public OfferMonthTests()
    {
        _game.Stage.UtcNow = Start;
        _game.Server.Faults["/api/Time/current/zone"] = new Fault.Instead("""{"year":2026,"month":3,"day":2,"hour":0,"minute":0,"seconds":0}""");
        _game.EnterMenu(keepOffers: true);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// After the name come the number of purchases, the first day away, the day of return and the
    /// expected offers. Zero as the first day away means never away. With 9 and 16 the player
    /// misses days 9 to 15, so the tickets of the 13th are not seen and WelcomeBack comes on the
    /// 16th.
    /// </summary>
    public static TheoryData<string, int, int, int, string> Players => new()
    {
        { "new, and has never paid", 0, 0, 31, "3 HelpingHand, 6 HappyTickets, 8 LuckyDay, 13 HappyTickets, 14 SecretOffer, 20 HappyTickets, 27 HappyTickets" },
        { "has paid before", 1, 0, 31, "6 HappyTickets, 8 LuckyDay, 13 HappyTickets, 20 HappyTickets, 23 UnlimitedChoice, 27 HappyTickets" },
        { "was away for a week", 1, 9, 16, "6 HappyTickets, 8 LuckyDay, 16 WelcomeBack, 20 HappyTickets, 23 UnlimitedChoice, 27 HappyTickets" },
    };

    [Theory]
    [MemberData(nameof(Players))]
    public void Each_offer_comes_in_its_time_and_at_no_other(string who, int purchases, int awayFrom, int awayTo, string expected)
    {
        var stats = SLS.Data.Stats;
        // Only the sessions added in the loop may count, or the start of the game would add a
        // launch of its own.
        stats.SessionJournalList.Clear();
        for (var i = 0; i < purchases; i++) stats.PurchaseHistory.PurchaseEntries.Add(new PurchaseEntry { InAppData = new InAppData { marketID = "hearts_20" }, PurchaseDateTime = Start });

        var seen = new List<string>();
        for (var day = 2; day <= 31; day++)
        {
            // A skipped day leaves no session and doesn't move the clock, so the next visit jumps
            // over the whole gap at once.
            if (awayFrom > 0 && day >= awayFrom && day < awayTo) continue;
            stats.TotalChaptersCount++;
            foreach (var hour in new[] { 9, 14, 21 })
            {
                // The step is measured from the current time, so the seconds spent in Run don't
                // add up over the month.
                _game.Stage.Pass(new DateTime(2026, 3, day, hour, 0, 0) - _game.Stage.UtcNow);
                // One session a day, added after the clock has moved and before the button is
                // pressed, so that the offers are chosen with today's launch in the journal.
                if (hour == 9) stats.SessionJournalList.Add(new SessionData { StartDateTime = GlobalTime.CurrentLocalDateTime });
                var before = OfferJournalManager.OfferEntries.Count;
                TriggerMediator.Instance!.OnHomeButtonClicked();
                _game.Stage.Run(1);

                // The journal grows at its end, so whatever lies past the old count came with this
                // visit.
                var shown = OfferJournalManager.OfferEntries[before..];
                seen.AddRange(shown.Select(entry => $"{day} {entry.OfferMetaData!.OfferName}"));
                Assert.Equal(shown.Count, World.FindComponents<OfferPopUpHandler>().Count());
                // As long as it runs, the way back to it lies above the catalog.
                Assert.Equal(OfferJournalManager.GetActiveOffer() is not null, UIManager.Instance!.offerBannersParent.Owner.Active);
                if (shown.Count == 0) continue;
                _game.Stage.Press(Key.Escape);
                _game.Stage.Run(1);
            }
        }

        // A plain condition is used so that the message can name the player and the whole list
        // that was seen.
        Assert.True(expected == string.Join(", ", seen), $"A player who {who} sees {string.Join(", ", seen)}");
    }
}
