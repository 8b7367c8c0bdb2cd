namespace Velmora.Game.Offers.Calendars;

/// <summary>The reward of one calendar day.</summary>
public sealed record CalendarBonusConfig
{
    /// <summary>Counted from 1; also the position of the next day's reward in the list.</summary>
    public int dayN;

    public int heartValue;
    public int ticketValue;
    public int vipHeartValue;
    public int vipTicketValue;
}
