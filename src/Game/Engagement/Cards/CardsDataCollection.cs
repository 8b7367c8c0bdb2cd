namespace Velmora.Game.Engagement.Cards;

public sealed class CardsDataCollection
{
    public bool wasRestoreFromPremiumChoices;

    /// <summary>Card key to "owned", in the order in which the cards were first met.</summary>
    public Dictionary<string, bool> cardsState = [];
}
