namespace Velmora.Game.Offers.Calendars;

/// <summary>The calendar whose days hold presents for subscribers, and smaller ones for everybody.</summary>
public static partial class VipCalendarHandler
{
    /// <summary>The server gives presents at present.</summary>
    public static bool IsFeatureEnabled() => false;

    /// <summary>Today's present still waits.</summary>
    public static bool HasUnclaimedToday() => false;

    /// <summary>Shows the calendar when the player hasn't seen it today.</summary>
    public static void CheckAndShow()
    {
    }

    /// <summary>Shows the calendar because the player asked for it.</summary>
    public static void ShowManually()
    {
    }
}
