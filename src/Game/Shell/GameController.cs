using Velmora.Game.Shell.Notifications;

namespace Velmora.Game.Shell;

/// <summary>Starts the game and holds what all of it shares.</summary>
public sealed partial class GameController : Component
{
    public const int TARGET_FRAME_RATE = 30;

    /// <summary>The player has opened the room at least once.</summary>
    public const string RoomOpenedPrefKey = "VM_RoomOpened";

    public static GameController? instance { get; private set; }

    /// <summary>Raised once, when the start has come to its end.</summary>
    public static Signal OnInit { get; } = new();

    /// <summary>Makes what the room needs. Null until the start has come to its end.</summary>
    public static DIContainer? DiContainer { get; private set; }

    /// <summary>A build for testers: other version limits, other index, advertising in test mode.</summary>
    public static bool BuildForTesters { get; set; }

    /// <summary>The player looks at the open choice through the advertising button, which makes it cheaper.</summary>
    public static bool clickRewardButtonInChoise { get; set; }

    /// <summary>Takes the book index from the program's own files rather than from the server.</summary>
    public static bool LoadLocalStoriesJSON { get; set; }

    /// <summary>Address of the host that serves books and configuration to this player; ends in "/".</summary>
    public static string bundles_url => $"https://{(GlobalTime.CountryCod == "RU" ? Settings.ContentHostRussia : Settings.ContentHost)}/";

    /// <summary>The same host and then the other one, which may have what this one lacks.</summary>
    public static IEnumerable<string> ContentUrls =>
        new[] { bundles_url, $"https://{Settings.ContentHost}/", $"https://{Settings.ContentHostRussia}/" }.Distinct();

    public required BookController BookC { get; init; }
    public required BundlesController BundlesC { get; init; }
    public required LocalizController LocalizC { get; init; }
    public required SoundController SoundC { get; init; }
    public required CloudSaveController cloudSaveController { get; init; }
    public required Purchaser purchaser { get; init; }
    public required Social_Module Social_ModuleC { get; init; }

    public ServerManager ServerM => BundlesC.SM;

    /// <summary>
    /// The object "GameController" with all that runs as long as the game. It belongs at the end of the main scene, because its
    /// first act is to put the loading screen over the rest.
    /// </summary>
    /// <param name="reader">The screen on which books are read.</param>
    public static SceneObject Build(IReadingScreen reader)
    {
        var bundles = new BundlesController();
        var books = new BookController { UIC = reader, BundlesC = bundles };
        var texts = new LocalizController();
        var sounds = new SoundController();
        var cloud = new CloudSaveController();
        var store = new Purchaser();
        var social = new Social_Module();

        return new SceneObject("GameController")
        {
            bundles,
            books,
            texts,
            sounds,
            cloud,
            store,
            social,
            new SaveLoadSystem(),
            new Identity.Server.ServerManager(),
            new Identity.Server.SocialManager(),
            new Identity.Push.VelmoraPushManager(),
            new PushController(),
            new GameController
            {
                BookC = books,
                BundlesC = bundles,
                LocalizC = texts,
                SoundC = sounds,
                cloudSaveController = cloud,
                purchaser = store,
                Social_ModuleC = social,
            },
        };
    }

    protected override void OnCreated()
    {
        if (instance.IsAlive())
        {
            Owner.Destroy();
            return;
        }

        instance = this;
        GlobalTime.UpdateTimeAndIpInfo();
        GameloadingScreenHandler.CreateGameLoadingScreen();
        Device.TargetFrameRate = TARGET_FRAME_RATE;
    }

    protected override void OnFirstUpdate()
    {
        LocalizC.Init();
        StartRoutine(StartMainCycle_Async());
    }

    protected override void OnAppPause(bool paused)
    {
        // The save writes itself on pause; a book that was left in the middle of a chapter is reported here.
        if (BookC is { IsOpeningRightNow: false, WasClosedInTheChapterMiddleLastTime: true, BookID.Length: > 0 } && SLS.Data is { } save)
            AnalyticsC.SendLeftBookEvent(EPlayerLeftBookType.PlayerLeftStoryInTheMOC, save.Stats, "");
    }
}
