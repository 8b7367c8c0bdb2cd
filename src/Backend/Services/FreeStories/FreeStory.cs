using System.Globalization;
using Velmora.Engine;

namespace Velmora.Backend.Services.FreeStories;

/// <summary>A player's free chapters, and the days in a row that they make. Days are written as "2026-05-31".</summary>
internal sealed class FreeStory
{
    /// <summary>With each so many chapters comes a freeze, which makes up for a missed day.</summary>
    private const int ChaptersForFreeze = 5;

    private const int MostFreezes = 2;

    /// <summary>After a window that led to no story.</summary>
    private const int DaysOfPeace = 10;

    private const string DayFormat = "yyyy-MM-dd";

    public long Answers { get; set; }

    /// <summary>When the player was here first.</summary>
    public string FirstDay { get; set; } = "";

    /// <summary>When a window was last to offer the day's chapter.</summary>
    public string OfferedDay { get; set; } = "";

    /// <summary>When the player has last taken a chapter; empty after it was given back.</summary>
    public string GrantDay { get; set; } = "";

    public long GrantId { get; set; }
    public string Uuid { get; set; } = "";

    /// <summary>On which day <see cref="Chapter"/> of <see cref="Book"/> is free, as the player was told.</summary>
    public string ShownDay { get; set; } = "";

    public string Book { get; set; } = "";

    public int Chapter { get; set; }

    /// <summary>The last day that counted.</summary>
    public string LastDay { get; set; } = "";

    public int Current { get; set; }
    public int Longest { get; set; }
    public int Total { get; set; }
    public int Freezes { get; set; }

    /// <summary>
    /// The streak's first day as a number, like 20260531; a small number in what older versions have left. By it the game knows which rewards of
    /// a streak the player has had, also from the servers of another computer.
    /// </summary>
    public int Run { get; set; } = 1;

    /// <summary>Days on which there was nothing to read, or on which the chapter was begun: they aren't missed.</summary>
    public HashSet<string> Excused { get; set; } = [];

    /// <summary>How many missed days the player's game has heard of.</summary>
    public int Told { get; set; }

    public HashSet<int> Claimed { get; init; } = [];
    public List<OwedReward> Owed { get; init; } = [];
    public HashSet<string> Done { get; init; } = [];

    public static string Write(DateTime day) => day.ToString(DayFormat, CultureInfo.InvariantCulture);

    /// <summary>The zero time for what is no day.</summary>
    public static DateTime Read(string? day) => DateTime.TryParseExact(day, DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var read) ? read : default;

    /// <summary>The same for a day that may have been written down while a clock was ahead.</summary>
    public static DateTime Read(string? day, DateTime today) => SavedDay.Read(Read(day), today);

    /// <summary>What a clock has dated far ahead was yesterday, and from now on grows old like any other day.</summary>
    public void BringBack(DateTime today)
    {
        (LastDay, GrantDay, OfferedDay, FirstDay) = (Known(LastDay), Known(GrantDay), Known(OfferedDay), Known(FirstDay));
        Excused = [.. Excused.Select(Known)];

        string Known(string day) => day.Length == 0 ? "" : Write(Read(day, today));
    }

    /// <summary>A chapter has counted for this day or a later one.</summary>
    public bool HasCounted(DateTime day, DateTime today) => Read(LastDay, today) >= day;

    /// <summary>The chapter was taken today, or yesterday and is still being read.</summary>
    public bool IsTaken(DateTime today) => Read(GrantDay, today) >= today.AddDays(Done.Contains(Uuid) ? 0 : -1);

    /// <summary>The player hasn't been here since the day on which they began the chapter, and finds it again.</summary>
    public bool IsWaiting() => string.CompareOrdinal(GrantDay, ShownDay) >= 0 && !Done.Contains(Uuid);

    /// <summary>The player has lately let a day's story go by, and finds the next ones without being asked.</summary>
    public bool WasPassedOver(DateTime today)
    {
        var offered = Read(OfferedDay, today);
        return offered < today && Read(GrantDay, today) < offered && (today - offered).Days < DaysOfPeace;
    }

    /// <summary>
    /// How the streak stands on a day. Missed days take freezes or end it, but nothing is settled before the next chapter counts: the
    /// report of an earlier one may still be on its way.
    /// </summary>
    public Streak On(DateTime day, DateTime today)
    {
        if (Current == 0) return new(0, Freezes, 0);
        var last = Read(LastDay, today);
        var missed = Math.Max(0, (day - last).Days - 1 - Excused.Select(excused => Read(excused, today)).Count(excused => excused > last && excused < day));
        return missed <= Freezes ? new(Current, Freezes - missed, missed) : new(0, Freezes, missed);
    }

    /// <summary>A chapter was finished on a day after the last one that counted.</summary>
    public void Count(DateTime day, DateTime today)
    {
        var streak = On(day, today);
        if (streak.Days == 0)
        {
            Run = NumberOf(day);
            Claimed.Clear();
        }

        (Current, Freezes, LastDay, Told) = (streak.Days + 1, streak.Freezes, Write(day), 0);
        Longest = Math.Max(Longest, Current);
        if (++Total % ChaptersForFreeze == 0) Freezes = Math.Min(MostFreezes, Freezes + 1);
        Excused.RemoveWhere(excused => string.CompareOrdinal(excused, LastDay) <= 0);
    }

    /// <summary>
    /// Takes the days on which the player has finished chapters, as another computer's servers may have counted some. Tells whether the streak
    /// is longer by that.
    /// </summary>
    public bool Learn(IReadOnlySet<DateTime> days, DateTime today)
    {
        var known = (LastDay, Current);
        foreach (var day in days.Where(day => day <= today && !HasCounted(day, today)).Order()) Count(day, today);
        while (DateTime.TryParseExact($"{Run}", "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var first) && days.Contains(first.AddDays(-1)))
            (Run, Current) = (NumberOf(first.AddDays(-1)), Current + 1);
        return known != (LastDay, Current);
    }

    private static int NumberOf(DateTime day) => day.Year * 10000 + day.Month * 100 + day.Day;
}

/// <param name="Missed">Days without a chapter before it.</param>
internal sealed record Streak(int Days, int Freezes, int Missed);

/// <summary>A reward until the game says that it has arrived.</summary>
internal sealed class OwedReward
{
    public int Tier { get; set; }
    public int Hearts { get; set; }
    public string Uuid { get; set; } = "";
}
