/*
 * Plays the menu as a player would, with taps, the Escape key and passing time, and checks which
 * page, window or message is in front afterwards. The test framework makes a new instance per
 * test, so each one gets its own game and Dispose ends it. Most tests enter the menu first; a few
 * build just the part they need. Running the stage between steps matters, since pages take time to
 * come and go and state such as UIManager.PagesList changes only then.
 */
using System.Numerics;

namespace Velmora.Game.Tests.Shell;

/// <summary>Moving about in the menu.</summary>
public sealed class MenuTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_player_gets_from_the_first_picture_into_a_story_and_finds_it_again()
    {
        GameStart.Run();
        Stage.UntilText("Accept and come in");
        Stage.Run(1);
        Stage.Tap("Accept and come in");
        Stage.UntilText("Which stories are yours?");
        Stage.Tap("Later");
        // One question is enough before the first story.
        Stage.Run(3);
        Stage.Tap(Cover);
        Stage.Run(1);
        Stage.Tap("Start");
        Stage.Until(() => _game.Reader.IsOpeningRightNow);
        Stage.Run(2);
        _game.BeginAs("Ada");
        _game.ReadUntil("You came");

        // After the restart the same cover has to offer Continue instead of Start and lead to the
        // passage read last, so the place must have been saved.
        _game.Restart();
        _game.EnterMenu();
        Stage.Tap(Cover);
        Stage.Run(1);
        Stage.Tap("Continue");
        Stage.UntilText("You came");
    }

    [Fact]
    public void The_only_start_book_opens_at_once_with_the_catalog_behind_it()
    {
        // The change to the story index is registered before EnterMenu, so that the menu already
        // finds sampler as the single start book for English.
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.StartBooks = [new StartBooksData { langTag = ["en"], books = ["sampler"] }]);
        _game.EnterMenu();
        Stage.Until(() => _game.Reader.IsOpeningRightNow);
        Stage.Run(1);
        Assert.False(UIManager.Instance!.IsOpeningBook);
        _game.BeginAs("Ada");

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.True(Cover.IsActiveInTree);
    }

    [Fact]
    public void Back_closes_what_is_open_and_can_do_no_more_on_the_bare_menu()
    {
        _game.EnterMenu();
        // The button is active only while there is something to close. It is off on the bare menu,
        // on with a preview open, and off again once PagesList is empty.
        var back = World.Find("Back")!.Need<Button>();
        Assert.False(back.Interactable);

        Stage.Tap(Cover);
        Stage.Run(1);
        Assert.Contains(UIManager.PagesList, page => page.unitName == UIUnitsNames.BookPreview);
        Assert.True(back.Interactable);

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Empty(UIManager.PagesList);
        Assert.False(back.Interactable);
    }

    [Theory]
    [InlineData("Settings")]
    [InlineData("Tickets")]
    [InlineData("CalendarMenuButton")]
    public void A_window_darkens_the_whole_screen_at_once(string button)
    {
        _game.EnterMenu(keepCalendar: true);
        Stage.Press(Key.Escape);
        Stage.Run(1);

        Stage.Tap(World.Find(button)!);
        Stage.Until(() => Overlays.Top is not null);
        var shade = Overlays.Top!.Find("Shade")!.Rect;
        // The shade is measured on 15 frames in a row from the moment the window is on top. One
        // that grew or slid in together with the window would fail on an early frame.
        for (var frames = 0; frames < 15; frames++)
        {
            Assert.Equal(new Area(0, 0, Screen.Width, Screen.Height), shade.Local.Through(shade.ToScreen));
            Stage.Frames();
        }
    }

    [Fact]
    public void The_store_leads_back_to_where_it_was_opened()
    {
        _game.EnterMenu();
        Stage.Tap(World.Find("Store")!);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.False(UIManager.Instance!.IsOpeningBook);

        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.ReadUntil("You came");
        Stage.Tap(World.Find("Hearts")!);
        Stage.Run(1);
        // Opening the store from a book takes the menu out of its reading state, so the way back
        // has to be remembered elsewhere.
        Assert.Equal(MenuStates.Home, UIManager.Instance.currentMenuState);
        // Coins is tapped while the store is already open. This must not overwrite the place to
        // return to: one Escape still leads to the book.
        Stage.Tap(World.Find("Coins")!);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Until(() => UIManager.Instance.currentMenuState == MenuStates.OnReadingStories);
        Stage.UntilText("You came");
    }

    [Fact]
    public void Whoever_leaves_a_book_is_not_left_at_another_one()
    {
        _game.EnterMenu();
        Look("another");
        _game.OpenBook("sampler");
        // The preview of another book is dropped when sampler opens. Further down, the preview of
        // sampler itself stays in the list while that book is read.
        Assert.Empty(UIManager.PagesList);

        _game.LeaveBook();
        Look("sampler");
        _game.OpenBook("sampler");
        Assert.Single(UIManager.PagesList);

        _game.LeaveBook();
        Look("another");
        Assert.False(Overlays.IsMenuFree);
        // Found beside the other one.
        Look("sampler");
        _game.OpenBook("sampler");
        _game.LeaveBook();
        Assert.True(Overlays.IsMenuFree);

        void Look(string book)
        {
            // A page joins PagesList only when its entry has ended, so a second has to pass before
            // the list is looked at.
            PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!.SetValues(book).Show();
            Stage.Run(1);
        }
    }

    [Fact]
    public void Back_and_taps_reach_the_foremost_window_alone()
    {
        _game.EnterMenu();
        Stage.Tap(World.Find("Settings")!);
        Stage.Run(1);
        Stage.Tap("Restore purchases");
        Stage.Run(1);
        WaitDisplay.Show();
        // While the wait display is in front, Escape must not reach the message below it. After
        // Hide the same key closes the message and leaves the settings open.
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.NotNull(World.FindComponent<InfoPopUpHandler>());

        WaitDisplay.Hide();
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Null(World.FindComponent<InfoPopUpHandler>());

        var sheet = World.FindComponent<SettingsPopUp>()!.Owner.Child("Sheet").Rect;
        // ScreenPosition serves as the middle of the sheet. Half the height less 90 is a spot
        // inside the edge and keeps the window open; half the height plus 40 lies outside and
        // closes it.
        Stage.Tap(sheet.ScreenPosition + new Vector2(0, sheet.Height / 2 - 90));
        Stage.Run(1);
        Assert.NotNull(World.FindComponent<SettingsPopUp>());
        Stage.Tap(sheet.ScreenPosition + new Vector2(0, sheet.Height / 2 + 40));
        Stage.Run(1);
        Assert.Null(World.FindComponent<SettingsPopUp>());
    }

    [Fact]
    public void A_message_can_be_read_whatever_is_open()
    {
        _game.EnterMenu();
        VipOfferModal.Show("store");
        WaitDisplay.Show();
        Stage.Run(1);
        // With the disk refusing, Close returns false and a question appears instead. It must be
        // possible to tap it although an offer and the wait display are already up.
        Stage.DiskRefuses = _ => true;
        Assert.False(Stage.Close());
        Stage.Run(1);
        Stage.Tap(Localiz.G("SaveCloseAnyway"));
        Stage.Run(1);
        Assert.True(Device.IsQuitting);
    }

    [Fact]
    public void What_opens_by_itself_comes_in_its_order_and_over_nothing_else()
    {
        _game.EnterMenu();
        // This message is opened directly and not through Greetings, so the three greetings have
        // to wait until it is gone.
        Say("A question");
        Greetings.Add(Greeting.Offer, () => Say("An offer"));
        Greetings.Add(Greeting.Purchase, () => Say("A purchase"));
        Greetings.Add(Greeting.SupportReply, () => Say("An answer"));
        // Greetings come by rank and not in the order they were added: the offer was added first
        // and the reply last, yet the reply is shown before the purchase.
        foreach (var expected in new[] { "A question", "An answer", "A purchase" })
        {
            Stage.Run(1);
            Assert.Equal(expected, Assert.Single(World.FindComponents<InfoPopUpHandler>()).messageTMP.Text);
            Stage.Tap("OK");
        }

        // Nobody has waited for an offer: it comes another time, alone.
        Stage.Run(1);
        Assert.Null(World.FindComponent<InfoPopUpHandler>());
        // Four minutes and a return to the home page lie between the dropped offer and the new
        // one, which is then shown within a second.
        Stage.Pass(TimeSpan.FromMinutes(4));
        TriggerMediator.Instance!.OnHomeButtonClicked();
        Greetings.Add(Greeting.Offer, () => Say("An offer"));
        Stage.Run(1);
        Assert.Equal("An offer", Assert.Single(World.FindComponents<InfoPopUpHandler>()).messageTMP.Text);

        static void Say(string text) => UIManager.CreateInfoPopUp(new InfoConfig(text));
    }

    /// <summary>
    /// Someone who has joined is not invited. With no finished chapter on record the invitation is
    /// due, with the last one finished today as well, but not when that was yesterday. An
    /// invitation 3 days ago no longer blocks a new one, as the limit itself counts as enough; 2
    /// days ago still does.
    /// </summary>
    [Theory]
    [InlineData(false, null, null, true)]
    [InlineData(true, null, null, false)]
    [InlineData(false, 0, null, true)]
    [InlineData(false, -1, null, false)]
    [InlineData(false, 0, -2, false)]
    [InlineData(false, 0, -3, true)]
    public void The_community_calls_after_a_days_reading_and_not_too_often(bool wasJoined, int? lastChapter, int? lastInvitation, bool isDue)
    {
        var now = new DateTime(2026, 12, 24, 18, 0, 0);
        var journal = new JoinUsData { WasJoined = wasJoined };
        if (lastChapter is { } read) journal.TimesFinishedChapters.Add(now.AddDays(read));
        if (lastInvitation is { } shown) journal.ShownTimes.Add(now.AddDays(shown));
        Assert.Equal(isDue, CommunityInvite.IsDue(journal, now, daysBetween: 3));
    }

    [Fact]
    public void Greetings_wait_for_the_one_before_but_not_for_ever()
    {
        var layer = PopUpLayer.Build();
        // There is no page named Calendar yet, so the wait has to end by itself within two frames.
        var waiting = CoroutineRunner.StartRoutine(MainMenuPopupOrchestrator.WaitForPopupClosed("Calendar", 30))!;
        Stage.Frames(2);
        Assert.True(waiting.IsDone);

        layer.Add(new SceneObject("Calendar") { new CalendarOfTheTest() });
        waiting = CoroutineRunner.StartRoutine(MainMenuPopupOrchestrator.WaitForPopupClosed("Calendar", 30))!;
        // The limit is 30 seconds. After 29 the routine still waits, and after 34 it has given up
        // although the calendar is still there.
        Stage.Run(29);
        Assert.False(waiting.IsDone);
        Stage.Run(5);
        Assert.True(waiting.IsDone);
    }

    /// <summary>The number decides which of two groups a device belongs to, so it must never change.</summary>
    [Fact]
    public void A_device_keeps_its_place_in_the_experiment() => Assert.Equal(84u, FirstScreenAb.Fnv1a("abc:first_screen_v1") % 100);

    /// <summary>
    /// Looked up anew on each use, because a restart replaces the scene and an object kept from
    /// before would be stale. It fails if no cover is on the stage.
    /// </summary>
    private static SceneObject Cover => World.FindComponent<CoverBookHandler>()!.Owner;

    private sealed class CalendarOfTheTest : BaseUnit
    {
        public override Page SetValues(object? data) => this;
    }
}
