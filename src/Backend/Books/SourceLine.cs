/*
 * Turns an indented text file into a tree of lines. ReadFile keeps a stack of lines that may still
 * get children; each new line closes those indented as deep or deeper and hangs below the one that
 * remains. Every line carries its file and number, so Mistake can say where an error stands.
 */
namespace Velmora.Backend.Books;

/// <summary>A line of a source file with the lines that are indented below it.</summary>
internal sealed record SourceLine(string File, int Number, string Text)
{
    private readonly List<SourceLine> _children = [];

    public IReadOnlyList<SourceLine> Children => _children;

    public string FirstWord => Text.Split(' ', 2)[0];

    public string AfterFirstWord => Text[FirstWord.Length..].Trim();

    public BookException Mistake(string message) => new(new Mistake(File, Number, message));

    public static IReadOnlyList<SourceLine> ReadFile(string path)
    {
        var root = new SourceLine(path, 0, "");
        // Indent -1 is below every real one, so the root is never popped and Peek finds a parent.
        // Indents 0, 4, 2 make the third line a sibling of the second.
        var open = new Stack<(int Indent, SourceLine Line)>([(-1, root)]);
        using var file = new StreamReader(Sources.Open(path));

        for (var number = 1; file.ReadLine() is { } raw; number++)
        {
            var text = raw.Trim();
            if (text.Length == 0 || text[0] == '#') continue;

            var line = new SourceLine(path, number, text);
            if (text.Contains('\uFFFD')) throw line.Mistake("This file isn't saved as UTF-8.");
            var indent = raw.Length - raw.TrimStart().Length;
            if (raw.AsSpan(0, indent).Contains('\t')) throw line.Mistake("Indent with spaces, not with tabs.");

            while (open.Peek().Indent >= indent) open.Pop();
            open.Peek().Line._children.Add(line);
            open.Push((indent, line));
        }

        return root.Children;
    }
}
