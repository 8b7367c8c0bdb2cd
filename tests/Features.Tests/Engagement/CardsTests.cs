/*
 * Plays the game on a test stage to check how a card is found, stored, fetched, shown, hidden and
 * taken over from older data. A test brings about a state through a book, through the static
 * CardsController or through faults of the test server, then taps its way through the collection
 * and looks at tiles, texts and files. The test framework makes a new instance for each case, so a
 * case starts its own game and Dispose ends it.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Engagement;

/// <summary>Finding cards in a book and keeping them.</summary>
public sealed class CardsTests : IDisposable
{
    private const string Sunrise = "Cards.sampler_sunrise";

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_card_found_in_a_book_waits_in_the_collection_without_another_download()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        _game.ReadUntil("A new card!");
        Stage.Tap(TestGame.Anywhere);
        Stage.Run(1);
        Assert.Null(World.FindComponent<ShowCardPopUp>());
        _game.ReadUntil("Run?");
        _game.LeaveBook();
        var card = Assert.Single(SLS.Data.cardsCollection.cardsState.Keys);
        // The picture has to be on the disk before the restart, because from then on the server
        // answers requests for cards with an error.
        Stage.Until(() => File.Exists(CardsController.ResolveLocalCardFilePath(card, preview: false)), what: "The card's picture on the disk");

        // With the server failing, the large picture below can only come from the disk, which is
        // what proves that nothing is downloaded twice.
        _game.Server.Faults["/cards/"] = new Fault.Status(500);
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal("1", Badge);
        OpenCollection();
        Stage.Tap(Assert.Single(Tiles).Owner);
        Stage.Until(() => World.FindComponent<ShowCardPopUp>()?.cardImage.Sprite is not null);
        // The same pop-up announced the card as new when it was found; opened from the collection
        // it must not.
        Assert.DoesNotContain("A new card!", Stage.Texts);

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Null(World.FindComponent<ShowCardPopUp>());
        Assert.Single(Tiles);
    }

    [Fact]
    public void An_answer_whose_card_the_reader_has_costs_nothing_and_says_so()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        _game.ReadUntil("Up, for hearts.");
        Assert.Contains("10", Stage.Texts);

        // The answer that costs something is the one branch with BoughtAs set; Single fails if the
        // chapter offers none or several.
        var answer = _game.Reader.FlowPlayer.CurrentObjBranches.Single(branch => branch.Properties!.BoughtAs is not null).Properties!;
        // Ties the paid answer to the card by book and root ID. Together with the owned card on
        // the next line this makes the answer free, but the choice is already on the screen, so it
        // has to be reloaded before the price of 10 goes away.
        CardsController.card_Instructions.Add(new("sampler", answer.BoughtAs![0].RootID, Sunrise));
        CardsController.SetStateCard(Sunrise, true);
        _game.Reader.ReloadChoiceIfItsActive();
        Stage.Run(1);
        Assert.DoesNotContain("10", Stage.Texts);
        var hearts = _game.Hearts;
        _game.Choose("Up, for hearts.");
        Assert.Equal(hearts, _game.Hearts);
    }

    [Fact]
    public void A_card_from_another_device_is_fetched_and_one_that_cant_be_says_so()
    {
        _game.EnterMenu();
        CardsController.SetStateCard(Sunrise, true);
        // This key holds path segments. The list of files at the end of the test shows that it
        // leaves no PNG of its own in the data folder.
        CardsController.SetStateCard("Cards.../../../evil", true);
        _game.Server.Faults["/cards/"] = new Fault.Status(500);
        OpenCollection();
        Stage.Tap(Tiles[0].Owner);
        Stage.UntilText("No connection");
        Stage.Tap("OK");
        Stage.Run(1);

        _game.Server.Faults.Clear();
        Stage.Tap(Tiles[0].Owner);
        Stage.Until(() => World.FindComponent<ShowCardPopUp>() is not null);
        Assert.True(CardsController.HasPicture(Sunrise));
        Stage.Press(Key.Escape);
        Stage.Run(1);

        // Spoils the stored picture while the card stays in the collection. What the first tap
        // shows is left open; the second has to bring up the card again.
        File.WriteAllText(CardsController.GetLocalCardPath(Sunrise)!, "no picture");
        Stage.Tap(Tiles[0].Owner);
        Stage.Run(1);
        Stage.Tap(Tiles[0].Owner);
        Stage.Until(() => World.FindComponent<ShowCardPopUp>() is not null);

        CardsController.LoadCards();
        Stage.Until(() => !CardsController.IsLoadingCard);
        // The folder may list its files in any order, so they are sorted ordinally before they are
        // compared. Exactly the picture and the preview of the one real card may be there.
        Assert.Equal([CardsController.GetLocalCardPath(Sunrise), CardsController.GetLocalPreviewPath(Sunrise)],
            Directory.EnumerateFiles(Folders.Data, "*.png", SearchOption.AllDirectories).Order(StringComparer.Ordinal));
    }

    /// <param name="isInBook">The chapter has brought its picture; else the content host does.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void While_the_disk_is_full_cards_are_shown_all_the_same(bool isInBook)
    {
        // Refuses the writing of PNG files only, so that saves and other data still reach the
        // disk.
        Stage.DiskRefuses = file => file.EndsWith(".png", StringComparison.Ordinal);
        if (isInBook)
        {
            _game.OpenBook("sampler", 1);
            _game.BeginAs("Wren");
            _game.ReadUntil("A new card!");
            Stage.Tap(TestGame.Anywhere);
            // A worker holds on to the book's picture.
            Stage.Until(() => CardsController.HasPicture(Sunrise));
            _game.LeaveBook();
            // The server now drops the connection, so the picture can only be the one held in
            // memory since the chapter. In the other case the server has to deliver it.
            _game.Server.Faults["/cards/"] = new Fault.Close();
        }
        else
        {
            _game.EnterMenu();
            CardsController.SetStateCard(Sunrise, true);
        }

        OpenCollection();
        Stage.Tap(Tiles[0].Owner);
        // A sprite alone isn't enough: a width above zero shows that a texture has really been
        // loaded. The next line makes sure that this happened without a file.
        Stage.Until(() => World.FindComponent<ShowCardPopUp>()?.cardImage.Sprite is { Texture.Width: > 0 });
        Assert.False(File.Exists(CardsController.GetLocalCardPath(Sunrise)));

        // The next start finds nothing, and room for it.
        _game.Restart();
        _game.EnterMenu();
        _game.Server.Faults.Clear();
        // Set again, so that the card is in the collection whatever the restart has kept of it.
        CardsController.SetStateCard(Sunrise, true);
        OpenCollection();
        Stage.Tap(Tiles[0].Owner);
        Stage.Until(() => File.Exists(CardsController.GetLocalCardPath(Sunrise)));
    }

    [Fact]
    public void A_card_from_another_computer_turns_over_in_the_open_gallery()
    {
        // The page is opened while the collection is still empty. Raising OnLoadData afterwards
        // stands for a save that arrives from elsewhere, and the open page must pick up the card
        // without being opened anew.
        _game.EnterMenu();
        OpenCollection();
        CardsController.SetStateCard(Sunrise, true);
        CardsController.LoadCards();
        SaveLoadSystem.OnLoadData.Raise();
        Stage.Until(() => Tiles is [var card] && card.image.Sprite != Getter.GetSpriteByPath("UI/placeholder_card"), what: "The card's face");
    }

    [Fact]
    public void One_card_moves_when_it_is_shown_large()
    {
        _game.EnterMenu();
        CardsController.SetStateCard(Settings.MovingCard, true);
        ShowCardPopUp.CreateShowCardPopUp()!.SetValues(new ShowCardConfig(Settings.MovingCard, Getter.GetSpriteByPath("UI/placeholder_card"))).Show();
        var shown = new HashSet<Sprite?>();
        // Add returns true only for a sprite not seen before, so the wait ends at the moment when
        // the sixth different one is shown. A card that stands still would repeat its sprite and
        // let the wait run out.
        Stage.Until(() => shown.Add(World.FindComponent<ShowCardPopUp>()!.cardImage.Sprite) && shown.Count > 5);
    }

    [Fact]
    public void Many_cards_come_page_by_page_and_can_be_hidden_and_brought_back()
    {
        _game.EnterMenu();
        for (var i = 0; i < 30; i++) CardsController.SetStateCard($"Cards.card{i}", true);
        OpenCollection();
        // Tiles are made in batches of 12. Setting the scroll position after a count brings the
        // next batch, so 30 cards give 12, then 24, then 30 with the last six.
        foreach (var count in new[] { 12, 24, 30 })
        {
            Assert.Equal(count, Tiles.Length);
            World.FindComponent<CollectionCardPage>()!._scroll.Position = default;
            Stage.Run(1);
        }

        // Cards keep the order in which they were added; sorted by their names as text, card9
        // would be the last.
        Assert.Equal("Cards.card29", Tiles[^1].key);

        Stage.Tap("Select");
        Stage.Tap(Tiles[^1].Owner);
        Stage.Tap(Tiles[^2].Owner);
        Stage.Tap("Hide (2)");
        Stage.Run(1);
        // Two of 30 are hidden, and both the tab and the badge in the menu count only the 28 that
        // are left.
        Assert.Contains("Gallery  28", Stage.Texts);
        Assert.Equal("28", Badge);

        Stage.Tap("Hidden  2");
        Stage.Run(1);
        // The hidden tab keeps the order of the collection too, although card29 was tapped before
        // card28.
        Assert.Equal(["Cards.card28", "Cards.card29"], Tiles.Select(tile => tile.key));
        Stage.Tap("Select");
        Stage.Tap("Select all");
        Stage.Tap("Restore (2)");
        Stage.Run(1);
        Assert.Equal("30", Badge);
        Assert.Contains("Hidden cards will appear here.\nYou can restore them at any time.", Stage.Texts);
    }

    [Fact]
    public void Tabs_tapped_in_a_hurry_leave_the_last_one_open()
    {
        // No time runs between the two taps, so the second comes while the first page is still
        // being opened. That page must not turn up later over the home tab.
        _game.EnterMenu();
        Stage.Tap(World.Find("Collections")!);
        Stage.Tap(World.FindComponents<MenuTab>().Single(tab => tab.Owner.Name == "Home").Owner);
        Stage.Run(1);
        Assert.Null(World.FindComponent<CollectionCardPage>());
        Assert.Empty(UIManager.PagesList);
    }

    /// <summary>
    /// The old collection is a JSON object of card and state. The second text breaks off and can't
    /// be read, but the card of the bought answer must come in both cases.
    /// </summary>
    [Theory]
    [InlineData("{\"Cards.old\":true,\"Cards.seen\":false}", true)]
    [InlineData("[1, 2", false)]
    public void A_collection_from_before_comes_along(string stored, bool isReadable)
    {
        Preferences.SetText(CardsController.PP, stored);
        var choice = new CardsController.Card_Instruction("book", "fragment", "Cards.bought");
        CardsController.card_Instructions.Add(choice);
        // The save with the bought answer has to be in the world before Init, which draws on it
        // and on the stored text.
        World.Add(new SceneObject("Save") { new SaveLoadSystem { CloudData = Bought(choice) } });
        SLS.Instance!.Init(null, null, null);

        Assert.Equal(isReadable, CardsController.GetStateCard("Cards.old"));
        Assert.False(CardsController.GetStateCard("Cards.seen"));
        Assert.True(CardsController.GetStateCard("Cards.bought"));
        // The old text is removed once it has been taken over; one that can't be read stays where
        // it is.
        Assert.Equal(isReadable, !Preferences.Has(CardsController.PP));
    }

    /// <summary>
    /// Looks the tiles up anew at each use, because changing tabs, scrolling and opening cards
    /// change which ones exist.
    /// </summary>
    private static CardUnit[] Tiles => [.. World.FindComponents<CardUnit>()];

    private static string Badge => World.Find("Collections")!.FindBelow("Count")!.Need<Label>().Text;

    private static SaveLoadData Bought(CardsController.Card_Instruction choice)
    {
        var save = new SaveLoadData();
        // ValidateData comes before the list of premium choices is used on the new, still empty
        // save.
        SaveLoadSystem.ValidateData(save);
        save.PremiumChoicesData.Add(new SavedPremiumChoiceData(choice.bookId, choice.instructionId, 0));
        return save;
    }

    private void OpenCollection()
    {
        Stage.Tap(World.Find("Collections")!);
        Stage.Run(1);
    }
}
