namespace Velmora.Game.Engagement;

/// <summary>Rules for two copies of the card gallery's state that have gone their own ways.</summary>
public static class CardGalleryPreferences
{
    /// <summary>The newest change of each card, by card id. At equal times a hidden card stays hidden.</summary>
    public static List<CardVisibility> Merge(IEnumerable<CardVisibility>? first, IEnumerable<CardVisibility>? second)
    {
        var newest = new SortedDictionary<string, CardVisibility>(StringComparer.Ordinal);
        foreach (var change in (first ?? []).Concat(second ?? []))
        {
            if (change is null || string.IsNullOrEmpty(change.CardId) || change.ChangedAt <= 0) continue;
            if (newest.TryGetValue(change.CardId, out var known) && !Replaces(change, known)) continue;
            newest[change.CardId] = new CardVisibility { CardId = change.CardId, Hidden = change.Hidden, ChangedAt = change.ChangedAt };
        }

        return [.. newest.Values];
    }

    /// <summary>A card is owned when either copy owns it.</summary>
    public static Dictionary<string, bool> MergeOwnership(IReadOnlyDictionary<string, bool>? first, IReadOnlyDictionary<string, bool>? second)
    {
        var owned = new Dictionary<string, bool>(StringComparer.Ordinal);
        foreach (var (card, isOwned) in (first ?? NoCards).Concat(second ?? NoCards))
        {
            if (card.Length > 0) owned[card] = isOwned || owned.GetValueOrDefault(card);
        }

        return owned;
    }

    /// <summary>Those of the player's cards that are hidden, or those that are not.</summary>
    public static IEnumerable<string> Cards(IEnumerable<string> earned, IEnumerable<CardVisibility> preferences, bool hidden)
    {
        var hiddenCards = preferences.Where(card => card.Hidden).Select(card => card.CardId).ToHashSet();
        return earned.Distinct().Where(card => hiddenCards.Contains(card) == hidden);
    }

    private static readonly Dictionary<string, bool> NoCards = [];

    private static bool Replaces(CardVisibility change, CardVisibility known) =>
        change.ChangedAt > known.ChangedAt || (change.ChangedAt == known.ChangedAt && !known.Hidden);
}
