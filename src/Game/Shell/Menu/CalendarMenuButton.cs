namespace Velmora.Game.Shell.Menu;

/// <summary>The round button on the home screen that opens the calendar of presents.</summary>
public static class CalendarMenuButton
{
    public static RoundMenuButton Widget { get; } = new(nameof(CalendarMenuButton))
    {
        Color = new(0.58f, 0.38f, 0.86f),
        Icon = "icon_daily",
        CaptionKey = "CalendarBtnLabel",
        Screen = "calendar",
        Open = VipCalendarHandler.ShowManually,
        IsOffered = VipCalendarHandler.IsFeatureEnabled,
        Waiting = () => VipCalendarHandler.HasUnclaimedToday() ? 1 : 0,
        HidesNumber = true,
        Pulses = true,
    };
}
