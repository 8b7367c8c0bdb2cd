namespace Velmora.Game.Content;

/// <summary>Prices, rewards and switches of the server configuration.</summary>
public sealed class ValuesBox
{
    /// <summary>More hearts or tickets than this are cut when the save loads; 0 = no limit.</summary>
    public int maxLimitCurrency;

    public int startAmounTickets;
    public int startAmountHearts;

    /// <summary>Subscribers don't pay for premium choices on this day; 0 = Sunday, below 0 = never.</summary>
    public int vipFreeChoiceWeekday = -1;

    public JoinUsInSocial JoinUsInSocial = new();
}
