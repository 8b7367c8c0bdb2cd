namespace Velmora.Game.Engagement.Cards;

/// <summary>The player's collection of cards, which the stories hand out. A card's key is the name of the book's variable that grants it.</summary>
public static partial class CardsController
{
    /// <summary>Where versions before the save's own section kept the collection.</summary>
    public const string PP = "CardCollection";

    private static List<Card_Instruction>? _choices;

    /// <summary>The paid choices that bring a card.</summary>
    public static List<Card_Instruction> card_Instructions => _choices ??= ReadChoices();

    private static CardsDataCollection CardsCollection => SLS.Data.cardsCollection;

    public static bool GetStateCard(string key) => CardsCollection.cardsState.GetValueOrDefault(key);

    public static void SetStateCard(string key, bool isOpen) => CardsCollection.cardsState[key] = isOpen;

    /// <param name="rootId">As in <see cref="SavedPremiumChoiceData.RootID"/>.</param>
    public static string? GetCardIdForChoice(string? bookId, string? rootId) => string.IsNullOrEmpty(bookId) || string.IsNullOrEmpty(rootId)
        ? null
        : card_Instructions.Find(choice => choice.instructionId == rootId && choice.bookId.Equals(bookId, StringComparison.OrdinalIgnoreCase))?.cardId;

    /// <summary>Whether a choice brings a card that the player owns already.</summary>
    public static bool DoesChoiceGrantOwnedCard(string? bookId, string? rootId) => GetCardIdForChoice(bookId, rootId) is { } card && GetStateCard(card);

    /// <summary>Gives the cards that earlier versions did not record, once for each save. The caller saves.</summary>
    public static void RestoreCards()
    {
        foreach (var (card, isOwned) in ReadOldCollection()) SetStateCard(card, isOwned);
        var bought = SLS.Data.PremiumChoicesData.Select(choice => (choice.BookID, choice.RootID)).ToHashSet();
        foreach (var choice in card_Instructions.Where(choice => bought.Contains((choice.bookId, choice.instructionId)))) SetStateCard(choice.cardId, true);
    }

    /// <summary>Opens the collection.</summary>
    public static void ShowCollection() => CollectionCardPage.CreateCollectionCardPage(UIManager.Instance!.createdPageParent)?.SetValues(null).Show();

    /// <summary>For testers, who want to see a full gallery: the moving card, and then copies of the first one, as if the player had found them.</summary>
    public static void TestAddCard(int count)
    {
        const string mark = "_copy";
        if (CardsCollection.cardsState.FirstOrDefault(card => card.Value && File.Exists(GetLocalCardPath(card.Key))).Key is not { } first)
        {
            SetStateCard(Settings.MovingCard, true);
            LoadCards();
            TriggerMediator.RefreshBadges();
            return;
        }

        var known = CardsCollection.cardsState.Keys.Count(card => card.StartsWith(first + mark, StringComparison.Ordinal));
        for (var i = 1; i <= count; i++)
        {
            var copy = $"{first}{mark}{known + i}";
            SetStateCard(copy, true);
            File.Copy(GetLocalCardPath(first)!, GetLocalCardPath(copy)!, overwrite: true);
            if (File.Exists(GetLocalPreviewPath(first))) File.Copy(GetLocalPreviewPath(first)!, GetLocalPreviewPath(copy)!, overwrite: true);
        }

        TriggerMediator.RefreshBadges();
    }

    private static Dictionary<string, bool> ReadOldCollection()
    {
        if (JsonMapper.ReadOrNull<Dictionary<string, bool>>(Preferences.GetText(PP), "[Cards] collection of an earlier version") is not { } cards) return [];
        Preferences.Delete(PP);
        return cards;
    }

    private static List<Card_Instruction> ReadChoices() => JsonMapper.ReadOrNull<List<Card_Instruction>>(Resources.LoadText("CardChoices") ?? "", "[Cards] CardChoices") ?? [];

    /// <param name="instructionId">As in <see cref="SavedPremiumChoiceData.RootID"/>.</param>
    public sealed record Card_Instruction(string bookId, string instructionId, string cardId);
}
