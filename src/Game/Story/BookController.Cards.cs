namespace Velmora.Game.Story;

public sealed partial class BookController
{
    /// <summary>The reader finds a card.</summary>
    private void ProcessCards(AInstruction card)
    {
        CardsController.SetStateCard(card.Variable, true);
        AnalyticsC.OpenCard(BookID, GetCurrentChapterN());
    }
}
