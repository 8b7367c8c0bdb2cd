/*
 * Times the loading and the saving of a large save document. Run fills one save system through
 * AddYearsOfPlay, writes it, takes it out of the world and loads the result in a second one, which
 * the later frames then save again and again. The variable saves is shared with Ask and is
 * replaced by the load measurement, so that one has to come before the frames.
 */
namespace Velmora.Bench;

/// <summary>Plays on with a save document of a few megabytes, the size that years of play leave behind.</summary>
internal static class SaveBench
{
    public static void Run()
    {
        Log.Least = LogLevel.Warning;
        using var stage = new TestStage();
        var saves = Start();
        AddYearsOfPlay(saves.Data);
        saves.SaveNow();
        var size = $"{SaveText.Write(saves.Data).Length / 1e6:0.0} MB";
        // Start adds another object named Save, so the first one leaves the world before that.
        saves.Owner.Destroy();
        stage.Frames();

        Figure.Print($"load a save of {size}", 1, _ => saves = Start());
        // A finished task lets the first Ask through without waiting.
        var saved = Task.FromResult(true);
        // The runtime compiles code anew once it has seen it at work; players are past that after a few lines.
        Figure.Print($"frame that saves {size}, at first", 5, _ => World.Frame(0), _ => Ask());
        Figure.Print($"frame that saves {size}", 100, _ => World.Frame(0), _ => Ask());

        void Ask()
        {
            // One save has to be over before the next is asked for, so that each measurement has a
            // save of its own. Frames go on during the wait.
            for (; !saved.IsCompleted; World.Frame(0)) Thread.Sleep(5);
            // The count changes the document, so no save is asked for with unchanged data.
            saves.Data.Stats.TotalChaptersCount++;
            saved = saves.Save(forceOnCloud: true);
        }
    }

    private static SaveLoadSystem Start()
    {
        var saves = new SaveLoadSystem();
        World.Add(new SceneObject("Save") { saves });
        saves.Init(null, null, null);
        return saves;
    }

    private static void AddYearsOfPlay(SaveLoadData data)
    {
        // Each of the 130 books gets twelve chapters and, for every snapshot type, 200 variables
        // with values from 0 to 6.
        for (var n = 0; n < 130; n++)
        {
            var book = new BookLoadData($"book_{n}") { readingProgress = ReadingProgress.Pause, PlayerName = "Ада" };
            book.InitFirstDownload("42");
            for (var chapter = 1; chapter <= 12; chapter++) book.SetChapterVersion(chapter, "42");
            book.AssetsGridV2 = new AJGridAssetJSON { Chapters = [.. Enumerable.Range(0, 12).Select(_ => ChapterAssets())] };
            foreach (var type in Enum.GetValues<ESnapshotType>())
            {
                var variables = Enumerable.Range(0, 200).ToDictionary(i => $"Relations.Character{i}", i => i % 7);
                book.SetSnapshot(type, new StorySnapshot { Type = type, EntryObjectID = "DFr_0A1B2C3D", GlobalVariables = variables });
            }

            data.Books.Add(book);
        }

        for (var n = 0; n < 2000; n++)
        {
            // The remainders spread the entries over the same 130 book names, so entry 131 belongs
            // to book_1.
            data.Stats.SessionJournalList.Add(new SessionData { StartDateTime = Clock.LocalNow, DurationInSeconds = n });
            data.Stats.ReadingTrakerList.Add(($"book_{n % 130}", n % 12, Clock.LocalNow));
            data.PremiumChoicesData.Add(new SavedPremiumChoiceData($"book_{n % 130}", $"DFr_{n:X8}", n % 3));
        }

        for (var n = 0; n < 200; n++)
        {
            var product = new InAppData { marketID = $"hearts.pack.{n}", saleItemSet = new SaleItemSet { marketID = $"hearts.pack.{n}" } };
            data.Stats.PurchaseHistory.PurchaseEntries.Add(new PurchaseEntry { InAppData = product, PurchaseDateTime = Clock.LocalNow });
        }
    }

    private static AJGridAssetChapterJSON ChapterAssets() => new()
    {
        CharactersIDs = [.. Enumerable.Range(0, 8).Select(i => $"Ntt_{i:X8}")],
        LocationsIDs = [.. Enumerable.Range(0, 6).Select(i => $"Loc_{i:X8}")],
    };
}
