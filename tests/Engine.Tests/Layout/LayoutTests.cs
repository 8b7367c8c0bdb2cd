/*
 * Builds small scene trees, runs a frame or a layout pass, and compares where the children end up
 * with numbers worked out by hand. Trees go into the static World, so it is reset before and after
 * each test. Box makes a child of known size, Wrapped stands for text whose height depends on its
 * width, and Places turns the result into a string that can be compared. Two tests look at cost
 * instead: how often a text is asked for its size, and how much memory a frame allocates.
 */
using System.Diagnostics;
using System.Numerics;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Xunit.Abstractions;

namespace Velmora.Engine.Tests.Layout;

public sealed class LayoutTests : IDisposable
{
    private readonly ITestOutputHelper _output;

    public LayoutTests(ITestOutputHelper output)
    {
        _output = output;
        World.Reset();
    }

    public void Dispose() => World.Reset();

    /// <summary>Children of 100 × 40, 60 × 80 and 200 × 20 in 600 × 400; expected as left, top, width and height.</summary>
    public static TheoryData<string, LayoutGroup, string> Groups => new()
    {
        { "column", new Column { Spacing = 10, Padding = new(5) }, "5,5,100,40 5,55,60,80 5,145,200,20" },
        { "column, centred", new Column { Alignment = Alignment.Center }, "250,130,100,40 270,170,60,80 200,250,200,20" },
        { "column, wide", new Column { ExpandWidth = true, Padding = new(10, 0) }, "10,0,580,40 10,40,580,80 10,120,580,20" },
        { "column, high", new Column { ExpandHeight = true, Spacing = 20 }, "0,0,100,113.33 0,133.33,60,153.33 0,306.67,200,93.33" },
        { "column, own sizes spread", new Column { ControlHeight = false, ExpandHeight = true, Alignment = Alignment.Left }, "0,43.33,100,40 0,170,60,80 0,336.67,200,20" },
        { "row", new Row { Spacing = 10 }, "0,0,100,40 110,0,60,80 180,0,200,20" },
        { "row, lower right", new Row { Alignment = Alignment.BottomRight }, "240,360,100,40 340,320,60,80 400,380,200,20" },
        { "row, filled", new Row { ExpandWidth = true, ExpandHeight = true }, "0,0,180,400 180,0,140,400 320,0,280,400" },
        { "grid", new Grid { Cell = new(250, 50), Spacing = new(10, 5) }, "0,0,250,50 260,0,250,50 0,55,250,50" },
        { "grid, one column, from below", new Grid { Cell = new(50, 50), Columns = 1, Start = Grid.Corner.BottomLeft }, "0,100,50,50 0,50,50,50 0,0,50,50" },
        { "grid, two rows, down first", new Grid { Cell = new(50, 50), Rows = 2, ColumnsFirst = true, Alignment = Alignment.TopRight }, "500,0,50,50 500,50,50,50 550,0,50,50" },
    };

    /// <summary>
    /// Spare room explains the less obvious rows. In "column, high" the children need 140 and the
    /// gaps 40, so 220 of 400 is left and each child grows by 73.33: 40 becomes 113.33. In "own
    /// sizes spread" the slots grow by 260 / 3 = 86.67 while the boxes keep their height, so the
    /// first sits 43.33 down, in the middle of its slot. In the first grid a third cell would need
    /// 770 of 600, so it wraps.
    /// </summary>
    [Theory]
    [MemberData(nameof(Groups))]
    public void Groups_arrange_their_children(string name, LayoutGroup group, string expected)
    {
        var parent = new SceneObject(name, Place.Center(600, 400)) { group, Box(100, 40), Box(60, 80), Box(200, 20) };
        World.Add(parent);
        World.Frame(0.1f);
        Assert.Equal(expected, Places(parent));
    }

    /// <summary>
    /// In 600 the preferred widths take 300. The other 300 is split 1 to 2, which gives 100, 200
    /// and 300. The ignored child takes no share and stretches over the whole parent.
    /// </summary>
    [Fact]
    public void Flexible_children_share_what_is_left_and_all_give_way_down_to_their_least_size()
    {
        var fixedOne = Box(100, 10);
        var flexible = new SceneObject("Flexible") { new LayoutElement { MinWidth = 20, PreferredWidth = 100, FlexibleWidth = 1, PreferredHeight = 10 } };
        var twice = new SceneObject("Twice") { new LayoutElement { PreferredWidth = 100, FlexibleWidth = 2, PreferredHeight = 10 } };
        var ignored = new SceneObject("Ignored", Place.Stretch()) { new LayoutElement { Ignored = true } };
        var parent = new SceneObject("Row", Place.Center(600, 100)) { new Row(), fixedOne, flexible, ignored, twice };
        World.Add(parent);
        World.Frame(0.1f);
        Assert.Equal([100, 200, 600, 300], parent.Children.Select(child => child.Rect.Width));

        // With 160 the preferred 300 no longer fits. The least widths add up to 20, so 140 of the
        // 280 between least and preferred can be given, which is half: 50, 20 + 40 = 60, and 50.
        parent.Rect.SetWidth(160);
        World.Frame(0.1f);
        Assert.Equal([50, 60, 160, 50], parent.Children.Select(child => child.Rect.Width));
    }

    [Fact]
    public void A_wrapped_text_deep_in_a_list_moves_what_follows_and_grows_the_scrolled_content()
    {
        // The text is two levels below the column, so its new height has to pass through the row
        // to the column and then to the fitted content. The row's padding of 50 on both sides
        // leaves 200 of 300 for it.
        var text = new Wrapped { Letters = 10 };
        var row = new SceneObject("Row") { new Row { Padding = new(50, 0) }, new SceneObject("Text") { text } };
        var content = new SceneObject("Content", Place.Top(0)) { new Column { ExpandWidth = true }, new SizeFitter { Height = true }, row, Box(100, 30) };
        World.Add(new SceneObject("View", Place.Center(300, 300)) { content });
        World.Frame(0.1f);
        Assert.Equal("0,0,300,10 0,10,300,30", Places(content));

        // 50 letters of 10 × 10 in a width of 200 need three lines.
        text.Letters = 50;
        // This gives the new places without a frame. The content becomes 30 for the text plus 30
        // for the box.
        content.Rect.LayOutNow();
        Assert.Equal("0,0,300,30 0,30,300,30", Places(content));
        Assert.Equal(60, content.Rect.Height);
    }

    [Fact]
    public void Switched_off_groups_leave_positions_frozen_and_sleeping_children_leave_no_gap()
    {
        var column = new Column();
        var parent = new SceneObject("Parent", Place.Center(300, 300)) { column, Box(10, 10), Box(20, 20), Box(30, 30) };
        World.Add(parent);
        World.Frame(0.1f);
        // The sleeping box keeps its old place at 0,0 while the next one moves up to the same
        // spot. That is why two entries start at 0,0.
        parent.Children[0].Active = false;
        World.Frame(0.1f);
        Assert.Equal("0,0,10,10 0,0,20,20 0,20,30,30", Places(parent));

        // With the column off, neither the woken child nor the destroyed one may move the others:
        // the last box stays at 20. It closes up to 10 once the column is on again.
        column.Enabled = false;
        parent.Children[0].Active = true;
        parent.Children[1].Destroy();
        World.Frame(0.1f);
        Assert.Equal("0,0,10,10 0,20,30,30", Places(parent));

        column.Enabled = true;
        World.Frame(0.1f);
        Assert.Equal("0,0,10,10 0,10,30,30", Places(parent));
    }

    /// <summary>
    /// The parent ends at 400 × 300 and the ratio is 2. Covering needs the full height of 300,
    /// hence 600 wide; fitting is bound by the width of 400, hence 200 high. The other two modes
    /// start from the child's own 100 and ignore the parent.
    /// </summary>
    [Theory]
    [InlineData(AspectMode.CoverParent, 600, 300)]
    [InlineData(AspectMode.FitInParent, 400, 200)]
    [InlineData(AspectMode.WidthControlsHeight, 100, 50)]
    [InlineData(AspectMode.HeightControlsWidth, 200, 100)]
    public void Aspect_is_kept_when_the_parent_changes(AspectMode mode, float width, float height)
    {
        var child = new SceneObject("Child", Place.Center(100, 100)) { new AspectFitter { Mode = mode, Ratio = 2 } };
        var parent = new SceneObject("Parent", Place.Center(50, 50)) { child };
        World.Add(parent);
        // This frame settles the child against the small parent first, so that the second frame
        // tests the reaction to a change and not the first layout.
        World.Frame(0.1f);

        parent.Rect.SetSize(new(400, 300));
        World.Frame(0.1f);

        Assert.Equal(new Vector2(width, height), child.Rect.Size);
        Assert.Equal(parent.Rect.ScreenPosition, child.Rect.ScreenPosition);
    }

    [Fact]
    public void One_changed_text_asks_nobody_else_for_a_size()
    {
        var root = new SceneObject("List", Place.Stretch()) { new Column { ExpandWidth = true } };
        var texts = new List<Wrapped>();
        for (var i = 0; i < 2500; i++)
        {
            texts.Add(new Wrapped { Letters = 5 });
            root.Add(new SceneObject("Row") { new Row(), Box(40, 40), Box(40, 40), new SceneObject("Text") { texts[^1] } });
        }

        // The times are only printed, never asserted, because they depend on the machine.
        var watch = Stopwatch.StartNew();
        World.Add(root);
        _output.WriteLine($"adding {watch.Elapsed.TotalMilliseconds:0.00} ms");
        watch.Restart();
        LayoutPass.Run();
        _output.WriteLine($"cold {watch.Elapsed.TotalMilliseconds:0.00} ms");

        // The counter is static and the cold pass has asked every text, so counting starts afresh
        // here.
        Wrapped.Asked = 0;
        for (var i = 0; i < 200; i++)
        {
            // The value switches between 5 and 6, so from the second turn on each pass meets a
            // real change.
            texts[700].Letters = 5 + i % 2;
            watch.Restart();
            LayoutPass.Run();
        }

        // The watch restarts in each turn, so this is the time of the last pass alone.
        _output.WriteLine($"one text {watch.Elapsed.TotalMilliseconds:0.000} ms");
        // This allows one to six questions a pass on average. Asking all 2500 texts would come to
        // at least 500,000.
        Assert.InRange(Wrapped.Asked, 200, 1200);
    }

    [Fact]
    public void A_size_that_is_animated_settles_in_each_frame_and_leaves_no_heap_of_garbage()
    {
        var moving = new LayoutElement { PreferredHeight = 10 };
        var list = new SceneObject("List", Place.Top(0)) { new Column { ExpandWidth = true }, new SizeFitter { Height = true }, new SceneObject("Moving") { moving } };
        for (var i = 0; i < 200; i++) list.Add(Box(100, 10));
        World.Add(list);
        // A first round lets one-time costs, such as compiling methods and growing buffers, fall
        // outside the measurement.
        Animate(100);

        // Counting for the current thread keeps the allocations of other threads out. The limit is
        // an average of 1000 bytes a frame, assertions included.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Animate(100);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 1000);

        void Animate(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                moving.PreferredHeight = 10 + i;
                LayoutPass.Run();
                // The 200 boxes add 2000 to the moving element's 10 + i. The fitted height has to
                // be right after a single pass, not a frame later.
                Assert.Equal(2010 + i, list.Rect.Height);
            }
        }
    }

    /// <summary>
    /// The size is given twice: as the object's own, which counts where a group doesn't control it,
    /// and as the preferred one that groups ask for.
    /// </summary>
    private static SceneObject Box(float width, float height) =>
        new("Box", Place.Sized(width, height)) { new LayoutElement { PreferredWidth = width, PreferredHeight = height } };

    private static string Places(SceneObject parent) => string.Join(' ', parent.Children.Select(child =>
    {
        // Corner 1 serves as the upper left one. Y grows upwards here, so the distance from the
        // top is the parent's top minus the corner's Y.
        var corners = child.Rect.CornersIn(parent.Rect);
        var inside = parent.Rect.Local;
        // Adding 0f turns a negative zero from the rounding into a plain one, which would
        // otherwise be written as "-0". The invariant culture keeps the decimal point.
        return FormattableString.Invariant($"{corners[1].X - inside.X:0.##},{MathF.Round(inside.Top - corners[1].Y, 2) + 0f},{child.Rect.Width:0.##},{child.Rect.Height:0.##}");
    }));

    /// <summary>Letters of 10 × 10 that wrap.</summary>
    private sealed class Wrapped : Graphic
    {
        private int _letters;

        public static int Asked { get; set; }

        /// <summary>
        /// Layout passes must notice a change made here, so the value has to go through Set with
        /// sizes: true and not straight into the field.
        /// </summary>
        public int Letters { get => _letters; set => Set(ref _letters, value, sizes: true); }

        public override Vector2 PreferredSize
        {
            get
            {
                Asked++;
                return new(Letters * 10, 10);
            }
        }

        /// <summary>
        /// In a width of 200, 20 letters fit on a line, so 50 letters give 2.5, rounded up to 3
        /// lines or 30. Below a width of 10 one letter a line is assumed, which avoids dividing by
        /// zero.
        /// </summary>
        public override float PreferredHeightAt(float width)
        {
            Asked++;
            return MathF.Ceiling(Letters / MathF.Max(1, MathF.Floor(width / 10))) * 10;
        }

        protected internal override void Draw(Painter painter) { }
    }
}
