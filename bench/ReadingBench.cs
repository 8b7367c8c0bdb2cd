/*
 * Measures how long a frame of the reading screen takes at two picture sizes, 540 × 960 and 1080 ×
 * 1920. One game is opened on one book for both sizes, while each size gets a screen of its own
 * that Settle and Print share. Frames run through Settle before a measurement, so that it starts
 * from a calm screen.
 */
namespace Velmora.Bench;

/// <summary>Frames of the reading screen, update to picture, drawn by the processor in the whole game.</summary>
internal static class ReadingBench
{
    /// <param name="cache">Where the servers keep what they have built of the books.</param>
    public static void Run(string cache)
    {
        Log.Least = LogLevel.Error;
        using var stage = new TestStage(60);
        using var game = new PlayedGame(stage, cache: cache);
        game.EnterMenu();
        game.ReadOn("harbor");
        stage.Run(2);

        var reader = GameController.instance!.BookC;
        var people = reader.BundlesC.Meta!.Characters;
        foreach (var (width, height) in new[] { (540, 960), (1080, 1920) })
        {
            using var screen = new DrawnScreen(width, height);
            // A line of 4,899 characters, so that the text has plenty left to type while the
            // frames are measured.
            Show(people.Find(character => character.BaseNameInAtlas == AJMetaCharacterData.Hero)!, string.Join(' ', Enumerable.Repeat("Nobody has ever read as long a line as this one.", 100)));
            Settle();
            Print("text types", 200, _ => screen.Frame());
            Print("next line", 60, i =>
            {
                // The speaker alternates between the first two characters, and the number makes
                // each line differ from the last.
                Show(people[i % 2], $"Yes, {i}.");
                screen.Frame();
            });
            reader.UIC.ShowSubchapterDivider(() => { });
            Print("a scene fades", 60, _ => screen.Frame());
            Settle();

            void Print(string what, int times, Action<int> run) => Figure.Print($"reading at {width} × {height}: {what}", times, run);

            void Settle()
            {
                // The pauses add up to at least 200 ms of real time.
                for (var i = 0; i < 40; i++)
                {
                    screen.Frame();
                    Thread.Sleep(5);
                }
            }
        }

        void Show(AJMetaCharacterData speaker, string line) => reader.UIC.ShowDialogueFragment("Wren", speaker, EChEmotion.Happy_green, line);
    }
}
