using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Fills the bundles of a book. A picture or sound that isn't there yet is left out, and so is a broken picture: a book can be read
/// while it is being drawn. <see cref="BookPictures"/> tells what is missing.
/// </summary>
/// <param name="isUrgent">Somebody waits: all processors draw.</param>
internal sealed class BookBundler(CompiledBook book, PictureCache pictures, bool isUrgent)
{
    /// <summary>People are shown at about half the screen's width, so their drawings are made smaller than they were drawn.</summary>
    private const float CharacterScale = 2f / 3;

    /// <summary>In the collection, two cards lie side by side.</summary>
    public const float CardPreviewScale = 0.6f;

    private static readonly string[] Music = ["adventure", "romantic", "drama", "battle", "fear"];

    private readonly BookFolder _folder = book.Folder;

    public BundleWriter Preview()
    {
        var bundle = NewBundle();
        AddDocuments(bundle, "Preview/");
        AddPictures(bundle, "Preview/",
        [
            new("Covers/Russian/PreviewCover", () => Draw("cover", "PreviewCover")),
            new("Covers/Russian/LoadingCover", () => Draw("loading", "LoadingCover")),
            .. Language.All.Select(language => new WantedPicture(
                $"Covers/Logo/{language.EnglishName}Logo", () => Draw(language.Code == "en" ? "logo" : "logo." + language.Code, language.EnglishName + "Logo"))),
        ]);
        return bundle;

        DrawnPicture? Draw(string source, string name) => PictureSource.Find(_folder.Picture(), source) is { } found ? pictures.Draw(found, name, 0.75f) : null;
    }

    public BundleWriter BaseResources()
    {
        var bundle = NewBundle();
        AddPictures(bundle, "BaseResources/UI/Root/", ReadingSkin.Of(book).Select(part =>
            new WantedPicture(part.Path, () => pictures.Draw(part.Source, Path.GetFileName(part.Path)))));
        foreach (var name in Music) AddSound(bundle, $"BaseResources/Music/{name}.ogg", _folder.FindSound("music", name));
        return bundle;
    }

    public BundleWriter Bin()
    {
        var bundle = NewBundle();
        AddDocuments(bundle, "Bin/");
        return bundle;
    }

    /// <summary>A chapter's story, and the pictures and sounds that no earlier chapter has brought.</summary>
    public BundleWriter Chapter(int number)
    {
        var bundle = NewBundle();
        AddDocuments(bundle, $"Chapter{number}/");

        var earlier = book.Chapters.Take(number - 1).ToList();
        var chapter = book.Chapters[number - 1];
        var places = chapter.Places.Except(earlier.SelectMany(other => other.Places)).ToList();
        var atlases = Atlases(chapter).Except(earlier.SelectMany(Atlases)).ToList();
        var sounds = Sounds(chapter).Except(earlier.SelectMany(Sounds));

        AddPictures(bundle, $"Chapter{number}/",
        [
            .. places.Select(place => new WantedPicture($"Locations/{place.Name}", () => DrawPlace(place))),
            .. atlases.SelectMany(CharacterPictures),
            .. chapter.Cards.Keys.SelectMany(CardPictures),
        ]);
        foreach (var sound in sounds) AddSound(bundle, $"Chapter{number}/Sounds/{BookDocuments.SoundName(sound)}.ogg", _folder.FindSound("places", sound));
        return bundle;
    }

    private BundleWriter NewBundle() => new($"Assets/Bundles/{book.Id}/");

    private IEnumerable<string> Atlases(Chapter chapter) => chapter.People.SelectMany(person => BookDocuments.Atlases(book.Facts, person));

    private static IEnumerable<string> Sounds(Chapter chapter) => chapter.Places.Select(place => place.Sound).Where(sound => sound.Length > 0);

    private DrawnPicture? DrawPlace(Place place) =>
        PictureSource.Find(_folder.Picture("locations"), place.Name) is { } source ? pictures.Draw(source, place.Name) : null;

    /// <summary>A person of several layers is a folder of pictures: the game reads only those that it shows.</summary>
    private IEnumerable<WantedPicture> CharacterPictures(string name)
    {
        if (PictureSource.Find(_folder.Picture("characters"), name) is { } single) return [new($"Characters/{name}", () => pictures.Draw(single, name, CharacterScale))];
        var layers = CharacterLayers.Find(_folder.Picture("characters", name))?.All() ?? [];
        return layers.Select(layer => new WantedPicture($"Characters/{name}/{layer.Name}", () => pictures.Draw(layer, CharacterScale)));
    }

    private IEnumerable<WantedPicture> CardPictures(string card)
    {
        if (PictureSource.Find(_folder.Picture("cards"), card) is not { } source) yield break;
        var name = Vocabulary.Card(book.Id, card);
        yield return new($"Resources/{name}", () => pictures.Draw(source, name));
        yield return new($"Resources/{name}_preview", () => pictures.Draw(source, name + "_preview", CardPreviewScale));
    }

    private void AddPictures(BundleWriter bundle, string folder, IEnumerable<WantedPicture> wanted)
    {
        foreach (var (path, picture) in isUrgent ? wanted.AsParallel().AsOrdered().Select(Draw) : wanted.Select(Draw))
        {
            if (picture is not null) bundle.Add($"{folder}{path}.png", picture);
        }

        static (string, DrawnPicture?) Draw(WantedPicture picture) => (picture.Path, Sources.ReadOrNull(picture.Draw));
    }

    private static void AddSound(BundleWriter bundle, string path, string? file)
    {
        if (file is not null) bundle.Add(path, File.ReadAllBytes(file));
    }

    private void AddDocuments(BundleWriter bundle, string folder)
    {
        foreach (var (path, text) in book.Documents.Where(document => document.Key.StartsWith(folder, StringComparison.Ordinal))) bundle.Add(path, text);
    }

    /// <summary>A picture that is drawn when its turn comes, and left out when it has no good source.</summary>
    private sealed record WantedPicture(string Path, Func<DrawnPicture?> Draw);
}
