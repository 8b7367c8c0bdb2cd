using System.Diagnostics;
using SkiaSharp;
using Velmora.Backend.Server;
using Velmora.Engine;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Storage;
using Velmora.Engine.Testing;
using Velmora.Game;
using Velmora.Game.Catalog.Taste;
using Velmora.Game.Content.Books;
using Velmora.Game.Offers.Calendars;
using Velmora.Game.Save;
using Velmora.Game.Save.Books;
using Velmora.Game.Services.Servers;
using Velmora.Game.Shell;
using Velmora.Game.Shell.Boot;
using Velmora.Game.Shell.Menu;

namespace Velmora.Bench;

/// <summary>Plays the whole game, its servers included, from the start to the end of a chapter, in a process of its own.</summary>
internal static class RoadBench
{
    private const int Width = 540, Height = 960;
    private const string Book = "harbor";
    private const int MostSteps = 3000;

    /// <param name="cache">Where the servers keep what they have built of the books.</param>
    public static void Run(string cache)
    {
        using var process = Process.Start("dotnet", [typeof(RoadBench).Assembly.Location, "road", cache]);
        process.WaitForExit();
    }

    /// <summary>What the other process does.</summary>
    public static void Go(string cache)
    {
        Log.Least = LogLevel.Error;
        using var stage = new TestStage();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        GameStart.Prepare();
        using var server = BackendServer.Start(Folders.Content, cache, Path.Combine(Folders.Data, "players"));
        // The game saves by the device's own time, which must go on although frames come faster than in a window.
        Clock.Source = ClockSource.Device;
        Screen.PixelScale = Width / Screen.Width;
        BuiltInServers.AnswerAt(server.Address, server.Secret);
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        Preferences.SetText(OnboardingTasteQuestion.PrefAnswer, "choice");

        var (isInMenu, isOpen) = (false, false);
        GameController.OnInit.Add(() => isInMenu = true);
        GameStart.Run();
        stage.Until(() => isInMenu, 60, "The menu");
        stage.Run(2);
        World.FindComponent<CalendarHandler>()?.OnCloseButtonClick();
        // As somebody who has chosen looks and name before, and can pay for every answer.
        SLS.ResourcesR3.HeartsR3.Value = 100_000;
        var record = new BookLoadData(Book) { PlayerName = "Wren" };
        record.SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot());
        BookInfo.SetBookData(Book, record);
        UIManager.Instance!.LoadBook(Book, opened => isOpen = opened);
        stage.Until(() => isOpen, 60, "The book");
        stage.Run(2);
        Frame();

        var reader = GameController.instance!.BookC;
        // Chance leaves places behind where one answer only leads back to the question.
        var chance = new Random(1);
        var (frames, turns) = (new List<double>(), new List<double>());
        for (var steps = 0; !reader.CurrentChapterHasBeenFinished; steps++)
        {
            if (steps > MostSteps) throw new InvalidOperationException($"The chapter doesn't end: {string.Join(" / ", stage.Texts)}");
            for (var i = 0; i < 20; i++) frames.Add(Frame());
            if (reader.BuildedWardrobe is not null) reader.WardrobeAcceptHandler(0);
            else if (reader.CurrentChoice is { } choice) reader.ChooseChoiceEntryHandler(chance.Next(choice.Entries.Length));
            else Tap();
        }

        Figure.Print("a chapter, read to its end: frame", [.. frames]);
        Figure.Print("a chapter, read to its end: tap to the next line", [.. turns]);
        Figure.Print("memory on the road from start to its end", $"{Process.GetCurrentProcess().PeakWorkingSet64 / 1e6,9:0} MB");

        void Tap()
        {
            var line = reader.FlowPlayer.CurrentObj;
            Input.PointerDown(Screen.Size / 2);
            Frame();
            Input.PointerUp(Screen.Size / 2);
            var taken = Frame();
            // Else the tap has only ended the typing.
            if (reader.FlowPlayer.CurrentObj != line) turns.Add(taken);
        }

        double Frame()
        {
            var start = Stopwatch.GetTimestamp();
            World.Frame(1 / 30f);
            if (Screen.NeedsDraw) Renderer.Draw(surface.Canvas, Width, Height);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
