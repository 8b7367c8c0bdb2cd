namespace Velmora.Game.Offers;

/// <summary>The calendar of daily presents.</summary>
public static partial class CalendarHandler
{
    /// <summary>Shows the calendar when a present is due.</summary>
    public static void CheckAndInitializeBonusCalendar()
    {
    }
}
