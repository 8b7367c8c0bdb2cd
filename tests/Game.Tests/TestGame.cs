namespace Velmora.Game.Tests;

/// <summary>A fresh run of the game without a window, as a player would meet it after installing.</summary>
internal sealed class TestGame : IDisposable
{
    private TestGame()
    {
        CleanStatics.Of(typeof(GameController).Assembly);
        Stage = new TestStage();
        SettingsFile.Load(Folders.Content);
    }

    public TestStage Stage { get; }

    public static TestGame Start() => new();

    public void Dispose() => Stage.Dispose();
}
