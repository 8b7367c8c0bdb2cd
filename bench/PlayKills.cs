using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Velmora.Bench;

/// <summary>
/// Kills the whole game again and again while it is played. A ledger holds what the player has seen, and when: nothing that is older
/// than the last moments may be gone, and nothing may be there that nobody has seen.
/// </summary>
public static partial class PlayKills
{
    private const string Book = "book0";

    /// <summary>Requests to save that come within a second become one write.</summary>
    private static readonly TimeSpan MayBeLost = TimeSpan.FromSeconds(1.5);

    public static void Run(int kills, int seed = 1)
    {
        var root = TemporaryFolders.Create();
        MadeUpBooks.Write(Path.Combine(root, "content"), books: 1, lines: 5000, line => $"The bell rang {line} times.");
        var chance = new Random(seed);
        var (sure, last) = (new Seen(0, 0), new Seen(0, 0));
        for (var kill = 0; kill <= kills; kill++)
        {
            var start = new ProcessStartInfo("dotnet", [typeof(PlayKills).Assembly.Location, "play-ledger", root]) { RedirectStandardOutput = true };
            using var player = Process.Start(start)!;
            var found = Seen.Read(player.StandardOutput.ReadLine()) ?? throw new InvalidOperationException($"Start {kill} failed.");
            if (found.Line < sure.Line || found.Hearts < sure.Hearts) throw new InvalidOperationException($"After kill {kill}, {found} came back, but the player had long seen {sure}.");
            if (found.Line > last.Line + 1 || found.Hearts > last.Hearts + 1) throw new InvalidOperationException($"After kill {kill}, {found} came back, but the player had come to {last} only.");

            var ledger = new List<(Seen Seen, TimeSpan At)> { (found, TimeSpan.MinValue) };
            var clock = Stopwatch.StartNew();
            var reading = Task.Run(() =>
            {
                while (Seen.Read(player.StandardOutput.ReadLine()) is { } seen) ledger.Add((seen, clock.Elapsed));
            });
            // The last one only shows what it finds.
            if (kill < kills) Thread.Sleep(chance.Next(500, 3000));
            var end = clock.Elapsed;
            player.Kill();
            player.WaitForExit();
            reading.Wait();
            (sure, last) = (ledger.Last(entry => entry.At < end - MayBeLost).Seen, ledger[^1].Seen);
        }

        Console.WriteLine($"{kills} kills of a played game; the player came to {last}");
    }

    /// <summary>What the other process does: says where the player is, and plays on until it is killed.</summary>
    public static void Play(string root)
    {
        Log.Least = LogLevel.Exception + 1;
        using var stage = new TestStage();
        Folders.Data = Path.Combine(root, "data");
        Folders.Cache = Path.Combine(root, "data", "cache");
        Clock.Source = ClockSource.Device;
        using var game = new PlayedGame(stage, Path.Combine(root, "content"));
        game.EnterMenu();
        if (SLS.Data.Books.Find(Book) is null) SLS.ResourcesR3.HeartsR3.Value = 0;
        game.ReadOn(Book);
        stage.Until(() => LineOnScreen() is not null, 60, "The first line");

        Seen? told = null;
        // Whoever was to end this process may have ended before.
        for (var frame = 1; Clock.RealTime < 120; frame++)
        {
            var seen = new Seen(LineOnScreen() ?? told!.Line, SLS.ResourcesR3.HeartsR3.Value);
            if (seen != told) Console.WriteLine(told = seen);
            if (frame % 40 == 0) SLS.Instance!.UseCurrencies(new Reward(Hearts: 1));
            if (frame % 5 == 0) stage.Tap(Screen.Size / 2);
            stage.Frames();
            Thread.Sleep(10);
        }

        int? LineOnScreen() => stage.Texts.Select(text => Bell().Match(text)).FirstOrDefault(match => match.Success) is { } found ? int.Parse(found.Groups[1].Value) : null;
    }

    [GeneratedRegex("The bell rang ([0-9]+) times")]
    private static partial Regex Bell();

    private sealed record Seen(int Line, int Hearts)
    {
        public static Seen? Read(string? text) =>
            text?.Split(' ') is ["line", var line, "hearts", var hearts, "."] ? new Seen(int.Parse(line), int.Parse(hearts)) : null;

        // The last word shows that a kill hasn't cut the line.
        public override string ToString() => $"line {Line} hearts {Hearts} .";
    }
}
