namespace Velmora.Game.Content.Books;

/// <summary>What the index says about a book. A book that it doesn't hold has nothing, and is nothing special.</summary>
public static partial class BookInfo
{
    public static bool IsFullGrowthHero(string bookName) => Find(bookName) is { IsFullGrowthHero: true };

    public static bool IsDate(string bookName) => ServerBookData.GetBook(bookName)?.DatingCategory is { IsDating: true };

    public static bool IsNew(string bookName) => ServerBookData.GetBook(bookName) is { IsNew: true };

    /// <summary>How many chapters are published; 0 for a book that the server's index doesn't hold.</summary>
    public static int GetAvailableChapters(string bookName) => ServerBookData.GetBook(bookName)?.MaxAvailableChaptersBundle?.AvailableChapters ?? 0;

    public static Sprite? GetPreviewCover(string bookName) => Preview(bookName)?.GetPreviewCover();

    /// <summary>The title as a picture.</summary>
    public static Sprite? GetCoverLogoSprite(string bookName) => Preview(bookName)?.GetCoverLogo();

    public static Sprite? GetLoadingCover(string bookName) => Preview(bookName)?.GetLoadingCover();

    public static string GetLocalizedBookName(string bookName) => GetLocalizedBookInfo(bookName, "BookName", preview => preview.GetBookName());

    public static string GetLocalizedBookDescription(string bookName) => GetLocalizedBookInfo(bookName, "BookDescription", preview => preview.GetBookDescription());

    /// <summary>A text of the book itself or, before its texts are there, of its preview.</summary>
    public static string GetLocalizedBookInfo(string bookName, string infoKey, Func<BookPreviewInfo, string?> infoGetter)
    {
        if (ServerBookData.GetBook(bookName) is not { } book) return "";
        var text = book.SharedStringJson?.Data.GetValueOrDefault(infoKey);
        return string.IsNullOrWhiteSpace(text) ? infoGetter(book.BookPreviewInfo) ?? "" : text;
    }

    /// <param name="chapterInd">Counted from 1.</param>
    public static string GetLocalizedChapterDescriptionForBook(string bookName, int chapterInd) =>
        ServerBookData.GetBook(bookName)?.SharedStringJson?.Data.GetValueOrDefault($"BookChapter{chapterInd}") ?? "";

    /// <summary>The chapter's title, and what its end promises of the next one. Both empty until the book's texts are there.</summary>
    public static (string Title, string Promise) DescribeChapter(string book, int chapter)
    {
        var description = GetLocalizedChapterDescriptionForBook(book, chapter);
        return description.Split('\n', 2) is [var title, var promise] ? (title, promise) : (description, "");
    }

    public static string GetAuthor(string bookName) =>
        Find(bookName)?.AutherName is { } author ? (LocalizController.ReadsRussian ? author.NameRu : author.NameEn) ?? "" : "";

    /// <summary>What the book is about, in the player's language.</summary>
    public static IEnumerable<string> GetTagNames(string bookName) =>
        (Find(bookName)?.Tags ?? []).Where(tag => !string.IsNullOrWhiteSpace(tag)).Select(tag => Localiz.GF(tag, tag.Replace("tag_", "")));

    private static BookPreviewInfo? Preview(string bookName) => ServerBookData.GetBook(bookName)?.BookPreviewInfo;

    /// <summary>The book with exactly this id; the id of a save slot is none.</summary>
    private static ServerBookData? Find(string? id) => ServerBookData.GetBook(id) is { } book && book.UniqueID == id ? book : null;
}
