using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

/// <summary>A player's game with its books: the index, the bundles and the open book, over the game's own servers.</summary>
internal sealed class Shelf : IDisposable
{
    private readonly TestGame _game;

    /// <param name="own">Books that change during the test.</param>
    public Shelf(string language = "en", TestContent? own = null)
    {
        _game = TestGame.Start(language, own: own);
        Place();
    }

    public TestStage Stage => _game.Stage;

    public BackendServer Server => _game.Server;

    public BundlesController Books { get; private set; } = null!;

    /// <summary>Ends the game and starts it again on the same device.</summary>
    public void Restart()
    {
        _game.Restart();
        Place();
    }

    /// <summary>Fetches the index as the start of the game does. Null when it arrived, else what went wrong.</summary>
    public string? FetchIndex()
    {
        string? answer = null;
        Books.SM.GetIndexBooksData(_ => answer = "", text => answer = text);
        Stage.Until(() => answer is not null, seconds: 60, "The answer about the index");
        return answer is "" ? null : answer;
    }

    /// <summary>Opens a chapter, and keeps its versions in the player's record. Null when it is there, else what stood in the way.</summary>
    /// <param name="place">Where it goes on.</param>
    public BookUnavailableException? Open(string book, int chapter = 1, string? place = null)
    {
        var load = new BookLoad(Books.BM, book, chapter, place);
        Stage.Until(() => load.Content.IsCompleted, seconds: 60, "The answer about the book");
        if (load.Content.Exception?.InnerException is { } problem) return Assert.IsType<BookUnavailableException>(problem);
        Books.Content = load.Content.Result;
        var record = BookInfo.GetBookLoadData(book);
        record.TakeVersions(Books.Content.Versions);
        BookInfo.SetBookData(book, record);
        return null;
    }

    public void Dispose() => _game.Dispose();

    private void Place()
    {
        Books = new BundlesController();
        var save = new SaveLoadSystem();
        World.Add(new SceneObject("Shelf") { Books, save });
        save.Init(null, null, null);
    }
}
