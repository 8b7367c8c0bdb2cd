/*
 * Checks how a ScrollView follows the finger, runs on, stops and returns from beyond its ends, and
 * which taps then reach the rows. List builds a full-screen list of clickable rows, whose clicks
 * go into _clicks, and Offset reads how far its contents have moved. The tests drag, turn the
 * wheel or set Position through the TestStage and let time run before they measure, since much of
 * the motion goes on after the input has ended.
 */
using System.Numerics;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;

namespace Velmora.Engine.Tests.Controls;

public sealed class ScrollTests : IDisposable
{
    private static readonly Vector2 Middle = Screen.Size / 2;

    private readonly TestStage _stage = new();
    private readonly List<string> _clicks = [];

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_drag_scrolls_runs_out_and_clicks_nothing_but_a_tap_clicks()
    {
        var view = List(rows: 50);
        _stage.Drag(Middle, Middle + new Vector2(5, 300));
        var released = Offset(view);
        Assert.InRange(released, 250, 400);

        // No finger is down now, so what is gained here comes from the throw alone, and it must be
        // more than 20.
        _stage.Run(0.2f);
        var later = Offset(view);
        Assert.True(later > released + 20, $"{released} then {later}");

        // What happens to pass under the pointer that stops the list isn't meant, nor by a double click.
        _stage.Tap(Middle);
        _stage.Tap(Middle);
        var stopped = Offset(view);
        _stage.Run(1);
        // The two taps have stopped the list, so a whole second changes nothing, and neither tap
        // has clicked a row.
        Assert.Equal(stopped, Offset(view));
        Assert.Empty(_clicks);

        _stage.Drag(Middle, Middle + new Vector2(5, 300));
        // This throw is left to run out by itself. The tap after it therefore meets a resting list
        // and clicks.
        _stage.Run(5);
        var rested = Offset(view);
        _stage.Run(1);
        Assert.Equal(rested, Offset(view));

        _stage.Tap(Middle);
        Assert.Single(_clicks);
    }

    /// <param name="rows">21 of them stand still at once, at their end.</param>
    /// <param name="rest">Seconds for which the finger rests before it lets go.</param>
    /// <param name="first">The first of some taps that buys something.</param>
    [Theory]
    [InlineData(50, 0, 3)]
    [InlineData(21, 0, 2)]
    [InlineData(50, 0.3f, 1)]
    public void Nothing_is_bought_in_a_thrown_list_before_it_can_have_been_read(int rows, float rest, int first)
    {
        foreach (var row in List(rows).Content.Children) row.Add(new Deliberate());
        var end = Middle + new Vector2(5, 300);
        Input.PointerDown(Middle);
        // Six moves of 50 upwards, one in each frame, give the list the speed of a throw.
        for (var step = 1; step <= 6; step++)
        {
            _stage.Frames();
            Input.PointerMoved(Vector2.Lerp(Middle, end, step / 6f));
        }

        _stage.Frames();
        // A finger that rests for 0.3 seconds takes the speed away: the list isn't thrown, and the
        // first tap already counts.
        _stage.Run(rest);
        Input.PointerUp(end);
        var taps = 0;
        // The count includes the tap that clicks. With 50 rows two taps come to nothing and the
        // third one clicks, which gives 3. The limit of 9 ends the loop if no tap ever gets
        // through.
        for (; _clicks.Count == 0 && taps < 9; taps++)
        {
            _stage.Run(0.4f);
            _stage.Tap(end);
        }

        Assert.Equal(first, taps);
    }

    [Theory]
    [InlineData(true, 100, 299)]
    [InlineData(false, 0, 0)]
    public void Pulled_beyond_its_end_it_follows_a_little_or_not_at_all_and_comes_back(bool elastic, float least, float most)
    {
        var view = List(rows: 50);
        view.Elastic = elastic;
        Input.PointerDown(Middle);
        _stage.Frames();
        // A small move comes first, so that the pull of 300 after it belongs to a drag that is
        // under way.
        Input.PointerMoved(Middle - new Vector2(0, 20));
        _stage.Frames();
        Input.PointerMoved(Middle - new Vector2(0, 320));
        _stage.Frames();
        // The list stands at its start and is pulled the wrong way, so the offset is negative. An
        // elastic one gives way by less than the 300 of the pull, a stiff one not at all.
        Assert.InRange(-Offset(view), least, most);

        Input.PointerUp(Middle - new Vector2(0, 320));
        _stage.Run(0.6f);
        Assert.Equal(0, Offset(view), 0.01);
        // A position of 1 is the start of the list and 0 its end.
        Assert.Equal(1, view.Position.Y, 0.001);
    }

    [Fact]
    public void The_wheel_stops_at_the_end_and_the_position_can_be_set_before_the_first_layout()
    {
        var view = List(rows: 50);
        var moves = 0;
        view.Moved.Add(_ => moves++);
        _stage.Scroll(Middle, steps: -2);
        _stage.Run(1);
        // Two steps make 240, thus 120 for each. More than three reports show that the way is
        // spread over several frames.
        Assert.Equal(240, Offset(view), 0.5);
        Assert.True(moves > 3);

        // Ten steps would be 1200, but only 240 lie before the start, so the list has to stop
        // there.
        _stage.Scroll(Middle, steps: 10);
        _stage.Run(1);
        Assert.Equal(0, Offset(view), 0.01);

        var other = List(rows: 50);
        other.Position = new(0, 0.25f);
        _stage.Frames(3);
        Assert.Equal(0.25f, other.Position.Y, 0.001);
    }

    [Theory]
    [InlineData(300, 20, true)]
    [InlineData(20, 300, false)]
    public void A_shelf_in_a_list_takes_drags_along_it_and_hands_over_those_across(float x, float y, bool shelfMoves)
    {
        var list = List(rows: 50);
        // The books are 3000 wide, which leaves the shelf a way to scroll sideways.
        var books = new SceneObject("Books", new Place(new(0, 0), new(0, 1), new(0, 0.5f), Vector2.Zero, new(3000, 0))) { new Picture { TakesInput = true } };
        var shelf = new ScrollView { Content = books, Horizontal = true, Vertical = false };
        list.Content.Add(new SceneObject("Shelf") { new LayoutElement { PreferredHeight = 1500, PreferredWidth = 1080 }, shelf, books });
        // The shelf was added last. It moves to the top and is 1500 high, so that the drag begins
        // on it and not on a row.
        list.Content.Children[^1].MoveFirst();
        _stage.Frames(2);

        // The pointer goes left to bring up the books on the right. The longer side of the drag
        // decides: 300 across and 20 up moves the shelf, 20 across and 300 up the list, and the
        // other one stays where it is.
        _stage.Drag(Middle, Middle + new Vector2(-x, y));

        Assert.Equal(shelfMoves, shelf.Position.X > 0.05f);
        Assert.Equal(!shelfMoves, Offset(list) > 50);
    }

    [Fact]
    public void Contents_that_shrink_under_the_player_come_back_into_view()
    {
        var view = List(rows: 50);
        view.Position = Vector2.Zero;
        // Five rows of 100 are left of 50, which fit on the screen, so the only valid place is the
        // start.
        for (var i = 0; i < 45; i++) view.Content.Children[i].Destroy();
        _stage.Run(1);
        Assert.Equal(0, Offset(view), 0.01);
        Assert.Equal(1, view.Position.Y);
    }

    /// <summary>Rows of 100 that can be clicked, over the whole screen.</summary>
    private ScrollView List(int rows)
    {
        // The column stacks the rows and the fitter gives the contents their summed height, such
        // as 5000 for 50 rows; that is what can be scrolled.
        var content = new SceneObject("Content", Place.Top(0)) { new Column { ExpandWidth = true }, new SizeFitter { Height = true } };
        for (var i = 0; i < rows; i++)
        {
            var name = $"row {i}";
            var button = new Button();
            button.Clicked.Add(() => _clicks.Add(name));
            content.Add(new SceneObject(name) { new Picture(), new LayoutElement { PreferredHeight = 100 }, button });
        }

        var view = new ScrollView { Content = content };
        World.Add(new SceneObject("List", Place.Stretch()) { new ClipArea(), view, content });
        // The sizes come from the layout, so frames have to pass before a test can drag or
        // measure.
        _stage.Frames(2);
        return view;
    }

    /// <summary>How far the contents have moved up from their start.</summary>
    private static float Offset(ScrollView view) => view.Content.Rect.AnchoredPosition.Y;
}
