/*
 * Follows the daily free chapter from offer to grant, completion, streak and reward, with clocks
 * that are wrong, answers that are late and a server that can't be reached. NextDay moves the
 * server's clock and restarts the game; then a test waits for CachedToday, which holds the day's
 * offer, and Read plays the chapter's part by calling MarkStarted and Complete. FreeGrant.Active
 * exists before the server has answered, and an Id above zero shows that the answer is there.
 * Since the state is static, these waits have to come before the checks.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Engagement;

public sealed class FreeStoryTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void The_days_free_chapter_is_offered_read_and_counted()
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        Stage.Run(1);
        // On the very first day nothing is offered unasked, although the day's story is already
        // known; the offer appears from the next day on.
        Assert.DoesNotContain("Free today", Stage.Texts);
        NextDay(1);
        Stage.UntilText("Free today");
        Stage.Run(1);
        Screens.Check(Stage, "free_story");
        Stage.Tap("Read now");
        Stage.Until(() => UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories, what: "The story");
        Stage.Run(2);
        var (book, chapter) = (FreeGrant.Active!.Book, FreeGrant.Active.Chapter);
        Assert.True(FreeStoryDailyHandler.IsFreeChapter(book, chapter) && FreeStoryDailyHandler.IsCurrentChapterFree());
        Stage.Until(() => FreeGrant.Active is { Id: > 0 }, what: "The server's answer");

        // Reports the end of the chapter without reading it to its last page. The streak rises
        // only when the server's answer has come, hence the wait.
        FreeStoryDailyHandler.Complete(new ChapterFinished(book, chapter, IsFirstTime: true, EndsBook: false));
        Stage.Until(() => FreeStoryDailyHandler.CachedToday!.Streak == 1, what: "The day to count");
        Assert.Null(FreeGrant.Active);
        Assert.Equal(1, FreeStoryDailyHandler.CachedToday!.Streak);
        _game.LeaveBook();
        Stage.Run(2);
        FreeStoryDailyHandler.ShowPopup(FreeStoryDailyHandler.CachedToday);
        Stage.Run(1);
        Screens.Check(Stage, "free_story_done");

        // 3700 seconds are 1 hour, 1 minute and 40 seconds; the text drops the seconds, so it says
        // 1 h 1 min.
        FreeStoryDailyHandler.CachedToday.tomorrow_teaser = new FreeStoryTomorrowTeaser { book_id = book, reveals_at_unix = ServerClock.UnixNow + 3700 };
        FreeStoryDailyHandler.ShowPopup(FreeStoryDailyHandler.CachedToday);
        Stage.UntilText("New chapter in 1 h 1 min");
    }

    [Fact]
    public void A_month_of_days_brings_each_reward_once_also_offline_and_after_a_break()
    {
        _game.EnterMenu(keepFreeStory: true);
        var hearts = _game.Hearts;
        for (var day = 0; day < 16; day++)
        {
            if (day > 0) NextDay(day);
            Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null, what: $"Day {day}");
            // On the sixth day the chapter's end doesn't get through, and the game is closed.
            _game.Server.Faults["complete.php"] = day == 5 ? new Fault.Close() : null;
            // On the sixth day Read ends with the completion waiting in the queue instead of
            // confirmed by the server. The next start has to deliver it, or the streak of 16 below
            // would break.
            Read();
            if (day != 5) continue;
            // Nor is it offered again.
            FreeStoryDailyHandler.CheckAndShow();
            Stage.Run(1);
            // The day counts as done on this device although the server doesn't know it yet.
            Assert.True(FreeStoryDailyHandler.CachedToday!.IsCompleted);
        }

        // Rewards on the third, seventh and fourteenth day.
        Assert.Equal(hearts + 5 + 15 + 30, _game.Hearts);
        Assert.Equal(16, FreeStoryDailyHandler.CachedToday!.Streak);

        // Two days away take the freezes, five more end the streak.
        NextDay(18);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        Assert.Equal(16, FreeStoryDailyHandler.CachedToday!.Streak);
        NextDay(24);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        Assert.Equal(0, FreeStoryDailyHandler.CachedToday!.Streak);
    }

    [Fact]
    public void A_chapter_that_was_begun_and_left_while_the_clock_was_ahead_is_free_for_one_day_more()
    {
        // The grant is made 400 days ahead, and the loop below then goes back to day 0. A grant
        // from the future must not keep the chapter free until its date is reached: it is taken on
        // day 0 and no longer on days 1 and 2.
        _game.Server.Now = TestGame.Day.AddDays(400);
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        FreeStoryDailyHandler.MarkStarted("sampler", 1);
        Stage.Until(() => FreeGrant.Active is { Id: > 0 }, what: "The grant");
        foreach (var (day, isTaken) in ((int, bool)[])[(0, true), (1, false), (2, false)])
        {
            NextDay(day);
            Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null, what: $"Day {day}");
            // The day is on both sides only so that a failure names it.
            Assert.Equal((day, isTaken), (day, FreeStoryDailyHandler.CachedToday!.rotation_source == "granted_today"));
        }
    }

    [Fact]
    public void Moments_that_an_older_version_has_noted_are_of_the_day_that_the_clock_showed_then()
    {
        _game.EnterMenu();
        Stage.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Paris");
        // Both moments are 22:30 in UTC. Paris is one hour ahead on the first day, which gives
        // 23:30 on the 27th; summer time begins on the 28th, so the second moment is 0:30 on the
        // 29th.
        DateTimeOffset[] moments = [new(2027, 3, 27, 22, 30, 0, default), new(2027, 3, 28, 22, 30, 0, default)];
        SLS.Data.Journal.Computers["other"] = new WalletEntry { FreeChapters = [.. moments.Select(moment => moment.ToUnixTimeSeconds())] };
        Assert.Equal("2027-03-27,2027-03-29", FreeStoryBooks.FinishedOn());
    }

    [Fact]
    public void A_day_on_which_a_chapter_was_read_by_a_clock_that_was_ahead_is_still_to_come()
    {
        _game.EnterMenu();
        // One entry lies a year ahead and one a day back. After today's chapter is noted,
        // yesterday and today are listed, and the entry from the future is left out.
        SLS.Data.Journal.OfHere().FreeChapters = [TestGame.Day.AddYears(1).ToUnixTimeSeconds(), TestGame.Day.AddDays(-1).ToUnixTimeSeconds()];
        FreeStoryBooks.NoteFinished();
        Assert.Equal("2026-12-21,2026-12-22", FreeStoryBooks.FinishedOn());
    }

    /// <summary>Its battery was empty, and the next day it was set.</summary>
    [Theory]
    [InlineData(1970)]
    [InlineData(2015)]
    public void An_evening_on_which_the_clock_was_years_behind_counts_as_the_day_after_the_last_one(int year)
    {
        _game.EnterMenu(keepFreeStory: true);
        var hearts = _game.Hearts;
        foreach (var day in (int[])[0, 1, 2, 3, 4])
        {
            // On day 2 the clock jumps back to the first of January of the given year, which is a
            // large negative number of days from the game's first day. The other days are counted
            // as usual.
            if (day > 0) NextDay(day == 2 ? (int)(new DateTimeOffset(year, 1, 1, 12, 0, 0, default) - TestGame.Day).TotalDays : day);
            Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null, what: $"Day {day}");
            Read();
            Assert.Equal(day + 1, FreeStoryDailyHandler.CachedToday!.Streak);
        }

        // The evening with the wrong clock is noted as the 24th, the day after the last one noted,
        // so the five days have no gap.
        Assert.Equal("2026-12-22,2026-12-23,2026-12-24,2026-12-25,2026-12-26", FreeStoryBooks.FinishedOn());
        // The third day's reward has come once.
        Assert.Equal(hearts + 5, _game.Hearts);
    }

    [Fact]
    public void A_chapter_that_didnt_open_isnt_given_by_a_late_answer()
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        // The answer takes 0.3 seconds and the grant is cancelled at once, so it arrives after the
        // cancellation. The three seconds below give it time to do so; it must not bring the grant
        // back.
        _game.Server.Faults["start.php"] = new Fault.Slow(TimeSpan.FromSeconds(0.3));
        FreeStoryDailyHandler.MarkStarted("sampler", 2);
        FreeStoryDailyHandler.CancelActiveGrantIfMatches("sampler", "book_load_failed");
        Stage.Run(3);
        Assert.Null(FreeGrant.Active);
        Assert.False(FreeStoryDailyHandler.IsFreeChapter("sampler", 2));
    }

    [Fact]
    public void A_game_that_stays_open_over_midnight_offers_the_new_days_story()
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        var yesterday = FreeStoryDailyHandler.CachedToday!;
        // Makes the cached day look finished, with the next story due a second ago. That is the
        // state of a game left open over midnight, and a tap on the widget has to ask the server
        // again.
        yesterday.today_state = new FreeStoryTodayState { granted = true, completed = true };
        yesterday.tomorrow_teaser = new FreeStoryTomorrowTeaser { book_id = "sampler", reveals_at_unix = ServerClock.UnixNow - 1 };
        FreeStoryHomeWidget.Widget.ShowOrUpdate();
        // However long the server takes, the player sees that the tap has done something.
        _game.Server.Faults["today.php"] = new Fault.Slow(TimeSpan.FromSeconds(1));
        Stage.Tap(World.Find(nameof(FreeStoryHomeWidget))!);
        // After 0.8 seconds the answer, which takes a whole second, is still on its way, so the
        // veil has to be visible now.
        Stage.Run(0.8f);
        Assert.True(WaitDisplay.Instance!.veil.Opacity > 0);
        Stage.UntilText("Read now");
    }

    [Fact]
    public void Who_wants_no_free_stories_is_asked_once_more()
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        FreeStoryDailyHandler.ShowPopup(FreeStoryDailyHandler.CachedToday!);
        // The check at the top of the loop runs before each answer, so in the second round it
        // shows that "Cancel" has changed nothing.
        foreach (var answer in (string[])["Cancel", "Yes, no more"])
        {
            Assert.False(FreeStoryDailyHandler.IsOptedOut());
            Stage.Run(1);
            Stage.Tap("Don’t offer this again");
            Stage.Run(1);
            Stage.Tap(answer);
            Stage.Run(1);
        }

        Assert.True(FreeStoryDailyHandler.IsOptedOut());
        Assert.DoesNotContain("Read now", Stage.Texts);
        Assert.Null(World.Find(nameof(FreeStoryHomeWidget)));
    }

    [Fact]
    public void The_server_may_give_other_cards_than_the_books()
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => FreeStoryDailyHandler.CachedToday is not null);
        // The list holds one card and a null; the null has to be dropped, so that Single finds
        // just the card. The time of 70 is later than the 60 that is asked from.
        _game.Server.Faults["card_instructions.php"] =
            new Fault.Instead("""{ "ok": true, "updated_at_unix": 70, "overrides": [{ "book_id": "harbor", "instruction_id": "0x01", "card_id": "12" }, null] }""");
        FreeStoryCardInstructionsResponse? answer = null;
        CoroutineRunner.StartRoutine(FreeStoryDailyServerClient.GetCardInstructions(sinceUnix: 60, cards => answer = cards));
        Stage.Until(() => answer is not null);
        var card = Assert.Single(answer!.overrides);
        Assert.Equal(("harbor", "0x01", "12", 70), (card.book_id, card.instruction_id, card.card_id, answer.updated_at_unix));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Needs a CachedToday with a book. It returns once the day is completed or the completion
    /// waits in the queue, so it also works on a day when the server can't be reached.
    /// </summary>
    private void Read()
    {
        var today = FreeStoryDailyHandler.CachedToday!;
        FreeStoryDailyHandler.MarkStarted(today.book!.book_id, today.book.chapter_num);
        Stage.Until(() => FreeGrant.Active is { Id: > 0 }, what: "The grant");
        FreeStoryDailyHandler.Complete(new ChapterFinished(today.book.book_id, today.book.chapter_num, IsFirstTime: true, EndsBook: false));
        Stage.Until(() => today.IsCompleted || PendingCompletionQueue.Load().items.Count > 0);
        Stage.Run(0.5f);
    }

    /// <summary>
    /// The number counts from TestGame.Day and not from the last call, so NextDay(18) followed by
    /// NextDay(24) moves six days. The faults last through the first two seconds and are cleared
    /// before the restart, which therefore meets a working server and the new date.
    /// </summary>
    private void NextDay(int day)
    {
        Stage.Run(2);
        _game.Server.Faults.Clear();
        _game.Server.Now = TestGame.Day.AddDays(day);
        _game.Restart();
        _game.EnterMenu(keepFreeStory: true);
    }
}
