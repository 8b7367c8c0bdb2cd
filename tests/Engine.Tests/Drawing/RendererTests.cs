/*
 * Checks what Renderer makes of a whole scene: order of drawing, fading, clipping, masks,
 * mirroring, the fit into the window and failing graphics. Each test puts plain coloured objects
 * on a Paper and compares single pixels by name, with points chosen just inside and outside the
 * expected edges.
 */
using System.Numerics;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Drawing;

public sealed class RendererTests : IDisposable
{
    private readonly Paper _paper = new();

    public void Dispose() => _paper.Dispose();

    [Fact]
    public void Later_siblings_cover_earlier_ones_unless_an_order_says_otherwise()
    {
        var first = _paper.Add(0, 0, 100, 100, Plain(Paper.Red));
        _paper.Add(0, 0, 100, 100, Plain(Paper.Green));
        Assert.Equal("0f0", _paper.At(new Vector2(50, 50)));

        first.DrawOrder = 1;
        Assert.Equal("f00", _paper.At(new Vector2(50, 50)));

        // The canvas of order -1 is added last but drawn first, so the black ground of the Paper
        // hides its blue, even at the free point (500, 500).
        World.Add(new SceneObject("Below") { new Canvas { Order = -1 }, Plain(Paper.Blue) });
        Assert.Equal("f00 000", _paper.At(new Vector2(50, 50), new Vector2(500, 500)));
    }

    [Fact]
    public void A_group_fades_as_one_picture()
    {
        var group = _paper.Add(0, 0, 100, 100, Plain(Paper.Red), new FadeGroup { Opacity = 0.4f });
        group.Add(Paper.Item(0, 0, 50, 100, Plain(Paper.Green)));

        // 0.4 * 255 is 102, and 102 / 17 gives 6. Faded one by one, the red would shine through
        // the green and give about "360" instead of "060".
        Assert.Equal("060 600", _paper.At(new Vector2(25, 50), new Vector2(75, 50)));
    }

    [Fact]
    public void Nothing_below_a_clip_area_or_a_mask_shows_outside()
    {
        // The point (102, 102) lies in the square but outside its rounded corner, as it is about
        // 54 from the corner's centre at (140, 140) and the radius is 40.
        var clip = _paper.Add(100, 100, 100, 100, new ClipArea { Corner = 40 });
        clip.Add(Paper.Item(-100, -100, 500, 500, Plain(Paper.Red)));
        // The mask spans x 300 to 400: 325 is in its opaque half, 375 in the transparent one and
        // 410 outside. Its own white is not drawn.
        var mask = _paper.Add(300, 100, 100, 100, new Picture { Sprite = Half() }, new Mask { ShowPicture = false });
        mask.Add(Paper.Item(-50, -50, 500, 500, Plain(Paper.Green)));

        Assert.Equal(
            "f00 000 000 0f0 000 000",
            _paper.At(new(150, 150), new(102, 102), new(90, 150), new(325, 150), new(375, 150), new(410, 150)));

        // Opaque on the left, transparent on the right.
        static Sprite Half() => new(Texture.FromPixels(100, 1, [.. Enumerable.Range(0, 100).Select(x => x < 50 ? Color.White : Color.Clear)]));
    }

    [Fact]
    public void Beside_the_screen_only_what_belongs_there_is_to_be_seen()
    {
        _paper.Add(-500, 0, 600, 100, Plain(Paper.Red));
        World.Add(new SceneObject("Curtains", Place.Stretch()) { new BesideScreen(), Paper.Item(-300, 0, 400, 100, Plain(Paper.Green)) });
        // At full height the scale is 1, and (2080 - 1080) / 2 leaves 500 on each side. Pixel 100
        // is unit -400, where the red is cut off; pixel 300 is unit -200, where the green under
        // BesideScreen may show; pixel 550 is on the screen, where green covers red.
        using var wide = _paper.Draw(width: 2080);

        // The screen begins at 500.
        Assert.Equal("001 0f0 0f0", string.Join(' ', new[] { 100, 300, 550 }.Select(x => Paper.Name(wide.GetPixel(x, 1900)))));
    }

    [Fact]
    public void A_shape_as_mask_may_reach_beyond_its_own_rectangle()
    {
        // The triangle has its corners at (300, 100), (300, 300) and (400, 100). So (310, 250)
        // shows although it is above the rectangle, and (390, 190) does not although it is within
        // it.
        var mask = _paper.Add(300, 100, 100, 100, new Triangle(), new Mask { ShowPicture = false });
        mask.Add(Paper.Item(-50, -50, 500, 500, Plain(Paper.Green)));

        Assert.Equal("0f0 0f0 000 000", _paper.At(new(310, 110), new(310, 250), new(390, 190), new(290, 150)));
    }

    [Fact]
    public void A_mirrored_object_shows_its_picture_from_the_other_side()
    {
        var item = _paper.Add(100, 100, 100, 100, new Picture { Sprite = new Sprite(Texture.FromPixels(2, 1, [Paper.Red, Paper.Green])) });
        // Scaling works around the pivot. With it in the middle the object is mirrored in place;
        // the position moves to the centre so that the object still covers 100 to 200.
        item.Rect.Pivot = new Vector2(0.5f, 0.5f);
        item.Rect.AnchoredPosition = new Vector2(150, 150);
        Assert.Equal("f00 0f0", _paper.At(new(105, 150), new(195, 150)));

        item.Rect.Scale = new Vector3(-1, 1, 1);
        Assert.Equal("0f0 f00", _paper.At(new(105, 150), new(195, 150)));
    }

    [Fact]
    public void The_screen_keeps_its_shape_in_a_window_of_another()
    {
        _paper.Add(0, 0, 1080, 1920, Plain(Paper.Red));
        // The height decides the scale: 960 / 1920 is 0.5, so the screen is 540 pixels wide and
        // reaches from 210 to 750.
        using var wide = _paper.Draw(960, 960);
        Assert.Equal(["f00", "f00"], new[] { 211, 748 }.Select(x => Paper.Name(wide.GetPixel(x, 480))));
        Assert.DoesNotContain("f00", new[] { 205, 755 }.Select(x => Paper.Name(wide.GetPixel(x, 480))));
    }

    [Fact]
    public void A_graphic_that_fails_is_logged_and_the_others_are_drawn()
    {
        // Comes before the green one at the same place, so green there proves that drawing went on
        // after the exception. The log has to name the object by its path.
        _paper.Add(0, 0, 100, 100, new Faulty());
        _paper.Add(0, 0, 50, 50, Plain(Paper.Green));
        using var log = new LogLines();

        Assert.Equal("0f0", _paper.At(new Vector2(25, 25)));
        Assert.Contains("Paper/Item", Assert.Single(log.Lines));
    }

    private static Picture Plain(Color color) => new() { Color = color };

    private sealed class Faulty : Graphic
    {
        protected internal override void Draw(Painter painter) => throw new InvalidOperationException("broken");
    }

    /// <summary>Twice as high as its rectangle, and as wide.</summary>
    private sealed class Triangle : Shape
    {
        /// <summary>
        /// The second point is two heights up, so the outline leaves the rectangle on purpose.
        /// </summary>
        protected override IReadOnlyList<Vector2> Outline(Area area) =>
            [new(area.X, area.Y), new(area.X, area.Y + area.Height * 2), new(area.Right, area.Y)];
    }
}
