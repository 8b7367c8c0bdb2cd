/*
 * Reorders the covers of a recommended shelf in place, both while the shelf is being filled and
 * after the player's answer. Only the positions in the scene change: _originalCovers keeps the
 * catalog's order, which Refresh compares to tell whether a shelf can stay.
 */
namespace Velmora.Game.Catalog.Shelves;

/// <summary>The shelf of recommended books follows the player's taste.</summary>
public sealed partial class BookModulesHandler
{
    /// <summary>Called right after the player has said what they like.</summary>
    public static void ApplyImmediateTasteOrder()
    {
        foreach (var shelf in World.FindComponents<BookModulesHandler>().ToArray()) Guard.Run("[CatalogTaste] Reorder", () => shelf.ApplyTasteOrder("answer"));
    }

    private void ApplyTasteOrder(string source)
    {
        if (!_shelfId.Contains(CatalogShelves.RecommendedId) || !ImmediateTasteRecommendations.Eligible) return;
        var covers = _originalCovers.FindAll(cover => cover.Cover.IsAlive());
        if (covers.Count == 0) return;

        string[] ids = [.. covers.Select(cover => cover.Id)];
        var order = ImmediateTasteRecommendations.Sort(ids);
        // Only a new shelf may stop here. After an answer the covers may still stand in an earlier
        // taste's order, even when the new order equals the original.
        if (source == "catalog_build" && order.SequenceEqual(ids)) return;

        var before = covers.ToDictionary(cover => cover.Cover, cover => cover.Cover.Owner.SiblingIndex);
        var start = before.Values.Min();
        // Covers A, B, C from index 0 with order C, A, B end at 1, 2, 0. Each match is removed, so
        // a repeated id takes its next cover.
        for (var slot = 0; slot < order.Count; slot++)
        {
            var next = covers.FindIndex(cover => cover.Id == order[slot]);
            var cover = covers[next].Cover;
            covers.RemoveAt(next);
            cover.Owner.SiblingIndex = start + slot;
            cover.SetShelfContext(_shelfId, slot);
        }

        var changed = before.Count(cover => cover.Key.Owner.SiblingIndex != cover.Value);
        if (changed == 0) return;
        ZIRerarerir.TrackEvent("catalog_taste_applied", "onboarding",
            ("pref", ImmediateTasteRecommendations.Preference),
            ("source", source),
            ("changed", changed),
            ("cards", ids.Length));
    }
}
