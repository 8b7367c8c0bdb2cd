using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Calendars;

/// <summary>
/// The calendar that goes round and round. Each day holds a present for everybody and one for subscribers, which is lost when the
/// day passes without a subscription.
/// </summary>
public sealed class VipCalendarHandler : CalendarPage
{
    private const string FreePresent = "vip_calendar_free";
    private const float RowHeight = 156;

    /// <summary>Where today's row stands in the list, from its top.</summary>
    private const float TodayFromTop = 0.4f;

    private static readonly Color Gold = Color.Hex("#ffd24a");

    private SceneObject? _currentDayRow;
    private CalendarDayCell? _free;
    private CalendarDayCell? _vip;

    /// <summary>The column of days.</summary>
    public required SceneObject freeRowContent { get; init; }

    public required ScrollView scroll { get; init; }
    public required Label claimText { get; init; }
    public required OnClickButtonAnimation unlockVipButton { get; init; }

    /// <summary>The days of this round. Whoever comes from the calendar of the first week goes on at their day.</summary>
    private static List<CalendarTraker>? Records
    {
        get
        {
            if (SLS.Data?.Stats is not { VipCalendarTrakerList: var days } stats) return null;
            if (days.Count == 0) days.AddRange(stats.CalendarTrakerList.Select(day => day.Copy()));
            return days;
        }
    }

    private static bool IsVip => ShopInfo.GetVIPSubscriptionState();

    private static DateTime Today => GlobalTime.CurrentLocalDateTime.Date;

    /// <summary>Whoever has had a present today on another computer, which was behind, goes on here tomorrow.</summary>
    private static bool IsNewDay => Records?.LastOrDefault() is not { } last
        || (SavedDay.Read(last.firstDate, Today) < Today && !SLS.Instance!.HasReceipt(new CalendarTraker { firstDate = Today }.ReceiptOf(FreePresent)));

    private static bool IsSomethingLeft => Records is [.., var today] && (!today.hasReceivedDailyBonus || (IsVip && !today.hasReceivedVipBonus));

    /// <summary>The server gives presents at present.</summary>
    public static bool IsFeatureEnabled() => Calendar is { VipCalendarEnabled: true, CalendarBonusConfigList.Count: > 0 };

    /// <summary>A present of today still waits, perhaps one for whoever has subscribed after taking the first.</summary>
    public static bool HasUnclaimedToday() => IsFeatureEnabled() && (IsNewDay || IsSomethingLeft);

    /// <summary>Days until the calendar begins again.</summary>
    public static int MaxDays()
    {
        var days = Calendar?.CalendarBonusConfigList?.Count ?? 0;
        return Calendar is { MaxLimitDaysToShowCalendar: > 0 and var limit } ? Math.Min(limit, days) : days;
    }

    /// <summary>Shows the calendar when the player hasn't seen it today.</summary>
    public static void CheckAndShow()
    {
        if (IsFeatureEnabled() && IsNewDay) ShowInternal();
    }

    /// <summary>Shows the calendar because the player asked for it.</summary>
    public static void ShowManually()
    {
        if (IsFeatureEnabled()) ShowInternal();
    }

    /// <summary>Begins a new day, and after the last one a new round.</summary>
    public static void EnsureTodayEntry()
    {
        if (!IsNewDay || Records is not { } records) return;
        var next = records.LastOrDefault()?.calendarBonusConfig?.dayN ?? 0;
        if (next >= MaxDays())
        {
            records.Clear();
            next = 0;
        }

        records.Add(new CalendarTraker(next));
        SLS.Save();
    }

    /// <param name="data">Not needed.</param>
    public override Page SetValues(object? data)
    {
        close.Clicked.Add(Hide);
        claimButton.OnEndAnimation.Add(OnClaim);
        unlockVipButton.OnEndAnimation.Add(OpenStoreVip);
        ShowState();
        Owner.Add(new Listener(StoreHandler.Changed, ShowState));
        return this;
    }

    private void ShowState()
    {
        claimText.Text = Localiz.G(IsSomethingLeft ? "CalendarClaim" : "VipCalTomorrow");
        unlockVipButton.Owner.Active = VipOfferModal.IsEnabled();
        BuildLanes();
    }

    /// <summary>Pays what today holds for this player, each part once, and leaves.</summary>
    public void OnClaim()
    {
        claimButton.btn.Interactable = false;
        var isSomethingLeft = IsSomethingLeft;
        if (Records?.LastOrDefault() is { calendarBonusConfig: { } reward } today)
        {
            if (!today.hasReceivedDailyBonus)
                Pay(_free, new Reward(reward.heartValue, reward.ticketValue), FreePresent, today, () => today.hasReceivedDailyBonus = true);
            if (IsVip && !today.hasReceivedVipBonus)
                Pay(_vip, new Reward(reward.vipHeartValue, reward.vipTicketValue), "vip_calendar_vip", today, () => today.hasReceivedVipBonus = true);
        }

        CalendarMenuButton.Widget.RefreshBadge();
        if (isSomethingLeft) After(Farewell, Hide);
        else Hide();
    }

    private static void Pay(CalendarDayCell? day, Reward reward, string source, CalendarTraker today, Action taken)
    {
        StoreHandler.UseCurrencies(reward, source, taken, today.ReceiptOf(source));
        SoundC.Play(GameSoundE.M_CalendarGetReward);
        day?.Stamp();
    }

    private static void ShowInternal()
    {
        EnsureTodayEntry();
        WaitDisplay.Hide();
        if (PrefabFactory.CreateBaseUnit(UIUnitsNames.VipCalendar, PrefabFactory.parentPopUp) is VipCalendarHandler page) page.StartRoutine(page.Appear());
    }

    private IEnumerator Appear()
    {
        yield return InitAndShow();
        yield return ScrollToCurrentDayNextFrame();
    }

    private void OpenStoreVip()
    {
        Hide();
        Guard.Run("[VipCalendar] open VIP offer failed", () => VipOfferModal.Show("calendar"));
    }

    private void BuildLanes()
    {
        freeRowContent.DestroyChildren();
        if (Calendar?.CalendarBonusConfigList is not { } days || Records is not { } records) return;
        for (var i = 0; i < MaxDays(); i++)
        {
            var (day, record, isToday) = (days[i], i < records.Count ? records[i] : null, i == records.Count - 1);
            var free = CalendarDayTemplate.Build();
            free.Show(Localiz.G("DayCalendar").Replace("{0}", FormattableString.Invariant($"{day.dayN}")), day.heartValue, day.ticketValue);
            free.Mark(record is { hasReceivedDailyBonus: true }, isToday, isOver: i < records.Count - 1);

            var vip = CalendarDayTemplate.Build(CalendarDayTemplate.VipDay);
            vip.Show(IsVip ? "VIP" : Localiz.G("VipCalBySubscription"), day.vipHeartValue, day.vipTicketValue);
            vip.Mark(record is { hasReceivedVipBonus: true }, isToday, isOver: i < records.Count - 1);
            vip.DayNText.Color = vip.HeartsValueText.Color = vip.TicketsValueText.Color = Gold;
            if (!IsVip && record is not { hasReceivedVipBonus: true }) vip.Owner.Add(VipCalendarTemplate.Lock());

            var row = new SceneObject("DayRow")
            {
                new LayoutElement { PreferredHeight = RowHeight },
                new Row { Spacing = Spacing.Normal, ExpandWidth = true, ExpandHeight = true },
                free.Owner,
                vip.Owner,
            };
            freeRowContent.Add(row);
            if (isToday) (_currentDayRow, _free, _vip) = (row, free, vip);
        }

        freeRowContent.Add(VipCalendarTemplate.LoopNote());
    }

    private IEnumerator ScrollToCurrentDayNextFrame()
    {
        yield return null;
        yield return null;
        var (content, view) = (freeRowContent.Rect, scroll.Rect.Height);
        var hidden = content.Height - view;
        if (_currentDayRow is not { } row || hidden <= 1)
        {
            scroll.Position = scroll.Position with { Y = 1 };
            yield break;
        }

        var fromTop = freeRowContent.Children.TakeWhile(child => child != row).Sum(child => child.Rect.Height + Spacing.Normal) + row.Rect.Height / 2;
        scroll.Position = scroll.Position with { Y = 1 - Math.Clamp(fromTop - TodayFromTop * view, 0, hidden) / hidden };
    }
}
