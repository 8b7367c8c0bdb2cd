using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Kills a playing process again and again: each new one must find what the one before was told is saved.</summary>
public static class SaveKills
{
    /// <summary>Throws when a state was lost or came back in pieces.</summary>
    public static void Run(int kills, int seed = 1)
    {
        var folder = TemporaryFolders.Create();
        var chance = new Random(seed);
        var saved = 0;
        for (var kill = 0; kill <= kills; kill++)
        {
            var start = new ProcessStartInfo("dotnet", [typeof(SaveKills).Assembly.Location, "save-player", folder]) { RedirectStandardOutput = true };
            using var player = Process.Start(start)!;
            var found = int.Parse(player.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"Start {kill} failed."));
            if (found < saved) throw new InvalidOperationException($"After kill {kill}, {found} came back, but {saved} had been saved.");

            Thread.Sleep(chance.Next(250));
            player.Kill();
            var lines = player.StandardOutput.ReadToEnd().Split('\n');
            player.WaitForExit();
            // The last line may have been cut by the kill.
            saved = lines.Length > 1 ? int.Parse(lines[^2]) : found;
        }

        Console.WriteLine($"{kills} kills, nothing lost of {saved} states");
    }

    /// <summary>Says which state it finds, then goes through new ones until it is killed and says which of them are saved.</summary>
    public static void Play(string folder)
    {
        Folders.Data = folder;
        Folders.Cache = Path.Combine(folder, "cache");
        Log.Least = LogLevel.Exception + 1;
        MainThread.Adopt();

        var saves = new SaveLoadSystem();
        World.Add(new SceneObject("Save") { saves });
        saves.Init(null, null, null);
        Console.WriteLine(StateOf(saves.Data));

        // Whoever was to end this process may have ended before.
        for (var state = StateOf(saves.Data) + 1; Clock.RealTime < 30; state++)
        {
            Enter(state, saves);
            Tell(saves.Save(forceOnCloud: state % 5 == 0), state);
            World.Frame(0.001f);
            Thread.Sleep(1);
        }
    }

    private static async void Tell(Task<bool> saved, int state)
    {
        if (await saved) Console.WriteLine(state);
    }

    /// <summary>A state shows in places that lie far apart in the document, so that a mixture of two can be told.</summary>
    private static void Enter(int state, SaveLoadSystem saves)
    {
        var data = saves.Data;
        data.TimeSave = state;
        if (data.Books.Count == 0) data.Books.Add(new BookLoadData("harbor"));
        var variables = Enumerable.Range(0, 2000).ToDictionary(i => $"Relations.Character{i}", _ => state);
        data.Books[0].SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot { GlobalVariables = variables });
        saves.ResourcesR3.PuzzleCoinsR3.Value = state;
    }

    private static int StateOf(SaveLoadData data)
    {
        var state = data.TimeSave;
        var variables = data.Books.Find("harbor")?.GetSnapshot(ESnapshotType.LastDialogPhrase)?.GlobalVariables;
        var isWhole = state == 0 || (variables is { Count: 2000 } && variables.Values.All(value => value == state) && data.PuzzleSaveData.Coins == state);
        return isWhole ? state : throw new InvalidOperationException($"State {state} is mixed with another.");
    }
}
