using System.Collections.Concurrent;
using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Draws the books in a process of its own. On a fresh machine that takes a minute and much memory: this way no frame of the game
/// waits for it, and all that was used is given back at the end. The process is the same program, started with <see cref="Command"/>.
/// </summary>
public sealed class Workshop
{
    /// <summary>The first of the other process's arguments; the folders of contents and cache follow.</summary>
    public const string Command = "draw-books";

    /// <summary>Until then the game's own start needs the processors.</summary>
    private static readonly TimeSpan BeforePreparation = TimeSpan.FromSeconds(2);

    private readonly string _content, _cache;
    private readonly Lazy<Process?> _process;
    private readonly ConcurrentDictionary<string, TaskCompletionSource> _wanted = new();
    private Task _end = Task.CompletedTask;

    public Workshop(string contentFolder, string cacheFolder)
    {
        (_content, _cache) = (contentFolder, cacheFolder);
        _process = new Lazy<Process?>(Start);
        _ = Prepare();
    }

    /// <summary>What the other process does: builds whatever is missing, one picture after the other, and at once what somebody waits for.</summary>
    public static void Run(string contentFolder, string cacheFolder)
    {
        var library = LibraryOf(contentFolder, cacheFolder);
        new Thread(() => TakeOrders(library)) { IsBackground = true }.Start();
        Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.BelowNormal;
        library.Prepare();
    }

    /// <summary>Returns when the bundle is there, or when it has to be built by whoever asks.</summary>
    /// <param name="name">As the game asks for it, see <see cref="BookLibrary.FindBundle"/>.</param>
    internal void Build(string bookId, string name)
    {
        if (_process.Value is not { } process) return;
        var order = $"{bookId} {name}";
        var mine = new TaskCompletionSource();
        var isBuilt = _wanted.GetOrAdd(order, mine);
        try
        {
            // Somebody else may have ordered it already.
            if (isBuilt == mine) lock (process) process.StandardInput.WriteLine(order);
            Task.WaitAny(isBuilt.Task, _end);
        }
        catch (IOException)
        {
            // It has just ended.
        }
    }

    private static void TakeOrders(BookLibrary library)
    {
        while (Console.ReadLine()?.Split(' ') is [var book, var name])
        {
            Task.Run(() =>
            {
                // Whoever asked will meet the same mistake, and tell it.
                Guard.Run("[Workshop]", () => library.FindBundle(book, name));
                Console.WriteLine($"{book} {name}");
            });
        }

        // The system closes the input when the game ends, however it does.
        Environment.Exit(0);
    }

    private async Task Prepare()
    {
        await Task.Delay(BeforePreparation).ConfigureAwait(false);
        Guard.Run("[Workshop]", () =>
        {
            if (!LibraryOf(_content, _cache).IsPrepared) _ = _process.Value;
        });
    }

    private Process? Start()
    {
        try
        {
            var program = Environment.ProcessPath!;
            string[] itself = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [Environment.GetCommandLineArgs()[0]] : [];
            var process = Process.Start(new ProcessStartInfo(program, [.. itself, Command, _content, _cache])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                CreateNoWindow = true,
            })!;
            _end = Task.Run(() => HearOf(process.StandardOutput));
            return process;
        }
        catch (Exception exception)
        {
            Log.Warning($"[Workshop] {exception.Message}");
            return null;
        }
    }

    private void HearOf(StreamReader output)
    {
        while (output.ReadLine() is { } line)
        {
            if (_wanted.TryRemove(line, out var order)) order.SetResult();
            else Log.Warning(line);
        }
    }

    private static BookLibrary LibraryOf(string contentFolder, string cacheFolder) => new(Path.Combine(contentFolder, "books"), cacheFolder);
}
