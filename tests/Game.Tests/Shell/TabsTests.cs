/*
 * Taps through the menu's tabs and checks that the open pages, the page list and the active tab's
 * name agree. Other tests check which widgets stand at home, and that home is complete again after
 * a reset or a deleted account. xUnit makes a new instance of the class for each case, so each has
 * its own game, which Dispose ends. Widgets may come later than the menu, so tests wait for them
 * before they act.
 */
namespace Velmora.Game.Tests.Shell;

/// <summary>The lit tab is the page that is open, however the player has come there.</summary>
public sealed class TabsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0.1f, "Room Puzzle", UIUnitsNames.Cogmere)]
    [InlineData(0.1f, "Room Home Room", UIUnitsNames.RoomDecorationView)]
    [InlineData(0.1f, "Collections Room Collections", UIUnitsNames.CollectionCardPage)]
    [InlineData(1, "Room Store Room", UIUnitsNames.RoomDecorationView)]
    [InlineData(1, "Room Store Puzzle", UIUnitsNames.Cogmere)]
    [InlineData(1, "Store Collections Home", UIUnitsNames.None)]
    public void A_tab_opens_its_page_alone_however_fast_it_is_tapped(float seconds, string taps, UIUnitsNames open)
    {
        _game.EnterMenu();
        foreach (var button in taps.Split(' '))
        {
            // A name is sought in the bottom panel first and then among the top panel's children.
            // If neither has it, the test fails here.
            Stage.Tap((World.Find("BottomMenuPanel")!.Find(button) ?? World.Find("TopMenuPanel")!.Child(button)).Rect.ScreenPosition);
            Stage.Run(seconds);
        }

        Stage.Run(2);
        // None stands for the home tab, where no page is open, so the expected list is empty.
        // Otherwise exactly one page may remain, however many were tapped on the way.
        Assert.Equal(open == UIUnitsNames.None ? [] : [open], UIManager.Instance!.OpenPages.Select(page => page.unitName));
        Assert.Equal(UIManager.Instance.OpenPages, UIManager.PagesList);
        // The last word decides: "Room Store Puzzle" must end with "puzzle".
        Assert.Equal(taps.Split(' ')[^1].ToLowerInvariant(), TriggerMediator.ActiveTabName);
    }

    [Fact]
    public void The_slot_machine_does_not_stand_at_home_before_the_others()
    {
        _game.EnterMenu();
        Stage.Until(() => World.Find(nameof(SlotsButton)) is not null, what: "The slot machine's button");
        foreach (var widget in HomeWidget.All) widget.Remove();
        Stage.Frames();
        // With all widgets removed this Join must add nothing. Only after the inbox button stands
        // there does the same call bring the slot machine.
        SlotsButton.Widget.Join();
        Assert.Null(World.Find(nameof(SlotsButton)));
        InboxMenuButton.Widget.ShowOrUpdate();
        SlotsButton.Widget.Join();
        Assert.NotNull(World.Find(nameof(SlotsButton)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_begins_anew_finds_home_as_a_start_builds_it(bool isNewPlayer)
    {
        _game.EnterMenu(keepFreeStory: true);
        Stage.Until(() => World.Find(nameof(InboxMenuButton)) is not null && World.Find(nameof(FreeStoryHomeWidget)) is not null, what: "What stands at home");
        Stage.Tap(World.Find("Collections")!);
        Stage.Run(1);
        // Both ways clear the save first and the interface second, so that home is built again
        // from the emptied save.
        if (isNewPlayer)
        {
            SLS.Instance!.WipeForAccountDeletion();
            UIManager.Instance!.ResetAfterAccountDeletion();
        }
        else
        {
            SLS.Instance!.ResetProgress();
            UIManager.Instance!.ResetProgress();
        }

        Stage.Run(1);
        Stage.Tap("OK");
        // Only a wiped account is asked the question that "Later" closes. After a mere reset,
        // waiting for it would fail.
        if (isNewPlayer)
        {
            Stage.UntilText("Later");
            Stage.Tap("Later");
        }

        Stage.Until(() => World.Find(nameof(InboxMenuButton)) is not null && World.Find(nameof(FreeStoryHomeWidget)) is not null, what: "What stands at home");
        Assert.Equal("home", TriggerMediator.ActiveTabName);
        Assert.Empty(UIManager.Instance!.OpenPages);
        Stage.Until(() => InboxClient.Cached is not null, what: "The letters");
    }
}
