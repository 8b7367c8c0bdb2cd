using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Engine;

namespace Velmora.Backend.Bundles;

/// <summary>
/// The books below a folder and their bundles. A bundle is built when somebody asks for it and kept until its sources change.
/// </summary>
internal sealed partial class BookLibrary(string booksFolder, string cacheFolder)
{
    private readonly PictureCache _pictures = new(Path.Combine(cacheFolder, "pictures"));
    private readonly Dictionary<string, (BookVersions Versions, CompiledBook Book)> _compiled = [];
    private readonly KeptBundles _bundles = new(Path.Combine(cacheFolder, "bundles"));

    /// <summary>Looks at the folder anew. A book whose book.txt can't be read is left out, with a line in the log.</summary>
    public IReadOnlyList<LibraryBook> FindBooks()
    {
        if (!Directory.Exists(booksFolder)) return [];
        return [.. Directory.EnumerateDirectories(booksFolder)
            .Where(folder => File.Exists(Path.Combine(folder, "book.txt")))
            .Order(StringComparer.Ordinal)
            .Select(Find).OfType<LibraryBook>()
            .Where(book => book.ChapterCount > 0)];
    }

    /// <summary>
    /// The file of a bundle by the name that the game asks for, such as "v1f/harbor_chapter2_v1f"; null when there is no such bundle.
    /// Whatever version was asked for, today's is given: a game that still continues an older one can read it too.
    /// </summary>
    /// <exception cref="BookException">The book's sources hold mistakes.</exception>
    public string? FindBundle(string bookId, string name) => FindBundle(bookId, name, isWanted: true);

    private string? FindBundle(string bookId, string name, bool isWanted)
    {
        var match = BundleName().Match(name);
        if (!match.Success || match.Groups["book"].Value != bookId || Find(Path.Combine(booksFolder, bookId)) is not { } book) return null;

        var (kind, number) = (match.Groups["kind"].Value, match.Groups["number"]);
        var version = kind switch
        {
            "preview" => book.Versions.Preview,
            "baseresources" => book.Versions.BaseResources,
            _ => book.Versions.Bin,
        };
        var chapter = number.Success ? int.Parse(number.Value, System.Globalization.CultureInfo.InvariantCulture) : 0;
        if (chapter > book.ChapterCount || kind == "chapter" && chapter == 0) return null;

        return _bundles.Get(Path.Combine(bookId, $"{kind}{number.Value}_{version}"), () => Build(book, kind, chapter), isWanted);
    }

    /// <summary>Builds all bundles, those first that every start of the game asks for, so that a fresh machine doesn't wait for them.</summary>
    public void Prepare(CancellationToken cancellation)
    {
        var books = FindBooks();
        var chapters = Enumerable.Range(1, books.Select(book => book.ChapterCount).DefaultIfEmpty().Max()).Select(number => $"chapter{number}");
        var bundles = ((string[])["preview", "bin", "baseresources", .. chapters]).SelectMany(kind => books.Select(book => (book.Facts.Id, Kind: kind)));

        // One after the other, since each already draws its pictures side by side.
        foreach (var (id, kind) in bundles)
        {
            if (cancellation.IsCancellationRequested) return;
            try
            {
                FindBundle(id, $"{id}_{kind}_v0", isWanted: false);
            }
            catch (Exception exception)
            {
                Log.Warning($"[BookLibrary] {id}, {kind}: {exception.Message}");
            }
        }
    }

    private static LibraryBook? Find(string folder)
    {
        try
        {
            return File.Exists(Path.Combine(folder, "book.txt")) ? LibraryBook.Read(folder) : null;
        }
        catch (BookException exception)
        {
            Log.Warning($"[BookLibrary] {exception.Message}");
            return null;
        }
    }

    private BundleWriter Build(LibraryBook book, string kind, int chapter)
    {
        var bundler = new BookBundler(Compile(book), _pictures);
        return kind switch
        {
            "preview" => bundler.Preview(),
            "baseresources" => bundler.BaseResources(),
            "bin" => bundler.Bin(),
            _ => bundler.Chapter(chapter),
        };
    }

    private CompiledBook Compile(LibraryBook book)
    {
        lock (_compiled)
        {
            if (_compiled.TryGetValue(book.Folder, out var known) && known.Versions == book.Versions) return known.Book;
            var compiled = CompiledBook.FromFolder(book.Folder);
            _compiled[book.Folder] = (book.Versions, compiled);
            return compiled;
        }
    }

    [GeneratedRegex(@"^(?:v[0-9a-z]+/)?(?<book>[a-z0-9_]+)_(?<kind>preview|baseresources|bin|chapter)(?<number>[0-9]{1,4})?_v[0-9a-z]+$")]
    private static partial Regex BundleName();
}
