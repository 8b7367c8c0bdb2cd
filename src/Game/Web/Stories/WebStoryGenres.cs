/*
 * Turns a story's raw genre into the label that players see, which the shelf also uses as its
 * filter value, so spellings with the same label fall into one group.
 */
namespace Velmora.Game.Web.Stories;

/// <summary>The website writes genres as it likes, in English or Russian; players see one name for each.</summary>
public static class WebStoryGenres
{
    private static readonly (string Words, string Name)[] Known =
    [
        ("romance романтика", "Romance"),
        ("drama драма", "Drama"),
        ("comedy комедия", "Comedy"),
        ("fantasy фэнтези", "Fantasy"),
        ("mystery мистика", "Mystic"),
        ("detective детектив", "Detective"),
        ("thriller триллер", "Thriller"),
        ("adventure приключения", "Adventure"),
        ("history история", "History"),
        ("sci-fi scifi фантастика", "SciFi"),
    ];

    public static string GenreLabel(string? genre)
    {
        var word = (genre ?? "").Trim().ToLowerInvariant();
        if (word.Length == 0) return "";
        if (word is "erotica" or "18+") return "18+";
        // " Романтика " becomes "романтика", matches a whole word of the first entry and gives the
        // text for GenreName_Romance. Without a match Find returns a tuple whose Name is null, so
        // "horror" is shown as "Horror".
        return Array.Find(Known, known => known.Words.Split(' ').Contains(word)) is { Name: { } name }
            ? Localiz.GF($"GenreName_{name}", name)
            : char.ToUpperInvariant(word[0]) + word[1..];
    }
}
