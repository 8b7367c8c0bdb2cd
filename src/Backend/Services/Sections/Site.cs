using System.Globalization;
using System.Net;
using System.Text.Json.Nodes;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Engine;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services.Sections;

/// <summary>
/// What the website's sections are made of, below "content/web": a folder for each section, in it one for each book, series or story,
/// with its text and its cover. Series play at the books' places, with their people and sounds.
/// </summary>
internal sealed class Site(string folder, string bookFolder, string cacheFolder, ServerCalendar calendar)
{
    private const int DaysNew = 45;

    private readonly PictureCache _pictures = new(Path.Combine(cacheFolder, "pictures"));

    /// <param name="published">As in "2026-12-24".</param>
    public bool IsNew(string published) => (calendar.Now.DateTime - DateTime.Parse(published, CultureInfo.InvariantCulture)).TotalDays is > -1 and < DaysNew;

    public SiteText Read(string section, string name, IReadOnlyList<string> languages) => SiteText.Read(Path.Combine(folder, section, name), languages);

    /// <summary>The works that a section's configuration lists.</summary>
    public JsonNode[] Find(string section, JsonNode? list)
    {
        var numbers = new HashSet<int>();
        return List(list!.AsArray().OfType<JsonNode>(), work =>
        {
            if (Id(work) == 0 || !numbers.Add(Id(work))) throw new InvalidDataException("It needs an \"id\" of its own.");
            var place = Path.Combine(folder, section, (string?)work["folder"] ?? "");
            return Directory.Exists(place) ? work : throw new InvalidDataException($"There is no folder {place}.");
        });
    }

    public static int Id(JsonNode work) => (int?)work["id"] ?? 0;

    /// <summary>What is to be told of each work. A mistake in one, or in its text, is logged and keeps only that one away.</summary>
    public static T[] List<T>(IEnumerable<JsonNode> works, Func<JsonNode, T> describe)
    {
        var described = new List<T>();
        foreach (var work in works)
        {
            try
            {
                described.Add(describe(work));
            }
            catch (Exception mistake)
            {
                Log.Error(mistake is BookException ? mistake.Message : $"[Site] {work.ToJsonString()}: {mistake.Message}");
            }
        }

        return [.. described];
    }

    /// <summary>The path of a picture on the website. It changes with the picture, since readers keep what they have once seen.</summary>
    public string PicturePath(string section, string name, string picture = "cover")
    {
        var source = PictureSource.Find(Path.Combine(folder, section, name), picture);
        return source is null ? "" : $"/site/{section}/{name}/{picture}.webp?v={File.GetLastWriteTimeUtc(source.File).Ticks:x}";
    }

    /// <param name="path">As in "books/echo/cover".</param>
    public DrawnPicture? Draw(string path) => Draw(folder, path, scale: 0.5f);

    /// <param name="path">As in "locations/cottage".</param>
    public DrawnPicture? DrawFromBook(string book, string path) => Folders.Below(bookFolder, book) is { } place ? Draw(Path.Combine(place, "pictures"), path, scale: 0.6f) : null;

    /// <summary>A sound that all books share, as in "places/fire".</summary>
    public string? Sound(string path) => Folders.Below(Path.Combine(bookFolder, "_common", "sounds"), path + ".ogg") is { } file && File.Exists(file) ? file : null;

    /// <summary>A page with the look of all pages, whose words in curly brackets are replaced. What is written there is shown as it is.</summary>
    /// <param name="html">Stands for "{text}", as markup.</param>
    public string Fill(string page, string html, params (string Name, string Value)[] words)
    {
        var text = WebPages.Read(folder, page);
        foreach (var (name, value) in words) text = text.Replace($"{{{name}}}", WebUtility.HtmlEncode(value));
        return text.Replace("{text}", html);
    }

    private DrawnPicture? Draw(string root, string path, float scale)
    {
        if (Folders.Below(root, path) is not { } file || Path.GetDirectoryName(file) is not { } place) return null;
        return PictureSource.Find(place, Path.GetFileName(file)) is { } source ? _pictures.Draw(source, path, scale) : null;
    }
}
