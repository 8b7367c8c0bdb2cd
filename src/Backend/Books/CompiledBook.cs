/*
 * Builds a whole book from its folder. FromFolder reads the facts and the chapter files, lets the
 * vocabulary learn from all chapters, compiles them one by one, and only then writes the documents
 * as texts in memory, keyed by their path. Mistakes found while compiling are gathered over all
 * chapters and thrown together, so a CompiledBook exists only when there were none.
 */
namespace Velmora.Backend.Books;

/// <summary>A book's story, built from its sources into the documents that the game reads.</summary>
public sealed class CompiledBook
{
    private CompiledBook(BookFolder folder, BookFacts facts, IReadOnlyList<Chapter> chapters, IReadOnlyDictionary<string, string> documents)
    {
        Folder = folder;
        Facts = facts;
        Chapters = chapters;
        Documents = documents;
    }

    public string Id => Facts.Id;

    /// <summary>Texts of the documents by their path in the book's bundles, such as "Bin/Meta.json" or "Chapter1/Flow.json".</summary>
    public IReadOnlyDictionary<string, string> Documents { get; }

    /// <summary>What readers would lose with the next correction. To be mended before the book is out.</summary>
    internal IReadOnlyList<Mistake> Nameless { get; private init; } = [];

    internal BookFolder Folder { get; }
    internal BookFacts Facts { get; }
    internal IReadOnlyList<Chapter> Chapters { get; }

    /// <summary>Compiles the book in a folder. Pictures and sounds are not looked at.</summary>
    /// <exception cref="BookException">Names every mistake with its file and line.</exception>
    public static CompiledBook FromFolder(string folder)
    {
        var facts = BookFactsReader.Read(folder);
        var sources = ReadChapters(folder);
        var words = new Vocabulary(facts);
        // All chapters are learned before the first is compiled, so that a chapter can draw on
        // words from a later one.
        foreach (var lines in sources) words.Learn(lines);

        var owned = new OwnedAnswers(facts.Id, folder);
        var mistakes = new List<Mistake>();
        // ToList makes the chapters compile here and now. Select alone would wait until someone
        // reads the result, and the check below would find the list of mistakes still empty.
        var chapters = sources.Select((lines, i) => ChapterCompiler.Compile(facts, words, owned, i + 1, lines, mistakes)).ToList();
        if (mistakes.Count > 0) throw new BookException(mistakes);

        // The choice of looks and the picture behind it come before the first line.
        chapters[0].People.Add(facts.People[0]);
        chapters[0].Places.Add(facts.Intro);

        var source = new BookFolder(Path.TrimEndingDirectorySeparator(folder));
        // The nameless answers are asked for last, when all chapters have been compiled with the
        // same OwnedAnswers.
        return new CompiledBook(source, facts, chapters, WriteDocuments(source, facts, words, chapters))
        {
            Nameless = [.. owned.FindNameless()],
        };
    }

    private static List<IReadOnlyList<SourceLine>> ReadChapters(string folder)
    {
        var chapters = new List<IReadOnlyList<SourceLine>>();
        // Chapters are numbered without gaps from 1.story on: with 1, 2 and 4 in the folder,
        // reading stops after 2. Each file adds one entry, so the count plus one is the next
        // number.
        for (var file = ChapterFile(1); File.Exists(file); file = ChapterFile(chapters.Count + 1))
        {
            var lines = SourceLine.ReadFile(file);
            // Thrown at once and not collected, so no chapter without lines reaches the compiler.
            if (lines.Count == 0) throw new BookException(new Mistake(file, 1, "A chapter begins with a scene."));
            chapters.Add(lines);
        }

        return chapters.Count > 0 ? chapters : throw new BookException(new Mistake(ChapterFile(1), 1, "A book needs a first chapter."));

        string ChapterFile(int number) => Path.Combine(folder, "chapters", $"{number}.story");
    }

    private static Dictionary<string, string> WriteDocuments(BookFolder folder, BookFacts facts, Vocabulary words, List<Chapter> chapters)
    {
        var versions = BookVersions.Of(folder);
        // Looks only at the first person in the facts, and at the first of that person's atlases.
        var hasHairLayer = File.Exists(folder.Picture("characters", BookDocuments.Atlases(facts, facts.People[0])[0], "Hair.svg"));
        // The keys are paths inside the bundles and have forward slashes on each system, unlike
        // the paths on the disk.
        var documents = new Dictionary<string, string>
        {
            ["Bin/Meta.json"] = BookDocuments.Meta(facts, versions, chapters, hasHairLayer),
            ["Bin/Base.json"] = BookDocuments.Base(facts, words),
            ["Bin/AssetsByChapters.json"] = BookDocuments.AssetsByChapters(facts, chapters),
        };

        foreach (var (language, texts) in SharedStrings(facts, chapters).ByLanguage())
        {
            documents[$"Bin/SharedStrings/{language.EnglishName}.json"] = BookDocuments.Strings(texts);
            // Relies on SharedStrings having set both names; a missing key would throw here.
            documents[$"Preview/Strings/{language.EnglishName}.json"] = BookDocuments.Preview(texts["BookName"], texts["BookDescription"]);
        }

        foreach (var chapter in chapters)
        {
            documents[$"Chapter{chapter.Number}/Flow.json"] = BookDocuments.Flow(chapter);
            foreach (var (language, texts) in chapter.Strings.ByLanguage())
                documents[$"Chapter{chapter.Number}/Strings/{language.EnglishName}.json"] = BookDocuments.Strings(texts);
        }

        return documents;
    }

    private static StringTable SharedStrings(BookFacts facts, List<Chapter> chapters)
    {
        var shared = new StringTable(facts.Languages);
        shared.Set("BookName", facts.Title);
        shared.Set("BookDescription", facts.About);
        // With two heroes the names are turned round in each language: "Anna, Mark" becomes "Mark,
        // Anna".
        shared.Set("DefaultPlayerName", facts.TwoHeroes ? HisNameFirst(facts.HeroName) : facts.HeroName);
        foreach (var person in facts.People) shared.Set(person.NodeId, person.ShownName);
        // A chapter without a title gets no entry, and its "next:" text is then not written
        // either.
        foreach (var chapter in chapters.Where(chapter => chapter.Title is not null)) shared.Set($"BookChapter{chapter.Number}", AtTheEnd(chapter.Title!, chapter.Next));
        return shared;
    }

    /// <summary>
    /// Pairs the texts by position, so both must list the languages in the same order. "Storm" and
    /// "Morning" become one text of two lines; Zip would drop whatever one side has more than the
    /// other.
    /// </summary>
    private static Wording AtTheEnd(Wording title, Wording? next) =>
        next is null ? title : new([.. title.Texts.Zip(next.Texts, (first, second) => $"{first}\n{second}")]);

    /// <summary>Authors name the woman first, the game counts from the man.</summary>
    private static Wording HisNameFirst(Wording names) => new([.. names.Texts.Select(text => string.Join(", ", text.Split(',', StringSplitOptions.TrimEntries).Reverse()))]);
}
