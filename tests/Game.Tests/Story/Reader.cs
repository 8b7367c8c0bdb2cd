using Velmora.Backend.Books;

namespace Velmora.Game.Tests.Story;

/// <summary>Somebody who reads a book, tap by tap, without a window.</summary>
internal sealed class Reader : IDisposable
{
    private const float BetweenTaps = 0.2f;

    private readonly TestGame _game = TestGame.Start();
    private readonly BundlesController _content = new();

    public Reader(CompiledBook book, int hearts = 100)
    {
        Book = book;
        Log.Least = LogLevel.Warning;
        Log.Written += Remember;
        Controller = new BookController { UIC = Screen, BundlesC = _content };
        var save = new SaveLoadSystem();
        World.Add(new SceneObject("Reader") { _content, Controller, save });
        save.Init(Controller, null, null);
        Hearts = hearts;
        ServerManager.JsonData = new ServerStoriesJSONData { valuesBox = new ValuesBox() };
    }

    public CompiledBook Book { get; }

    public RecordingScreen Screen { get; } = new();

    public BookController Controller { get; }

    /// <summary>Lines of the log that tell of a mistake.</summary>
    public List<string> Errors { get; } = [];

    public int Hearts { get => SLS.ResourcesR3.HeartsR3.Value; set => SLS.ResourcesR3.HeartsR3.Value = value; }

    /// <summary>The hero who is chosen at the start: 0 = a man, 1 = a woman.</summary>
    public int Gender { get; set; }

    /// <summary>Where the first chapter begins instead of at the node that the book names.</summary>
    public string? FirstNode { get; set; }

    public bool IsAtEnd => Screen.Shown is [.., "end of the chapter" or "end of the book"];

    public int this[string variable]
    {
        get => Controller.FlowPlayer.GetVariableValueByName(variable);
        set => Controller.FlowPlayer.Set(variable, value);
    }

    /// <summary>Opens the book as the shell does, and names the hero when it is the first time.</summary>
    /// <param name="load">Another chapter's content than the right one.</param>
    public void Open(int reread = 0, int? load = null)
    {
        Controller.PendingRereadChapter = reread;
        Load(load ?? Controller.GetActualChapterN(Book.Id));
        Controller.OpenBook(Book.Id);
        if (Controller.isIntroModeFinished) return;
        Controller.SavePlayerName("Wren");
        Controller.SaveCustomizationChoicee(0, 0, 0, Gender);
        Controller.FinishIntroMode();
    }

    public void Leave() => Controller.CloseBook(forced: true);

    /// <summary>Ends the game and starts it again.</summary>
    public void Reopen()
    {
        Leave();
        Controller.ClearLastBook();
        Open();
    }

    /// <summary>Goes on by one tap, or past the dark between two scenes.</summary>
    public void Tap()
    {
        if (Screen.WhenDark is not null) Screen.GoDark();
        else
        {
            Wait(BetweenTaps);
            Controller.Continue();
        }
    }

    public void Wait(float seconds) => _game.Stage.Run(seconds);

    /// <summary>Taps until a line is shown or an option offered.</summary>
    public void ReadTo(string text)
    {
        for (var taps = 0; !Shows(text); taps++)
        {
            Assert.True(taps < 500 && !IsAtEnd && (taps == 0 || Screen.Choice is null || Screen.WhenDark is not null), $"\"{text}\" doesn't come; last was \"{Screen.Line}\".");
            Tap();
        }
    }

    /// <summary>Taps until there is something to choose.</summary>
    public void ReadToChoice()
    {
        for (var taps = 0; Screen.Choice is null && Screen.Wardrobe is null; taps++)
        {
            Assert.True(taps < 500 && !IsAtEnd, $"No choice comes; last was \"{Screen.Line}\".");
            Tap();
        }
    }

    public void Pick(string option)
    {
        Controller.ChooseChoiceEntryHandler(Array.FindIndex(Screen.Choice!.Entries, entry => entry.Text == option));
        // A second tap would still belong to the answer.
        Wait(0.1f);
    }

    public void Dispose()
    {
        Log.Written -= Remember;
        Log.Least = LogLevel.Info;
        _game.Dispose();
    }

    private void Load(int chapter)
    {
        var shared = Read<AJLinkerOutputBase>("Bin/Base.json");
        _content.Content = new BookContent
        {
            BookId = Book.Id,
            Chapter = chapter,
            Meta = Read<AJLinkerMeta>("Bin/Meta.json"),
            Base = shared,
            SharedStrings = Read<AJLocalizInJSONFile>("Bin/SharedStrings/English.json"),
            Nodes = StoryGraph.Of(Read<AJLinkerOutputChapterFlow>($"Chapter{chapter}/Flow.json"), shared),
            Strings = Read<AJLocalizInJSONFile>($"Chapter{chapter}/Strings/English.json"),
        };
        if (FirstNode is not null) _content.Meta!.ChaptersEntryPoints[0] = FirstNode;
    }

    private T Read<T>(string document) => JsonMapper.Read<T>(Book.Documents[document])!;

    private bool Shows(string text) => Screen.Line == text || Screen.Choice?.Entries.Any(entry => entry.Text == text) == true;

    private void Remember(LogLevel level, string text, string stack)
    {
        if (level >= LogLevel.Error) Errors.Add(text);
    }
}
