namespace Velmora.Game.Engagement.Slots;

/// <summary>What one combination pays.</summary>
/// <param name="combination">The symbols of the three reels, from left to right.</param>
public sealed record SlotTableData(SlotSymbol[] combination, int TicketX1, int HeartX1, int TicketX5, int HeartX5)
{
    public SlotWin Pay(SpeenButton button) => button == SpeenButton.SpeenX5 ? new(HeartX5, TicketX5) : new(HeartX1, TicketX1);
}
