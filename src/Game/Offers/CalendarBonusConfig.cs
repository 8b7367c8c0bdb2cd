namespace Velmora.Game.Offers;

/// <summary>The reward of one calendar day.</summary>
public sealed class CalendarBonusConfig
{
    public int dayN;
    public int heartValue;
    public int ticketValue;
    public int vipHeartValue;
    public int vipTicketValue;
}
