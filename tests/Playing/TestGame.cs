namespace Velmora.Playing;

/// <summary>
/// A fresh run of the game without a window, as a player meets it after installing: empty folders, clean statics, its own
/// servers behind real HTTP.
/// </summary>
internal sealed partial class TestGame : PlayedGame
{
    /// <summary>One for the whole test run, so that its bundles are built only once.</summary>
    private static readonly TestContent Content = new();

    private TestGame(string language, string content, string cache) : base(new TestStage(), content, cache)
    {
        (Device.Language, Device.Region) = (language, "US");
        Restart();
    }

    /// <summary>What the servers know of the present player.</summary>
    public string PlayerFile => Path.Combine(PlayersFolder, $"{PlayerIdentity.UserId}.json");

    /// <param name="withAllBooks">The books that the game ships with, rather than the small one for tests. Drawing them for the first time takes a while.</param>
    /// <param name="own">Books that change during the test.</param>
    public static TestGame Start(string language = "en", bool withAllBooks = false, TestContent? own = null) => withAllBooks
        ? new(language, Path.Combine(TestContent.Repository, "content"), Path.Combine(TestContent.Repository, "artifacts", "bundles"))
        : new(language, (own ?? Content).Folder, Content.Cache);

    /// <summary>Ends the run without a last word, and begins another: what nobody has begun to write is gone.</summary>
    public void Kill()
    {
        Stage.FinishWrites();
        // What had to wait for another write has its turn.
        Stage.Frames();
        Stage.FinishWrites();
        Stage.DiskRefuses = _ => true;
        Restart();
    }

    /// <summary>Ends the run and begins another on the same device.</summary>
    public void Restart()
    {
        foreach (var root in World.Roots.ToArray()) root.Destroy();
        Stage.Frames();
        // Nothing of this run goes on in the next.
        Stage.FinishWork();
        Preferences.Reload();
        Stage.DiskRefuses = _ => false;
        CleanStatics.Of(typeof(GameController).Assembly);

        Prepare();
        ReadTexts();
    }

    /// <summary>As <see cref="Restart"/>; the servers begin anew, too, as those inside the program do.</summary>
    public void RestartWithServers()
    {
        Server.Dispose();
        StartServers();
        Restart();
    }

    public override void Dispose()
    {
        Stage.Dispose();
        base.Dispose();
        // Not every test begins with a game of its own.
        CleanStatics.Of(typeof(GameController).Assembly);
    }
}
