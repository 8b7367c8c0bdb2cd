using System.Runtime.CompilerServices;
using Velmora.Backend.Books;

namespace Velmora.Playing;

/// <summary>A small book that holds every kind of node and statement.</summary>
internal static class Sampler
{
    public static readonly string Folder = Path.Combine(SourceFolder(), "sampler");

    private static readonly Lazy<CompiledBook> Book = new(() => CompiledBook.FromFolder(Folder));

    /// <summary>Its documents are found by their path in the book's bundles, such as "Chapter1/Flow.json".</summary>
    public static CompiledBook Compiled => Book.Value;

    private static string SourceFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
