/*
 * Checks which object hears the pointer, in what order, and when a tap is ignored because the
 * player can't have meant it. A TestStage plays the input and lets time pass, while the objects
 * made by Area write what they hear into _calls, which Take hands over and empties. Many results
 * depend on the seconds between taps, so the calls of Run are part of what is checked. The objects
 * lie around the middle of the screen, and those added later are drawn in front.
 */
using System.Numerics;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;

namespace Velmora.Engine.Tests.Controls;

public sealed class PointerTests : IDisposable
{
    /// <summary>
    /// Objects placed without an offset have their center here, so a tap on it hits whichever of
    /// them is in front.
    /// </summary>
    private static readonly Vector2 Middle = Screen.Size / 2;

    private readonly TestStage _stage = new();
    private readonly List<string> _calls = [];

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_press_reports_in_order_and_up_goes_to_what_was_pressed()
    {
        // Areas are 400 wide, so these two reach from 500 to 100 left of the middle and from 100
        // to 500 right of it, with a gap between them.
        World.Add(Area("left", -300), Area("right", 300));

        _stage.Tap(Middle - new Vector2(300, 0));
        Assert.Equal(["left entered", "left pressed", "left released", "left clicked"], Take());

        _stage.Drag(Middle - new Vector2(300, 0), Middle + new Vector2(300, 0), seconds: 0.03f);
        // The pointer still rests on the left area after the tap, so that isn't entered again.
        // Release and end of the drag go to the left area although the pointer is over the right
        // one by then, and no click follows.
        Assert.Equal(["left pressed", "left left", "right entered", "left began", "left dragged", "left released", "left ended"], Take());
    }

    [Theory]
    [InlineData("plain", "front")]
    [InlineData("front is only seen", "back")]
    [InlineData("front's group lets through", "back")]
    [InlineData("front sleeps", "back")]
    [InlineData("front is clipped away", "back")]
    [InlineData("back is drawn later", "back")]
    [InlineData("back's sheet is higher", "back")]
    [InlineData("front has no listener", "")]
    [InlineData("front is missed by its margin", "back")]
    public void The_topmost_thing_that_takes_input_gets_the_tap(string when, string expected)
    {
        var back = Area("back");
        var front = Area("front");
        // The frame is smaller than the area in it, which reaches 100 beyond it on every side.
        // That matters only when the frame clips.
        var frame = new SceneObject("Frame", Place.Center(200, 200)) { front };
        var backSheet = new SceneObject("Back sheet", Place.Stretch()) { back };
        var tap = Middle;
        World.Add(new SceneObject("Root", Place.Stretch()) { backSheet, frame });
        switch (when)
        {
            case "front is only seen": front.Need<Picture>().TakesInput = false; break;
            case "front's group lets through": frame.Add(new FadeGroup { TakesInput = false }); break;
            case "front sleeps": frame.Active = false; break;
            // A point 150 to the right is inside the area, whose half width is 200, but outside
            // the frame, whose half width is 100.
            case "front is clipped away": frame.Add(new ClipArea()); tap += new Vector2(150, 0); break;
            case "back is drawn later": backSheet.DrawOrder = 1; break;
            // The back area moves to a sheet of its own, whose canvas has a higher order than the
            // root.
            case "back's sheet is higher": World.Add(new SceneObject("Sheet") { new Canvas { Order = 5 }, back }); break;
            // The picture stays and still takes input, so it blocks the tap: the area behind it
            // must not get what the front one leaves unheard.
            case "front has no listener": front.Destroy(front.Need<PointerArea>()); _stage.Frames(); break;
            // The margin shrinks the half width from 200 to 10, so a tap 20 to the right misses.
            case "front is missed by its margin": front.Need<Picture>().HitMargin = new(-190); tap += new Vector2(20, 0); break;
        }

        _stage.Tap(tap);

        // Other calls, such as entering and pressing, are left out, since only the receiver of the
        // click is in question.
        Assert.Equal(expected.Length == 0 ? [] : [$"{expected} clicked"], Take().Where(call => call.EndsWith("clicked")));
    }

    [Fact]
    public void What_is_destroyed_or_put_to_sleep_while_pressed_hears_no_more()
    {
        var area = Area("area");
        World.Add(area);
        Input.PointerDown(Middle);
        _stage.Frames();
        // It falls asleep between press and release, so neither the release nor a click may reach
        // it.
        area.Active = false;
        Input.PointerUp(Middle);
        _stage.Frames();
        Assert.Equal(["area entered", "area pressed"], Take());

        area.Active = true;
        // The listener that writes into _calls was added first, so the press is still noted before
        // the area goes. The second tap finds nothing there.
        area.Need<PointerArea>().Pressed.Add(_ => area.Destroy());
        _stage.Tap(Middle);
        _stage.Tap(Middle);
        Assert.Equal(["area pressed"], Take());
    }

    [Fact]
    public void Buttons_click_show_the_press_and_respect_their_switches()
    {
        var picture = new Picture();
        var button = new Button();
        var group = new FadeGroup();
        button.Clicked.Add(() => _calls.Add("click"));
        // The fade group sits on the panel, not on the button, so its switch has to work on what
        // lies below it.
        World.Add(new SceneObject("Panel", Place.Stretch()) { group, new SceneObject("Button", Place.Center(300, 100)) { picture, button } });

        // The second half of a double click was meant for what was here before.
        _stage.Tap(Middle);
        Assert.Empty(Take());
        // After this wait the button has been there long enough to accept a press.
        _stage.Run(0.4f);
        Input.PointerDown(Middle);
        _stage.Frames();
        Assert.True(picture.Tint.R < 1);
        Input.PointerUp(Middle);
        _stage.Frames();
        Assert.Equal(Color.White, picture.Tint);
        Assert.Equal(["click"], Take());

        // Three switches can mute the button: its group, its own and the one for input as a whole.
        // Each is turned back on before the next is tried, so just one blocks at a time, and the
        // last tap shows that nothing stays locked.
        group.Interactable = false;
        _stage.Tap(Middle);
        group.Interactable = true;
        button.Interactable = false;
        _stage.Tap(Middle);
        button.Interactable = true;
        Input.Enabled = false;
        _stage.Tap(Middle);
        Assert.Empty(Take());
        Input.Enabled = true;
        _stage.Tap(Middle);
        Assert.Equal(["click"], Take());
    }

    [Fact]
    public void A_double_click_that_closes_a_window_reaches_nothing_behind_it()
    {
        var window = Area("window");
        window.Need<PointerArea>().Clicked.Add(_ => window.Destroy());
        World.Add(Area("behind"), window);
        _stage.Tap(Middle);
        _stage.Tap(Middle);
        // A third tap after this pause is still too early for what the window had covered.
        _stage.Run(0.3f);
        _stage.Tap(Middle);
        Assert.DoesNotContain("behind clicked", Take());

        _stage.Run(0.6f);
        _stage.Tap(Middle);
        // After a long enough pause both taps of a double click count, so quick taps as such
        // aren't filtered out.
        _stage.Tap(Middle);
        Assert.Equal(2, Take().Count(call => call == "behind clicked"));
    }

    /// <summary>
    /// The text in front takes some taps half a second apart and goes with the last one; then three
    /// taps follow at the given pause. After four taps and a pause of 0.8 only one of the three
    /// counts. A pause of 1.3, a spot 100 to the side, or a single tap beforehand lets all three
    /// count.
    /// </summary>
    [Theory]
    [InlineData(4, 0.8f, 0, 1)]
    [InlineData(4, 1.3f, 0, 3)]
    [InlineData(4, 0.9f, 100, 3)]
    [InlineData(1, 0.9f, 0, 3)]
    public void What_has_its_price_waits_for_whoever_taps_on_out_of_habit_and_for_nobody_else(int before, float pause, float aside, int clicks)
    {
        var (text, price) = (Area("text"), Area("price"));
        text.Need<PointerArea>().Clicked.Add(_ =>
        {
            // The listener counts the parameter down, and the loop below runs until it is zero, so
            // the loop ends only if the taps reach the text.
            if (--before == 0) text.Destroy();
        });
        price.Add(new Deliberate());
        World.Add(price, text);
        while (before > 0)
        {
            _stage.Tap(Middle);
            _stage.Run(0.5f);
        }

        // The loop has already waited half a second since the last tap, so only the rest is added:
        // 0.3 for a pause of 0.8.
        _stage.Run(pause - 0.5f);
        for (var tap = 0; tap < 3; tap++)
        {
            _stage.Tap(Middle + new Vector2(aside, 0));
            _stage.Run(pause);
        }

        Assert.Equal(clicks, Take().Count(call => call == "price clicked"));
    }

    [Fact]
    public void What_has_its_price_is_clicked_at_once_after_taps_that_missed_it()
    {
        var price = Area("price");
        price.Add(new Deliberate());
        World.Add(price);
        _stage.Run(3);
        // The price reaches 200 from the middle, so taps at 220 miss it and the one at 180 hits.
        // The spots are close together, yet the misses must not count against the hit.
        for (var tap = 0; tap < 4; tap++) _stage.Tap(Middle + new Vector2(220, 0));
        _stage.Tap(Middle + new Vector2(180, 0));
        Assert.Contains("price clicked", Take());
    }

    /// <param name="tapsThrough">On the window while it fades.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_lay_under_a_window_can_be_read_when_that_has_gone(bool tapsThrough)
    {
        var (price, window, group) = (Area("price"), Area("window"), new FadeGroup());
        price.Add(new Deliberate());
        window.Add(group);
        // From this click on the window is still there but takes no input, like one that fades
        // out.
        window.Need<PointerArea>().Clicked.Add(_ => group.Interactable = group.TakesInput = false);
        World.Add(price, window);
        _stage.Run(3);
        _stage.Tap(Middle);
        _stage.Run(0.5f);
        if (tapsThrough) _stage.Tap(Middle);
        window.Destroy();
        // The tap after this wait is refused, though the window let taps through about 0.9 seconds
        // before. About 0.7 seconds after the window went a tap counts, whether or not one came
        // through during the fade.
        _stage.Run(0.4f);
        _stage.Tap(Middle);
        Assert.DoesNotContain("price clicked", Take());
        _stage.Run(0.3f);
        _stage.Tap(Middle);
        Assert.Contains("price clicked", Take());
    }

    [Fact]
    public void What_could_not_be_clicked_for_a_while_is_no_bargain_for_whoever_taps_on()
    {
        var (price, button) = (new SceneObject("Price", Place.Center(300, 100)) { new Picture(), new Deliberate() }, new Button());
        price.Add(button);
        button.Clicked.Add(() => _calls.Add("click"));
        World.Add(price);
        _stage.Run(3);
        _stage.Tap(Middle);
        button.Interactable = false;
        // Taps 0 to 2 meet a locked button, taps 3 to 5 an unlocked one. None of them clicks,
        // since whoever keeps tapping in the same rhythm may not have noticed the change; the one
        // click below comes from the tap before the loop.
        for (var tap = 0; tap < 6; tap++)
        {
            _stage.Run(0.7f);
            if (tap == 3) button.Interactable = true;
            _stage.Tap(Middle);
        }

        Assert.Equal(["click"], Take());
        // This is the fourth tap since the button was unlocked, about 2.1 seconds after that, and
        // it counts.
        _stage.Run(0.7f);
        _stage.Tap(Middle);
        Assert.Equal(["click"], Take());

        // Whoever has waited for it is heard at once.
        button.Interactable = false;
        _stage.Run(3);
        button.Interactable = true;
        _stage.Tap(Middle);
        Assert.Equal(["click"], Take());
    }

    [Fact]
    public void Switching_a_toggle_on_switches_the_others_of_its_group_off()
    {
        var group = new ToggleGroup();
        var toggles = Enumerable.Range(0, 3).Select(i => new Toggle { Group = group, IsOn = i == 0 }).ToArray();
        for (var i = 0; i < 3; i++)
        {
            // The loop variable is shared by the listeners, so without this copy they would all
            // report 3.
            var name = i;
            toggles[i].Changed.Add(on => _calls.Add($"{name} {on}"));
            World.Add(new SceneObject("Toggle", Place.Center(100, 100, x: i * 200)) { new Picture(), toggles[i] });
        }

        World.Add(new SceneObject("Group") { group });
        _stage.Run(0.4f);
        _stage.Tap(Middle + new Vector2(200, 0));
        // The toggle that goes off is heard before the one that goes on.
        Assert.Equal(["0 False", "1 True"], Take());

        // While the group doesn't allow none, a tap on the toggle that is on changes nothing and
        // is not reported.
        _stage.Tap(Middle + new Vector2(200, 0));
        Assert.Empty(Take());

        group.AllowsNone = true;
        _stage.Tap(Middle + new Vector2(200, 0));
        // Setting it by code is reported like a tap. The toggle at 1 is off already, so it isn't
        // reported a second time.
        toggles[2].IsOn = true;
        Assert.Equal(["1 False", "2 True"], Take());
    }

    [Fact]
    public void A_press_ends_without_a_click_when_the_window_goes()
    {
        World.Add(Area("area"));
        Input.PointerDown(Middle);
        _stage.Frames();
        // Losing the pointer releases and leaves the area without a click. The move after it is a
        // plain hover and therefore enters again.
        Input.PointerLost();
        Input.PointerMoved(Middle + new Vector2(0, 50));
        _stage.Frames();

        Assert.False(Input.PointerHeld);
        Assert.Equal(["area entered", "area pressed", "area released", "area left", "area entered"], Take());
    }

    [Fact]
    public void Polled_states_last_one_frame()
    {
        var seen = new Polling();
        World.Add(new SceneObject("Polling") { seen });
        Input.PointerDown(Middle);
        Input.KeyDown(Key.Escape);
        // Two frames follow each change, so the words that belong to one frame must be gone in the
        // second, while held stays.
        _stage.Frames(2);
        Input.PointerUp(Middle);
        Input.KeyUp(Key.Escape);
        _stage.Frames(2);
        Assert.Equal(["pressed held back", "held", "released", ""], seen.Frames);
    }

    /// <summary>
    /// The name goes in front of each event in _calls, so one list shows the order across several
    /// areas.
    /// </summary>
    private SceneObject Area(string name, float x = 0)
    {
        var area = new PointerArea();
        area.Entered.Add(_ => _calls.Add($"{name} entered"));
        area.Left.Add(_ => _calls.Add($"{name} left"));
        area.Pressed.Add(_ => _calls.Add($"{name} pressed"));
        area.Released.Add(_ => _calls.Add($"{name} released"));
        area.Clicked.Add(_ => _calls.Add($"{name} clicked"));
        area.DragBegan.Add(_ => _calls.Add($"{name} began"));
        area.Dragged.Add(_ => _calls.Add($"{name} dragged"));
        area.DragEnded.Add(_ => _calls.Add($"{name} ended"));
        return new SceneObject(name, Place.Center(400, 400, x)) { new Picture { TakesInput = true }, area };
    }

    private List<string> Take()
    {
        // The copy is needed because clearing _calls would empty the returned list as well.
        var taken = _calls.ToList();
        _calls.Clear();
        return taken;
    }

    private sealed class Polling : Component
    {
        public List<string> Frames { get; } = [];

        protected internal override void OnUpdate() => Frames.Add(string.Join(' ', new[]
        {
            Input.PointerPressed ? "pressed" : "", Input.PointerHeld ? "held" : "", Input.PointerReleased ? "released" : "",
            Input.WasPressed(Key.Escape) ? "back" : "",
        }.Where(word => word.Length > 0)));
    }
}
