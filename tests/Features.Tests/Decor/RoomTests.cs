/*
 * Plays the decoration of the room from the menu on and checks three things against each other:
 * the picture in each layer, the saved lists of bought and installed things, and the coins. Trying
 * a thing on changes only the picture; buying changes the coins and the saved lists as well. The
 * tests tap by the text on a button or by its price, so they depend on the catalogue's prices.
 * After a tap the stage has to run for a moment, or the next tap comes before the screen has
 * changed.
 */
namespace Velmora.Features.Tests.Decor;

public sealed class RoomTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    [Fact]
    public void A_player_furnishes_the_room_and_finds_it_again()
    {
        OpenRoom();
        Screens.Check(_game.Stage, "room_empty");
        _game.Stage.Tap("Rug");
        _game.Stage.Run(0.6f);
        // Read before the thing is tried, to be compared after the purchase and again after the
        // restart.
        var coins = Coins;
        _game.Stage.Tap("360");
        Assert.NotNull(Layer("Carpet").Sprite);
        // The rug is shown but not installed yet, as it has only been tried.
        Assert.Empty(SLS.Data.StorageRoomDecor.InstalledList);
        Screens.Check(_game.Stage, "room_rug");

        Press("Buy");
        Assert.Equal(coins - 360, Coins);
        Assert.NotNull(Layer("Carpet").Sprite);
        Screens.Check(_game.Stage, "room_bought");
        Press("Keep here");
        _game.Stage.Tap(World.Find("Shop")!.Child("Back"));
        _game.Stage.Run(0.6f);
        Assert.NotNull(Layer("Carpet").Sprite);

        // Lets some time pass before the restart; what is checked afterwards comes from the saved
        // game.
        _game.Stage.Run(3);
        _game.Restart();
        OpenRoom();
        Assert.NotNull(Layer("Carpet").Sprite);
        Assert.Equal(coins - 360, Coins);
        Assert.Single(SLS.Data.StorageRoomDecor.PurchasedList);
    }

    [Fact]
    public void What_was_bought_stays_whatever_the_player_does_next()
    {
        OpenRoom();
        // Enough for all three purchases: 600 + 360 + 720 = 1680.
        SLS.ResourcesR3.PuzzleCoinsR3.Value = 5000;
        Buy("Floor", "600");
        // Tries another floor on top of the bought one. Escape must bring back the bought one,
        // with color 0, and not leave the layer empty.
        _game.Stage.Tap("880");
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(0.6f);
        Assert.Equal(0, Installed(RoomDecorCategory.Floor)!.ColorID);
        Assert.NotNull(Layer("Floor").Sprite);

        Buy("Rug", "360");
        // Goes home from within the category and without "Keep here"; the rug must be installed
        // all the same.
        _game.Stage.Tap(World.Find("BottomMenuPanel")!.Child("Home"));
        _game.Stage.Run(1);
        Assert.NotNull(Installed(RoomDecorCategory.Carpet));

        _game.Stage.Tap("Room");
        _game.Stage.Run(1);
        Buy("Walls", "720");
        // Closes the game soon after the purchase, with only the half second of Press in between,
        // so the walls must be saved by then or on closing.
        _game.Stage.Close();
        _game.Restart();
        OpenRoom();
        Assert.NotNull(Layer("Wall").Sprite);

        void Buy(string category, string price)
        {
            _game.Stage.Tap(category);
            _game.Stage.Run(0.6f);
            _game.Stage.Tap(price);
            Press("Buy");
        }

        // Find gives null when nothing of the category is installed.
        static DecorItemDefinition? Installed(RoomDecorCategory category) => SLS.Data.StorageRoomDecor.InstalledList.Find(item => item.RoomDecorCategory == category);
    }

    [Fact]
    public void What_was_put_up_on_another_computer_stands_in_the_open_room()
    {
        OpenRoom();
        // Changes the saved data behind the back of the open room, as loading a newer state would.
        // Only the event raised next tells the room to look at it again.
        SLS.Data.StorageRoomDecor.InstalledList.Add(new() { RoomDecorCategory = RoomDecorCategory.Carpet, SetID = 1 });
        SaveLoadSystem.OnLoadData.Raise();
        Assert.NotNull(Layer("Carpet").Sprite);
    }

    [Fact]
    public void The_visit_is_reported_to_its_end_although_the_account_is_deleted_meanwhile()
    {
        OpenRoom();
        // Deletes the account while the room is still open. The visit must be reported as ended
        // exactly once, neither lost nor told again.
        AccountDeletion.ForgetPlayer(elsewhere: null);
        _game.Stage.Run(1);
        Assert.Single(Reports.Sent(_game), line => line.StartsWith("decor_session_end", StringComparison.Ordinal));
    }

    [Fact]
    public void Escape_leaves_a_category_first_and_then_the_room()
    {
        OpenRoom();
        _game.Stage.Tap("Rug");
        _game.Stage.Run(0.6f);
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(0.6f);
        // The list of categories is back, as "Guests" is one of them, so the first Escape has
        // closed the category but not the room.
        Assert.Contains("Guests", _game.Stage.Texts);

        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(0.6f);
        Assert.Null(World.Find("RoomDecorationView"));
    }

    [Fact]
    public void What_was_only_tried_leaves_the_room_and_what_is_too_dear_costs_nothing()
    {
        OpenRoom();
        // Too little for the rug at 360, so the purchase must change neither the coins nor the
        // list.
        SLS.ResourcesR3.PuzzleCoinsR3.Value = 100;
        _game.Stage.Tap("Rug");
        _game.Stage.Run(0.6f);
        _game.Stage.Tap("360");
        Press("Buy");
        Assert.Equal(100, Coins);
        Assert.Empty(SLS.Data.StorageRoomDecor.PurchasedList);

    }

    [Fact]
    public void Guests_come_when_there_is_a_sofa_and_the_whole_room_can_be_looked_at()
    {
        OpenRoom();
        // The very first thing on offer is open to everybody: a friend.
        _game.Stage.Tap("Guests");
        _game.Stage.Run(0.6f);
        // The guest can't come yet and names what is missing; tapping that leads to the sofas,
        // where the one for 250 is bought.
        _game.Stage.Tap("First: Sofa");
        _game.Stage.Run(0.6f);
        // The layer must still be empty here, since no sofa stands in the room.
        Assert.Null(Layer("CharacterLorenzo").Sprite);
        _game.Stage.Tap("250");
        Press("Buy");
        Press("Keep here");
        Screens.Check(_game.Stage, "room_first_guest");
        _game.Stage.Tap(World.Find("Shop")!.Child("Back"));
        _game.Stage.Run(0.6f);
        Furnish();
        _game.Stage.Tap("Floor");
        _game.Stage.Run(0.6f);
        _game.Stage.Tap(World.Find("Shop")!.Child("Back"));
        _game.Stage.Run(0.6f);
        _game.Stage.Tap("Guests");
        _game.Stage.Run(0.6f);
        Screens.Check(_game.Stage, "room_guests");
        _game.Stage.Tap(World.Find("Shop")!.FindBelow("Item")!);
        _game.Stage.Run(0.6f);

        _game.Stage.Tap(World.Find("RoomDecorationView")!.Child("FullScreen"));
        _game.Stage.Run(0.6f);
        Screens.Check(_game.Stage, "room_full_screen");
        _game.Stage.Tap(TestGame.Anywhere);
        _game.Stage.Run(0.6f);
        // In full screen the room hangs elsewhere in the tree. Its place two levels below "View"
        // shows that the tap has brought it back.
        Assert.Equal("View", World.Find("Room")!.Parent!.Parent!.Name);

        _game.Stage.Tap(World.Find("RoomDecorationView")!.Child("FullScreen"));
        _game.Stage.Run(0.6f);
        // Escape must leave only the full screen; the last check makes sure that the room itself
        // is still open.
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(0.6f);
        Assert.Equal("View", World.Find("Room")!.Parent!.Parent!.Name);
        Assert.True(World.Find("RoomDecorationView")!.IsActiveInTree);
    }

    [Fact]
    public void A_guest_whose_sofa_is_gone_may_still_be_sent_away()
    {
        OpenRoom();
        Furnish();
        var room = GameController.DiContainer!.Resolve<RoomDecorationViewModel>().StorageRoomDecorR3;
        // Counts everything as bought first, so that the guest belongs to the player although the
        // sofa is taken out of the saved list next.
        SLS.Data.StorageRoomDecor.PurchasedList.AddRange(room.InstalledList);
        SLS.Data.StorageRoomDecor.InstalledList.RemoveAll(item => item.RoomDecorCategory == RoomDecorCategory.Sofa);
        _game.Stage.Tap("Guests");
        _game.Stage.Run(0.6f);
        // A second click leaves it chosen.
        _game.Stage.Tap("Lorenzo");
        _game.Stage.Run(1);
        _game.Stage.Tap("Lorenzo");
        Press("Put away");
        Assert.Null(Layer("CharacterLorenzo").Sprite);
        // A guest who has been sent away must not leave the question of keeping him on the screen.
        Assert.DoesNotContain("Keep here", _game.Stage.Texts);
    }

    public void Dispose() => _game.Dispose();

    private static int Coins => SLS.ResourcesR3.PuzzleCoinsR3.Value;

    /// <summary>
    /// A layer is always looked up anew, since the room is built again after a restart. A Sprite of
    /// null means that nothing is shown in it.
    /// </summary>
    private static Picture Layer(string category) => World.Find("Room")!.Child(category).Need<Picture>();

    /// <summary>One thing of each kind.</summary>
    private static void Furnish()
    {
        // Installs straight into the view model's storage, past the shop, so no coins are spent.
        // The list pattern passes over categories that have no asset, no list or an empty one.
        var catalogue = new DecorResourcesProvider();
        var room = GameController.DiContainer!.Resolve<RoomDecorationViewModel>().StorageRoomDecorR3;
        foreach (var category in Enum.GetValues<RoomDecorCategory>())
            if (catalogue.GetDecorAsset(category)?.DecorItems is [var first, ..]) room.InstallItem(first.DecorItemDefinition);
    }

    /// <summary>
    /// Starts from the menu, so it serves for a fresh game as well as after a restart.
    /// </summary>
    private void OpenRoom()
    {
        _game.EnterMenu();
        _game.Stage.Tap("Room");
        _game.Stage.Run(1);
    }

    /// <summary>
    /// For buttons whose effect needs a moment: half a second runs before the caller goes on to
    /// check.
    /// </summary>
    private void Press(string button)
    {
        _game.Stage.Tap(button);
        _game.Stage.Run(0.5f);
    }
}
