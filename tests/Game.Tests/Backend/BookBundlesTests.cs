/*
 * Checks the bundles that BookLibrary makes from a book's folder: how pictures are cut and
 * coloured, what goes into which chapter, and what happens when sources are missing or the cache
 * is damaged. xUnit builds the class anew for each test, so each has its own content and cache and
 * may delete or spoil files. Open asks the library for the current bin version, finds the bundle
 * of that name and opens its file. Near and Alike allow for small differences in places and
 * colours.
 */
using System.Numerics;
using SkiaSharp;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Game.Tests.Backend;

public sealed class BookBundlesTests
{
    private readonly TestContent _content = new();
    private readonly BookLibrary _library;

    public BookBundlesTests() => _library = new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache);

    [Fact]
    public void The_layers_of_a_person_still_fit_after_they_were_cut()
    {
        // Cutting gives each layer its own size and pivot, so only the distance between their
        // corners can be compared. At 100 pixels per unit, 90 to the right and 260 down become 0.9
        // and -2.6, as y grows upwards.
        using var bundle = Open("chapter1");
        var body = bundle.LoadSprite("Tomas_Base")!;
        var mouth = bundle.LoadSprite("Tomas_Emotions_Sad")!;

        // In the drawings the mouth lies 260 below the top of the body and 90 right of its left edge.
        Assert.Equal(new Vector2(0.9f, -2.6f), TopLeft(mouth) - TopLeft(body), new Near());

        // The pivot is a fraction of the size, counted from the bottom left, and is the zero point
        // of the result. A sprite of 200 by 400 pixels with pivot (0.5, 0) and 100 pixels per unit
        // gives (-0.5, 1) * (200, 400) / 100 = (-1, 4).
        static Vector2 TopLeft(Engine.Drawing.Sprite sprite) =>
            new Vector2(-sprite.Pivot.X, 1 - sprite.Pivot.Y) * sprite.Size / sprite.PixelsPerUnit;
    }

    [Fact]
    public void Skin_tones_recolour_the_skin_and_leave_the_clothes()
    {
        var layers = CharacterLayers.Find(Path.Combine(_content.Folder, "books", "sampler", "pictures", "characters", "MainFemale"))!
            .All().ToDictionary(layer => layer.Name);

        // Face and hair have a layer for the tone, but layer 0 has none, so it is shared by all
        // tones.
        Assert.True(layers.ContainsKey("MainFemale_Deep_Emotions_Happy"));
        Assert.True(layers.ContainsKey("MainFemale_Deep_Hair3"));
        Assert.False(layers.ContainsKey("MainFemale_Deep_0"));
        Assert.Equal(SKColor.Parse("#f3cdb2"), Middle("MainFemale_Base"), new Alike());
        Assert.Equal(SKColor.Parse("#8a5a3c"), Middle("MainFemale_Deep_Base"), new Alike());

        // Draws the layer at half its size and takes the pixel in its middle, which has to show
        // skin for the comparison to mean anything.
        SKColor Middle(string name)
        {
            using var picture = SKBitmap.Decode(new PictureCache(_content.Cache).Draw(layers[name], scale: 0.5f).Content);
            return picture.GetPixel(picture.Width / 2, picture.Height / 2);
        }
    }

    [Fact]
    public void A_book_is_the_same_on_a_computer_where_the_game_lies_elsewhere_since_another_day()
    {
        // The copy differs in its path, its file dates and one stray file. If one of these entered
        // the versions, they would differ for the same book.
        var elsewhere = new TestContent();
        foreach (var file in Directory.GetFiles(elsewhere.Folder, "*", SearchOption.AllDirectories)) File.SetLastWriteTimeUtc(file, new DateTime(2020, 2, 2));
        File.WriteAllText(Path.Combine(elsewhere.Folder, "books", "sampler", "pictures", ".DS_Store"), "left by a file manager");

        Assert.Equal(_library.FindBooks().Single().Versions, new BookLibrary(Path.Combine(elsewhere.Folder, "books"), elsewhere.Cache).FindBooks().Single().Versions);
    }

    [Fact]
    public void Pictures_and_sounds_come_with_the_first_chapter_that_needs_them()
    {
        using var first = Open("chapter1");
        using var second = Open("chapter2");

        Assert.NotNull(first.LoadSprite("roof"));
        // A sprite is found by its bare name as well as by its whole asset path.
        Assert.NotNull(first.LoadSprite("Assets/Bundles/sampler/Chapter1/Resources/Cards.sampler_sunrise_preview.png"));
        Assert.All(second.Paths, path => Assert.EndsWith(".json", path));
    }

    [Fact]
    public void A_missing_picture_is_told_with_the_line_that_needs_it_and_the_book_can_be_read_all_the_same()
    {
        var folder = Path.Combine(_content.Folder, "books", "sampler");
        File.Delete(Path.Combine(folder, "pictures", "locations", "roof.svg"));
        File.Delete(Path.Combine(folder, "pictures", "characters", "MainMale", "2.svg"));

        // Both files have to be gone before the book is read. Mistakes that aren't about drawings
        // are left out.
        var missing = BookPictures.FindMissing(CompiledBook.FromFolder(folder)).Where(mistake => mistake.Message.Contains(".svg")).ToList();

        Assert.Equal(["pictures/locations/roof.svg is missing.", "pictures/characters/MainMale/2.svg is missing."], missing.Select(mistake => mistake.Message));
        // Lines of a mistake count from 1, the array from 0.
        Assert.Equal("  roof: wind", File.ReadAllLines(missing[0].File)[missing[0].Line - 1]);
        using var bundle = Open("chapter1");
        Assert.Null(bundle.LoadSprite("roof"));
    }

    [Fact]
    public void What_the_disk_has_damaged_is_made_anew()
    {
        // This first reading also fills the cache; without it there would be no files to damage.
        var before = Contents(_library);
        foreach (var (number, file) in Directory.GetFiles(_content.Cache, "*", SearchOption.AllDirectories).Order().Index())
        {
            var content = File.ReadAllBytes(file);
            // Flips one bit in the middle. Files with an even number keep their length with this
            // wrong byte, the others are cut off just before it, so both kinds of damage occur. An
            // empty file would throw here.
            content[content.Length / 2] ^= 1;
            File.WriteAllBytes(file, number % 2 == 0 ? content : content[..(content.Length / 2)]);
        }

        // A new library has to go back to the disk, whereas the old one might still hold something
        // in memory.
        Assert.Equal(before, Contents(new BookLibrary(Path.Combine(_content.Folder, "books"), _content.Cache)));

        byte[][] Contents(BookLibrary library)
        {
            using var bundle = Open("chapter1", library);
            return [.. bundle.Paths.Order().Select(path => bundle.LoadBytes(path)!)];
        }
    }

    /// <summary>
    /// The kind is the middle of the name: "chapter1" opens sampler_chapter1_v followed by the bin
    /// version of the library that is asked.
    /// </summary>
    private Bundle Open(string kind, BookLibrary? library = null)
    {
        library ??= _library;
        return Bundle.Open(library.FindBundle("sampler", $"sampler_{kind}_v{library.FindBooks().Single().Versions.Bin}")!.File)!;
    }

    private sealed class Near : IEqualityComparer<Vector2>
    {
        /// <summary>
        /// At 100 pixels per unit this allows for less than 3 pixels. Values that count as equal
        /// need equal hashes, hence the constant below.
        /// </summary>
        public bool Equals(Vector2 x, Vector2 y) => Vector2.Distance(x, y) < 0.03f;
        public int GetHashCode(Vector2 obj) => 0;
    }

    /// <summary>Pictures are stored with a small loss.</summary>
    private sealed class Alike : IEqualityComparer<SKColor>
    {
        /// <summary>
        /// The differences of the three channels are added up: 4 + 4 + 3 = 11 still passes, 4 + 4 +
        /// 4 = 12 doesn't. Transparency isn't compared.
        /// </summary>
        public bool Equals(SKColor x, SKColor y) => Math.Abs(x.Red - y.Red) + Math.Abs(x.Green - y.Green) + Math.Abs(x.Blue - y.Blue) < 12;
        public int GetHashCode(SKColor obj) => 0;
    }
}
