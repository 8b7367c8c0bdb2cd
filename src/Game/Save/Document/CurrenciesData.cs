/*
 * Holds hearts and tickets, which Balances reads and sets with the puzzle section's balances.
 */
namespace Velmora.Game.Save.Document;

public sealed class CurrenciesData
{
    public int Hearts;
    public int Tickets;
    public DateTime LastStartedTicketRecoveryTime;
    public int AmountRestoredTickets = int.MaxValue;
}
