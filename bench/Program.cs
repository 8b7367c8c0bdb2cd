using Velmora.Bench;
using Velmora.Engine;
using Velmora.Engine.Scenes;
using Velmora.Engine.Storage;
using Velmora.Engine.Tests.Demo;
using Velmora.Engine.Windows;

// Run it alone on the machine, in Release: dotnet run --project bench -c Release
// Where there is no screen, begin with xvfb-run.
switch (args)
{
    case ["save-kills"]:
        SaveKills.Run(200);
        break;
    case ["save-player", var folder]:
        SaveKills.Play(folder);
        break;
    // Opens the demo screen in a window, to be tried by hand.
    case ["play"]:
        Device.TargetFrameRate = 60;
        GameWindow.Run("Demo", () => World.Add(DemoScene.Build()));
        break;
    case ["launch"]:
        Folders.Data = Directory.CreateTempSubdirectory("velmora-bench-").FullName;
        LaunchBench.Run();
        Directory.Delete(Folders.Data, recursive: true);
        break;
    case ["catalog"]:
        Log.Least = LogLevel.Warning;
        CatalogBench.Run();
        break;
    case ["reading"]:
        ReadingBench.Run();
        break;
    case ["content"]:
        ContentBench.Run();
        break;
    default:
        Log.Least = LogLevel.Warning;
        Folders.Data = Directory.CreateTempSubdirectory("velmora-bench-").FullName;
        LaunchBench.Run();
        WindowBench.Run();
        StorageBench.Run();
        LayoutBench.Run();
        DemoBench.Run();
        SaveBench.Run();
        StoryBench.Run();
        ReadingBench.Run();
        ContentBench.Run();
        CatalogBench.Run();
        Directory.Delete(Folders.Data, recursive: true);
        break;
}
