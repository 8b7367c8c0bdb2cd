/*
 * Measures the opening of a generated chapter of 5,000 nodes and the walk through it. Run builds
 * the content in memory from Base, which declares the variables, and Chapter, which links the
 * nodes, then hands it to a book controller whose screen is a RecordingScreen. Read goes through
 * the chapter once and reports time and allocated bytes; only the sixth pass is printed.
 */
using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>Reads through a chapter far longer than any real one, in a book with many variables.</summary>
internal static class StoryBench
{
    private const int Nodes = 5000;
    private const int Variables = 300;

    public static void Run()
    {
        Log.Least = LogLevel.Error;
        using var stage = new TestStage();
        var content = new BundlesController
        {
            Content = new BookContent
            {
                BookId = "long",
                Meta = new AJLinkerMeta { UniqueID = "long", ChaptersEntryPoints = ["chapter"] },
                Base = Base(),
                Nodes = StoryGraph.Of(Chapter(), new AJLinkerOutputBase()),
            },
        };
        var book = new BookController { UIC = new RecordingScreen(), BundlesC = content };
        var saves = new SaveLoadSystem();
        World.Add(new SceneObject("Reader") { content, book, saves });
        saves.Init(book, null, null);

        Figure.Print($"open a chapter of {Nodes} nodes", 20, _ =>
        {
            book.OpenBook("long");
            if (!book.isIntroModeFinished) book.FinishIntroMode();
        });
        // The first time through, the runtime still compiles.
        for (var time = 0; time < 5; time++) Read(book);
        var (steps, seconds, bytes) = Read(book);
        Console.WriteLine($"{"step through it",-50} {seconds / steps * 1e6,9:0.0} µs, {bytes / steps} bytes; {steps / seconds:0} steps a second");
    }

    private static (int Steps, double Seconds, long Bytes) Read(BookController book)
    {
        // Set before each opening, since the pass before has read the chapter to its end and the
        // loop below stops at a finished chapter.
        book.PendingRereadChapter = 1;
        book.OpenBook("long");
        // Bytes and time are taken after the opening, so they cover the steps alone. Only
        // allocations of this thread count.
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        while (!book.CurrentChapterHasBeenFinished)
        {
            Clock.Advance(0.2f);
            book.Continue();
        }

        // The number of steps is the number of generated nodes, not a count of the calls to
        // Continue.
        return (Nodes, Stopwatch.GetElapsedTime(start).TotalSeconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    private static AJLinkerOutputBase Base() => new()
    {
        SharedObjs = [],
        GlobalVariables =
        [
            new AJNamespace { Namespace = "Numbers", Variables = [.. Enumerable.Range(0, Variables).Select(i => new AJVariable { Variable = $"n{i}", Type = "Integer", Value = "0" })] },
        ],
    };

    /// <summary>Of ten nodes eight are lines, one changes a variable and one asks for it.</summary>
    private static AJLinkerOutputChapterFlow Chapter()
    {
        // Objects nest as chapter, scene, numbered nodes. The scene's input pin leads down to node
        // 0.
        var nodes = new List<AJObj> { Node("chapter", AJType.FlowFragment, null, "scene"), Node("scene", AJType.Dialogue, "chapter", "0") };
        // Node gives both pins the same target, so the scene's way out is replaced here to lead up
        // to the chapter instead of back to node 0.
        nodes[1].Properties!.OutputPins = [Way("chapter")];
        for (var i = 0; i < Nodes; i++)
        {
            var kind = (i % 10) switch { 4 => AJType.Instruction, 9 => AJType.Condition, _ => AJType.DialogueFragment };
            // Node 4999, the last, points to its parent scene, which ends the chain; the others
            // point to the next number.
            var node = Node($"{i}", kind, "scene", i == Nodes - 1 ? "scene" : $"{i + 1}");
            // Node 4 raises n4, and node 304 raises it again, as the index wraps at 300.
            if (kind == AJType.Instruction) node.Properties!.Expression = $"Numbers.n{i % Variables} += 1;";
            // Conditions test variables such as n9 and n19, while instructions raise those ending
            // in 4, so the tested ones stay 0 and the condition holds.
            if (kind == AJType.Condition) node.Properties!.Expression = $"Numbers.n{i % Variables} >= 0";
            nodes.Add(node);
        }

        return new AJLinkerOutputChapterFlow { Objects = nodes };
    }

    private static AJObj Node(string id, AJType kind, string? parent, string next) => new()
    {
        EType = kind,
        Properties = new AJObjProps { Id = id, TechnicalName = id, Parent = parent, InputPins = [Way(next)], OutputPins = [Way(next)] },
    };

    private static AJPin Way(string target) => new() { Connections = [new AJConnection { Target = target }] };
}
