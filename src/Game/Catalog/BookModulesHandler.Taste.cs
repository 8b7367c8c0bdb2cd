/*
 * Reorders the cards already standing on recommended shelves by the player's taste, without
 * rebuilding them. ApplyImmediateTasteOrder visits the shelves, and ApplyTasteOrder sorts the
 * living covers, moves them and reports the change if any card moved.
 */
namespace Velmora.Game.Catalog;

/// <summary>The shelf of recommended books follows the player's taste.</summary>
public sealed partial class BookModulesHandler
{
    /// <summary>Called right after the player has said what they like.</summary>
    public static void ApplyImmediateTasteOrder()
    {
        foreach (var shelf in World.FindComponents<BookModulesHandler>().ToArray()) shelf.ApplyTasteOrder("answer");
    }

    private void ApplyTasteOrder(string source)
    {
        if (!_shelfId.Contains(CatalogShelves.RecommendedId) || !ImmediateTasteRecommendations.Eligible) return;
        var covers = _originalCovers.FindAll(cover => cover.Cover.IsAlive());
        if (covers.Count == 0) return;

        string[] ids = [.. covers.Select(cover => cover.Id)];
        var order = ImmediateTasteRecommendations.Sort(ids);
        // Only a catalog_build call stops at an unchanged order; after an answer the loop still
        // runs and renews each card's shelf context.
        if (source == "catalog_build" && order.SequenceEqual(ids)) return;

        // The lowest position among the living covers, from which the sorted cards are laid out
        // without gaps.
        var start = covers.Min(cover => cover.Cover.Owner.SiblingIndex);
        var changed = 0;
        for (var slot = 0; slot < order.Count; slot++)
        {
            // A placed cover leaves the list, so a repeated id finds its next cover. Sort must
            // return only ids it was given, or the index is -1 and the lookup throws.
            var next = covers.FindIndex(cover => cover.Id == order[slot]);
            var cover = covers[next].Cover;
            covers.RemoveAt(next);
            if (cover.Owner.SiblingIndex != start + slot) changed++;
            cover.Owner.SiblingIndex = start + slot;
            cover.SetShelfContext(_shelfId, slot);
        }

        if (changed == 0) return;
        ZIRerarerir.TrackEvent("catalog_taste_applied", "onboarding",
            ("pref", ImmediateTasteRecommendations.Preference),
            ("source", source),
            ("changed", changed),
            ("cards", ids.Length));
    }
}
