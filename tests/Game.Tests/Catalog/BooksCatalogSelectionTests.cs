/*
 * Tests how the catalogue picks books from a feed, finds the page of saved books, and takes over a
 * change to the saved ones. The feeds are built by hand, with the same book in several lists as
 * separate objects. A change counts only once the server's answer has been parsed and found to
 * match what was asked; ApplyFavorite then brings the feed in line with that result.
 */
using Velmora.Game.Catalog.Books;

namespace Velmora.Game.Tests.Catalog;

public sealed class BooksCatalogSelectionTests
{
    [Theory]
    [InlineData("*", false, "1 2 3")]
    [InlineData("mystery", false, "1 3")]
    [InlineData("*", true, "2 3")]
    [InlineData("mystery", true, "3")]
    public void Each_book_is_listed_once_under_both_of_its_genres(string genre, bool onlySaved, string expected)
    {
        // Book 1 comes twice under different genres and must be listed once, book 0 is left out,
        // and book 3 belongs to "mystery" only by its second genre. So "mystery" gives 1 and 3,
        // and only 3 is also saved.
        var feed = new BooksFeedResponse
        {
            books =
            [
                new() { id = 1, genre = "mystery" }, new() { id = 2, genre = "drama", is_favorite = true }, new() { id = 1, genre = "drama" }, new() { id = 0, genre = "mystery" },
                new() { id = 3, genre = "drama", genre2 = "mystery", is_favorite = true },
            ],
        };
        Assert.Equal(expected, string.Join(' ', BooksCatalogSelection.Select(feed, onlySaved, genre).Select(book => book.id)));
    }

    /// <summary>
    /// An address given by the feed wins. Otherwise it is made from that of all books by setting
    /// view to fav, whatever the case of the key, and keeping the other parameters and the
    /// fragment. Another host, a relative address or an empty one gives null.
    /// </summary>
    [Theory]
    [InlineData("", "https://game.example/books?sort=new&view=grid#top", "https://game.example/books?sort=new&view=fav#top")]
    [InlineData("", "https://GAME.example/books?VIEW=list", "https://game.example/books?view=fav")]
    [InlineData("/mine", "https://game.example/books", "/mine")]
    [InlineData("", "https://elsewhere.example/books", null)]
    [InlineData("", "/books", null)]
    [InlineData("", "", null)]
    public void The_page_of_saved_books_is_found_from_that_of_all_books(string favorites, string all, string? expected)
    {
        // The host is a static setting shared with other tests, so it is put back even if the
        // assertion fails.
        var host = Settings.GameApiHost;
        Settings.GameApiHost = "game.example";
        try
        {
            Assert.Equal(expected, BooksCatalogSelection.FavoritesUrl(new BooksFeedResponse { favorites_url = favorites, all_url = all }));
        }
        finally
        {
            Settings.GameApiHost = host;
        }
    }

    [Fact]
    public void A_confirmed_change_reaches_every_copy_of_the_book()
    {
        // Book 7 stands in the main list and in the contest as two objects, and isn't yet among
        // the saved ones.
        var feed = new BooksFeedResponse
        {
            books = [new() { id = 7 }],
            favorite_books = [new() { id = 3, is_favorite = true }, new() { id = 5, is_favorite = true }],
            contest_entry = new() { books = [new() { id = 7 }] },
        };
        BooksCatalogSelection.ApplyFavorite(feed, feed.books[0], new FavoriteResult(7, true, 3));
        // The newly saved book goes to the front of the list.
        Assert.Equal([7, 3, 5], feed.favorite_books.Select(book => book.id));
        Assert.True(feed.contest_entry.books[0].is_favorite);

        // After that insertion index 2 is book 5, which is now taken out again.
        BooksCatalogSelection.ApplyFavorite(feed, feed.favorite_books[2], new FavoriteResult(5, false, 2));
        Assert.Equal([7, 3], feed.favorite_books.Select(book => book.id));
        // The count is the one in the confirmation.
        Assert.Equal(2, feed.favorite_count);
    }

    /// <summary>
    /// Ok must be a real true and the id a number, so 1 and "7" are refused. A different book, the
    /// opposite state, a negative count, missing fields and text that isn't a JSON object are
    /// refused too.
    /// </summary>
    [Theory]
    [InlineData("""{"ok":true,"book_id":7,"favorited":true,"count":2}""", true)]
    [InlineData("""{"ok":true,"book_id":7,"favorited":false,"count":2}""", false)]
    [InlineData("""{"ok":true,"book_id":8,"favorited":true,"count":2}""", false)]
    [InlineData("""{"ok":true,"book_id":"7","favorited":true,"count":2}""", false)]
    [InlineData("""{"ok":1,"book_id":7,"favorited":true,"count":2}""", false)]
    [InlineData("""{"ok":true,"book_id":7,"favorited":true,"count":-1}""", false)]
    [InlineData("""{"ok":true}""", false)]
    [InlineData("[7]", false)]
    [InlineData("<html>", false)]
    public void Only_an_exact_confirmation_counts(string answer, bool counts) =>
        Assert.Equal(counts ? new FavoriteResult(7, true, 2) : null, BooksFeed.ParseFavoriteResult(answer, expectedId: 7, expectedOn: true));
}
