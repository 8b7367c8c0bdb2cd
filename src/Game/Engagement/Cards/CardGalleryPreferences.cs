namespace Velmora.Game.Engagement.Cards;

/// <summary>Rules of the card gallery: which cards it shows, and what two copies of its state that have gone their own ways have in common.</summary>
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

    /// <summary>Those of the player's cards that are hidden, or those that are not, in the order in which they were earned.</summary>
    public static List<string> Cards(IEnumerable<string>? earned, IEnumerable<CardVisibility>? preferences, bool hidden)
    {
        var hiddenCards = HiddenIn(Merge(preferences, null));
        return [.. (earned ?? []).Where(card => !string.IsNullOrEmpty(card) && hiddenCards.Contains(card) == hidden).Distinct()];
    }

    /// <summary>Hides cards or brings them back. The change counts as the latest of all, also when the device's clock is behind.</summary>
    /// <param name="now">Unix milliseconds.</param>
    public static List<CardVisibility> SetHidden(
        IEnumerable<string>? earned, IEnumerable<CardVisibility>? preferences, IEnumerable<string>? selected, bool hidden, long now)
    {
        var known = Merge(preferences, null);
        var latest = known.Select(change => change.ChangedAt).DefaultIfEmpty().Max();
        // Nothing can be later than that.
        if (latest == long.MaxValue) return known;

        var owned = (earned ?? []).ToHashSet();
        var hiddenCards = HiddenIn(known);
        var changes = (selected ?? [])
            .Where(card => owned.Contains(card) && hiddenCards.Contains(card) != hidden)
            .Select(card => new CardVisibility { CardId = card, Hidden = hidden, ChangedAt = Math.Max(now, latest + 1) });
        return Merge(known, changes);
    }

    private static readonly Dictionary<string, bool> NoCards = [];

    private static HashSet<string> HiddenIn(List<CardVisibility> changes) => [.. changes.Where(card => card.Hidden).Select(card => card.CardId)];

    private static bool Replaces(CardVisibility change, CardVisibility known) =>
        change.ChangedAt > known.ChangedAt || (change.ChangedAt == known.ChangedAt && !known.Hidden);
}
