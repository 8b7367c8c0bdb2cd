namespace Velmora.Game.Offers.Calendars;

/// <summary>The calendars' part of the server configuration.</summary>
public sealed class CalendarJsonData
{
    public bool ToEnableCalendar;

    /// <summary>Number of the last day.</summary>
    public int MaxLimitDaysToShowCalendar;

    /// <summary>By what the day's hearts are multiplied for those who watch an advert.</summary>
    public float RewardVideoHeartsMultiplication;

    /// <summary>The rewards in the order of the days.</summary>
    public List<CalendarBonusConfig>? CalendarBonusConfigList;

    /// <summary>The subscribers' calendar takes the place of the ordinary one.</summary>
    public bool VipCalendarEnabled;
}
