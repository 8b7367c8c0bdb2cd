namespace Velmora.Game.Offers;

/// <summary>One day that the player came back.</summary>
public sealed class CalendarTraker
{
    public int readChapterCount;

    /// <summary>The reward as it was on that day.</summary>
    public CalendarBonusConfig? calendarBonusConfig;

    public DateTime firstDate;
    public DateTime lastDate;
    public bool hasReceivedDailyBonus;
    public bool hasReceivedVipBonus;
}
