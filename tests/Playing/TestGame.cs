using Velmora.Backend.Server;

namespace Velmora.Playing;

/// <summary>
/// A fresh run of the game without a window, as a player meets it after installing: empty folders, clean statics, its own
/// servers behind real HTTP.
/// </summary>
internal sealed partial class TestGame : IDisposable
{
    /// <summary>One for the whole test run, so that its bundles are built only once.</summary>
    private static readonly TestContent Content = new();

    private readonly string _content;
    private readonly string _cache;

    private TestGame(string language, bool withAllBooks, TestContent? own)
    {
        Stage = new TestStage();
        (_content, _cache) = withAllBooks
            ? (Path.Combine(TestContent.Repository, "content"), Path.Combine(TestContent.Repository, "artifacts", "bundles"))
            : ((own ?? Content).Folder, Content.Cache);
        Server = BackendServer.Start(_content, _cache, PlayersFolder);
        (Device.Language, Device.Region) = (language, "US");
        Restart();
    }

    /// <summary>Frames, taps and what is to be seen.</summary>
    public TestStage Stage { get; }

    /// <summary>What the game speaks to; can be told to fail.</summary>
    public BackendServer Server { get; private set; }

    /// <summary>Where the servers keep what they know of each player: beside the device's own folders, as on another machine.</summary>
    public string PlayersFolder => Path.Combine(Path.GetDirectoryName(Folders.Data)!, "players");

    /// <summary>What they know of the present one.</summary>
    public string PlayerFile => Path.Combine(PlayersFolder, $"{PlayerIdentity.UserId}.json");

    /// <summary>Where the servers write down what the game reports. Shared by all tests.</summary>
    public string ReportsFolder => Path.Combine(_cache, "reports");

    /// <param name="withAllBooks">The books that the game ships with, rather than the small one for tests. Drawing them for the first time takes a while.</param>
    /// <param name="own">Books that change during the test.</param>
    public static TestGame Start(string language = "en", bool withAllBooks = false, TestContent? own = null) => new(language, withAllBooks, own);

    /// <summary>Ends the run without a last word, and begins another: what nobody has begun to write is gone.</summary>
    public void Kill()
    {
        Stage.FinishWrites();
        Stage.DiskRefuses = _ => true;
        Restart();
    }

    /// <summary>Ends the run and begins another on the same device.</summary>
    public void Restart()
    {
        foreach (var root in World.Roots.ToArray()) root.Destroy();
        Stage.Frames();
        Preferences.Reload();
        Stage.DiskRefuses = _ => false;
        CleanStatics.Of(typeof(GameController).Assembly);

        GameStart.Prepare();
        BuiltInServers.AnswerAt(Server.Address, Server.Secret);
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
    }

    /// <summary>As <see cref="Restart"/>; the servers begin anew, too, as those inside the program do.</summary>
    public void RestartWithServers()
    {
        Server.Dispose();
        Server = BackendServer.Start(_content, _cache, PlayersFolder);
        Restart();
    }

    public void Dispose()
    {
        Stage.Dispose();
        Server.Dispose();
        // Not every test begins with a game of its own.
        CleanStatics.Of(typeof(GameController).Assembly);
    }
}
