/*
 * Plays through runs of days on which the free story is read, and checks the streak, the reward's
 * receipt and what the free chapter costs. Each test has a Player of its own and moves it through
 * the days in order: first the computer or time zone, then the start, then the chapter. Much of
 * the checking happens inside Player: BeginsTheFreeStory compares the window with what was
 * announced the day before, and EndsTheFreeStory expects the streak to be one higher. The tests
 * add the totals and the cases between two days.
 */
namespace Velmora.Features.Tests.Diary;

/// <summary>The free story is read every day. What must be true of each reading says <see cref="Player.ReadsTheFreeStory"/>.</summary>
public sealed class DaysInARowTests
{
    [Fact]
    public void Forty_days_make_a_streak_of_forty_although_the_books_end_before()
    {
        using var ada = new Player();
        for (var day = 1; day <= 40; day++)
        {
            ada.StartsOn(day);
            // A gap shows on its own day: EndsTheFreeStory fails with the day's number as soon as
            // the streak doesn't grow by one.
            ada.ReadsTheFreeStory();
        }

        Assert.Equal(40, ada.Streak);
    }

    [Fact]
    public void Who_reads_now_here_and_now_there_has_one_streak_and_each_of_its_rewards_once()
    {
        using var mia = new Player();
        foreach (var (day, computer) in ((int, string)[])[(1, ""), (2, ""), (3, "-laptop"), (4, "")])
        {
            // MovesTo only notes a name that the next start uses, so it has to come before
            // StartsOn.
            mia.MovesTo(computer);
            mia.StartsOn(day);
            mia.ReadsTheFreeStory();
        }

        Assert.Equal(4, mia.Streak);
        // Single throws without such a receipt and also with a second one, so a reward given again
        // on the laptop would fail here.
        Assert.Equal(5, SLS.Data.Journal.Receipts.Single(receipt => receipt.Key.StartsWith("FSD_", StringComparison.Ordinal)).Value.Hearts);
    }

    [Fact]
    public void Who_reads_again_is_offered_the_chapter_that_opens()
    {
        using var ben = new Player();
        for (var day = 1; day <= 7; day++)
        {
            ben.StartsOn(day);
            if (day == 5) ben.LooksInto("harbor");
            ben.ReadsTheFreeStory();
            // On days 3 and 6 an old chapter is opened after the free one and left unfinished. The
            // next day, BeginsTheFreeStory still expects the announced title.
            if (day % 3 == 0) ben.LooksIntoAgain("cake", 1);
        }

        Assert.Equal(7, ben.Streak);
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("", true)]
    [InlineData("-laptop", false)]
    public void Who_is_called_away_from_the_free_chapter_finds_it_free_days_later_and_the_day_counts(string computer, bool isFromOlderVersion)
    {
        using var lou = new Player();
        lou.StartsOn(1);
        lou.BeginsTheFreeStory();
        // The grant is copied into two preferences before Active is cleared, because both values
        // are read from it.
        if (isFromOlderVersion)
        {
            Preferences.SetText("FSD_ActiveGrantBookID", FreeGrant.Active!.Book);
            Preferences.SetInt("FSD_ActiveGrantChapterN", FreeGrant.Active.Chapter);
            FreeGrant.Active = null;
        }

        lou.MovesTo(computer);
        lou.StartsOn(5);
        lou.GoesOnWithTheFreeStory();
        lou.EndsTheFreeStory();
        // Begun on day 1 and ended on day 5, the chapter counts as one day: the streak goes from 0
        // to 1.
        Assert.Equal(1, lou.Streak);
    }

    [Fact]
    public void Who_misses_a_day_in_the_midst_of_a_free_chapter_is_offered_no_other_in_its_place()
    {
        using var ida = new Player();
        ida.StartsOn(1);
        ida.BeginsTheFreeStory();
        ida.StartsOn(3);
        // The offer of day 3 must still be the book granted on day 1, or the begun chapter would
        // be lost.
        Assert.Equal(FreeGrant.Active!.Book, FreeStoryDailyHandler.CachedToday!.book!.book_id);
        ida.ReadsTheFreeStory();
        Assert.Equal(1, ida.Streak);
    }

    [Fact]
    public void A_free_chapter_that_was_read_on_one_computer_isnt_free_once_more_on_the_other()
    {
        using var kim = new Player();
        kim.StartsOn(1);
        kim.BeginsTheFreeStory();
        // The other computer starts once more while the chapter is still unfinished. Then it is
        // ended here without the saved games, so the other one plays on with a grant that is
        // already used up.
        kim.PlaysApart(
            here: () =>
            {
                kim.GoesOnWithTheFreeStory();
                kim.EndsTheFreeStory();
            },
            there: () => kim.LooksInto("orbit"));
        // Both computers are started again, since either could bring the grant back from its own
        // save.
        foreach (var computer in (string[])["", "-laptop"])
        {
            kim.MovesTo(computer);
            kim.StartsAgainLater();
            Assert.Null(FreeGrant.Active);
        }
    }

    [Fact]
    public void A_free_chapter_stays_free_while_another_playthrough_of_its_book_is_read()
    {
        using var mia = new Player();
        mia.StartsOn(1);
        mia.Reads("harbor");
        mia.StartsOn(2);
        mia.BeginsTheFreeStory();
        UIManager.Instance!.ExitReadingState();
        // Slot 2 is another playthrough of the same book. Slot 1 must be active again before going
        // on, and GoesOnWithTheFreeStory then checks that an answer still costs 0.
        BookSlots.SetActiveSlot("harbor", 2);
        mia.LooksInto("harbor");
        BookSlots.SetActiveSlot("harbor", 1);
        mia.GoesOnWithTheFreeStory();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_reads_on_past_midnight_pays_nothing_for_the_new_days_chapter(bool isLastPageOpen)
    {
        using var eve = new Player();
        eve.StartsOn(1);
        eve.ReadsTheFreeStory();
        // The first number is the tickets paid for a second chapter on day 1, the other the price
        // of the next one after midnight.
        Assert.Equal([1, 0], eve.ReadsOnPastMidnight(isLastPageOpen));
        // No StartsOn is needed: ReadsOnPastMidnight has already moved the player to day 2.
        eve.ReadsTheFreeStory();
        Assert.Equal(2, eve.Streak);
    }

    /// <summary>In Europe, summer time begins in the night to the last day.</summary>
    [Theory]
    [InlineData("Europe/Paris", "Europe/Paris", "", false)]
    [InlineData("Europe/Paris", "Europe/Paris", "", true)]
    [InlineData("America/New_York", "Europe/Paris", "", false)]
    [InlineData("America/New_York", "Europe/Paris", "", true)]
    [InlineData("America/New_York", "Europe/Paris", "-laptop", false)]
    [InlineData("Pacific/Auckland", "America/Los_Angeles", "-laptop", false)]
    public void What_was_read_late_in_the_evening_isnt_the_next_days_chapter(string from, string to, string computer, bool isOffline)
    {
        using var kim = new Player();
        kim.TravelsTo(from);
        kim.StartsOn(25);
        for (var day = 25; day <= 27; day++)
        {
            kim.StaysUntil(day, 23.2);
            kim.BeginsTheFreeStory();
            // Only the last evening can be offline. EndsTheFreeStoryOffline doesn't look at the
            // streak, so the check after the next start has to show that the evening was counted.
            if (isOffline && day == 27) kim.EndsTheFreeStoryOffline();
            else kim.EndsTheFreeStory();
        }

        kim.GoesToBed();
        // The zone changes while the game is closed, so day 28 is the first start in the new one.
        kim.TravelsTo(to);
        kim.MovesTo(computer);
        kim.StartsOn(28);
        // Evenings 25, 26 and 27 make 3. Less would mean a lost evening, and the reading that
        // follows shows that day 28 still has its own chapter.
        Assert.Equal(3, kim.Streak);
        kim.ReadsTheFreeStory();
        Assert.Equal(5, SLS.Data.Journal.Receipts.Single(receipt => receipt.Key.StartsWith("FSD_", StringComparison.Ordinal)).Value.Hearts);
    }

    [Fact]
    public void Who_plays_only_around_midnight_and_never_closes_the_game_misses_nothing()
    {
        using var owl = new Player();
        owl.StartsOn(1);
        owl.StaysUntil(1, 23.9);
        owl.BeginsTheFreeStory();
        owl.StaysUntil(2, 0.1);
        owl.EndsTheFreeStory();
        // The chapter that crossed midnight gives 1, days 3 to 9 add 7, and WaitsForTheNextStory
        // reads that of day 10: 9 in all.
        for (var day = 3; day <= 9; day++)
        {
            owl.StaysUntil(day, 0.01);
            owl.ReadsTheFreeStory();
        }

        owl.WaitsForTheNextStory();
        // On the first evening the game has asked a question, and one window is enough.
        Assert.Equal((9, 9), (owl.Streak, SLS.Data.Stats.VipCalendarTrakerList.Count(day => day.hasReceivedDailyBonus)));
    }
}
