namespace Velmora.Game.Content.Books;

/// <summary>Covers, name and description of a book, from its Preview bundle. Everything is null until that is open.</summary>
public sealed partial class BookPreviewInfo(ServerBookData book)
{
    private static readonly string[] CoverExtensions = [".png", ".jpg"];

    private PreviewBookData? _texts;

    public string BookID => book.UniqueID;

    public ServerBookData ServerBookData => book;

    public Bundle? PreviewBundle { get; set; }

    private static IEnumerable<Language> Languages => LanguageExtensions.ReadBy(LocalizController.CurrentLanguageTag).Select(tag => LanguageExtensions.FromTag(tag)!.Value);

    private string Folder => $"Assets/Bundles/{BookID}/Preview/";

    public Sprite? GetPreviewCover() => Cover("PreviewCover");

    public Sprite? GetLoadingCover() => Cover("LoadingCover") ?? GetPreviewCover();

    /// <summary>The title as a picture, in the first language in which the player reads and there is one.</summary>
    public Sprite? GetCoverLogo() => Languages.Select(language => LoadSprite($"{Folder}Covers/Logo/{language}Logo.png")).FirstOrDefault(logo => logo is not null);

    /// <param name="path">Full path inside the bundle.</param>
    public Sprite? LoadSprite(string path) => PreviewBundle?.LoadSprite(path);

    public string? GetBookName() => Texts()?.Data?.BookName;

    public string? GetBookDescription() => Texts()?.Data?.BookDescription;

    // All languages share the covers, which lie in the folder of the first one.
    private Sprite? Cover(string name) =>
        CoverExtensions.Select(extension => LoadSprite($"{Folder}Covers/Russian/{name}{extension}")).FirstOrDefault(sprite => sprite is not null);

    /// <summary>Read once, also when there are none: the catalog asks for every cover that it shows.</summary>
    private PreviewBookData? Texts()
    {
        if (_texts is not null || PreviewBundle is null) return _texts;

        var text = Languages.Append(Language.Russian).Select(language => PreviewBundle.LoadText($"{Folder}Strings/{language}.json")).FirstOrDefault(found => found is not null);
        if (text is null) Log.Error($"JSON file not found at path: {Folder}Strings/{LocalizController.CurrentLanguage}.json");
        return _texts = JsonMapper.ReadOrNull<PreviewBookData>(text ?? "", $"[BookPreviewInfo] {BookID}") ?? new PreviewBookData();
    }
}
