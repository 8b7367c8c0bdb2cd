namespace Velmora.Game.Content.Books;

public sealed partial class BookPreviewInfo
{
    public Sprite? GetSliderBanner()
    {
        var language = book.SuitableTranslationAvailability?.EnglishName;
        return LoadSprite(Folder + (language == "Russian" ? "Banners/slider_banner.png" : $"Banners/{language}/slider_banner_{language}.png"));
    }

    /// <summary>The book's own texts or, before they are there, those of the preview.</summary>
    public AJLocalizInJSONFile? GetDescriptions() =>
        book.SharedStringJson
        ?? (PreviewBundle?.LoadText(book.SuitableTranslationAvailability?.EnglishName ?? "") is { Length: > 0 } text ? JsonMapper.Read<AJLocalizInJSONFile>(text) : null);
}
