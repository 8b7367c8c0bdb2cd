using Velmora.Backend.Server;
using Velmora.Engine.Net;
using Velmora.Game.Tests.Shell;
using Velmora.Game.Tests.Story;

namespace Velmora.Game.Tests.Start;

/// <summary>From the first picture to the menu, as players go, with whatever may go wrong on the way.</summary>
public sealed class StartTests : IDisposable
{
    private const string Accept = "Accept and come in";

    private readonly TestGame _game = TestGame.Start();
    private bool _isInMenu;

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_new_player_agrees_once_and_is_in_the_menu()
    {
        Launch();
        Stage.UntilText(Accept, 2);
        Stage.Run(5);
        Assert.False(_isInMenu);

        Stage.Run(0.5f);
        Stage.Tap(Accept);
        UntilMenu();

        _game.Restart();
        Launch();
        UntilMenu();
    }

    public void Dispose() => _game.Dispose();

    private void Launch()
    {
        _isInMenu = false;
        SceneLoader.Register(InitStart.GameSceneName, () => [PopUpLayer.Build().Parent!, GameController.Build(new RecordingScreen())]);
        GameController.OnInit.Add(() => _isInMenu = true);
        GameStart.Run();
    }

    private void UntilMenu() => Stage.Until(() => _isInMenu, 20, "The menu");
}
