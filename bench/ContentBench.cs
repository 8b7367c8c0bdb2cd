using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Opening a long chapter, and starting with a large catalog, both from the cache and at thirty frames a second.</summary>
internal static class ContentBench
{
    private const int Nodes = 5000;

    public static void Run()
    {
        using (var books = new Library(1))
        {
            books.Start();
            for (var i = 0; i < 4; i++) books.Open(i == 0 ? "" : $"chapter of {Nodes} nodes");
        }

        foreach (var count in (int[])[1, 500])
        {
            using var books = new Library(count);
            books.Start();
            // The catalog opens early; here all books are to be in the cache.
            books.WaitForAllBooks();
            books.Start($"start with {count} books");
        }
    }

    /// <summary>A game with its servers and some books, all of them made up.</summary>
    private sealed class Library : IDisposable
    {
        private readonly string _folder = TemporaryFolders.Create();
        private readonly TestStage _stage = new();
        private readonly PlayedGame _game;

        public Library(int count)
        {
            Log.Least = LogLevel.Error;
            MadeUpBooks.Write(_folder, count, lines: count == 1 ? Nodes : 20, line => $"The harbour bell rang {line} times before anybody came.");
            _game = new PlayedGame(_stage, _folder);
            PlayedGame.ReadTexts();
        }

        public BundlesController Content { get; private set; } = null!;

        public void Start(string name = "")
        {
            Content?.Owner.Destroy();
            _stage.Frames();
            BundlesManager.UnloadAll();
            Content = new BundlesController();
            World.Add(new SceneObject("Content") { Content });
            Wait(name, (done, failed) => Content.SM.GetIndexBooksData(_ => done(), failed));
        }

        public void Open(string name)
        {
            var load = new BookLoad(Content.BM, "book0", 1, place: null);
            Wait(name, (done, _) => load.Content.ContinueWith(_ => done(), TaskScheduler.Default));
            Content.Content = load.Content.Result;
        }

        /// <summary>Runs frames until something is done, and prints how long it took and the longest work in one frame.</summary>
        public void Wait(string name, Action<Action, Action<string>> start)
        {
            var (isDone, longest, clock) = (false, 0.0, Stopwatch.StartNew());
            start(() => isDone = true, error => throw new InvalidOperationException(error));
            while (!isDone)
            {
                var frame = Stopwatch.GetTimestamp();
                World.Frame(1 / 30f);
                var taken = Stopwatch.GetElapsedTime(frame);
                longest = Math.Max(longest, taken.TotalMilliseconds);
                if (!isDone && taken.TotalSeconds < 1 / 30.0) Thread.Sleep(TimeSpan.FromSeconds(1 / 30.0) - taken);
            }

            if (name.Length > 0) Console.WriteLine($"{name,-50} {clock.Elapsed.TotalMilliseconds,9:0.00} ms, longest frame {longest:0.00}");
        }

        public void WaitForAllBooks()
        {
            while (ServerManager.ServerBookDataList.Any(book => book.SharedStringJson is null)) _stage.Frames();
        }

        public void Dispose()
        {
            _stage.Dispose();
            _game.Dispose();
        }
    }
}
