/*
 * Checks how bundles are read and how the cache keeps them on disk. Write builds a real zip with a
 * serialized manifest and two texts, which a test opens through Bundle.Open or hands as bytes to
 * BundleCache.Store. The pictures stand only in the manifest and have no entries, so the sprite
 * checks rest on names, identity and lifetime, not on pixels. The sweep tests set the last access
 * time of cached files to play the passing of time, because RemoveUnused is judged by what was
 * opened since.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Velmora.Engine.Assets;

namespace Velmora.Engine.Tests.Assets;

public sealed class BundleTests : IDisposable
{
    private readonly TempFolders _folders = new();

    public void Dispose() => _folders.Dispose();

    [Fact]
    public void Assets_are_found_by_path_and_by_bare_name_of_the_wanted_kind()
    {
        using var bundle = Bundle.Open(Write())!;

        Assert.Equal("{}", bundle.LoadText("Assets/Bundles/harbor/Bin/Meta.json"));
        // The bare name works without folder and extension and in another case than Meta.json has.
        Assert.Equal("{}", bundle.LoadText("meta"));
        // A picture of the same bare name stands earlier in the manifest, so the lookup has to
        // pass it by and go on to the text.
        Assert.Equal("texts", bundle.LoadText("Russian"));
        Assert.True(bundle.Contains("RussianLogo"));
        Assert.Null(bundle.LoadText("RussianLogo"));
        Assert.Null(bundle.LoadText("nothing"));
    }

    [Fact]
    public void Sprites_are_found_by_picture_or_by_folder_and_end_with_the_bundle()
    {
        var bundle = Bundle.Open(Write())!;
        // No asset has this name: it is the second region of Tomas.png, found by the name of the
        // region.
        var sad = bundle.LoadSprite("Emotions_Sad")!;
        var all = bundle.LoadSprites("Tomas");

        Assert.Equal(["Base", "Emotions_Sad"], all.Select(sprite => sprite.Name));
        Assert.Same(sad, all[1]);
        // Preview is a folder here. The sprites come in the order of the manifest, which is not
        // the alphabetical one.
        Assert.Equal(["RussianLogo", "Russian"], bundle.LoadSprites("Preview").Select(sprite => sprite.Name));
        Assert.True(sad.IsAlive);

        bundle.Dispose();
        // Disposal also ends sprites that were handed out before, and later lookups give null
        // instead of throwing.
        Assert.False(sad.IsAlive);
        Assert.Null(bundle.LoadSprite("Emotions_Sad"));
        Assert.Null(bundle.LoadText("Meta"));
    }

    [Fact]
    public void Workers_can_read_side_by_side()
    {
        using var bundle = Bundle.Open(Write())!;
        // Parallel.For passes on an assertion that fails in any of its workers, so a single
        // mixed-up read is enough to fail.
        Parallel.For(0, 200, _ => Assert.Equal(("{}", "texts"), (bundle.LoadText("Meta"), bundle.LoadText("Russian"))));
    }

    [Fact]
    public void A_cut_foreign_or_missing_file_is_no_bundle()
    {
        var whole = File.ReadAllBytes(Write());
        // A zip keeps its directory at the end, so the first half has entries but nothing that
        // lists them.
        Assert.Null(Bundle.Open(_folders.Write("cut", whole[..(whole.Length / 2)])));
        Assert.Null(Bundle.Open(_folders.Write("page", "<html>Not found</html>"u8.ToArray())));
        Assert.Null(Bundle.Open(Path.Combine(_folders.Root, "missing")));
        // The zip itself is sound here; only the null in the list of regions must make Open refuse
        // it.
        Assert.Null(Bundle.Open(Write(new BundleAsset("Tomas.png", [null!]))));
    }

    [Fact]
    public async Task The_cache_keeps_versions_apart_and_takes_any_name()
    {
        // The name has parent steps, separators and characters that some file systems forbid, so
        // it can't serve as a file name as it stands.
        const string name = "../../v1/harbor:bin?x";
        await BundleCache.Store(name, 1, [1]);
        await BundleCache.Store(name, 2, [2]);
        await BundleCache.Store("other", 1, [3]);

        Assert.Equal([2], File.ReadAllBytes(BundleCache.FileOf(name, 2)));
        Assert.False(BundleCache.Has(name, 3));
        BundleCache.Clear(name);
        Assert.Equal((false, false, true), (BundleCache.Has(name, 1), BundleCache.Has(name, 2), BundleCache.Has("other", 1)));
        BundleCache.ClearAll();
        Assert.False(BundleCache.Has("other", 1));
    }

    [Fact]
    public async Task What_was_opened_lately_stays_when_old_bundles_go()
    {
        foreach (var name in (string[])["read", "forgotten"])
        {
            await BundleCache.Store(name, 1, File.ReadAllBytes(Write()));
            // The time is set after storing, since writing the file would make it look fresh.
            File.SetLastAccessTimeUtc(BundleCache.FileOf(name, 1), DateTime.UtcNow.AddYears(-1));
        }

        BundleCache.Open("read", 1)!.Dispose();
        BundleCache.RemoveUnused();

        Assert.Equal((true, false), (BundleCache.Has("read", 1), BundleCache.Has("forgotten", 1)));
    }

    /// <param name="years">From today to the day on which everything was used last: the player was away, or the clock was ahead.</param>
    [Theory]
    [InlineData(-1)]
    [InlineData(10)]
    public async Task Nothing_goes_because_nobody_has_played_for_a_year_or_the_clock_was_wrong(int years)
    {
        foreach (var name in (string[])["begun", "cover"])
        {
            await BundleCache.Store(name, 1, File.ReadAllBytes(Write()));
            File.SetLastAccessTimeUtc(BundleCache.FileOf(name, 1), DateTime.UtcNow.AddYears(years));
        }

        // The first evening brings only a look at the catalog.
        BundleCache.RemoveUnused();
        // With -1 this is the same course as in the test above, except for the sweep before this
        // opening. That sweep met files that were all equally far off, and after it the untouched
        // one must outlive the next sweep too.
        BundleCache.Open("cover", 1)!.Dispose();
        BundleCache.RemoveUnused();

        Assert.Equal((true, true), (BundleCache.Has("begun", 1), BundleCache.Has("cover", 1)));
    }

    [Fact]
    public async Task A_bundle_that_the_disk_has_damaged_gives_nothing_wrong_and_is_fetched_anew()
    {
        var data = File.ReadAllBytes(Write());
        var name = "Bin/Russian.json"u8;
        // The name is found in the header in front of the entry, and its packed data follows. One
        // flipped bit in the second byte of that data leaves the directory at the end whole, so
        // the bundle still opens.
        data[data.AsSpan().IndexOf(name) + name.Length + 1] ^= 4;
        await BundleCache.Store("harbor", 1, data);

        using var bundle = BundleCache.Open("harbor", 1)!;
        Assert.Equal("{}", bundle.LoadText("Meta"));
        // Opening and reading a sound entry doesn't reveal the damage, so the file is still kept.
        Assert.True(BundleCache.Has("harbor", 1));

        // Reading the damaged entry gives null and also drops the file from the cache, even while
        // the bundle is open.
        Assert.Null(bundle.LoadText("Russian"));
        Assert.False(BundleCache.Has("harbor", 1));
    }

    /// <summary>
    /// The assets in more get a place in the manifest but no entry in the zip. The order matters to
    /// the tests: pictures come before texts of the same name, and RussianLogo before Russian.
    /// </summary>
    private string Write(params BundleAsset[] more)
    {
        const string root = "Assets/Bundles/harbor/";
        var manifest = new BundleManifest(
        [
            new BundleAsset(root + "Preview/RussianLogo.png", [new SpriteRegion("RussianLogo", 0, 0, 4, 4)]),
            new BundleAsset(root + "Preview/Russian.png", [new SpriteRegion("Russian", 0, 0, 4, 4)]),
            new BundleAsset(root + "Bin/Meta.json"),
            new BundleAsset(root + "Bin/Russian.json"),
            new BundleAsset(root + "Tomas.png", [new SpriteRegion("Base", 0, 0, 4, 4), new SpriteRegion("Emotions_Sad", 4, 0, 4, 4)]),
            .. more,
        ]);
        using var file = new MemoryStream();
        // The zip writes its directory when it is disposed, so this block must end before the
        // bytes are taken; leaveOpen keeps the stream usable until then.
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            Add(BundleManifest.EntryName, JsonSerializer.Serialize(manifest));
            Add(root + "Bin/Meta.json", "{}");
            Add(root + "Bin/Russian.json", "texts");

            void Add(string name, string text)
            {
                // An archive in Create mode allows one open entry at a time, so the stream is
                // closed before the next call.
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
        }

        return _folders.Write("harbor.bundle", file.ToArray());
    }
}
