using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

/// <summary>A player's game with its books: the index, the bundles and the open book, over the game's own servers.</summary>
internal sealed class Shelf : IDisposable
{
    private readonly TestGame _game;

    public Shelf(string language = "en")
    {
        _game = TestGame.Start(language);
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

    /// <summary>Null when the book is open, else what went wrong.</summary>
    public string? Open(string book, bool continuing = false) =>
        Wait((done, failed) => Books.LoadBook(book, continuing, done, null, failed));

    public string? OpenChapter(int chapter, bool continuing = false) =>
        Wait((done, failed) => Books.LoadChapter(chapter, continuing, done, null, failed));

    public void Dispose() => _game.Dispose();

    private string? Wait(Action<Action<bool>, Action<string>> start)
    {
        string? answer = null;
        start(_ => answer = "", text => answer = text);
        Stage.Until(() => answer is not null, seconds: 60, "The answer about the book");
        return answer is "" ? null : answer;
    }

    private void Place()
    {
        Books = new BundlesController();
        var save = new SaveLoadSystem();
        World.Add(new SceneObject("Shelf") { Books, save });
        save.Init(null, null, null);
    }
}
