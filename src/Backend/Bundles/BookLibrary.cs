using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Engine;

namespace Velmora.Backend.Bundles;

/// <summary>
/// The books below a folder and their bundles. A bundle is built when somebody asks for it and kept until its sources change.
/// </summary>
internal sealed partial class BookLibrary(string booksFolder, string cacheFolder, Workshop? workshop = null)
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
    /// A bundle by the name that the game asks for, such as "v1f/harbor_chapter2_v1f"; null when there is no such bundle.
    /// Older versions are given as long as they are kept. Nothing else goes by their name: a game that has learnt of an older one would mix
    /// the two.
    /// </summary>
    /// <exception cref="BookException">The book's sources hold mistakes.</exception>
    public BuiltBundle? FindBundle(string bookId, string name)
    {
        var match = BundleName().Match(name);
        if (!match.Success || match.Groups["book"].Value != bookId) return null;
        var (kind, number, version) = (match.Groups["kind"].Value, match.Groups["number"], match.Groups["version"].Value);
        if (_bundles.Find(Path.Combine(bookId, $"{kind}{number}_{version}")) is { } kept) return kept;

        var chapter = number.Success ? int.Parse(number.Value, CultureInfo.InvariantCulture) : 0;
        if (Find(Path.Combine(booksFolder, bookId)) is not { } book || chapter > book.ChapterCount || kind == "chapter" && chapter == 0) return null;
        if (VersionOf(book, kind) != version) return null;
        workshop?.Build(bookId, name);
        return Get(book, kind, chapter);
    }

    /// <summary>Its story holds no mistake. Those of another one stand in the log.</summary>
    public bool CanOpen(LibraryBook book) => _bundles.Has(NameOf(book, "bin", 0)) || Sources.ReadOrNull(() => Compile(book)) is not null;

    /// <summary>Nobody will have to wait for a picture.</summary>
    public bool IsPrepared => !FindMissing().Any();

    /// <summary>Builds what isn't there yet, in the order in which readers come to it.</summary>
    public void Prepare()
    {
        foreach (var (book, kind, chapter) in FindMissing())
        {
            Guard.Run($"[BookLibrary] {book.Facts.Id}, {kind}", () =>
            {
                // Somebody may want the bundle meanwhile. Then it is built at once, with the pictures that are there by now.
                Build(book, kind, chapter, isUrgent: false);
                Get(book, kind, chapter);
            });
        }
    }

    /// <summary>Previews and texts are the last: every start of the game asks for them itself.</summary>
    private IEnumerable<(LibraryBook Book, string Kind, int Chapter)> FindMissing()
    {
        var books = FindBooks();
        var chapters = Enumerable.Range(1, books.Select(book => book.ChapterCount).DefaultIfEmpty().Max()).Select(number => ("chapter", number));
        (string Kind, int Chapter)[] kinds = [("baseresources", 0), .. chapters, ("preview", 0), ("bin", 0)];
        return
            from bundle in kinds
            from book in books
            where bundle.Chapter <= book.ChapterCount && !_bundles.Has(NameOf(book, bundle.Kind, bundle.Chapter))
            select (book, bundle.Kind, bundle.Chapter);
    }

    private BuiltBundle Get(LibraryBook book, string kind, int chapter) => _bundles.Get(NameOf(book, kind, chapter), () => Build(book, kind, chapter, isUrgent: true));

    private static string NameOf(LibraryBook book, string kind, int chapter) =>
        Path.Combine(book.Facts.Id, string.Create(CultureInfo.InvariantCulture, $"{kind}{(chapter > 0 ? chapter : null)}_{VersionOf(book, kind)}"));

    private static string VersionOf(LibraryBook book, string kind) => kind switch
    {
        "preview" => book.Versions.Preview,
        "baseresources" => book.Versions.BaseResources,
        _ => book.Versions.Bin,
    };

    private static LibraryBook? Find(string folder) =>
        File.Exists(Path.Combine(folder, "book.txt")) ? Sources.ReadOrNull(() => LibraryBook.Read(folder)) : null;

    private BundleWriter Build(LibraryBook book, string kind, int chapter, bool isUrgent)
    {
        var bundler = new BookBundler(Compile(book), _pictures, isUrgent);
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

    [GeneratedRegex(@"^(?:v[0-9a-z]+/)?(?<book>[a-z0-9_]+)_(?<kind>preview|baseresources|bin|chapter)(?<number>[0-9]{1,4})?_v(?<version>[0-9a-z]+)$")]
    private static partial Regex BundleName();
}
