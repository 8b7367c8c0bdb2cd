/*
 * Checks the calendar of daily presents: claiming them from the menu, showing the right day,
 * moving from day to day and joining the records of two computers. A calendar is a list of
 * CalendarTraker records, one for each day on which the player came, and the newest record stands
 * for today. Begin and Played build such lists directly. Days pass by moving the dates of the
 * records back and not by moving the clock, and EnsureTodayEntry then adds the record that is due.
 */
namespace Velmora.Features.Tests.Offers;

public sealed class VipCalendarTests
{
    [Fact]
    public void Todays_presents_wait_behind_a_button_and_subscribers_get_both()
    {
        using var game = TestGame.Start();
        game.EnterMenu(keepCalendar: true);
        game.Stage.Run(1);
        // Escape closes the calendar that came with the menu. Its present stays unclaimed, which
        // is why the button must carry a badge.
        game.Stage.Press(Key.Escape);
        game.Stage.Run(2);
        var button = World.Find("CalendarMenuButton")!;
        Assert.True(button.Child("Badge").Active);
        var hearts = game.Hearts;

        Take("Take it", 3);
        Assert.False(button.Child("Badge").Active);
        // The free present is already taken, so this button only closes the calendar and the gain
        // stays at 3.
        Take("See you tomorrow!", 3);
        SLS.Data.VipUntilUnix = int.MaxValue;
        UIManager.Instance!.RefreshVipStatus();
        // Becoming a subscriber on the same day opens a second present, so the badge that had just
        // gone comes back.
        Assert.True(button.Child("Badge").Active);
        Take("Take it", 3 + 6);
        Assert.False(button.Child("Badge").Active);

        // Opens the calendar from the menu, taps a button and compares the hearts. The expected
        // number is the whole gain since the start of the test, not that of one tap: 3, still 3,
        // then 3 + 6 = 9.
        void Take(string caption, int expected)
        {
            game.Stage.Tap(button);
            game.Stage.Run(2);
            game.Stage.Tap(caption);
            game.Stage.Run(2);
            Assert.Equal(hearts + expected, game.Hearts);
        }
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Each_day_of_the_month_is_to_be_found_at_once(string language)
    {
        using var game = TestGame.Start(language);
        game.EnterMenu(keepCalendar: true);
        foreach (var (day, isVip) in ((int, bool)[])[(1, false), (7, true), (8, false), (30, true)])
        {
            // Closes the calendar left open by the round before, or in the first round the one
            // that came with the menu.
            game.Stage.Press(Key.Escape);
            game.Stage.Run(1);
            SLS.Data.VipUntilUnix = isVip ? int.MaxValue : 0;
            // The records have to be in place before the calendar is shown, since it marks the
            // current day from them.
            Begin(SLS.Data.Stats.VipCalendarTrakerList, day);
            VipCalendarHandler.ShowManually();
            game.Stage.Run(1.5f);
            Screens.Check(game.Stage, $"vip_calendar_{day}_{language}");
            var today = World.FindComponents<CalendarDayCell>().First(cell => cell.CurrentDay.Active);
            Assert.Equal(Localiz.G("DayCalendar").Replace("{0}", $"{day}"), today.DayNText.Text);
            // The caption must be among the texts on the stage as well, and not just be held by
            // the cell.
            Assert.Contains(today.DayNText.Text, game.Stage.Texts);
        }
    }

    [Fact]
    public void Who_is_in_the_first_week_goes_on_there_and_after_the_last_day_the_first_one_comes_again()
    {
        using var game = TestGame.Start();
        game.EnterMenu();
        ServerManager.JsonData!.CalendarJsonData!.VipCalendarEnabled = true;
        var (week, days, seen) = (SLS.Data.Stats.CalendarTrakerList, SLS.Data.Stats.VipCalendarTrakerList, new List<int>());
        Begin(week, 5);
        // Today's present of the first week is taken, so the monthly calendar has nothing to offer
        // today either.
        week[^1].hasReceivedDailyBonus = true;
        Assert.False(VipCalendarHandler.HasUnclaimedToday());

        // From 5 to 32 there are 28 rounds. They give the days 5 to 30, which are 26, and then 1
        // and 2 of a new round.
        for (var day = 5; day <= 32; day++)
        {
            VipCalendarHandler.EnsureTodayEntry();
            // The second call on the same day must add nothing. Otherwise a day would be skipped
            // in the list of seen days.
            VipCalendarHandler.EnsureTodayEntry();
            seen.Add(days[^1].calendarBonusConfig!.dayN);
            // Moving each record back by a day makes the newest one yesterday's, so the next call
            // finds today without a record.
            foreach (var record in days) record.firstDate = record.firstDate.AddDays(-1);
        }

        Assert.Equal([.. Enumerable.Range(5, 26), 1, 2], seen);
        // The variable was taken before the loop, so the new round has to fill the same list after
        // emptying it: 2 records for days 1 and 2. The list of the first week keeps its 5.
        Assert.Equal((2, 5), (days.Count, week.Count));
    }

    /// <summary>The days of the month on which the player came, on the one computer and on the other, and the day of the calendar that comes next.</summary>
    [Theory]
    [InlineData("1 2 3 4 5 6", "1 2 10", 7)]
    [InlineData("3", "1 2 3", 4)]
    [InlineData("1-30", "1-30 31", 2)]
    public void After_days_on_two_computers_the_calendar_goes_on_where_it_is_further(string one, string other, int next)
    {
        using var game = TestGame.Start();
        game.EnterMenu();
        // Both orders are tried, because the result may not depend on which computer's save comes
        // first.
        foreach (var copies in ((string, string)[])[(one, other), (other, one)])
        {
            // Six records go before three although the three reach a later date, so day 7 is next.
            // A single record of a second round goes before a full first round of 30, so day 2 is
            // next.
            SLS.Data.Stats.VipCalendarTrakerList = CalendarTraker.Further(Played(copies.Item1), Played(copies.Item2));
            // A present of today from the computer that was behind: here it goes on tomorrow, and nothing is skipped.
            var today = new CalendarTraker(0).ReceiptOf("vip_calendar_free");
            SLS.Data.Journal.Receipts[today] = new WalletEntry();
            // With today's receipt in the journal no record may be added, so the count stays one
            // below the next day. Once the receipt is removed, the same call adds that day.
            VipCalendarHandler.EnsureTodayEntry();
            Assert.Equal(next - 1, SLS.Data.Stats.VipCalendarTrakerList.Count);
            SLS.Data.Journal.Receipts.Remove(today);
            VipCalendarHandler.EnsureTodayEntry();
            Assert.Equal(next, SLS.Data.Stats.VipCalendarTrakerList[^1].calendarBonusConfig!.dayN);
        }

        // Turns a text such as "1 2 10" into the records of a player who came on those days.
        // Numbers must be separated by single spaces, and "1-30" is the one range it understands.
        static List<CalendarTraker> Played(string days)
        {
            var round = new List<CalendarTraker>();
            foreach (var date in days.Split(' ').SelectMany(part => part == "1-30" ? Enumerable.Range(1, 30) : [int.Parse(part)]))
            {
                // A full round is emptied before the next record is added, so "1-30 31" ends as
                // one record, the first of a new round.
                if (round.Count == 30) round.Clear();
                round.Add(new CalendarTraker(round.Count) { firstDate = new DateTime(2026, 1, 1).AddDays(date - 1) });
            }

            return round;
        }
    }

    /// <summary>Today is this day of the calendar. All presents before it were taken.</summary>
    private static void Begin(List<CalendarTraker> days, int day)
    {
        days.Clear();
        // Today's record is left unclaimed. Of the earlier ones each has its free present, but
        // those at positions 0, 3, 6 and so on lack the subscriber's: for day 8 the positions 1,
        // 2, 4 and 5 have both.
        for (var i = 0; i < day; i++) days.Add(new CalendarTraker(i) { hasReceivedDailyBonus = i < day - 1, hasReceivedVipBonus = i < day - 1 && i % 3 > 0 });
        // The last record is dated today and the others run back without a gap. For day 8 the
        // shifts go from -7 to 0.
        for (var i = 0; i < day; i++) days[i].firstDate = days[i].firstDate.AddDays(i + 1 - day);
    }
}
