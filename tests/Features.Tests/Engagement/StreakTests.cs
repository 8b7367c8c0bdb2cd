/*
 * Plays calendars of reading days against a FreeStory and checks the streak and the freezes it
 * reports. One theory walks through Count, On and Excused day by day, one merges the days of a
 * second computer through Learn, and two facts start from stored days that lie a year ahead. The
 * tests hand in each day themselves, counted from First, so no real clock matters.
 */
using Velmora.Backend.Services.FreeStories;

namespace Velmora.Features.Tests.Engagement;

/// <summary>Days in a row, as the server counts them.</summary>
public sealed class StreakTests
{
    private static readonly DateTime First = new(2026, 12, 20);

    /// <summary>r = read, l = read but reported only on the next day, b = begun and left, o = nothing on offer, - = away.</summary>
    [Theory]
    [InlineData("rrr", 3, 0)]
    [InlineData("rr-", 2, 0)]
    [InlineData("rr-r", 1, 0)]
    [InlineData("rrrrr-r", 6, 0)]
    [InlineData("rrrrr--r", 1, 1)]
    [InlineData("rlr", 3, 0)]
    [InlineData("rllr", 4, 0)]
    [InlineData("rbr", 2, 0)]
    [InlineData("roor", 2, 0)]
    [InlineData("rrrrrrrrrr--r", 11, 0)]
    public void Missed_days_take_freezes_and_then_the_streak(string days, int streak, int freezes)
    {
        var story = new FreeStory();
        var (today, late) = (First, false);
        foreach (var day in days)
        {
            // Whoever looks into the menu first changes nothing.
            _ = story.On(today, today);
            // A late report names yesterday as the day read and today as the day of telling. It
            // has to come before today's own reading: in "rlr" the third day counts day two, then
            // day three, and reaches 3.
            if (late) story.Count(today.AddDays(-1), today);
            late = day == 'l';
            if (day == 'r') story.Count(today, today);
            // An excused day neither adds to the streak nor breaks it, so "rbr" ends at 2.
            if (day is 'b' or 'o') story.Excused.Add(FreeStory.Write(today));
            today = today.AddDays(1);
        }

        // The loop has stepped one day too far. In "rr-" the last day is then the one without
        // reading, and the streak still shows 2 because that day isn't over.
        today = today.AddDays(-1);
        Assert.Equal((streak, freezes), (story.On(today, today).Days, story.On(today, today).Freezes));
    }

    /// <summary>Days read on this computer, and then what its servers learn of another one.</summary>
    [Theory]
    [InlineData("rr...", "..r..", 3)]
    [InlineData("...rr", "rrr..", 5)]
    [InlineData("r.r..", ".r.r.", 4)]
    [InlineData("rrr..", "rrr..", 3)]
    [InlineData("....r", "rr...", 1)]
    [InlineData(".....", "..rrr", 3)]
    public void Days_read_on_another_computer_belong_to_the_streak(string here, string elsewhere, int streak)
    {
        var (story, today) = (new FreeStory(), First.AddDays(here.Length - 1));
        foreach (var day in Read(here)) story.Count(day, day);
        for (var times = 0; times < 2; times++)
        {
            // Learn returns whether it changed anything: the second pass with the same days gives
            // false, and so do days that don't join on, as in "....r" with "rr...".
            Assert.Equal(times == 0 && here != elsewhere && streak > 1, story.Learn(Read(here).Concat(Read(elsewhere)).ToHashSet(), today));
            Assert.Equal(streak, story.Current);
        }

        static IEnumerable<DateTime> Read(string days) => Enumerable.Range(0, days.Length).Where(day => days[day] == 'r').Select(day => First.AddDays(day));
    }

    [Fact]
    public void A_day_of_a_clock_that_was_ahead_is_yesterday()
    {
        var story = new FreeStory { Current = 4, LastDay = "2027-12-20", GrantDay = "2027-12-20" };
        Assert.False(story.HasCounted(First, First));
        // The day from the future is taken for yesterday, so this reading makes 4 into 5.
        story.Count(First, First);
        Assert.Equal(5, story.On(First.AddDays(1), First.AddDays(1)).Days);
    }

    [Fact]
    public void What_was_begun_and_read_while_a_clock_was_ahead_grows_old_nevertheless()
    {
        var story = new FreeStory { Current = 4, LastDay = "2027-12-20", GrantDay = "2027-12-21", Excused = ["2027-12-21"] };
        for (var day = 0; day < 3; day++)
        {
            var today = First.AddDays(day);
            story.BringBack(today);
            // The day is in the tuple only so that a failure names it. Brought back, the begun
            // story holds for the first day; on the next the streak is 0.
            Assert.Equal((day, day == 0, day == 0 ? 4 : 0), (day, story.IsTaken(today), story.On(today, today).Days));
        }
    }
}
