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
        // Whoever begins a book anew has read it all the same, and so has whoever is further in another playthrough.
        var finished = (save?["Stats"]?["ReadingTrakerList"] as JsonArray ?? []).ToLookup(chapter => (string?)chapter?["Item1"], chapter => (int?)chapter?["Item2"] ?? 0);
        var books = (save?["Books"] as JsonArray ?? []).Where(book => (string?)book?["ID"] is { Length: > 0 }).Select(book => book!).ToArray();
        // Further playthroughs stand beside the first, as in "harbor#s2", and that one names the one in play.
        var inPlay = books.Where(book => (int?)book["ActiveSlot"] > 1).Select(book => $"{book["ID"]}#s{book["ActiveSlot"]}").ToHashSet();
        return books
            .Where(book => Chapters(book, 0) > 0)
            .OrderByDescending(book => inPlay.Contains((string)book["ID"]!)).ThenBy(book => ((string)book["ID"]!).Length)
            .DistinctBy(BookOf)
            .ToDictionary(BookOf, book => new Reader(
                (string?)book["PlayerName"] ?? "", (int?)book["PlayerGenderChoice"] == 1, finished[BookOf(book)].Append(Chapters(book, 1)).Max()));
    }

    private static string BookOf(JsonNode book) => ((string)book["ID"]!).Split('#')[0];

    /// <param name="which">0 = the last that was begun, 1 = the last that was finished.</param>
    private static int Chapters(JsonNode book, int which) => book["StartedAndFinishedChapters"] is JsonArray { Count: 2 } chapters ? (int?)chapters[which] ?? 0 : 0;
}
