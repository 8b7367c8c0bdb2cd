namespace Velmora.Game.Content.Books;

/// <summary>Reads the documents of a book. Meant for workers: a chapter takes longer than a frame.</summary>
internal static class BookFile
{
    /// <inheritdoc cref="Read"/>
    public static AJLocalizInJSONFile ReadTexts(Bundle bundle, string bookId, string path)
    {
        var texts = Read<AJLocalizInJSONFile>(bundle, bookId, path);
        return texts.Data is { Count: > 0 } ? texts : throw new InvalidDataException($"{path} has no texts: all plates would be empty.");
    }

    /// <param name="path">Below the book's folder, as in "Bin/Meta.json".</param>
    /// <exception cref="InvalidDataException">It is missing or can't be read.</exception>
    public static T Read<T>(Bundle bundle, string bookId, string path) where T : class
    {
        var name = Path.GetFileName(path);
        if (bundle.LoadText($"Assets/Bundles/{bookId}/{path}") is not { Length: > 0 } text)
            throw new InvalidDataException($"Failed to load {name}");
        try
        {
            // Empty entries are left out. Most books have none, and are read twice as quickly.
            var hasNulls = text.Contains("null", StringComparison.Ordinal);
            return (hasNulls ? JsonMapper.ReadTolerantly<T>(text) : JsonMapper.Read<T>(text)) ?? throw new FormatException("It is empty.");
        }
        catch (FormatException exception)
        {
            throw new InvalidDataException($"Failed to deserialize {name}", exception);
        }
    }
}
