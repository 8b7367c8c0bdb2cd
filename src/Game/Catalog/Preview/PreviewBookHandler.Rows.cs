/*
 * Builds the two rows of chips in the preview and handles taps on them. InstallRows replaces both
 * rows from the current slots and chapters. A slot chip switches the playthrough or offers VIP; a
 * chapter chip goes through Take, which looks the offer up again before opening anything. Covers
 * elsewhere are refreshed when the active slot may have changed.
 */
namespace Velmora.Game.Catalog.Preview;

/// <summary>The rows of chips: playthroughs to switch between, and chapters to read again.</summary>
public sealed partial class PreviewBookHandler
{
    /// <summary>
    /// The rows now on show, kept so that the next InstallRows can destroy them and nothing else
    /// under the same parent.
    /// </summary>
    private readonly List<SceneObject> _rows = [];

    private void InstallRows()
    {
        foreach (var row in _rows) row.Destroy();
        _rows.Clear();
        if (HasPlaythroughs()) AddRow(ChipRow.Build("SaveSlotsBlock", Localiz.G("PreBookSlotsTitle"), SlotChips()));
        if (BookOpening.Rereads(bookName).Select(RereadChip).ToArray() is { Length: > 0 } chapters) AddRow(ChipRow.Build("RereadChaptersBlock", Localiz.G("PreBookRereadTitle"), chapters));
    }

    /// <summary>Below the texts at the head, above what folds.</summary>
    private void AddRow(SceneObject row)
    {
        _rows.Add(row);
        descriptionParent.Add(row);
        // The count already includes this row: the first gets index 1, the second 2, and the child
        // at 0 stays on top.
        row.SiblingIndex = _rows.Count;
    }

    private SceneObject RereadChip(BookOpening chapter)
    {
        // A free chapter gets neither icon nor amount.
        var (icon, price) = chapter.Price > 0 ? ("ticket_icon", $"{chapter.Price}") : ("", "");
        return ChipRow.Chip($"RereadCh{chapter.Chapter}", Localiz.G("PreBookRereadChip").Replace("{0}", $"{chapter.Chapter}"), () => Take(chapter), icon: icon, amount: price);
    }

    /// <summary>A book that was never begun has nothing to choose between.</summary>
    private bool HasPlaythroughs()
    {
        var used = BookSlots.UsedSlots(bookName);
        // A single slot counts only if its record's first number is above 0; a missing or empty
        // record doesn't match.
        return used.Count > 1 || used.Exists(slot => RecordOf(slot)?.StartedAndFinishedChapters is [> 0, ..]);
    }

    private IEnumerable<SceneObject> SlotChips()
    {
        var used = BookSlots.UsedSlots(bookName);
        for (var slot = 1; slot <= BookSlots.VipSlots; slot++)
        {
            // The taps run after the loop has ended, when slot itself would be past the last one;
            // number keeps this round's value.
            var (number, isActive, name) = (slot, slot == BookSlots.GetActiveSlot(bookName), $"Slot{slot}");
            // With slot 1 used, two slots allowed and three VIP slots, the chips are the progress
            // of 1, a plus and VIP.
            if (used.Contains(slot)) yield return ChipRow.Chip(name, Describe(slot), () => PlayIn(number, "save_slot_switched"), isActive);
            else if (slot <= BookSlots.MaxSlotsForPlayer()) yield return ChipRow.Chip(name, "+", () => PlayIn(number, "save_slot_created"), isActive);
            else yield return ChipRow.Chip(name, "VIP", OfferVip, icon: "UI/vip_crown");
        }
    }

    private string Describe(int slot) =>
        $"{slot}\n<size=26>{BookInfo.GetCurrentChapterAndTotal(RecordOf(slot) ?? new BookLoadData(bookName))}</size>";

    private BookLoadData? RecordOf(int slot) => BookSlots.FindRaw(BookSlots.SlotId(bookName, slot));

    /// <summary>From now on, everything about the book means this playthrough.</summary>
    private void PlayIn(int slot, string report)
    {
        if (slot == BookSlots.GetActiveSlot(bookName)) return;
        // Set before the covers and the window are refreshed, since they are to show the new
        // playthrough.
        BookSlots.SetActiveSlot(bookName, slot);
        UpdateCovers();
        Report(report, ("slot", slot));
        UpdateReadingProgress();
    }

    private void LeaveEmptySlot()
    {
        BookSlots.LeaveEmptySlots(SLS.Data.Books);
        UpdateCovers();
        // Another playthrough may be in play than when the player came.
        if (UIManager.IsExist) BookModulesHandler.Refresh(UIManager.Instance!.homeBookModulesParent);
    }

    private void UpdateCovers()
    {
        foreach (var cover in CoverBookHandler.AllCoverBooks.Where(cover => cover.BookId == bookName)) cover.UpdateReadingProgress();
    }

    private static void OfferVip()
    {
        if (VipOfferModal.IsEnabled())
        {
            VipOfferModal.Show("save_slots");
            return;
        }

        // Without the modal a plain notice appears, and the event is reported here.
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("PreBookSlotVipText"), Localiz.G("PreBookSlotVipTitle")));
        ZIRerarerir.TrackEvent("vip_offer_shown", "monetization", ("source", "save_slots"));
    }
}
