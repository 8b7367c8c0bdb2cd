/*
 * Checks a book's pictures in two ways and reports each flaw as a Mistake with a file and a line.
 * FindBroken opens the picture files that exist, while FindMissing goes from the compiled book to
 * the files it needs. People drawn in layers pass through FindMissingLayers, which asks
 * CharacterLayers what each atlas folder holds. FindMissing is an iterator, so it looks at the
 * disk only while somebody enumerates it.
 */
using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>Looks for pictures that can't be drawn, and for those that a book speaks of but doesn't have; for sounds, too.</summary>
internal static class BookPictures
{
    private static readonly string[] Faces = ["Base", "Emotions_Angry", "Emotions_Happy", "Emotions_Sad", "Emotions_Surprised", "Emotions_Standart"];

    /// <summary>
    /// The files are checked in parallel, yet AsOrdered keeps the mistakes in the ordinal order of
    /// the paths.
    /// </summary>
    public static IEnumerable<Mistake> FindBroken(string folder) =>
        FileStamp.FilesIn(folder).Where(PictureSource.IsPicture).Order(StringComparer.Ordinal)
            .AsParallel().AsOrdered().SelectMany(file => Sources.FindMistakes(new PictureSource(file).Check));

    public static IEnumerable<Mistake> FindMissing(CompiledBook book)
    {
        var folder = book.Folder;
        var facts = new SourceLine(Path.Combine(folder.Path, "book.txt"), 1, "");

        foreach (var name in (string[])["cover", "logo"])
        {
            if (PictureSource.Find(folder.Picture(), name) is null) yield return Missing(facts, $"pictures/{name}.svg");
        }

        foreach (var place in book.Chapters.SelectMany(chapter => chapter.Places).Distinct())
        {
            // Find accepts a .png or .jpg as well; .svg is only the name that the message gives.
            if (PictureSource.Find(folder.Picture("locations"), place.Name) is null) yield return Missing(place.Line, $"pictures/locations/{place.Name}.svg");
            if (place.Sound.Length > 0 && folder.FindSound("places", place.Sound) is null) yield return Missing(place.Line, $"sounds/places/{place.Sound}.ogg");
        }

        foreach (var person in book.Chapters.SelectMany(chapter => chapter.People).DistinctBy(person => person.Key))
        {
            foreach (var layer in FindMissingLayers(book, person)) yield return Missing(person.Line, $"pictures/characters/{layer}.svg");
        }

        foreach (var (card, line) in book.Chapters.SelectMany(chapter => chapter.Cards))
        {
            if (PictureSource.Find(folder.Picture("cards"), card) is null) yield return Missing(line, $"pictures/cards/{card}.svg");
        }
    }

    private static IEnumerable<string> FindMissingLayers(CompiledBook book, Person person)
    {
        if (person.IsSinglePicture)
            return PictureSource.Find(book.Folder.Picture("characters"), person.Key) is null ? [person.Key] : [];

        var isHero = person.Key == BookFacts.Hero;
        // With Hairs = 2 and a skin "Warm", the hero also needs Hair1, Hair2 and Warm_Base.
        var looks = isHero ? Enumerable.Range(1, book.Facts.Hairs).Select(number => $"Hair{number}").Concat(book.Facts.Skins.Select(skin => $"{skin}_Base")) : [];
        // Clothes come from the assignments in all chapters: "Clothes.Anna = 2; x = 1" gives "2"
        // for the key Anna, the last word of the matching statement. "0" is needed even if no
        // statement names it.
        var clothes = book.Chapters.SelectMany(chapter => chapter.Nodes)
            .SelectMany(node => (node.Expression ?? "").Split(';', StringSplitOptions.TrimEntries))
            .Where(statement => statement.StartsWith($"Clothes.{person.Key} = ", StringComparison.Ordinal))
            .Select(statement => statement.Split(' ')[^1])
            .Append("0").Distinct();

        return BookDocuments.Atlases(book.Facts, person).SelectMany(atlas =>
        {
            var layers = CharacterLayers.Find(book.Folder.Picture("characters", atlas));
            // Without a folder or pictures in it, layers is null, and the comparison with true
            // then reports every layer as missing.
            return Faces.Concat(clothes).Concat(looks).Where(layer => layers?.Has(layer) != true).Select(layer => $"{atlas}/{layer}");
        });
    }

    private static Mistake Missing(SourceLine line, string file) => new(line.File, line.Number, $"{file} is missing.");
}
