using System.Collections;

namespace Velmora.Game.Offers.Calendars;

/// <summary>
/// A present for each of the first days on which the player opens the game. A day whose present was left behind is over when the
/// next one has begun.
/// </summary>
public sealed class CalendarHandler : CalendarPage
{
    private const int DaysShown = 7;
    private const float LongestStay = 20;
    private const float LastRespite = 2;

    private readonly List<CalendarDayCell> _cells = [];
    private Routine? _emergencyCloseRoutine;

    /// <summary>More hearts for watching a film. Not offered at present.</summary>
    public required OnClickButtonAnimation adRewardButton { get; init; }

    public required Label adRewardText { get; init; }
    public required SceneObject[] daysRaws { get; init; }

    private static List<CalendarTraker>? Records => SLS.Data?.Stats.CalendarTrakerList;

    /// <summary>Shows the calendar when a present is due.</summary>
    public static void CheckAndInitializeBonusCalendar()
    {
        var needsEntry = NeedAddNewEntry(out var toEnableCalendar);
        if (!toEnableCalendar) return;
        if (needsEntry) AddNewEntryDailyBonus();
        WaitDisplay.Hide();
        if (CreateCalendar() is { } page) page.StartRoutine(page.InitAndShow());
    }

    /// <summary>Whether a new day has begun, and whether it or the present one is to be shown.</summary>
    public static bool NeedAddNewEntry(out bool toEnableCalendar) =>
        NeedAddNewEntry(Calendar, Records?.LastOrDefault(), GlobalTime.CurrentLocalDateTime.Date, out toEnableCalendar);

    internal static bool NeedAddNewEntry(CalendarJsonData? calendar, CalendarTraker? last, DateTime today, out bool toEnableCalendar)
    {
        toEnableCalendar = false;
        if (calendar?.CalendarBonusConfigList is not { Count: > 0 }) return false;

        var day = last is null ? default : SavedDay.Read(last.firstDate, today);
        var waits = last is { hasReceivedDailyBonus: false } && day == today;
        var isOver = last is { hasReceivedDailyBonus: true } && DayOf(last) >= calendar.MaxLimitDaysToShowCalendar;
        toEnableCalendar = calendar.ToEnableCalendar && (day < today || waits) && !isOver;
        return day < today;
    }

    /// <summary>Begins the next day, unless the last one has been reached: its present waits until it is taken.</summary>
    public static void AddNewEntryDailyBonus()
    {
        if (Records is not { } records || Calendar is not { CalendarBonusConfigList.Count: > 0 } calendar) return;
        var next = records.Count > 0 ? DayOf(records[^1]) : 0;
        if (records.Count > 0 && next >= calendar.MaxLimitDaysToShowCalendar) return;
        records.Add(new CalendarTraker(next));
        SLS.Save();
    }

    public static CalendarHandler? CreateCalendar() => PrefabFactory.CreateBaseUnit(UIUnitsNames.Calendar, PrefabFactory.parentPopUp) as CalendarHandler;

    /// <param name="data">Not needed.</param>
    public override Page SetValues(object? data)
    {
        if (Calendar is not { CalendarBonusConfigList: { Count: > 0 } days } calendar)
        {
            Log.Error("[CalendarHandler.SetValues] Calendar data is missing! Cannot display calendar.");
            return this;
        }

        close.Clicked.Clear();
        close.Clicked.Add(OnCloseButtonClick);
        claimButton.OnEndAnimation.Clear();
        claimButton.OnEndAnimation.Add(() => OnEndAnimation(1));
        adRewardButton.Owner.Active = false;
        adRewardButton.OnEndAnimation.Clear();
        adRewardButton.OnEndAnimation.Add(ShowAdReward);
        adRewardText.Text = FormattableString.Invariant($"×{calendar.RewardVideoHeartsMultiplication}");

        var week = ThisWeek(Records ?? []);
        for (var i = 0; i < Math.Min(DaysShown, days.Count); i++)
        {
            var cell = i + 1 == days.Count ? CalendarDayTemplate.Build(CalendarDayTemplate.LastDay) : CalendarDayTemplate.Build();
            daysRaws[i / 2].Add(cell.Owner);
            cell.Show(Localiz.G("DayCalendar").Replace("{0}", FormattableString.Invariant($"{days[i].dayN}")), days[i].heartValue, days[i].ticketValue);
            cell.Mark(isTaken: i < week.Count && week[i].hasReceivedDailyBonus, isToday: i == week.Count - 1, isOver: i < week.Count - 1);
            _cells.Add(cell);
        }

        foreach (var row in daysRaws) row.Active = row.Children.Count > 0;
        _emergencyCloseRoutine = StartRoutine(EmergencyCloseAfterTimeout(LongestStay));
        return this;
    }

    /// <summary>Takes today's present and leaves.</summary>
    public void OnEndAnimation(float multiplication)
    {
        CancelEmergencyClose();
        claimButton.btn.Interactable = false;
        AddDailyBonus(multiplication);
        var today = ThisWeek(Records ?? []).Count - 1;
        if (today >= 0 && today < _cells.Count) _cells[today].Stamp();
        SoundC.Play(GameSoundE.M_CalendarGetReward);
        After(Farewell, Hide);
    }

    /// <summary>Pays the newest day's present, once.</summary>
    public static void AddDailyBonus(float multiplication)
    {
        if (Records?.LastOrDefault() is not { hasReceivedDailyBonus: false } today) return;
        var reward = today.calendarBonusConfig;
        if (reward is null) Log.Error("[CalendarHandler.AddDailyBonus] The day has no reward.");
        StoreHandler.UseCurrencies(
            new Reward((int)MathF.Round((reward?.heartValue ?? 0) * multiplication), reward?.ticketValue ?? 0),
            "daily_calendar",
            taken: () => today.hasReceivedDailyBonus = true,
            receipt: today.ReceiptOf("daily_calendar"));
    }

    /// <summary>Leaves the present for later in the day.</summary>
    public void OnCloseButtonClick()
    {
        CancelEmergencyClose();
        Hide();
    }

    public void ShowAdReward()
    {
        CancelEmergencyClose();
        AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.Calendar, OnEndRewardVideo);
    }

    public void OnEndRewardVideo(bool state)
    {
        if (state) OnEndAnimation(Calendar?.RewardVideoHeartsMultiplication ?? 1);
    }

    /// <summary>The records that the cells stand for: those since the last full week.</summary>
    internal static List<CalendarTraker> ThisWeek(List<CalendarTraker> records) =>
        records.Count == 0 ? [] : records[^((records.Count - 1) % DaysShown + 1)..];

    private static int DayOf(CalendarTraker record) => record.calendarBonusConfig?.dayN ?? 0;

    /// <summary>Greetings wait behind the calendar, so it doesn't stay for ever. Whoever was away finds the present again another time.</summary>
    private IEnumerator EmergencyCloseAfterTimeout(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Log.Warning($"[CalendarHandler] Nobody has closed the calendar for {seconds} s.");
        WaitDisplay.Hide();
        Hide();
        Greetings.Add(Greeting.Present, CheckAndInitializeBonusCalendar);
        yield return Wait.Seconds(LastRespite);
        Owner.Destroy();
    }

    private void CancelEmergencyClose() => StopRoutine(_emergencyCloseRoutine);
}
