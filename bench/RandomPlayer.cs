using System.Numerics;
using Velmora.Backend.Server;
using Velmora.Engine.Testing;

namespace Velmora.Bench;

/// <summary>
/// Taps whatever can be tapped, by chance, while servers fail and answer nonsense. Prints each new mistake in the log, and each
/// moment at which nothing leads on, with the steps before it. The same number plays nearly the same game.
/// </summary>
public static class RandomPlayer
{
    private const int StepsToTell = 30;
    private const float LongestStop = 60;

    private static readonly string[] Addresses =
        ["/json", "versions.json", "personalized_config", "free_story", "battlepass", "inbox", "game_auth", "bonus/v2", "savevault", "store-billing", "vn/api", "tvlane", "books/api", "android/release"];

    private static readonly Fault[] Troubles =
    [
        new Fault.Status(500), new Fault.Close(), new Fault.Cut(), new Fault.Empty(),
        new Fault.Instead("null"), new Fault.Instead("[null]"), new Fault.Instead("{}"), new Fault.Instead("<html>"),
    ];

    public static void Run(int steps, int seed)
    {
        var chance = new Random(seed);
        var played = new Queue<string>();
        var known = new HashSet<string>();
        var tapped = new HashSet<string>();
        Log.Least = LogLevel.Error;
        Log.Written += (_, text, _) => Tell(text.Split('\n')[0]);

        using var stage = new TestStage();
        using var game = new PlayedGame(stage);
        game.EnterMenu(keepWindows: true);

        for (var step = 1; step <= steps; step++)
        {
            if (chance.Next(20) == 0) Trouble();
            Play();
            stage.Run(chance.Next(20) / 10f);
            // Drawing can fail, too, and drops pictures that are no longer used.
            if (step % 20 == 0) stage.SavePicture(Path.Combine(Folders.Cache, "random.png"), 270);
            // The game asks to end when the player wants that, or another save waits for the next start.
            Device.StayOpen();
        }

        Console.WriteLine($"{steps} steps of random player {seed}: {tapped.Count} different things tapped, {known.Count} findings");

        void Trouble()
        {
            game.Server.Faults.Clear();
            if (chance.Next(3) == 0) return;
            var (address, trouble) = (Addresses[chance.Next(Addresses.Length)], Troubles[chance.Next(Troubles.Length)]);
            Note($"{address} answers with {trouble}");
            game.Server.Faults[address] = trouble;
        }

        void Play()
        {
            if (chance.Next(12) == 0)
            {
                Note("Escape");
                stage.Press(Key.Escape);
                return;
            }

            var choices = WhatTakesTaps();
            for (var waited = 0; choices.Count == 0 && waited < LongestStop; waited++)
            {
                stage.Run(1);
                choices = WhatTakesTaps();
            }

            if (choices.Count == 0)
            {
                Tell($"Nothing leads on: {string.Join(", ", stage.Texts)}");
                return;
            }

            var (item, point) = choices[chance.Next(choices.Count)];
            Note(item.Path);
            tapped.Add(item.Path);
            stage.Tap(point);
            if (chance.Next(5) == 0) stage.Tap(point);
        }

        void Note(string what)
        {
            lock (played)
            {
                played.Enqueue(what);
                if (played.Count > StepsToTell) played.Dequeue();
            }
        }

        // The log is written on workers, too.
        void Tell(string finding)
        {
            lock (played)
                if (known.Add(finding)) Console.WriteLine($"{finding}\n  after {string.Join("\n  ", played)}");
        }
    }

    private static List<(SceneObject Item, Vector2 Point)> WhatTakesTaps() =>
    [
        .. from item in World.ActiveObjects()
           where item.Components.Any(component => component is Button { Reacts: true } or Toggle { Interactable: true } or PointerArea)
           let seen = ShownText.Seen(item)
           where seen is { Width: > 4, Height: > 4 } && HitTest.Topmost(seen.Center) is { } top && item.Holds(top)
           select (item, seen.Center),
    ];
}
