/*
 * Checks how the cover of a book is fetched, stored and fetched again, with a test server whose
 * answers can be replaced by faults. Show puts one cover for a fixed address into the world and
 * hands back its Picture, and the tests run the stage until a Sprite is there or must still be
 * missing. The first test relies on the cache folder outliving a restart of the game.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Catalog;

public sealed class CatalogCoversTests : IDisposable
{
    private const string Path = "site/books/echo/cover.webp";

    private readonly TestGame _game = TestGame.Start();
    private readonly string _address = $"https://{Settings.ContentHost}/{Path}";

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_cover_comes_from_the_disk_the_next_time_unless_the_file_is_damaged()
    {
        Show(out var first);
        Stage.Until(() => first.Sprite is not null, 10, "The cover");

        // Single also demands that one cover leaves exactly one file behind.
        var file = Directory.GetFiles(System.IO.Path.Combine(Folders.Cache, "catalog_covers")).Single();
        _game.Restart();
        // With the website failing, the second picture can only come from that file.
        _game.Server.Faults["site"] = new Fault.Status(500);
        Show(out var second);
        Stage.Until(() => second.Sprite is not null, 10, "The stored cover");

        // Text cannot be read as a picture, so the damaged file has to give way to a new download.
        File.WriteAllText(file, "no picture");
        _game.Restart();
        _game.Server.Faults.Clear();
        Show(out var third);
        Stage.Until(() => third.Sprite is not null, 10, "A new cover");
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(60, 20)]
    public void A_cover_that_fails_is_tried_again_while_it_is_seen(float outage, float patience)
    {
        _game.Server.Faults["site"] = new Fault.Status(503);
        Show(out var cover);
        // The cover must still be missing half a second after the outage, so a new try comes after
        // a pause. That pause has a limit: 4 more seconds after an outage of 1 second, 20 after
        // one of 60.
        Stage.Run(outage);
        _game.Server.Faults.Clear();
        Stage.Run(0.5f);
        Assert.Null(cover.Sprite);
        Stage.Until(() => cover.Sprite is not null, patience, "The cover");

        // No time runs between these steps, so a cover that is shown again must have its picture
        // at once.
        cover.Owner.Parent!.Active = false;
        Assert.Null(cover.Sprite);
        cover.Owner.Parent.Active = true;
        Assert.NotNull(cover.Sprite);
    }

    /// <summary>
    /// An expected value with a leading slash stands for a path below SectionsHost; others are
    /// compared as they are, null included.
    /// </summary>
    [Theory]
    [InlineData("", "", null)]
    [InlineData("https://a.example/small.jpg", "/large.png", "https://a.example/small.jpg")]
    [InlineData("", "large.png", "/large.png")]
    [InlineData("", "/large.png", "/large.png")]
    public void The_small_picture_is_taken_and_paths_belong_to_the_website(string small, string large, string? expected) =>
        Assert.Equal(expected?.StartsWith('/') == true ? WebVnCatalog.SectionsHost + expected : expected, CatalogCovers.Pick(small, large));

    private void Show(out Picture picture)
    {
        var frame = ServerCover.Build(_address, Place.Center(300, 450));
        World.Add(frame);
        picture = frame.GetBelow<Picture>()!;
    }
}
