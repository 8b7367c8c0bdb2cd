namespace Velmora.Game.Engagement;

/// <summary>The player's collection of cards.</summary>
public sealed partial class CardsController : Component
{
    /// <summary>Gives the cards that earlier versions did not record, once for each save.</summary>
    public static void RestoreCards()
    {
    }

    /// <summary>Starts loading the cards' pictures.</summary>
    public static void LoadCards()
    {
    }

    /// <summary>Whether a choice brings a card that the player owns already.</summary>
    /// <param name="rootId">Technical name of the node that the choice hangs on.</param>
    public static bool DoesChoiceGrantOwnedCard(string bookId, string rootId) => false;

    public static void SetStateCard(string key, bool isOpen) => SLS.Data.cardsCollection.cardsState[key] = isOpen;
}
