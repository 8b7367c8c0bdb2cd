using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Fills the bundles of a book. A picture or sound that isn't there yet is left out, so that a book can be read
/// while it is being drawn; <see cref="BookPictures"/> tells what is missing.
/// </summary>
internal sealed class BookBundler(CompiledBook book, PictureCache pictures)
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
        AddPicture(bundle, "Preview/Covers/Russian/PreviewCover.png", PictureSource.Find(_folder.Picture(), "cover"), "PreviewCover", 0.75f);
        AddPicture(bundle, "Preview/Covers/Russian/LoadingCover.png", PictureSource.Find(_folder.Picture(), "loading"), "LoadingCover", 0.75f);

        foreach (var language in Language.All)
        {
            var logo = PictureSource.Find(_folder.Picture(), language.Code == "en" ? "logo" : "logo." + language.Code);
            AddPicture(bundle, $"Preview/Covers/Logo/{language.EnglishName}Logo.png", logo, language.EnglishName + "Logo", 0.75f);
        }

        foreach (var language in book.Facts.Languages)
        {
            var name = language.Code == "ru" ? "slider_banner" : "slider_banner_" + language.EnglishName;
            var folder = language.Code == "ru" ? "" : language.EnglishName + "/";
            AddPicture(bundle, $"Preview/Banners/{folder}{name}.png", PictureSource.Find(_folder.Picture(), "preview"), name, 0.75f);
        }

        return bundle;
    }

    public BundleWriter BaseResources()
    {
        var bundle = NewBundle();
        var skin = ReadingSkin.Of(book).AsParallel().AsOrdered()
            .Select(part => (part.Path, Picture: pictures.Draw(part.Source, Path.GetFileName(part.Path), isLossless: true)));
        foreach (var (path, picture) in skin) bundle.Add($"BaseResources/UI/Root/{path}.png", picture);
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

        var draw = places.Select(place => (Func<(string, DrawnPicture?)>)(() => ($"Locations/{place.Name}.png", DrawPlace(place))))
            .Concat(atlases.SelectMany(CharacterPictures))
            .Concat(chapter.Cards.Keys.SelectMany(CardPictures));
        foreach (var (path, picture) in draw.AsParallel().AsOrdered().Select(picture => picture()))
        {
            if (picture is not null) bundle.Add($"Chapter{number}/{path}", picture);
        }

        foreach (var sound in sounds) AddSound(bundle, $"Chapter{number}/Sounds/{BookDocuments.SoundName(sound)}.ogg", _folder.FindSound("places", sound));
        return bundle;
    }

    private BundleWriter NewBundle() => new($"Assets/Bundles/{book.Id}/");

    private IEnumerable<string> Atlases(Chapter chapter) => chapter.People.SelectMany(person => BookDocuments.Atlases(book.Facts, person));

    private static IEnumerable<string> Sounds(Chapter chapter) => chapter.Places.Select(place => place.Sound).Where(sound => sound.Length > 0);

    private DrawnPicture? DrawPlace(Place place) =>
        PictureSource.Find(_folder.Picture("locations"), place.Name) is { } source ? pictures.Draw(source, place.Name) : null;

    /// <summary>A person of several layers is a folder of pictures: the game reads only those that it shows.</summary>
    private IEnumerable<Func<(string, DrawnPicture?)>> CharacterPictures(string name)
    {
        if (PictureSource.Find(_folder.Picture("characters"), name) is { } single) return [() => ($"Characters/{name}.png", pictures.Draw(single, name, CharacterScale))];
        var layers = CharacterLayers.Find(_folder.Picture("characters", name))?.All() ?? [];
        return layers.Select(layer => (Func<(string, DrawnPicture?)>)(() => ($"Characters/{name}/{layer.Name}.png", pictures.Draw(layer, CharacterScale))));
    }

    private IEnumerable<Func<(string, DrawnPicture?)>> CardPictures(string card)
    {
        if (PictureSource.Find(_folder.Picture("cards"), card) is not { } source) yield break;
        var name = Vocabulary.Card(book.Id, card);
        yield return () => ($"Resources/{name}.png", pictures.Draw(source, name));
        yield return () => ($"Resources/{name}_preview.png", pictures.Draw(source, name + "_preview", CardPreviewScale));
    }

    private void AddPicture(BundleWriter bundle, string path, PictureSource? source, string name, float scale)
    {
        if (source is not null) bundle.Add(path, pictures.Draw(source, name, scale));
    }

    private static void AddSound(BundleWriter bundle, string path, string? file)
    {
        if (file is not null) bundle.Add(path, File.ReadAllBytes(file));
    }

    private void AddDocuments(BundleWriter bundle, string folder)
    {
        foreach (var (path, text) in book.Documents.Where(document => document.Key.StartsWith(folder, StringComparison.Ordinal))) bundle.Add(path, text);
    }
}
