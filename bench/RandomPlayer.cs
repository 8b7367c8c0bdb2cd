using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Velmora.Backend.Server;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// Taps whatever can be tapped, by chance, from the first start on, while servers fail and answer nonsense, the disk is full, and the game
/// is closed, killed and begun anew. Prints each new mistake in the log, and each moment at which a player would be lost, with the steps
/// before it. The same number plays nearly the same game.
/// </summary>
public static partial class RandomPlayer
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

    /// <summary>What the log says of a full disk, of nonsense instead of a book or a login, and of films before the first covers have come.</summary>
    private static readonly string[] Expected = ["No space left on device", "Central Directory corrupt", "NO_FILL", "[AIChatWebView]"];

    public static void Run(int steps, int seed)
    {
        var chance = new Random(seed);
        var played = new Queue<string>();
        var known = new HashSet<string>();
        var tapped = new HashSet<string>();
        // What is chosen already has nothing to do, but nothing may be idle each time.
        var (acting, idle) = (new HashSet<string>(), new Dictionary<string, string>());
        Log.Least = LogLevel.Error;
        Log.Written += (_, text, _) =>
        {
            if (!Expected.Any(text.Contains)) Tell(text.Split('\n')[0]);
        };

        using var game = TestGame.Start(withAllBooks: true);
        var stage = game.Stage;
        // Every other player has no browser, and so no chat.
        if (seed % 2 == 0) stage.Browser = new StageBrowser();
        GameStart.Run();
        var staysOpen = true;
        for (var step = 1; step <= steps; step++)
        {
            // In the first half the game stays open, and should need no more in the end than in the beginning.
            staysOpen = step * 2 <= steps;
            if (chance.Next(20) == 0) Trouble();
            if (chance.Next(1500) == 0) BeginAnew();
            Play();
            stage.Run(chance.Next(20) / 10f);
            // Drawing can fail, too, and drops pictures that are no longer used.
            if (step % 20 == 0) stage.SavePicture(Path.Combine(Folders.Cache, "random.png"), 270);
            if (!staysOpen && (Device.IsQuitting || chance.Next(200) == 0)) StartAgain();
            else if (staysOpen && step % 500 == 0) Console.WriteLine($"{step} steps: {Memory():0} MB");
            // It asks to end when the player wants that, or another save waits for the next start.
            Device.StayOpen();
        }

        played.Clear();
        foreach (var (path, texts) in idle.Where(thing => !acting.Contains(thing.Key) && !Chosen().IsMatch(thing.Key))) Tell($"Does nothing: {path}", texts);
        Console.WriteLine($"{steps} steps of random player {seed}: {tapped.Count} different things tapped, {known.Count} findings");

        void Trouble()
        {
            game.Server.Faults.Clear();
            var isFull = chance.Next(5) == 0;
            stage.DiskRefuses = _ => isFull;
            if (isFull) Note("the disk is full");
            if (chance.Next(3) == 0) return;
            var (address, trouble) = (Addresses[chance.Next(Addresses.Length)], Troubles[chance.Next(Troubles.Length)]);
            Note($"{address} answers with {trouble}");
            game.Server.Faults[address] = trouble;
        }

        void BeginAnew()
        {
            if (!UIManager.IsExist || UIManager.Instance!.currentMenuState == MenuStates.OnStart || SLS.Data is null) return;
            Note("all stories begin anew");
            SLS.Instance!.ResetProgress();
            UIManager.Instance.ResetProgress();
        }

        void StartAgain()
        {
            // With a full disk the game asks first, and stays.
            if (!Device.IsQuitting && chance.Next(2) == 0)
            {
                Note("the window is closed");
                if (!stage.Close()) return;
            }

            Note("another start");
            if (Device.IsQuitting) game.Restart();
            else game.Kill();
            Device.StayOpen();
            GameStart.Run();
            stage.Run(3);
        }

        void Play()
        {
            if (chance.Next(12) == 0)
            {
                Note("Escape");
                stage.Press(Key.Escape);
                return;
            }

            // Whoever opens a book also reads in it.
            var reads = UIManager.IsExist && UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories && Overlays.Top is null && chance.Next(10) > 0;
            if (reads) ReadOn();

            var choices = WhatTakesTaps();
            if (reads) choices.RemoveAll(choice => choice.Item.Path.Contains("TopMenuPanel"));
            if (reads && choices.Count == 0) return;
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
            // It ends the game, which would go on without any books.
            if (staysOpen && item.Name == "ClearCache") return;
            if (chance.Next(4) == 0) TapAndLook(item, point);
            else
            {
                Note(item.Path);
                stage.Tap(point);
                if (chance.Next(5) == 0) stage.Tap(point);
            }

            tapped.Add(item.Path);
            if (Input.IsTyping) stage.Type("Wren");
        }

        void ReadOn()
        {
            Note("reads on");
            for (var taps = 0; taps < 8 && game.Reader.CurrentChoice is null; taps++)
            {
                stage.Tap(TestGame.Anywhere);
                stage.Run(0.3f);
            }
        }

        // Taps without haste, as somebody who watches what comes of it.
        void TapAndLook(SceneObject item, Vector2 point)
        {
            stage.Run(1.5f);
            if (!WhatTakesTaps().Contains((item, point))) return;
            foreach (var confusion in Confusion.OfScreen()) Tell(confusion, string.Join(", ", stage.Texts));
            var before = Confusion.Picture();
            Note(item.Path);
            stage.Tap(point);
            for (var waited = 0; waited < 4 && Confusion.Picture() == before; waited++) stage.Run(0.5f);
            if (Confusion.Picture() != before) acting.Add(item.Path);
            else if (item.Get<Button>() is not null) idle.TryAdd(item.Path, string.Join(", ", stage.Texts));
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
        void Tell(string finding, string details = "")
        {
            lock (played)
                if (known.Add(finding)) Console.WriteLine($"{finding}\n  after {string.Join("\n  ", played)}\n  {details}");
        }
    }

    /// <summary>One of several, which may be the one that holds, or a page of the web, which is open already.</summary>
    [GeneratedRegex("/((Chip_|Tab_|Slot[0-9])[^/]*|(Documents|Links|Tabs)/[^/]*)$")]
    private static partial Regex Chosen();

    /// <summary>What the process holds when all that nobody needs is gone.</summary>
    private static double Memory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // Otherwise the room of what is gone is kept for later, here and in the system's library.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux()) Trim(0);
        return Process.GetCurrentProcess().WorkingSet64 / 1e6;
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keep);

    private static List<(SceneObject Item, Vector2 Point)> WhatTakesTaps() =>
    [
        .. from item in World.ActiveObjects()
           where item.Components.Any(component => component is Button { Reacts: true } or Toggle { Interactable: true } or PointerArea or TextField)
           let seen = ShownText.Seen(item)
           where seen is { Width: > 4, Height: > 4 } && HitTest.Topmost(seen.Center) is { } top && item.Holds(top)
           select (item, seen.Center),
    ];
}
