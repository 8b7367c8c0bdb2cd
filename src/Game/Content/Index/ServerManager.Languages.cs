namespace Velmora.Game.Content.Index;

/// <summary>The languages in which books are read here.</summary>
public sealed partial class ServerManager
{
    /// <summary>As in "English"; it names the files with the book's texts. Empty for a book that the index doesn't hold.</summary>
    public static string GetAvailableLanguageForThisBook(string bookID) => GetTranslationData(bookID)?.EnglishName ?? "";

    public static TranslationAvailability? GetTranslationData(string bookID) => ServerBookData.GetBook(bookID)?.SuitableTranslationAvailability;

    /// <summary>As in "en", when the book is read in another language than the interface's; else empty.</summary>
    public static string GetLanguageCode(string bookID) =>
        ServerBookData.GetBook(bookID)?.SuitableLanguageCode is { } code && code != LocalizController.CurrentLanguageTag ? code : "";
}
