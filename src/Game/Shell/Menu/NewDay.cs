using System.Collections;
using Velmora.Game.Story.Ending;

namespace Velmora.Game.Shell.Menu;

/// <summary>What a day brings, its present and its free chapter, comes also to a game that was left open over night.</summary>
public static class NewDay
{
    private const float Interval = 20;
    private const float LongestStayOfCalendar = 30;

    /// <summary>The day that has been greeted; null until the game has.</summary>
    private static DateTime? _day;

    private static Routine? _watch;

    private static DateTime Today => GlobalTime.CurrentLocalDateTime.Date;

    /// <summary>
    /// Whoever goes on from here may have a free chapter. One that is being read stays what it was when it was begun, and a window of the
    /// menu keeps what it offers.
    /// </summary>
    private static bool IsBetweenChapters => Overlays.IsMenuFree || Overlays.Top?.Get<EndChapterHandler>() is not null;

    /// <summary>Greets the day on which the game was started or begun anew, and then each that begins while it is open.</summary>
    public static void Begin()
    {
        Greet();
        _watch ??= CoroutineRunner.StartRoutine(Watch());
    }

    /// <summary>The player comes to the menu.</summary>
    public static void Look()
    {
        if (_day is null) return;
        if (_day != Today) Greet();
        else if (!FreeStoryDailyHandler.IsUpToDate) FreeStoryDailyHandler.CheckAndShow();
    }

    private static void Greet()
    {
        _day = Today;
        Greetings.Add(Greeting.Present, Calendar());
        Guard.Run("[NewDay] free story", FreeStoryDailyHandler.CheckAndShow);
        foreach (var widget in HomeWidget.All) widget.ShowOrUpdate();
    }

    /// <summary>Whoever finds the menu open in the morning comes to it again.</summary>
    private static IEnumerator Watch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Interval);
            if (Overlays.IsMenuFree && _day != Today) Greetings.BeginVisit();
            // The servers may have another midnight.
            else if (IsBetweenChapters && FreeStoryDailyHandler.CachedToday is { IsOver: true }) FreeStoryDailyHandler.CheckAndShow();
        }
    }

    private static IEnumerator Calendar()
    {
        var isForSubscribers = VipCalendarHandler.IsFeatureEnabled();
        Guard.Run("[NewDay] calendar", isForSubscribers ? VipCalendarHandler.CheckAndShow : CalendarHandler.CheckAndInitializeBonusCalendar);
        yield return MainMenuPopupOrchestrator.WaitForPopupClosed(isForSubscribers ? "VipCalendar" : "Calendar", LongestStayOfCalendar);
    }
}
