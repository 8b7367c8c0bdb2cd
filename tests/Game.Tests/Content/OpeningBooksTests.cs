using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class OpeningBooksTests : IDisposable
{
    private readonly Shelf _shelf = new();

    public void Dispose() => _shelf.Dispose();

    [Fact]
    public void From_an_empty_cache_to_the_first_chapter_and_again_without_a_download()
    {
        Assert.Null(_shelf.FetchIndex());
        Assert.Null(_shelf.Open("sampler"));
        Assert.Null(_shelf.OpenChapter(1));
        ItCanBeRead();
        // The catalog goes on loading behind the reader's back.
        _shelf.Stage.Until(() => ServerManager.ServerBookDataList.All(book => book.SharedStringJson is not null));

        _shelf.Restart();
        _shelf.Server.Faults["android/release"] = new Fault.Close();

        Assert.Null(_shelf.FetchIndex());
        Assert.NotNull(BookInfo.GetPreviewCover("sampler"));
        Assert.Null(_shelf.Open("sampler", continuing: true));
        Assert.Null(_shelf.OpenChapter(1, continuing: true));
        ItCanBeRead();
    }

    [Fact]
    public void A_book_that_cant_be_opened_leaves_the_one_before_as_it_was()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        _shelf.OpenChapter(1);

        Assert.NotNull(_shelf.Open("nobody"));

        Assert.Equal("sampler", _shelf.Books.CurrentBookUID);
        ItCanBeRead();
    }

    [Fact]
    public void A_chapter_that_doesnt_exist_is_told_and_leaves_no_other_chapters_story()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        _shelf.OpenChapter(1);

        Assert.NotNull(_shelf.OpenChapter(7));

        Assert.Null(_shelf.Books.CurrentChapterFlow);
        Assert.False(BookInfo.GetBookLoadData("sampler").isBookWasDownloaded());
    }

    [Fact]
    public void A_place_without_a_sound_is_silent_and_nothing_worse()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        _shelf.OpenChapter(1);

        foreach (var place in new[] { "place.cellar", "place.nowhere", null }) Assert.Null(_shelf.Books.GetLocationIdle(place));
        Assert.Equal(-1, BookLoadSolver.LastRecoveringTime);
    }

    [Fact]
    public void A_started_chapter_keeps_its_version_and_the_next_one_begins_in_the_newest()
    {
        _shelf.FetchIndex();
        _shelf.Open("sampler");
        _shelf.OpenChapter(1);
        var record = BookInfo.GetBookLoadData("sampler");
        var first = record.BinVersion!;
        ServerBookData.GetBook("sampler")!.MaxAvailableChaptersBundle!.BinVersion = "7new";

        _shelf.Open("sampler", continuing: true);
        _shelf.OpenChapter(1, continuing: true);
        Assert.Equal((first, first), (record.BinVersion, record.GetChapterVersion(1)));

        Assert.Null(_shelf.OpenChapter(2));
        Assert.Equal(("7new", "7new", "7new"), (record.BinVersion, record.GetChapterVersion(1), record.GetChapterVersion(2)));
    }

    private void ItCanBeRead()
    {
        var books = _shelf.Books;
        Assert.NotNull(books.CurrentChapterFlow!.Objects!.Find(node => node.Properties!.Id == books.GetChapterEntryPoint(0)));
        Assert.All(books.Meta!.Locations.Where(place => books.GetChapterNByAssetAID(place.AID) == 1), place => Assert.True(books.GetLocationImage(place.AID)!.IsAlive));
        Assert.True(books.GetCharacterSprite("Tomas_Base")!.Size.X > 0);
    }
}
