/*
 * Plays one player's game on several computers and checks that books, hearts, cards, chat
 * purchases and the account come together without loss or double payment. The constructor gives
 * each test the same start: day 1, a pack of 150 hearts and one chapter of "cake". A test then
 * typically lets two computers act through PlaysOnBoth or PlaysApart, and afterwards visits them
 * in turn with MovesTo and StartsAgainLater. SLS.Data shows the game that was started last, so
 * checks on a computer have to follow both calls.
 */
using Velmora.Game.Engagement.Slots;
using Velmora.Game.Story;

namespace Velmora.Features.Tests.Diary;

/// <summary>One player, two computers with one folder for their saved games, and a game that stays open on one of them.</summary>
public sealed class TwoComputersTests : IDisposable
{
    /// <summary>
    /// These are all hearts. Chapter counts once for each chapter read, the others once in a sum,
    /// however many computers take part. Several sums are compared exactly, so a reward that
    /// changes in the game has to change here too.
    /// </summary>
    private const int AtTheStart = 30, Present = 3, Chapter = 5, FirstChapterGoal = 5, TwoBooksGoal = 10, PicturesGoal = 5, ThankYou = 10;

    private readonly Player _ada = new();

    /// <summary>
    /// xUnit makes a new instance for each test and each row of a theory, so no test inherits
    /// hearts or books from another.
    /// </summary>
    public TwoComputersTests()
    {
        _ada.StartsOn(1);
        _ada.Buys("hearts_150");
        _ada.Reads("cake");
    }

    /// <summary>
    /// Only books with a finished chapter are listed, as the second entry of the array has to be
    /// above zero. They are sorted, because computers may have saved them in different orders, so
    /// the expected lists have to be alphabetical.
    /// </summary>
    private static IEnumerable<string> BooksRead => SLS.Data.Books.Where(book => book.StartedAndFinishedChapters[1] > 0).Select(book => book.ID).Order();

    public void Dispose() => _ada.Dispose();

    [Fact]
    public void What_was_bought_read_and_given_on_either_is_on_both_and_once()
    {
        _ada.PlaysOnBoth(
            there: () =>
            {
                _ada.Buys("hearts_60");
                _ada.Reads("teahouse");
            },
            here: () =>
            {
                // It has come to the open game, too.
                Assert.Equal(["cake", "teahouse"], BooksRead);
                // 30 + 150 + 60 + 3 + 2 * 5 + 5 + 10 = 268: the pack, chapter and goal from the
                // other computer are already in the open game.
                Assert.Equal(AtTheStart + 150 + 60 + Present + 2 * Chapter + FirstChapterGoal + TwoBooksGoal, _ada.Hearts);
                _ada.Buys("hearts_20");
                _ada.Reads("harbor");
                _ada.BuysARug();
            });

        // One computer is visited twice, so that a reward paid again by the mere change between
        // them would show in the last round.
        foreach (var computer in (string[])["", "-laptop", ""])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            // The 268 from before, plus 20 bought, 5 for the third chapter, 5 for the pictures and
            // 10 for the thanks, make 308. The computer is part of both tuples only to be named
            // when the check fails.
            Assert.Equal((computer, AtTheStart + 150 + 60 + 20 + Present + 3 * Chapter + FirstChapterGoal + TwoBooksGoal + PicturesGoal + ThankYou), (computer, _ada.Hearts));
            Assert.Equal(["cake", "harbor", "teahouse"], BooksRead);
            Assert.Single(SLS.Data.StorageRoomDecor.PurchasedList);
            Assert.True(OnboardingTasteQuestion.IsAnswered);
        }
    }

    [Fact]
    public void What_was_paid_for_in_the_chat_belongs_to_the_player_on_both_also_after_a_new_beginning()
    {
        const string gino = "cake/Gino", photo = "Send me a picture of the bakery.", secret = "Tell me something nobody knows.";
        Assert.Equal(8, _ada.AsksInTheChat(gino, photo));
        _ada.PlaysOnBoth(
            there: () =>
            {
                // The picture took 8 on the first computer and has to take nothing here; the
                // secret is new and takes 5. The tuple is evaluated from left to right, so the
                // picture is asked for first.
                Assert.Equal((0, 5), (_ada.AsksInTheChat(gino, photo), _ada.AsksInTheChat(gino, secret)));
                _ada.StartsOver();
                _ada.Reads("cake");
            },
            here: () =>
            {
                _ada.Reads("cake");
                // Both were paid for before the stories were started over, one on each computer.
                // Zero twice shows that the reset clears the reading but not these purchases.
                Assert.Equal((0, 0), (_ada.AsksInTheChat(gino, photo), _ada.AsksInTheChat(gino, secret)));
            });
    }

    [Fact]
    public void Stories_that_were_started_over_on_the_other_begin_anew_here_too_and_nothing_else_changes()
    {
        // Already holds the reward for the chapter of "cake", but not yet that of the first
        // chapter's goal, which is why the sum below still adds FirstChapterGoal.
        var hearts = _ada.Hearts;
        _ada.PlaysOnBoth(
            there: () =>
            {
                _ada.StartsOver();
                _ada.Reads("teahouse");
            },
            here: () =>
            {
                // "cake" was read on this computer, too, and must be gone although the reset
                // happened on the other one.
                Assert.Equal(["teahouse"], BooksRead);
                _ada.Buys("hearts_60");
                _ada.Reads("harbor");
            });

        foreach (var computer in (string[])["-laptop", ""])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal(["harbor", "teahouse"], BooksRead);
            // Starting over takes no hearts back: 60 bought, 10 for two chapters and 5 + 10 + 5
            // for the goals make 90 more than before. Each goal is paid once, although books were
            // read before and after the reset.
            Assert.Equal((computer, hearts + 60 + 2 * Chapter + FirstChapterGoal + TwoBooksGoal + PicturesGoal), (computer, _ada.Hearts));
        }
    }

    [Fact]
    public void A_book_that_is_begun_anew_on_one_goes_on_there_although_the_other_was_further()
    {
        // The second chapter of "cake", after the one in the constructor. Without it both
        // computers would go on with chapter 2, and the check below couldn't tell which of them
        // had won.
        _ada.Reads("cake");
        _ada.PlaysOnBoth(there: () => _ada.BeginsAnew("cake"), here: () => _ada.Reads("harbor"));
        foreach (var computer in (string[])["-laptop", ""])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            // "cake" would go on with chapter 3 if the furthest place won. It is 2, because the
            // new beginning was followed by one chapter; "harbor" is 2 after its first.
            Assert.Equal((computer, 2, 2), (computer, BookOpening.Next("cake").Chapter, BookOpening.Next("harbor").Chapter));
        }
    }

    [Fact]
    public void A_second_playthrough_cards_and_a_subscription_come_to_a_game_that_is_open()
    {
        _ada.PlaysOnBoth(
            there: () =>
            {
                _ada.BeginsBeside("cake");
                CardsController.SetStateCard("Cards.cake_sugar_rose", true);
                _ada.Buys(Purchaser.WeeklyVip);
            },
            here: () =>
            {
                var badge = World.Find("Collections")!.FindBelow("Badge")!.GetBelow<Label>()!.Text;
                // Slot 2 is the playthrough begun beside the first one, and the badge counts the
                // one new card. All three are read from the open game, without starting it again.
                Assert.Equal((2, "1", true), (BookSlots.GetActiveSlot("cake"), badge, _ada.IsSubscriber));
                _ada.LooksAtTheCards();
                Assert.NotNull(Assert.Single(World.FindComponents<CardUnit>()).GetSprite());
            });
    }

    [Fact]
    public void Who_starts_over_twice_keeps_what_was_read_since()
    {
        // The chapter is read after the second reset, so neither reset may take it away when the
        // games are merged, while "cake" has to stay gone.
        _ada.PlaysOnBoth(firstThere: _ada.StartsOver, there: () => { _ada.StartsOver(); _ada.Reads("teahouse"); }, here: () => Assert.Equal(["teahouse"], BooksRead));
        foreach (var computer in (string[])["-laptop", ""])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal(["teahouse"], BooksRead);
        }
    }

    /// <summary>A home folder that has moved, or a whole disk: both go on as the same installation.</summary>
    /// <param name="isFirstPlayed">
    /// Nobody can tell a disk from its copy before one of them has seen that the other was played with. Until then, what both earn counts for one.
    /// </param>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void Who_copies_the_game_to_another_computer_and_plays_on_both_has_all_of_it_on_both(bool isClone, bool isFirstPlayed)
    {
        _ada.CopiesTheGameTo("-laptop", isClone);
        // Starting the copy once and coming back lets the two be told apart before both earn
        // something.
        if (isFirstPlayed)
        {
            _ada.MovesTo("-laptop");
            _ada.StartsAgainLater();
            _ada.MovesTo("");
        }

        _ada.PlaysOnBoth(there: () => { _ada.Buys("hearts_60"); _ada.Reads("teahouse"); }, here: () => _ada.Reads("harbor"));
        var earned = 3 * Chapter + FirstChapterGoal + TwoBooksGoal + PicturesGoal + ThankYou;
        foreach (var computer in (string[])["-laptop", "", "-laptop"])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal(["cake", "harbor", "teahouse"], BooksRead);
            // What is left after the start, the packs and the present is 3 * 5 + 5 + 10 + 5 + 10 =
            // 45. Only a clone that wasn't played first may have less, down to 45 / 2 = 22 in
            // whole numbers; in the other rows both bounds are 45.
            Assert.InRange(_ada.Hearts - (AtTheStart + 150 + 60 + Present), isClone && !isFirstPlayed ? earned / 2 : earned, earned);
        }
    }

    [Fact]
    public void An_evening_on_which_the_saved_games_never_answered_counts_although_the_other_computer_has_gone_on()
    {
        _ada.PlaysApart(here: () => _ada.Reads("harbor"), there: () => _ada.Reads("teahouse"), hangs: true);
        foreach (var computer in (string[])["", "-laptop"])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal(["cake", "harbor", "teahouse"], BooksRead);
        }
    }

    [Fact]
    public void Who_reads_apart_goes_on_where_the_reader_was_further_and_the_next_chapter_brings_the_picture_that_is_missing()
    {
        // Set by the first evening and read by the second one and by the loop, so PlaysApart has
        // to run "here" before "there" for the comparisons to mean anything.
        string? place = null;
        _ada.PlaysApart(
            here: () =>
            {
                _ada.Reads("teahouse");
                _ada.LooksInto("harbor", lines: 6);
                place = PlaceIn("harbor");
            },
            there: () =>
            {
                _ada.Reads("orbit");
                _ada.LooksInto("harbor");
                // Makes sure that the two places differ. If they were equal, the loop couldn't
                // show which one was kept.
                Assert.NotEqual(place, PlaceIn("harbor"));
            });
        // Both computers had one picture from "cake" and each got the same next one, so three
        // chapters have only 2 pictures. The chapter read in the first round brings the missing
        // one along with its own, and the second computer starts with 4. The order of the rounds
        // therefore matters.
        foreach (var (computer, pictures) in ((string, int)[])[("", 2), ("-laptop", 4)])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal((computer, pictures, place), (computer, SLS.Data.BonusPicturesList.Count, PlaceIn("harbor")));
            _ada.Reads("cake");
            Assert.Equal(SLS.Data.Stats.TotalChaptersCount, SLS.Data.BonusPicturesList.Count);
        }

        // Expects a book that has been opened and has such a snapshot; there is no answer for any
        // other.
        static string? PlaceIn(string book) => SLS.Data.Books.Find(book)!.GetSnapshot(ESnapshotType.LastDialogPhrase)!.EntryObjectID;
    }

    [Theory]
    [InlineData(400)]
    [InlineData(30_000)]
    public void A_clock_that_was_once_years_ahead_costs_nothing_afterwards(int daysAhead)
    {
        _ada.StartsOnAWrongDay(daysAhead);
        _ada.StartsOn(3);
        var hearts = _ada.Hearts;
        _ada.PlaysApart(here: () => { _ada.Buys("hearts_150"); _ada.Reads("harbor"); }, there: () => { _ada.Buys("hearts_60"); _ada.Reads("teahouse"); });
        foreach (var computer in (string[])["", "-laptop"])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal(["cake", "harbor", "teahouse"], BooksRead);
            // Only a lower bound of 150 + 60 + 10 = 220 more, as goals and other rewards may come
            // on top. Assert.True shows no values by itself, hence the message.
            Assert.True(_ada.Hearts >= hearts + 150 + 60 + 2 * Chapter, $"{computer}: {hearts}, {_ada.Hearts}");
        }
    }

    [Fact]
    public void What_the_slot_machine_owes_when_the_power_fails_is_paid_on_the_computer_where_it_stood()
    {
        // The reward of the first goal has come by then.
        _ada.StartsAgainLater();
        var hearts = _ada.Hearts;
        SlotPurse.Pay(new SpeenPrice { shopSection = EShopSection.Hearts, value = 10 }, new SlotWin(Hearts: 40, Tickets: 0));
        // The bet and what is still owed have to be saved before the power fails, as LosesPower
        // kills the game without closing it.
        Assert.True(SLS.Instance!.SaveNow(forceOnCloud: true));
        _ada.LosesPower();
        // The order is the point. The new computer sees only the price gone, the old one then pays
        // 40 and comes to hearts - 10 + 40, and only after that does the new one have the 30 more
        // as well.
        foreach (var (computer, all) in ((string, int)[])[("-new", hearts - 10), ("", hearts + 30), ("-new", hearts + 30)])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.Equal((computer, all), (computer, _ada.Hearts));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_deletes_the_account_on_one_is_a_new_player_on_both(bool staysOpen)
    {
        var player = PlayerIdentity.UserId;
        if (staysOpen)
        {
            _ada.PlaysOnBoth(there: _ada.DeletesTheAccount, here: () => _ada.Reads("harbor"));
            Assert.Equal(["harbor"], BooksRead);
        }
        else
        {
            _ada.MovesTo("-laptop");
            _ada.StartsAgainLater();
            _ada.DeletesTheAccount();
        }

        var next = "";
        foreach (var computer in (string[])["", "-laptop", ""])
        {
            _ada.MovesTo(computer);
            _ada.StartsAgainLater();
            Assert.DoesNotContain("cake", BooksRead);
            // From 30 to 30 + 3 + 5 + 5 = 43, depending on whether "harbor" was read. The 150
            // bought before the deletion would lie far above it.
            Assert.InRange(_ada.Hearts, AtTheStart, AtTheStart + Present + Chapter + FirstChapterGoal);
            Assert.NotEqual(player, PlayerIdentity.UserId);
            Assert.DoesNotContain(player, _ada.KnownToServers);
            Assert.Equal(PlayerIdentity.UserId, SLS.Data.OwnerUserId);
            // The first round has nothing to compare with and only notes the new id; the later
            // ones have to find the same one, so the computers don't each make a player of their
            // own.
            if (next.Length > 0) Assert.Equal(next, PlayerIdentity.UserId);
            next = PlayerIdentity.UserId;
        }
    }
}
