using System.IO.Compression;
using System.Text.Json.Nodes;
using Velmora.Backend.Services;

namespace Velmora.Backend.Talks;

/// <summary>How far a player has come with a book, and who he is in it.</summary>
/// <param name="Finished">Chapters.</param>
/// <param name="IsWoman">Where the book leaves the choice.</param>
internal sealed record Reader(string HeroName, bool IsWoman, int Finished)
{
    /// <summary>By book, as the newest copy of the player's save tells; nothing for a player who has none yet.</summary>
    public static IReadOnlyDictionary<string, Reader> Of(SaveVault vault)
    {
        if (vault.Copies.LastOrDefault() is not { } copy) return new Dictionary<string, Reader>();
        using var zip = new GZipStream(new MemoryStream(Convert.FromBase64String(copy.Blob)), CompressionMode.Decompress);
        var books = JsonNode.Parse(zip)?["Books"] as JsonArray ?? [];
        return books
            .Where(book => (string?)book?["ID"] is { Length: > 0 } id && !id.Contains('#') && Chapters(book, 0) > 0)
            .DistinctBy(book => (string)book!["ID"]!)
            .ToDictionary(book => (string)book!["ID"]!, book => new Reader((string?)book!["PlayerName"] ?? "", (int?)book["PlayerGenderChoice"] == 1, Chapters(book, 1)));
    }

    /// <param name="which">0 = the last that was begun, 1 = the last that was finished.</param>
    private static int Chapters(JsonNode book, int which) => book["StartedAndFinishedChapters"] is JsonArray { Count: 2 } chapters ? (int?)chapters[which] ?? 0 : 0;
}
