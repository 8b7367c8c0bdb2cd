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

    /// <summary>Opens the collection.</summary>
    public static void ShowCollection()
    {
    }

    /// <summary>The cards that choices bring, by book and technical name of the node that the choice hangs on.</summary>
    internal static Dictionary<(string Book, string Root), string> CardsOfChoices { get; } = [];

    public static bool GetStateCard(string key) => SLS.Data.cardsCollection.cardsState.GetValueOrDefault(key);

    public static void SetStateCard(string key, bool isOpen) => SLS.Data.cardsCollection.cardsState[key] = isOpen;

    public static string? GetCardIdForChoice(string bookId, string rootId) => CardsOfChoices.GetValueOrDefault((bookId, rootId));

    /// <summary>Whether a choice brings a card that the player owns already.</summary>
    public static bool DoesChoiceGrantOwnedCard(string bookId, string rootId) =>
        GetCardIdForChoice(bookId, rootId) is { } card && GetStateCard(card);
}
