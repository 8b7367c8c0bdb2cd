/*
 * Checks how pages, overlay windows and messages come and go: timing, direction, listing in
 * UIManager.PagesList, and what happens when they are closed early or tapped twice. Create puts a
 * bare page on the shared pop-up layer with the same mode for entry and exit; Show and Hide start
 * the movement and the stage lets time pass. The layer is built in the constructor, after the game
 * has been started by the field above it.
 */
using System.Numerics;

namespace Velmora.Game.Tests.Shell;

public sealed class PageTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly SceneObject _layer;

    public PageTests() => _layer = PopUpLayer.Build();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The seconds are the length of the movement: a seventh for a slide, a third for zoom and
    /// fade. Without a movement the page is neither listed nor destroyed on Hide, although Create
    /// asks for both.
    /// </summary>
    [Theory]
    [InlineData(EntryMode.DO_NOTHING, 0, false)]
    [InlineData(EntryMode.SLIDE, 1 / 7f, true)]
    [InlineData(EntryMode.ZOOM, 1 / 3f, true)]
    [InlineData(EntryMode.FADE, 1 / 3f, true)]
    public void A_listed_page_counts_as_open_from_the_end_of_its_entry_to_the_end_of_its_exit(EntryMode mode, float seconds, bool animated)
    {
        var page = Create(mode);
        page.Show();
        _game.Stage.Run(seconds * 0.5f);
        Assert.Empty(UIManager.PagesList);
        // The extra tenth carries the page safely past the end of its entry.
        _game.Stage.Run(seconds * 0.5f + 0.1f);
        Assert.Equal(animated ? [page] : [], UIManager.PagesList);

        page.Hide();
        _game.Stage.Run(seconds + 0.1f);
        Assert.Empty(UIManager.PagesList);
        Assert.Equal(!animated, page.IsAlive());
    }

    /// <summary>
    /// The direction is the way the page moves, so it starts on the opposite side. RIGHT begins one
    /// width to the left at x = -1080, and DOWN begins above at y = 1920, as y grows upwards.
    /// </summary>
    [Theory]
    [InlineData(DirectionEnum.RIGHT, -1, 0)]
    [InlineData(DirectionEnum.LEFT, 1, 0)]
    [InlineData(DirectionEnum.DOWN, 0, 1)]
    [InlineData(DirectionEnum.UP, 0, -1)]
    public void A_page_slides_in_from_a_whole_screen_away(DirectionEnum direction, int x, int y)
    {
        var page = Create(EntryMode.SLIDE);
        page.EntryDirection = direction;
        page.Show();
        // Checked before a frame has passed: Show itself must set the starting place, or the page
        // would be seen at its goal first.
        Assert.Equal(new Vector2(x * 1080, y * 1920), page.Rect.AnchoredPosition);
        _game.Stage.Run(0.3f);
        Assert.Equal(Vector2.Zero, page.Rect.AnchoredPosition);
    }

    [Fact]
    public void A_page_that_is_closed_on_its_way_in_turns_back_from_where_it_is()
    {
        var page = Create(EntryMode.SLIDE);
        page.Show();
        _game.Stage.Run(0.05f);
        var place = page.Rect.AnchoredPosition.X;
        // A slide lasts a seventh of a second, so after 0.05 the page is under way: no longer at
        // its start of 1080, and still clear of its goal at 0.
        Assert.InRange(place, 300, 1079);
        page.ExitDirection = DirectionEnum.RIGHT;
        page.Hide();
        // Hide must begin at the present place. A jump to the resting place would show the whole
        // page for a moment.
        Assert.Equal(place, page.Rect.AnchoredPosition.X);
        _game.Stage.Run(0.05f);
        Assert.True(page.Rect.AnchoredPosition.X > place);
    }

    [Fact]
    public void A_window_that_is_closed_while_it_fades_in_does_not_flash_up()
    {
        var page = Create(EntryMode.FADE);
        page.Show();
        _game.Stage.Run(0.05f);
        var opacity = page.Owner.Need<FadeGroup>().Opacity;
        page.Hide();
        // The exit has to take over the opacity reached so far. Starting from full opacity would
        // be the flash that the test is named for.
        Assert.Equal(opacity, page.Owner.Need<FadeGroup>().Opacity);
        Assert.InRange(opacity, 0.01f, 0.5f);
    }

    [Fact]
    public void A_window_comes_and_goes_gently_and_takes_no_more_input_once_it_leaves()
    {
        var window = new SceneObject("Window", Place.Stretch());
        Overlays.Open(window);
        _game.Stage.Run(0.1f);
        Assert.InRange(window.Need<FadeGroup>().Opacity, 0.1f, 0.9f);
        Assert.Same(window, Overlays.Top);
        _game.Stage.Run(0.4f);

        Overlays.Close(window);
        // The window gives up its place on top as soon as it is closed, while it is still fading
        // out and remains in the layer until the fade ends.
        Assert.Null(Overlays.Top);
        _game.Stage.Run(0.1f);
        Assert.InRange(window.Need<FadeGroup>().Opacity, 0.1f, 0.9f);
        _game.Stage.Run(0.4f);
        Assert.Empty(_layer.Children);
    }

    [Fact]
    public void A_page_that_closes_while_it_is_set_up_does_not_come_back_with_show()
    {
        var page = Create(EntryMode.FADE);
        // Hide comes before Show here, and the later Show must not undo it: the page is destroyed
        // and never listed.
        page.Hide();
        page.Show();
        _game.Stage.Run(1.1f);
        Assert.False(page.IsAlive());
        Assert.Empty(UIManager.PagesList);
    }

    [Fact]
    public void A_message_takes_one_answer_and_leaves()
    {
        var answers = new List<string>();
        UIManager.CreateInfoPopUp(new InfoConfig(
            "Leave the harbour?", [new(() => answers.Add("yes"), "Yes"), new(() => answers.Add("no"), "No", 7, EShopSection.Tickets)])
        {
            actionToAdOnHide = () => answers.Add("closed"),
        });
        _game.Stage.Frames(2);
        Assert.Contains("7", _game.Stage.Texts);

        _game.Stage.Tap("Yes");
        // The second tap falls while the message is leaving, and the one in the corner lies beside
        // it. Neither may add an answer, and the action for closing is not run once a button has
        // been chosen.
        _game.Stage.Tap("Yes");
        _game.Stage.Run(0.25f);
        _game.Stage.Tap(new Vector2(20, 20));
        _game.Stage.Run(1);

        Assert.Equal(["yes"], answers);
        Assert.Empty(_layer.Children);
    }

    [Fact]
    public void A_message_without_buttons_has_one_and_closes_once()
    {
        var closed = 0;
        // The OK button is supplied by the message itself. The tap beside it comes when closing
        // has begun, so the count must stay at 1.
        UIManager.CreateInfoPopUp(new InfoConfig("The tide is out.", () => closed++));
        _game.Stage.Frames(2);
        _game.Stage.Tap("OK");
        _game.Stage.Tap(new Vector2(20, 20));
        _game.Stage.Run(1);
        Assert.Equal(1, closed);
        Assert.Empty(_layer.Children);
    }

    private Page Create(EntryMode mode)
    {
        // Both flags matter to the tests: one makes the page enter PagesList, the other destroys
        // it after its exit.
        var page = new Block { EntryMode = mode, ExitMode = mode, toDestroyUnitOnHide = true, ToAddRemoveUnitIntoPagesList = true, unitName = UIUnitsNames.Info };
        _layer.Add(new SceneObject("Page", Place.Stretch()) { new FadeGroup(), page });
        return page;
    }

    private sealed class Block : BaseUnit
    {
        public override Page SetValues(object? data) => this;
    }
}
