using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Plays the whole game, its servers included, from the start to the end of a chapter, in a process of its own.</summary>
internal static class RoadBench
{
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
        using var screen = new DrawnScreen(framesPerSecond: 30);
        using var game = new PlayedGame(stage, cache: cache);
        // The game saves by the device's own time, which must go on although frames come faster than in a window.
        Clock.Source = ClockSource.Device;
        game.EnterMenu();
        // As somebody who can pay for every answer.
        SLS.ResourcesR3.HeartsR3.Value = 100_000;
        game.ReadOn(Book);
        stage.Run(2);
        // Until now nothing was drawn.
        for (var i = 0; i < 10; i++) screen.Frame();
        screen.Times.Forget();

        var reader = GameController.instance!.BookC;
        // Chance leaves places behind where one answer only leads back to the question.
        var chance = new Random(1);
        var turns = new List<double>();
        for (var steps = 0; !reader.CurrentChapterHasBeenFinished; steps++)
        {
            if (steps > MostSteps) throw new InvalidOperationException($"The chapter doesn't end: {string.Join(" / ", stage.Texts)}");
            for (var i = 0; i < 20; i++) screen.Frame();
            if (reader.BuildedWardrobe is not null) reader.WardrobeAcceptHandler(0);
            else if (reader.CurrentChoice is { } choice) reader.ChooseChoiceEntryHandler(chance.Next(choice.Entries.Length));
            else Tap();
        }

        screen.Times.Print("a chapter, read to its end: frame");
        Figure.Print("a chapter, read to its end: tap to the next line", [.. turns]);
        Figure.Print("memory on the road from start to its end", $"{Process.GetCurrentProcess().PeakWorkingSet64 / 1e6,9:0} MB");

        void Tap()
        {
            var line = reader.FlowPlayer.CurrentObj;
            Input.PointerDown(Screen.Size / 2);
            screen.Frame();
            Input.PointerUp(Screen.Size / 2);
            var taken = screen.Frame();
            // Else the tap has only ended the typing.
            if (reader.FlowPlayer.CurrentObj != line) turns.Add(taken);
        }
    }
}
