/*
 * Follows a book from the index through its bundles to a readable chapter, over restarts, new
 * versions and damaged files. The books are built from sources of the test's own, which
 * ChangeSources edits; the game learns of a new version only when the index is fetched again,
 * which Revise does. Open returns null on success and otherwise tells its Trouble. The record from
 * GetBookLoadData remembers which version each chapter was opened in.
 */
using System.Text;
using Velmora.Backend.Bundles;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class OpeningBooksTests : IDisposable
{
    /// <summary>A node of the first chapter.</summary>
    private const string Place = "chapter1";

    private readonly TestContent _books = new();
    private readonly Shelf _shelf;

    /// <summary>
    /// Field initialisers run before the constructor, so the sources exist when the shelf is given
    /// them.
    /// </summary>
    public OpeningBooksTests() => _shelf = new Shelf(own: _books);

    public void Dispose() => _shelf.Dispose();

    [Fact]
    public void From_an_empty_cache_to_the_first_chapter_and_again_without_a_download()
    {
        Assert.Null(_shelf.FetchIndex());
        Assert.Null(_shelf.Open("sampler"));
        ItCanBeRead();
        // The catalog goes on loading behind the reader's back.
        _shelf.Stage.Until(() => ServerManager.ServerBookDataList.All(book => book.SharedStringJson is not null));

        _shelf.Restart();
        // The bundles can't be downloaded any more, so the cover and the chapter must come from
        // the cache that the first run has filled.
        _shelf.Server.Faults["android/release"] = new Fault.Close();

        Assert.Null(_shelf.FetchIndex());
        Assert.NotNull(BookInfo.GetPreviewCover("sampler"));
        Assert.Null(_shelf.Open("sampler", place: Place));
        ItCanBeRead();
    }

    [Fact]
    public void What_cant_be_opened_leaves_the_book_before_and_the_record_as_they_were()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        // Keeps the object itself, so that the check below notices even a replacement with equal
        // contents.
        var versions = BookInfo.GetBookLoadData("sampler").DownloadedChaptersVersion;

        Assert.Equal(BookTrouble.Gone, _shelf.Open("nobody")!.Trouble);
        Assert.Equal(BookTrouble.Gone, _shelf.Open("sampler", chapter: 7)!.Trouble);
        // The server's 507 stands for storage that is full, and has to reach the reader as NoRoom,
        // not as a general failure.
        _shelf.Server.Faults["chapter2"] = new Fault.Status(507);
        Assert.Equal(BookTrouble.NoRoom, _shelf.Open("sampler", chapter: 2)!.Trouble);

        Assert.Equal(("sampler", 1), (_shelf.Books.CurrentBookUID, _shelf.Books.Content!.Chapter));
        Assert.Same(versions, BookInfo.GetBookLoadData("sampler").DownloadedChaptersVersion);
        ItCanBeRead();
    }

    [Fact]
    public void A_place_without_a_sound_is_silent_and_nothing_worse()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");

        // An unknown place and null are allowed and give no sound, just like a known place that
        // has none.
        foreach (var place in new[] { "place.cellar", "place.nowhere", null }) Assert.Null(_shelf.Books.GetLocationIdle(place));
    }

    [Fact]
    public void A_started_chapter_keeps_its_version_as_long_as_it_can_be_had_and_the_next_one_begins_in_the_newest()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        var record = BookInfo.GetBookLoadData("sampler");
        var first = record.BinVersion!;
        var second = Revise();

        // Given a place, the reader is in the middle of the chapter and stays with the first
        // version, though the index already names the second.
        Assert.Null(_shelf.Open("sampler", place: Place));
        Assert.Equal((first, first), (record.BinVersion, record.GetChapterVersion(1)));

        // Entering chapter 2 without a place is a new beginning, so it takes the second version,
        // and the record of chapter 1 moves along with it.
        Assert.Null(_shelf.Open("sampler", chapter: 2));
        Assert.Equal((second, second, second), (record.BinVersion, record.GetChapterVersion(1), record.GetChapterVersion(2)));

        // The second version is now gone from disk and memory. The started chapter can't keep it
        // and goes on in the third.
        BundleCache.ClearAll();
        BundlesManager.UnloadAll();
        var third = Revise();
        Assert.Null(_shelf.Open("sampler", place: Place));
        Assert.Equal((third, third), (record.BinVersion, record.GetChapterVersion(1)));
    }

    [Fact]
    public void A_book_that_changes_while_the_game_is_open_goes_on_as_the_index_has_named_it_or_not_at_all()
    {
        // Of the first version, other tests may have had all chapters built.
        ChangeSources();
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        BundleCache.ClearAll();
        BundlesManager.UnloadAll();
        // The index is not fetched again, so it still names the version before this change.
        // Chapter 1 of that version was built when it was opened above and can be had; its chapter
        // 2 never was, hence Gone.
        ChangeSources();

        Assert.Null(_shelf.Open("sampler"));
        Assert.Contains("The ferry leaves again.", _shelf.Books.Content!.Strings.Data.Values);
        Assert.Equal(BookTrouble.Gone, _shelf.Open("sampler", chapter: 2)!.Trouble);
    }

    [Theory]
    [InlineData("chapter1", "Chapter1/Strings/English.json", "{}")]
    [InlineData("bin", "Bin/SharedStrings/English.json", """{ "Data": {} }""")]
    [InlineData("bin", "Bin/Meta.json", """{ "ChaptersEntryPoints": [] }""")]
    public void A_document_that_says_nothing_is_a_damaged_one(string kind, string document, string text)
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        var file = BundleCache.FileOf($"sampler_{kind}_v{BookInfo.GetBookLoadData("sampler").BinVersion}", 1);
        // The bundles are let go first, so that the next opening reads the changed file and not
        // what is in memory.
        BundlesManager.UnloadAll();
        var emptied = new BundleWriter("");
        // Copies the bundle with one document exchanged. It stays a valid bundle with valid JSON,
        // so what is tested is the judgement of the contents. The block closes the file before it
        // is overwritten.
        using (var whole = Bundle.Open(file)!)
            foreach (var path in whole.Paths) emptied.Add(path, path.EndsWith(document, StringComparison.Ordinal) ? Encoding.UTF8.GetBytes(text) : whole.LoadBytes(path)!);
        File.WriteAllBytes(file, emptied.Write());

        Assert.Equal(BookTrouble.Damaged, _shelf.Open("sampler")!.Trouble);
    }

    /// <summary>Publishes another version of the book, and lets the game learn of it.</summary>
    private string Revise()
    {
        ChangeSources();
        _shelf.FetchIndex();
        _shelf.Stage.Until(() => ServerBookData.GetBook("sampler")!.SharedStringJson is not null);
        return ServerBookData.GetBook("sampler")!.MaxAvailableChaptersBundle!.BinVersion!;
    }

    /// <summary>
    /// Each call adds one more "again" to the first chapter, so every call gives a text, and with
    /// it a version, that was not there before.
    /// </summary>
    private void ChangeSources()
    {
        var chapter = Path.Combine(_books.Folder, "books", "sampler", "chapters", "1.story");
        File.WriteAllText(chapter, File.ReadAllText(chapter).Replace("leaves", "leaves again", StringComparison.Ordinal));
    }

    private void ItCanBeRead()
    {
        var books = _shelf.Books;
        Assert.Contains(books.GetChapterEntryPoint(0)!, books.Content!.Nodes);
        // Locations of other chapters are left out, since their images need not be loaded.
        Assert.All(books.Meta!.Locations.Where(place => books.GetChapterNByAssetAID(place.AID) == 1), place => Assert.True(books.GetLocationImage(place.AID)!.IsAlive));
        Assert.True(books.GetCharacterSprite("Tomas_Base")!.Size.X > 0);
    }
}
