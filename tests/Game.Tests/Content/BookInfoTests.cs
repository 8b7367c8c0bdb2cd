/*
 * Checks what BookInfo tells about books, from three sources: the catalogue in
 * ServerManager.JsonData, the player's records in SLS.Data and the texts of a book. The
 * constructor puts up a catalogue of five small books, and Shelf supplies the surroundings and is
 * disposed after each test. The last test loads the real index through the shelf instead.
 */
namespace Velmora.Game.Tests.Content;

public sealed class BookInfoTests : IDisposable
{
    private readonly Shelf _shelf = new();

    /// <summary>
    /// The tags form a chain: lamp and ship share "sea", lamp and wolf "old", wolf and tree "wood".
    /// "loose" has a fitting tag but stands in no genre.
    /// </summary>
    public BookInfoTests() => ServerManager.JsonData = new ServerStoriesJSONData
    {
        Books = [Book("lamp", "sea old"), Book("ship", "sea"), Book("wolf", "old wood"), Book("tree", "wood"), Book("loose", "sea")],
        Genres = [new ServerGenreData { ID = "Recent", Books = ["lamp"] }, new ServerGenreData { ID = "Mystic", Books = ["lamp", "ship", "wolf", "tree"] }],
    };

    public void Dispose() => _shelf.Dispose();

    [Fact]
    public void Similar_books_share_a_tag_and_are_news_to_the_player()
    {
        // "tree" shares no tag with lamp, and "loose" is left out although it shares "sea".
        Assert.Equal(["ship", "wolf"], BookInfo.GetSimilarBooks("lamp"));

        SLS.Data.Books.Add(new BookLoadData("tree") { StartedAndFinishedChapters = [12, 12] });
        // "tree" shares "wood" but has now been read. "lamp" shares "old" and is missing too; it
        // is the one book that also stands under "Recent".
        Assert.Empty(BookInfo.GetSimilarBooks("wolf"));
        Assert.Empty(BookInfo.GetSimilarBooks("nobody"));
    }

    [Fact]
    public void A_book_that_was_read_to_its_end_goes_on_when_there_is_more()
    {
        // Both records say that the last chapter was reached, but the catalogue has 12. Init sets
        // the one with 10 to Pause and leaves the one with 12 as it is.
        var (waiting, ended) = (Read("lamp", 10), Read("ship#s2", 12));

        BookInfo.Init(SLS.Data);

        Assert.Equal((ReadingProgress.Pause, ReadingProgress.LastAvailableChapter), (waiting.readingProgress, ended.readingProgress));
        Assert.Equal("10/12", BookInfo.GetCurrentChapterAndTotal("lamp"));

        static BookLoadData Read(string id, int chapters)
        {
            var record = new BookLoadData(id) { readingProgress = ReadingProgress.LastAvailableChapter, StartedAndFinishedChapters = [chapters, chapters] };
            SLS.Data.Books.Add(record);
            return record;
        }
    }

    [Fact]
    public void An_empty_record_never_replaces_progress()
    {
        var read = new BookLoadData("lamp") { PlayerName = "Wren" };
        BookInfo.SetBookData("lamp", read);

        // A record with nothing in it is ignored and the very same object stays. One with a name,
        // as below, does replace it.
        BookInfo.SetBookData("lamp", new BookLoadData("lamp"));
        Assert.Same(read, BookInfo.GetBookLoadData("lamp"));

        BookInfo.SetBookData("lamp", new BookLoadData("lamp") { PlayerName = "Rowan" });
        Assert.Equal("Rowan", BookInfo.GetBookLoadData("lamp").PlayerName);
    }

    [Fact]
    public void The_catalog_hears_of_a_book_from_its_preview_before_its_own_texts_are_there()
    {
        // The index alone brings the preview, from which name, tags and author come. A "#s2" after
        // the id still finds the book.
        _shelf.FetchIndex();
        Assert.Equal("The Sampler", BookInfo.GetLocalizedBookName("sampler#s2"));
        Assert.Equal("#test #short ", BookInfo.GetTags("sampler"));
        Assert.Equal("Nobody", BookInfo.GetAuthor("sampler"));

        // The book's own texts arrive later. The name must stay the same then, and descriptions of
        // chapters become available.
        _shelf.Stage.Until(() => ServerBookData.GetBook("sampler")!.SharedStringJson is not null);
        Assert.Equal("The Sampler", BookInfo.GetLocalizedBookName("sampler"));
        Assert.NotEqual("", BookInfo.GetLocalizedChapterDescriptionForBook("sampler", 1));
    }

    private static ServerBookData Book(string id, string tags)
    {
        var book = new ServerBookData
        {
            UniqueID = id,
            Tags = [.. tags.Split(' ').Select(tag => "tag_" + tag)],
            BundleInfo = [new BundleInfo { AvailableChapters = 12, TranslationAvailability = [new TranslationAvailability { LanguageCode = "en", IsAvailable = true }] }],
        };
        // Has to be called by hand: it chooses the build and language that the book goes by, here
        // 12 chapters in English.
        book.GetBundleInfoWithMaxChaptersForLanguage();
        return book;
    }
}
