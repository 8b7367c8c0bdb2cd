/*
 * Checks how CatalogLanguageOrder sorts books and shelves for the player's language, hides what is
 * of no use to them and gathers a shelf in their own language. Start must come first in a test: it
 * starts the game in that language and puts the given books into the static
 * ServerManager.JsonData. Shelf only builds input for the methods under test and does not touch
 * that index.
 */
namespace Velmora.Game.Tests.Catalog;

/// <summary>What players of a language see of books in other languages.</summary>
public sealed class CatalogLanguageOrderTests : IDisposable
{
    /// <summary>
    /// Made by Start, because the language differs from case to case; null until then.
    /// </summary>
    private TestGame? _game;

    public void Dispose() => _game?.Dispose();

    [Theory]
    [InlineData("ru", "ru en de")]
    [InlineData("uk", "ru de en")]
    [InlineData("en", "en")]
    [InlineData("de", "de en")]
    [InlineData("ja", "en")]
    public void The_own_language_comes_first_and_what_nobody_could_read_is_hidden(string language, string expected)
    {
        Start(language, Bookshop.Book("ru", languages: "ru"), Bookshop.Book("de", languages: "de"), Bookshop.Book("en", languages: "en"));

        // The books go in as de, en, ru. For "uk" only ru moves to the front and de, en keep their
        // order; for "ru" English also passes German.
        Assert.Equal(expected, string.Join(' ', CatalogLanguageOrder.SortBooks(["de", "en", "ru"]).Where(id => id != "gone")));
        // Nothing is known about a book that left the index, so nothing speaks against it.
        Assert.Contains("gone", CatalogLanguageOrder.SortBooks(["gone", "en"]));
    }

    [Fact]
    public void Shelves_with_nothing_to_read_are_left_out_and_the_others_keep_their_order()
    {
        Start("de", Bookshop.Book("a", languages: "en"), Bookshop.Book("b", languages: "en de"), Bookshop.Book("c", languages: "ru"));
        // For a German player "Soon" holds only a placeholder, "Russian" only a Russian book, and
        // one shelf is null: all three go. "German" and "Mixed" contain b, which exists in German,
        // so they pass "English", which has only a.
        ServerGenreData?[] shelves = [Shelf("English", "a"), Shelf("Soon", "NewBookSoon1"), Shelf("Russian", "c"), null, Shelf("German", "b"), Shelf("Mixed", "a b")];

        Assert.Equal(["German", "Mixed", "English"], CatalogLanguageOrder.SortShelves(shelves).Select(shelf => shelf.ID));
    }

    [Theory]
    [InlineData("de", "a b c", "a b c")]
    [InlineData("de", "a b", null)]
    [InlineData("en", "a b c", null)]
    public void Three_books_in_the_own_language_get_a_shelf_of_their_own(string language, string books, string? expected)
    {
        Start(language, [.. books.Split(' ').Select(id => Bookshop.Book(id, languages: "en de")), Bookshop.Book("other", languages: "en")]);

        // For "de" the shelf collects a and b from "One" and c from "Two". Repeated books count
        // once, and neither the placeholder nor the English "other" counts, so "a b" stays at two
        // and gives null.
        var shelf = CatalogLanguageOrder.NativeShelf([Shelf("Recent", "other"), Shelf("One", "a NewBookSoon b other"), Shelf("Two", books)]);

        Assert.Equal(expected, shelf is null ? null : string.Join(' ', shelf.Books));
    }

    private void Start(string language, params ServerBookData[] books)
    {
        _game = TestGame.Start(language);
        // The result is dropped; the call matters only for what it does to the book before the
        // index is set.
        foreach (var book in books) book.GetBundleInfoWithMaxChaptersForLanguage();
        ServerManager.JsonData = new ServerStoriesJSONData { Books = books };
    }

    private static ServerGenreData Shelf(string id, string books) => new() { ID = id, Books = [.. books.Split(' ')] };
}
