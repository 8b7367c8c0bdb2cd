namespace Velmora.Game.Save;

/// <summary>The balances at one moment.</summary>
public sealed class SafeCurrenciesData
{
    public int Tickets;
    public int Hearts;
}
