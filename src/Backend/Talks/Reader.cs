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
        var save = JsonNode.Parse(zip);
        // Whoever begins a book anew has read it all the same.
        var read = (save?["Stats"]?["ReadingTrakerList"] as JsonArray ?? []).ToLookup(chapter => (string?)chapter?["Item1"], chapter => (int?)chapter?["Item2"] ?? 0);
        // Further playthroughs stand beside the first, as in "harbor#s2", and that one names the one in play.
        var books = (save?["Books"] as JsonArray ?? []).OfType<JsonObject>().ToLookup(book => (string?)book["ID"] ?? "");
        return books
            .Where(book => !book.Key.Contains('#'))
            .Select(book => (Id: book.Key, InPlay: books[$"{book.Key}#s{book.First()["ActiveSlot"]}"].Append(book.First()).First()))
            .Where(book => Chapters(book.InPlay, 0) > 0 || read.Contains(book.Id))
            .ToDictionary(book => book.Id, book => new Reader(
                (string?)book.InPlay["PlayerName"] ?? "", (int?)book.InPlay["PlayerGenderChoice"] == 1, read[book.Id].Append(Chapters(book.InPlay, 1)).Max()));
    }

    /// <param name="which">0 = the last that was begun, 1 = the last that was finished.</param>
    private static int Chapters(JsonNode book, int which) => book["StartedAndFinishedChapters"] is JsonArray { Count: 2 } chapters ? (int?)chapters[which] ?? 0 : 0;
}
