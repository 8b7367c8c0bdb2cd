using System.Globalization;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services.FreeStories;

/// <summary>Chooses what somebody may read for free: the next chapter of a story, a new book, or an ending once more.</summary>
internal sealed class FreeChapters(BookLibrary library)
{
    /// <param name="completed">The books that the reader knows, as in "harbor,orbit".</param>
    /// <param name="next">Where they go on, the last opened one first, as in "harbor:2,orbit:3".</param>
    /// <param name="day">New books and endings take turns.</param>
    public FreeChapter? Choose(string completed, string next, DateTime day, IReadOnlyList<string> languages)
    {
        if (Going(next, languages).FirstOrDefault() is { } going) return going;
        var (known, all) = (completed.Split(','), library.FindBooks().Where(library.CanOpen).ToList());
        var unknown = all.FindAll(book => !known.Contains(book.Facts.Id));
        var own = languages.Select(language => unknown.FindAll(book => Has(book.Facts, language))).FirstOrDefault(books => books.Count > 0);
        return Turn(own ?? unknown, _ => 1)
            ?? Turn(all.FindAll(book => known.Contains(book.Facts.Id) && languages.Any(language => Has(book.Facts, language))), book => book.ChapterCount);

        FreeChapter? Turn(List<LibraryBook> books, Func<LibraryBook, int> chapter) =>
            books.Count == 0 ? null : books[DateOnly.FromDateTime(day).DayNumber % books.Count] is var book ? Of(book.Facts.Id, chapter(book), languages) : null;
    }

    /// <summary>Chapters written as "harbor:2,orbit:3" that there are.</summary>
    public IEnumerable<FreeChapter> Going(string? list, IReadOnlyList<string> languages) =>
        from entry in (list ?? "").Split(',')
        let parts = entry.Split(':')
        where parts.Length == 2 && int.TryParse(parts[1], CultureInfo.InvariantCulture, out _)
        let chapter = Of(parts[0], int.Parse(parts[1], CultureInfo.InvariantCulture), languages)
        where chapter is not null
        select chapter;

    /// <summary>Null when there is no such chapter, or none that opens.</summary>
    public FreeChapter? Of(string id, int number, IReadOnlyList<string> languages) =>
        library.FindBooks().FirstOrDefault(book => book.Facts.Id == id) is { Facts: var facts } found && number >= 1 && number <= found.ChapterCount && library.CanOpen(found)
            ? new FreeChapter(id, number, facts.Title.Texts[facts.LanguageFor(languages)])
            : null;

    private static bool Has(BookFacts book, string language) => book.Languages.Any(known => known.Code == language);
}

internal sealed record FreeChapter(string book_id, int chapter_num, string display_title, bool bundle_verified = true);
