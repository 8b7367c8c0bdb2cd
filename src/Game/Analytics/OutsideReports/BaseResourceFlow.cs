namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>What the player earned and spent in the chapter being read.</summary>
public sealed class BaseResourceFlow
{
    public int earnedHearts;
    public int earnedTickets;
    public int spentHearts;
    public int spentTickets;
    public int premiumChoicesTotal;
    public int premiumChoicesMade;
}
