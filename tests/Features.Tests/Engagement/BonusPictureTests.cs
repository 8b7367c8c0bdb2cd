/*
 * Checks how pictures are earned by reading, shown in the gallery and fetched from the server. The
 * tests that use the gallery fill SLS.Data.BonusPicturesList by reading a chapter or directly, and
 * then look at the BonusPicture components. The download test goes past the screens and asks
 * ServerFileDownloader through Get. Server faults are set and cleared in between, so the order of
 * the steps decides where a picture can come from.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Engagement;

/// <summary>Each end of a chapter brings the next picture of a series.</summary>
public sealed class BonusPictureTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_chapter_s_picture_is_on_its_last_page_and_then_in_the_gallery()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        _game.ReadUntil("Chapter 1 complete");
        Assert.Equal([0], SLS.Data.BonusPicturesList);
        Screens.Check(Stage, "bonus_chapter_end");

        Stage.Tap("To the menu");
        Stage.Until(() => UIManager.Instance!.currentMenuState == MenuStates.Home);
        Stage.UntilText("Take a look");
        Stage.Press(Key.Escape);
        Stage.Run(1);
        OpenGallery();
        var picture = Assert.Single(World.FindComponents<BonusPicture>()).Owner;
        Stage.Tap(picture);
        // A second tap without any time in between. One press of Escape closes the picture below,
        // so the two taps may open only one.
        Stage.Tap(picture);
        Stage.Run(1);
        Screens.Check(Stage, "bonus_full_screen");
        Assert.NotNull(World.Find("FullScreenPicture"));
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Null(World.Find("FullScreenPicture"));
    }

    [Fact]
    public void Pictures_from_another_computer_come_into_the_open_gallery()
    {
        _game.EnterMenu();
        SLS.Data.BonusPicturesList.Add(1);
        OpenGallery();
        Stage.Until(() => World.FindComponents<BonusPicture>().Count() == 1);
        SLS.Data.BonusPicturesList.Add(2);
        // The gallery is already open when the list grows, and this event is what tells it to look
        // again.
        SaveLoadSystem.OnLoadData.Raise();
        Stage.Until(() => World.FindComponents<BonusPicture>().Count() == 2);
    }

    [Fact]
    public void A_picture_that_was_out_of_reach_is_fetched_with_the_next_tap()
    {
        _game.EnterMenu();
        SLS.Data.BonusPicturesList.AddRange([1, 99]);
        // The gallery has to show a place for both pictures although neither can be loaded now.
        _game.Server.Faults["BonusPictures"] = new Fault.Status(500);
        OpenGallery();
        Stage.Until(() => World.FindComponents<BonusPicture>().Count() == 2);
        _game.Server.Faults.Clear();

        Stage.Run(1);
        Stage.Tap(World.FindComponents<BonusPicture>().First().Owner);
        Stage.Until(() => World.Find("FullScreenPicture") is not null);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        // The fault is gone by now, but 99 still has nothing to show, so the tap must not open an
        // empty full screen.
        Stage.Tap(World.FindComponents<BonusPicture>().Last().Owner);
        Stage.Run(2);
        Assert.Null(World.Find("FullScreenPicture"));
    }

    [Fact]
    public void The_back_key_leads_from_the_pictures_to_the_cards_and_then_home()
    {
        Stage.Browser = new StageBrowser();
        _game.EnterMenu();
        Stage.Tap(World.Find("Collections")!);
        Stage.Run(1);
        Stage.Tap(World.Find("BonusPictures")!);
        Stage.Run(1);
        Assert.Null(World.FindComponent<CollectionCardPage>());

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Null(World.FindComponent<BonusPictureHandler>());
        Assert.NotNull(World.FindComponent<CollectionCardPage>());

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Empty(UIManager.PagesList);
    }

    [Fact]
    public void A_picture_is_downloaded_once_and_a_damaged_file_again()
    {
        _game.EnterMenu();
        var file = Path.Combine(Folders.Data, "BonusPictures", "1.jpg");
        Assert.NotNull(Get("1"));
        Stage.Until(() => File.Exists(file));
        // The file is called .jpg, but its content begins with the signature of a PNG, so the name
        // says nothing about the format.
        Assert.Equal([0x89, .. "PNG"u8], File.ReadAllBytes(file)[..4]);

        // From here on the server can't help, so each picture has to come from memory or from the
        // file. "01" finds the same picture as "1"; after the memory is cleared only the file is
        // left, and once that is damaged the answer is null.
        _game.Server.Faults["BonusPictures"] = new Fault.Status(500);
        Assert.NotNull(Get("01"));
        ServerFileDownloader.ClearMemoryCache();
        Assert.NotNull(Get("1"));
        ServerFileDownloader.ClearMemoryCache();
        File.WriteAllText(file, "no picture");
        Assert.Null(Get("1"));

        _game.Server.Faults.Clear();
        Assert.NotNull(Get("1"));
        // Picture 2 wasn't asked for before, and has to come although the usual host now leads
        // elsewhere.
        Http.MapHost(new Uri(GameController.bundles_url).Host, new Uri("http://127.0.0.1:9"));
        Assert.NotNull(Get("2"));
        // Ids that are negative or contain a path are answered with null, not with an exception or
        // with silence, for which Get would go on waiting.
        Assert.Null(Get("-1"));
        Assert.Null(Get("../1"));

        // The index may lag behind the answer, so the test waits for it before clearing, and then
        // for the names to be gone, before it asks again.
        Stage.Until(() => ServerFileDownloader.IsPictureIndexExist(1));
        ServerFileDownloader.ClearCache();
        Stage.Until(() => ServerFileDownloader.GetFileNamesAsIntegers().Count == 0);
        Assert.NotNull(Get("1"));
    }

    /// <summary>
    /// Turns the callback into a return value by running the stage until an answer is there. Null
    /// is an answer, too, which is why answers are counted; Single fails if two have come.
    /// </summary>
    private Sprite? Get(string id)
    {
        var answers = new List<Sprite?>();
        ServerFileDownloader.GetPicture(id, answers.Add);
        Stage.Until(() => answers.Count > 0);
        return answers.Single();
    }

    private void OpenGallery()
    {
        Stage.Tap(World.Find("Pictures")!);
        Stage.Run(1);
    }
}
