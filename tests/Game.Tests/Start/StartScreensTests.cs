/*
 * Takes a picture of each screen before the menu in four languages, to be checked by
 * Screens.Check. Cover and consent come from a real start; the later windows are shown by hand,
 * since one start would not pass through them all. Two restarts clear the world for the loading,
 * error and notice screens, which are built without GameStart.
 */
namespace Velmora.Game.Tests.Start;

/// <summary>Pictures of all that a player may see before the menu.</summary>
public sealed class StartScreensTests
{
    [Theory]
    [InlineData("ru")]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Texts_of_the_start_fit(string language)
    {
        using var game = TestGame.Start(language);
        GameStart.Run();
        Screens.Check(game.Stage, $"start_cover_{language}");
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"start_consent_{language}");

        var start = World.FindComponent<InitStart>()!;
        // The window before is switched off first, so that the pictures don't show one over the
        // other.
        start.licensePopUp.Owner.Active = false;
        start.licensePopupPageIOS.Show();
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"start_tracking_{language}");

        start.licensePopupPageIOS.Owner.Active = false;
        start.needUpdatePopUp.Show();
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"start_update_{language}");

        Http.Network = NetworkState.NotReachable;
        Screens.Check(game.Stage, $"start_offline_{language}");
        // The network is static state and is put back before the next pictures are taken.
        Http.Network = NetworkState.ReachableViaLocalAreaNetwork;

        game.Restart();
        World.Add(MainScene.BuildMenu());
        WaitDisplay.Hide();
        GameloadingScreenHandler.CreateGameLoadingScreen();
        // A fixed value instead of real loading gives the same bar in every run.
        GameloadingScreenHandler.SetLoadingProgress(0.42f);
        Screens.Check(game.Stage, $"start_loading_{language}");
        GameController.ErrorHandler("stories.json HTTP 503 Service Unavailable");
        Screens.Check(game.Stage, $"start_error_{language}");

        game.Restart();
        // The save system is added by hand because no start has run, and SLS.Instance is needed on
        // the next line.
        World.Add(MainScene.BuildMenu(), new SceneObject("Save") { new SaveLoadSystem() });
        SLS.Instance!.Init(null, null, null);
        WaitDisplay.Hide();
        GameloadingScreenHandler.CreateGameLoadingScreen();
        // Two start books tagged with the game's own language lead to the notice; a single one
        // would open at once.
        ServerManager.JsonData = new ServerStoriesJSONData
        {
            Books = [new ServerBookData { UniqueID = "a" }],
            StartBooks = [new StartBooksData { langTag = [language], books = ["a", "b"] }],
        };
        GameloadingScreenHandler.OnFinishedLoading();
        Screens.Check(game.Stage, $"start_notice_{language}");
    }
}
