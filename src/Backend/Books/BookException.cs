using System.Text.Json;

namespace Velmora.Backend.Books;

/// <summary>What is wrong in a book's sources, and where.</summary>
public sealed record Mistake(string File, int Line, string Message)
{
    /// <summary>A document that is no JSON. The exception's message ends with the place once more, counted from 0.</summary>
    public Mistake(string file, JsonException exception) : this(file, (int)(exception.LineNumber ?? 0) + 1, exception.Message.Split(" LineNumber:")[0].TrimEnd(' ', '|'))
    {
    }

    public override string ToString() => $"{File}:{Line}: {Message}";
}

/// <summary>A book that can't be built. The message lists every mistake that was found.</summary>
public sealed class BookException(IReadOnlyList<Mistake> mistakes) : Exception(string.Join('\n', mistakes))
{
    public BookException(Mistake mistake) : this([mistake])
    {
    }

    public IReadOnlyList<Mistake> Mistakes { get; } = mistakes;
}
