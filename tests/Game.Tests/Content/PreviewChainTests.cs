/*
 * Checks the order in which the covers of books are loaded, and that missing covers don't stop the
 * rest. PreviewOrder.Of is tested alone on plain lists, and the loading itself runs on the shelf's
 * stage with a server that has no covers.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class PreviewChainTests : IDisposable
{
    private readonly Shelf _shelf = new();

    public void Dispose() => _shelf.Dispose();

    [Fact]
    public void Covers_come_in_the_order_of_the_shelves()
    {
        ServerBookData[] books = [Book("a"), Book("b"), Book("c"), Book("d"), Book("e")];
        ServerGenreData[] shelves = [new() { Books = ["D", "nobody", "b"] }, new() { Books = ["b", "a"] }, new() { Books = ["e"] }];

        // Ids match whatever their case, unknown ones are skipped and repeated ones count once.
        // With enough at 3 the first two shelves suffice and the rest follows in the order of the
        // books; with 4 the third shelf brings e before c.
        Assert.Equal("d b a c e", Ids(PreviewOrder.Of(books, shelves, enough: 3)));
        Assert.Equal("d b a e c", Ids(PreviewOrder.Of(books, shelves, enough: 4)));
    }

    [Fact]
    public void A_cover_that_the_player_looks_at_comes_next_and_missing_ones_hold_nothing_up()
    {
        var (tried, opened) = (0, 0);
        _shelf.Server.Faults["preview"] = new Fault.Status(404);
        var warnings = new List<string>();
        Log.Written += Remember;
        _shelf.Books.BM.onLoadBookPreview.Add(step => tried = step.Processed);
        // Asked for before the loading begins, and in another case than the book's id; c has to be
        // tried first nevertheless.
        _shelf.Books.BM.RequestPreviewPriority("C");

        // The last callback reports a failure and must not come, although no cover can be had.
        _shelf.Books.StartRoutine(_shelf.Books.BM.LoadAllPreviewBundles([Book("a"), Book("b"), Book("c")], 3, () => opened++, _ => Assert.Fail()));
        _shelf.Stage.Until(() => tried == 3);
        Log.Written -= Remember;

        Assert.Equal(["c", "b", "a"], warnings);
        // Three attempts for each book take longer than the player is kept waiting.
        Assert.Equal(1, opened);

        void Remember(LogLevel level, string text, string stack)
        {
            // The warning is the trace of each try. The pattern fits when the phrase occurs once,
            // and one letter is enough because the ids have just one.
            if (text.Split("preview bundle failed for ") is [_, var rest]) warnings.Add(rest[..1]);
        }
    }

    private static ServerBookData Book(string id) => new() { UniqueID = id };

    /// <summary>
    /// Relies on a book's ToString giving its id.
    /// </summary>
    private static string Ids(IEnumerable<ServerBookData> books) => string.Join(' ', books);
}
