using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>The content host's single pictures: the cards of all books, and the series that readers get chapter by chapter.</summary>
internal sealed partial class PictureApi(string contentFolder, string cacheFolder) : IService
{
    private readonly PictureCache _pictures = new(Path.Combine(cacheFolder, "pictures"));

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/cards/{key}.png", (HttpContext context, string key) => Reply.Picture(context, DrawCard(key, key, scale: 1)));
        routes.MapGet("/cards/preview/{key}_preview.png", (HttpContext context, string key) =>
            Reply.Picture(context, DrawCard(key, key + "_preview", BookBundler.CardPreviewScale)));
        routes.MapGet("/BonusPictures/{number:int}.jpg", (HttpContext context, int number) => Reply.Picture(context, DrawBonusPicture(number)));
    }

    private DrawnPicture? DrawCard(string key, string name, float scale)
    {
        var books = Path.Combine(contentFolder, "books");
        if (!CardKey().IsMatch(key) || !Directory.Exists(books)) return null;
        return Directory.EnumerateDirectories(books)
            .Select(folder => (Folder: new BookFolder(folder), Start: Vocabulary.Card(Path.GetFileName(folder), "")))
            .Where(book => key.StartsWith(book.Start, StringComparison.Ordinal))
            .Select(book => PictureSource.Find(book.Folder.Picture("cards"), key[book.Start.Length..]))
            .OfType<PictureSource>()
            .Select(source => _pictures.Draw(source, name, scale))
            .FirstOrDefault();
    }

    private DrawnPicture? DrawBonusPicture(int number) =>
        PictureSource.Find(Path.Combine(contentFolder, "bonus_pictures"), number.ToString(CultureInfo.InvariantCulture)) is { } source
            ? _pictures.Draw(source, $"bonus{number}")
            : null;

    [GeneratedRegex("^Cards\\.[A-Za-z0-9_]+$")]
    private static partial Regex CardKey();
}
