/*
 * SetData works out once where the day stands in the current week and, for a coming day, when it
 * begins; OnUpdate then shows the time left until that moment and hides the timer. Until SetData
 * is called, OnUpdate does nothing.
 */
using System.Globalization;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A day in the older menu's week of gifts: behind the player, today, or still to come. It gives nothing itself.</summary>
public sealed class CalendarGiftsPanel : Component
{
    public static IReadOnlyList<DailyGift> gifts { get; } = [new(1, 5), new(2, 10), new(3, 15), new(4, 20), new(5, 30), new(6, 35), new(7, 100)];

    public required Label dayNumberTMP { get; init; }
    public required Label giftValueTMP { get; init; }
    public required Label timerTMP { get; init; }
    public required Picture recievedGiftImage { get; init; }

    private DateTime? _begins;

    public void SetData(CalendarGiftsConfig config, DailyGift dg)
    {
        var now = Clock.LocalNow;
        // Full days since registration, wrapped to the week: after 9 days this is 2, so days 1 and
        // 2 are marked as received and day 3 is today.
        var daysBehind = (now - config.registerTime).Days % gifts.Count;
        var day = dg.dayN.ToString(CultureInfo.InvariantCulture);
        recievedGiftImage.Owner.Active = daysBehind >= dg.dayN;
        dayNumberTMP.Text = $"{day} Day!";
        giftValueTMP.Text = dg.giftValue.ToString(CultureInfo.InvariantCulture);

        // With 2 days behind, day 4 waits 4 - 3 = 1 day and begins at the next midnight; today and
        // earlier days give 0 or less and get no timer.
        var daysToWait = dg.dayN - (daysBehind + 1);
        _begins = daysToWait > 0 ? now.Date.AddDays(daysToWait) : null;
        timerTMP.Owner.Active = _begins is not null;
    }

    protected override void OnUpdate()
    {
        if (_begins is not { } begins) return;
        if (begins > Clock.LocalNow)
        {
            timerTMP.Text = (begins - Clock.LocalNow).FormatedDateTime(":");
            return;
        }

        timerTMP.Owner.Active = false;
        _begins = null;
    }
}
