/*
 * Fills the game's index with invented books and builds the menu that shows them. Open replaces
 * the whole index, and Paint then gives a preview to the books listed at that moment, so books
 * added later stay bare. Each preview is a real bundle on disk, a zip with a manifest, a drawn
 * cover and a name, which is read back through Bundle.Open. Everything follows from a book's
 * position in the list, so the same shelves look the same on each run.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;

namespace Velmora.Playing;

/// <summary>Made-up books, as if the server had sent them, and a home screen for their shelves.</summary>
internal static class Bookshop
{
    /// <summary>
    /// Seven titles against twelve covers: the same pair comes back only after 84 books.
    /// </summary>
    private static readonly string[] Titles =
        ["The Quiet Lights", "Snowbound", "Tea for the Forgotten", "Orbit", "A Very Long Title About the Clockmaker’s Second Daughter", "Ink", "Salt and Honey"];

    /// <summary>
    /// Filled on first use and kept, so that book 12 takes the picture of book 0 instead of drawing
    /// its own.
    /// </summary>
    private static readonly byte[]?[] Covers = new byte[12][];

    /// <summary>Puts the shelves and all books that stand on them into the index.</summary>
    public static void Open(params ServerGenreData[] shelves)
    {
        // A book that stands on two shelves gets one entry in the index.
        var ids = shelves.SelectMany(shelf => shelf.Books).Distinct().ToArray();
        // Numbers 3, 8, 13 and so on are marked as new, one in five.
        ServerManager.JsonData = new ServerStoriesJSONData
        {
            Genres = shelves,
            Books = [.. ids.Select((id, number) => Book(id, isNew: number % 5 == 3))],
        };
    }

    /// <summary>Gives all books names and covers.</summary>
    public static void Paint()
    {
        foreach (var (number, book) in ServerManager.ServerBookDataList.Index()) book.BookPreviewInfo.PreviewBundle = Preview(book.UniqueID, number);
    }

    /// <summary>A shelf with so many books of its own.</summary>
    public static ServerGenreData Shelf(string id, int books) => new() { ID = id, Books = [.. Enumerable.Range(0, books).Select(i => $"{id}{i}".ToLowerInvariant())] };

    /// <param name="languages">As in "en de".</param>
    public static ServerBookData Book(string id, bool isNew = false, string languages = "en", int chapters = 12)
    {
        var book = new ServerBookData
        {
            UniqueID = id,
            IsNew = isNew,
            BundleInfo =
            [
                new BundleInfo
                {
                    AvailableChapters = chapters,
                    IsCoverWithoutTitle = true,
                    TranslationAvailability = [.. languages.Split(' ').Select(code => new TranslationAvailability { LanguageCode = code, IsAvailable = true })],
                },
            ],
        };
        book.GetBundleInfoWithMaxChaptersForLanguage();
        return book;
    }

    /// <summary>The menu, open. Returns the column in which the shelves stand.</summary>
    public static SceneObject BuildHome()
    {
        // The menu must be in the world before UIManager.Instance is read below.
        World.Add(MainScene.BuildMenu());
        WaitDisplay.Hide();
        var menu = UIManager.Instance!;
        // Made visible by hand, as no fade is run here.
        menu.safeArea.Owner.Need<FadeGroup>().Opacity = 1;
        return menu.homeBookModulesParent;
    }

    private static Bundle Preview(string id, int number)
    {
        var file = Path.Combine(Folders.Cache, "shop", $"{id}.bundle");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var root = $"Assets/Bundles/{id}/Preview/";
        var cover = Covers[number % Covers.Length] ??= Cover(number);
        // The description grows with the number, from 1 sentence at 0 to 29 at 7, and starts over
        // at 8.
        var name = JsonSerializer.SerializeToUtf8Bytes(new { Data = new { BookName = Titles[number % Titles.Length], BookDescription = Description(number) } });
        // The order matters: the writes below take the cover as asset 0 and the strings as asset
        // 1. The sprite spans the full 600 by 840 of the drawing.
        var manifest = new BundleManifest(
        [
            new BundleAsset(root + "Covers/Russian/PreviewCover.png", [new SpriteRegion("PreviewCover", 0, 0, 600, 840)]),
            new BundleAsset(root + "Strings/English.json"),
        ]);
        // Create mode throws if the file exists, so an id can be painted once per cache folder.
        using (var zip = ZipFile.Open(file, ZipArchiveMode.Create))
        {
            Write(BundleManifest.EntryName, JsonSerializer.SerializeToUtf8Bytes(manifest));
            Write(manifest.Assets[0].Path, cover);
            Write(manifest.Assets[1].Path, name);

            void Write(string path, byte[] content)
            {
                // Closed at the end of each call, because a zip being created allows only one open
                // entry at a time.
                using var entry = zip.CreateEntry(path, CompressionLevel.NoCompression).Open();
                entry.Write(content);
            }
        }

        // Stands after the using block, since the zip's directory is written only when the archive
        // is disposed.
        return Bundle.Open(file)!;
    }

    /// <summary>From a line to a screen full.</summary>
    private static string Description(int number) =>
        string.Concat(Enumerable.Repeat("Somebody winds the clocks back every night, and this time it was yours. ", 1 + number % 8 * 4));

    /// <summary>Hills under a moon, in the colours of the number.</summary>
    private static byte[] Cover(int number)
    {
        // Steps of 47 degrees keep neighbours apart in colour; number 8 gives 376, which wraps to
        // 16.
        var hue = number * 47 % 360;
        // The moon's centre stays between 140 and 459, so with its radius of 70 it never leaves
        // the picture.
        var drawing = $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 840" width="600" height="840">
              <defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
                <stop offset="0" stop-color="{Hsl(hue, 0.5f, 0.16f)}"/><stop offset="1" stop-color="{Hsl(hue + 40, 0.6f, 0.62f)}"/>
              </linearGradient></defs>
              <rect width="600" height="840" fill="url(#sky)"/>
              <circle cx="{140 + number * 83 % 320}" cy="220" r="70" fill="{Hsl(hue + 50, 0.8f, 0.88f)}"/>
              <path d="M0 560q150-140 300-20t300-60v360H0z" fill="{Hsl(hue, 0.4f, 0.28f)}"/>
              <path d="M0 680q180-90 340-10t260-40v210H0z" fill="{Hsl(hue - 20, 0.5f, 0.15f)}"/>
            </svg>
            """;
        return Texture.Later("cover", () => Encoding.UTF8.GetBytes(drawing)).EncodePng();
    }

    private static string Hsl(int hue, float saturation, float light)
    {
        // The offsets 0, 8 and 4 yield red, green and blue, in this order.
        return "#" + string.Concat(Channel(0), Channel(8), Channel(4));

        string Channel(int n)
        {
            // Adding 360 first lets callers pass a hue below zero: -20 becomes 340.
            var k = (n + (hue + 360) % 360 / 30f) % 12;
            // For hue 0, saturation 0.5 and light 0.16, red comes to 0.24 and the others to 0.08,
            // which gives #3d1414.
            var value = light - saturation * Math.Min(light, 1 - light) * Math.Max(-1, Math.Min(k - 3, Math.Min(9 - k, 1)));
            return ((int)(value * 255)).ToString("x2", System.Globalization.CultureInfo.InvariantCulture);
        }
    }
}
