namespace Velmora.Game.Engagement.Slots;

/// <summary>Prices, and the chances of three equal symbols: each up to how many of a hundred games.</summary>
public sealed record RangeValues(int JokerWins, int TicketsWins, int HeartsWins, SpeenPrice speenPriceX1, SpeenPrice speenPriceX5)
{
    public SpeenPrice PriceOf(SpeenButton button) => button == SpeenButton.SpeenX5 ? speenPriceX5 : speenPriceX1;
}
