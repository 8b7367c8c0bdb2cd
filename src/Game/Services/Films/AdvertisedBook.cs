namespace Velmora.Game.Services.Films;

/// <summary>What a film knows of its book.</summary>
/// <param name="Cover">With the people of the story.</param>
/// <param name="Art">A picture for the whole screen.</param>
/// <param name="Logo">The title as a picture, where there is one.</param>
internal sealed record AdvertisedBook(string Id, string Title, string Description, Sprite Cover, Sprite Art, Sprite? Logo)
{
    /// <summary>Null for a book whose cover isn't here.</summary>
    public static AdvertisedBook? Of(string id) => BookInfo.GetPreviewCover(id) is { } cover
        ? new AdvertisedBook(
            id, BookInfo.GetLocalizedBookName(id), BookInfo.GetLocalizedBookDescription(id), cover, BookInfo.GetLoadingCover(id) ?? cover, BookInfo.GetCoverLogoSprite(id))
        : null;
}
