using Velmora.Backend.Bundles;
using Velmora.Bench;
using Velmora.Engine.Tests.Demo;
using Velmora.Engine.Windows;

// Run it alone on the machine, in Release: dotnet run --project bench -c Release
// Where there is no screen, begin with xvfb-run. A name behind "--" measures only that part.
var parts = new Dictionary<string, Action>
{
    ["launch"] = () => { BuildBooks(); LaunchBench.Run(); },
    ["window"] = () => WindowBench.Run(),
    ["road"] = () => RoadBench.Run(BuildBooks()),
    ["reading"] = () => ReadingBench.Run(BuildBooks()),
    ["catalog"] = () => CatalogBench.Run(),
    ["library"] = () => LibraryBench.Run(),
    ["content"] = () => ContentBench.Run(),
    ["save"] = () => SaveBench.Run(),
    ["story"] = () => StoryBench.Run(),
    ["storage"] = () => StorageBench.Run(),
    ["layout"] = () => LayoutBench.Run(),
    ["demo"] = () => DemoBench.Run(),
};

switch (args)
{
    case ["save-kills"]:
        SaveKills.Run(200);
        break;
    case ["save-player", var folder]:
        SaveKills.Play(folder);
        break;
    case ["play-kills"]:
        PlayKills.Run(100);
        break;
    case ["play-ledger", var folder]:
        PlayKills.Play(folder);
        break;
    // Finds what breaks between features. Another number plays another game.
    case ["play-randomly", var number, .. var steps]:
        RandomPlayer.Run(steps is [var given] ? int.Parse(given) : 3000, int.Parse(number));
        break;
    case ["road", var cache]:
        RoadBench.Go(cache);
        break;
    // Opens the demo screen in a window, to be tried by hand.
    case ["play"]:
        Device.TargetFrameRate = 60;
        GameWindow.Run("Demo", () => World.Add(DemoScene.Build()));
        break;
    default:
        Folders.Data = TemporaryFolders.Create();
        foreach (var (name, run) in parts)
        {
            if (args.Length > 0 && !args.Contains(name)) continue;
            Log.Least = LogLevel.Warning;
            run();
        }
        break;
}

// What the servers draw in a player's first minutes would disturb the figures. The started program looks for it here too.
static string BuildBooks()
{
    var cache = Path.Combine(Folders.Data, "velmora", "cache", "backend");
    new BookLibrary(Path.Combine(Folders.Content, "books"), cache).Prepare();
    return cache;
}
