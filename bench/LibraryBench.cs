/*
 * Shows the library screen in place of the home catalog and times frames while it scrolls and
 * while its list is replaced. A played game runs beside it, because its servers answer for the
 * covers. The books are made up from their numbers alone, so each run gets the same list.
 */
using Velmora.Game;
using Velmora.Game.Catalog.Books;

namespace Velmora.Bench;

/// <summary>Scrolling through a thousand books of the library, whose covers come from a server meanwhile.</summary>
internal static class LibraryBench
{
    private static readonly string[] Covers = ["notes", "echo", "dragon", "window_seat", "lost_property", "clock"];

    public static void Run()
    {
        using var stage = new TestStage(60);
        using var game = new PlayedGame(stage);
        using var screen = new DrawnScreen();
        PlayedGame.ReadTexts();
        var catalog = Bookshop.BuildHome().Parent!.Parent!;
        // The catalog is switched off so that its own work doesn't count in the library's frames.
        catalog.Active = false;
        var library = new BooksCatalogScreen();
        catalog.Parent!.Add(library.Build());

        library.Show(new BooksFeedResponse { success = true, available = true, favorites_supported = true, books = [.. Enumerable.Range(1, 1000).Select(Book)] });
        for (var i = 0; i < 300; i++) screen.Frame();
        var frame = TimeSpan.FromSeconds(1 / 60.0);
        // The pause of about 8 ms before each run isn't measured; it gives covers time to arrive
        // between frames.
        Figure.Print("library: scrolling frame, 1,000 books", 900, i => { Input.Scrolled(Screen.Size / 2, new(0, i < 450 ? -1 : 1)); screen.Frame(); }, before: _ => Thread.Sleep(frame / 2));
        // Each list starts one number later, 0 to 999 and then 1 to 1000, so neighbouring lists
        // share 999 books.
        Figure.Print("library: frame that shows another list", 20, i => { library.Show(new BooksFeedResponse { success = true, available = true, books = [.. Enumerable.Range(i, 1000).Select(Book)] }); screen.Frame(); });
    }

    /// <summary>
    /// Book 5 gets the cover "clock", is new and stands at two thirds. The number in the address
    /// makes each cover's address different, though there are just six pictures.
    /// </summary>
    private static BooksFeedItem Book(int id) => new()
    {
        id = id,
        title = $"The {id} Lamps of Ostrell",
        author = "A Reader",
        cover_url = $"https://{Settings.ContentHost}/site/books/{Covers[id % Covers.Length]}/cover.webp?v={id}",
        is_new = id % 5 == 0,
        progress = id % 3 / 3f,
    };
}
