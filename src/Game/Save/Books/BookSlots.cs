using System.Globalization;

namespace Velmora.Game.Save.Books;

/// <summary>
/// Several playthroughs of one book side by side: slot 1 is saved under the book's id, slot N under the id, "#s" and N.
/// </summary>
public static class BookSlots
{
    public const string Sep = "#s";
    public const int FreeSlots = 2;
    public const int VipSlots = 5;

    /// <summary>How many slots may be opened now. A slot opened under a subscription stays playable after it.</summary>
    public static int MaxSlotsForPlayer() => ShopInfo.GetVIPSubscriptionState() ? VipSlots : FreeSlots;

    public static bool IsSlotCopy(string? id) => id?.Contains(Sep, StringComparison.Ordinal) ?? false;

    public static string BaseId(string id) => SeparatorIn(id) is var at and >= 0 ? id[..at] : id;

    public static int SlotOf(string? id)
    {
        var at = SeparatorIn(id);
        if (at < 0) return 1;
        var isNumber = int.TryParse(id.AsSpan(at + Sep.Length), NumberStyles.Integer, CultureInfo.InvariantCulture, out var slot);
        return isNumber && slot > 1 ? slot : 1;
    }

    public static string SlotId(string bookId, int slot) =>
        slot < 2 ? BaseId(bookId) : string.Create(CultureInfo.InvariantCulture, $"{BaseId(bookId)}{Sep}{slot}");

    /// <summary>The record of exactly this id, whatever slot is in play.</summary>
    public static BookLoadData? FindRaw(string exactId) => SLS.Data?.Books?.Find(exactId);

    public static int GetActiveSlot(string bookId) =>
        FindRaw(BaseId(bookId)) is { ActiveSlot: >= 2 and <= VipSlots } book ? book.ActiveSlot : 1;

    public static void SetActiveSlot(string bookId, int slot)
    {
        if (SLS.Data?.Books is not { } books) return;

        var book = books.Find(BaseId(bookId));
        if (book is null) books.Add(book = new BookLoadData(BaseId(bookId)));
        if (FindRaw(ResolveActiveId(book.ID)) is { } left) book.SlotBefore = SlotOf(left.ID);
        book.ActiveSlot = Math.Max(slot, 1);
        book.NoteChange(SLS.Data);
        SLS.Save();
    }

    /// <summary>A playthrough that wasn't begun is none: the story goes on where it was. The game may have ended while the player looked at one.</summary>
    public static void LeaveEmptySlots(BookRecords books)
    {
        foreach (var book in books.Where(book => !Has(book.ActiveSlot, book)))
            book.ActiveSlot = book.SlotBefore is { } before && Has(before, book) ? before : 1;

        bool Has(int slot, BookLoadData book) => slot < 2 || books.Find(SlotId(book.ID, slot)) is not null;
    }

    /// <summary>The slots that hold a playthrough, in ascending order.</summary>
    public static List<int> UsedSlots(string bookId)
    {
        if (SLS.Data?.Books is not { } books) return [];
        var baseId = BaseId(bookId);
        return [.. books.Where(book => book?.ID is { Length: > 0 } id && BaseId(id) == baseId).Select(book => SlotOf(book.ID)).Distinct().Order()];
    }

    /// <summary>A slot that the player may open and that holds nothing yet; null when there is none.</summary>
    public static int? FindFree(string bookId) => Enumerable.Range(1, MaxSlotsForPlayer()).Except(UsedSlots(bookId)).Cast<int?>().FirstOrDefault();

    /// <summary>Goes on in another slot with all that this playthrough knows. This one stays as it is.</summary>
    public static void BranchInto(string bookId, int slot)
    {
        var branch = BookInfo.GetBookLoadData(bookId).Copy();
        (branch.ID, branch.ActiveSlot) = (SlotId(bookId, slot), 0);
        SLS.Data.Books.Add(branch);
        SetActiveSlot(bookId, slot);
    }

    /// <summary>Undoes <see cref="BranchInto"/>: the playthrough with this id is in play again.</summary>
    public static void LeaveBranch(string bookId, int slot, string backTo)
    {
        BookInfo.RemoveBookData(SlotId(bookId, slot));
        SetActiveSlot(bookId, SlotOf(backTo));
    }

    /// <summary>The id under which the slot in play is saved.</summary>
    public static string ResolveActiveId(string bookId) =>
        string.IsNullOrEmpty(bookId) || IsSlotCopy(bookId) ? bookId : SlotId(bookId, GetActiveSlot(bookId));

    private static int SeparatorIn(string? id) => id?.IndexOf(Sep, StringComparison.Ordinal) ?? -1;
}
