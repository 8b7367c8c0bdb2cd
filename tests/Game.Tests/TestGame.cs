using Velmora.Backend.Server;
using Velmora.Game.Tests.Backend;

namespace Velmora.Game.Tests;

/// <summary>
/// A fresh run of the game without a window, as a player meets it after installing: empty folders, clean statics, its own
/// servers behind real HTTP.
/// </summary>
internal sealed class TestGame : IDisposable
{
    private static readonly TestContent Content = TestContent.ForAllTests();

    private TestGame(string language)
    {
        Stage = new TestStage();
        Server = BackendServer.Start(Content.Folder, Content.Cache);
        Device.Language = language;
        Restart();
    }

    /// <summary>Frames, taps and what is to be seen.</summary>
    public TestStage Stage { get; }

    /// <summary>What the game speaks to; can be told to fail.</summary>
    public BackendServer Server { get; }

    public static TestGame Start(string language = "en") => new(language);

    /// <summary>Ends the run and begins another on the same device.</summary>
    public void Restart()
    {
        foreach (var root in World.Roots.ToArray()) root.Destroy();
        Stage.Frames();
        Preferences.Reload();
        CleanStatics.Of(typeof(GameController).Assembly);

        GameStart.Prepare();
        BuiltInServers.AnswerAt(Server.Address, Server.Secret);
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
    }

    public void Dispose()
    {
        Stage.Dispose();
        Server.Dispose();
    }
}
