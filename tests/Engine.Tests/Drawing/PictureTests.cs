/*
 * Checks textures, sprites and the ways a Picture shows them, mostly by drawing on a Paper and
 * reading single pixels back. Colours are compared as three hex digits, and points count upwards
 * from the lower left corner. The other cases concern decoding: refused data, missing files,
 * animation, reduced copies and the orientation of photographs.
 */
using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Assets;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Drawing;

public sealed class PictureTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each begins with an empty world; Dispose resets
    /// it again.
    /// </summary>
    private readonly Paper _paper = new();

    public void Dispose() => _paper.Dispose();

    [Fact]
    public void Pixels_count_from_the_bottom_are_clamped_and_survive_a_png()
    {
        // The first pixel is the lower one. Its values 3 and -1 are clamped to 1 and 0, which
        // gives plain red.
        var made = Texture.FromPixels(1, 2, [new Color(3, -1, 0), Paper.Blue]);
        var read = Texture.Decode(made.EncodePng())!;

        Assert.Equal((1, 2), (read.Width, read.Height));
        _paper.Add(0, 0, 100, 100, new Picture { Sprite = new Sprite(read) });
        Assert.Equal("f00 00f", _paper.At(new(50, 5), new(50, 95)));
    }

    [Fact]
    public void An_atlas_is_cut_in_pixels_from_its_upper_left_corner()
    {
        var atlas = Texture.FromPixels(2, 2, [Color.White, Color.White, Color.Black, Paper.Green]);
        // Pixels are listed from the bottom row, so green is at the upper right, which is x 1, y 0
        // for a region. Points near both corners would show a neighbour that bleeds in.
        _paper.Add(0, 0, 100, 100, new Picture { Sprite = new Sprite(atlas, new SpriteRegion("right", 1, 0, 1, 1)) });

        Assert.Equal("0f0 0f0", _paper.At(new(2, 2), new(97, 97)));
    }

    [Fact]
    public void Nine_slices_keep_their_corners_at_every_size()
    {
        // Green corners of 10 pixels, the rest red.
        var colors = new Color[900];
        // Column i % 30 and row i / 30 both have to lie in the outer ten for a green pixel.
        for (var i = 0; i < 900; i++) colors[i] = i % 30 is < 10 or >= 20 && i / 30 is < 10 or >= 20 ? Paper.Green : Paper.Red;
        var sprite = new Sprite(Texture.FromPixels(30, 30, colors), border: new Vector4(10, 10, 10, 10));
        _paper.Add(100, 100, 400, 200, new Picture { Sprite = sprite, Mode = PictureMode.Sliced });
        _paper.Add(600, 100, 400, 200, new Picture { Sprite = sprite, Mode = PictureMode.Sliced, BorderScale = 3 });

        // The corner covers 100 to 110 in both directions, so 105 is green, while 115 already lies
        // on the stretched edge.
        Assert.Equal("0f0 f00 f00 0f0", _paper.At(new(105, 105), new(115, 105), new(105, 115), new(495, 295)));
        // With BorderScale 3 the corner is 30 units wide, so the point 22 units in is still green;
        // unscaled it would be red.
        Assert.Equal("0f0 f00", _paper.At(new(622, 122), new(800, 122)));
    }

    [Theory]
    [InlineData(FillFrom.Left, "f00 000")]
    [InlineData(FillFrom.Right, "000 f00")]
    [InlineData(FillFrom.Bottom, "f00 000")]
    [InlineData(FillFrom.Top, "000 f00")]
    [InlineData(FillFrom.Radial, "000 f00")]
    public void A_filled_picture_shows_only_its_share(FillFrom from, string lowerLeftAndUpperRight)
    {
        var sprite = new Sprite(Texture.FromPixels(1, 1, [Paper.Red]));
        // At 0.4 one of the two points, at 10 and 90 of 100, is covered and the other is not,
        // whichever side the filling starts from.
        _paper.Add(0, 0, 100, 100, new Picture { Sprite = sprite, Mode = PictureMode.Filled, Fill = 0.4f, FillFrom = from });

        Assert.Equal(lowerLeftAndUpperRight, _paper.At(new(10, 10), new(90, 90)));
    }

    [Fact]
    public void A_texture_that_was_given_back_stays_under_its_picture()
    {
        var texture = Texture.FromPixels(1, 1, [Paper.Red]);
        var sprite = new Sprite(texture);
        var item = _paper.Add(0, 0, 100, 100, new Picture { Sprite = sprite });
        // The texture goes while its picture is still in the scene. The picture has to keep its
        // colour over several draws, and also after a draw in which it was hidden.
        texture.Dispose();
        Assert.False(sprite.IsAlive);

        for (var i = 0; i < 3; i++) Assert.Equal("f00", _paper.At(new Vector2(50, 50)));
        item.Active = false;
        _paper.At(new Vector2(50, 50));
        item.Active = true;
        Assert.Equal("f00", _paper.At(new Vector2(50, 50)));
    }

    [Fact]
    public async Task Pictures_prepared_while_nothing_is_drawn_make_room_for_each_other()
    {
        // 1000 × 1000 pixels of 4 bytes are 4 MB, so 60 sprites would need 240 MB. The range below
        // lets 24 to 100 MB stay.
        var size = new Vector2(1000, 1000);
        var sprites = Enumerable.Range(0, 60).Select(_ => new Sprite(Texture.FromPixels(1, 1, [Paper.Red]))).ToArray();
        foreach (var some in sprites.Chunk(6)) await Task.WhenAll(some.Select(sprite => sprite.Prepare(size)));

        // 4 MB each.
        Assert.InRange(sprites.Count(sprite => sprite.Cutout.IsPrepared(size)), 6, 25);
        // The newest has to be among those kept, or preparing it would have been in vain.
        Assert.True(sprites[^1].Cutout.IsPrepared(size));
        // The first sprite is the likeliest to have lost its prepared copy, and it must still be
        // drawn.
        _paper.Add(0, 0, 1000, 1000, new Picture { Sprite = sprites[0] });
        Assert.Equal("f00", _paper.At(new Vector2(500, 500)));
    }

    [Fact]
    public void Broken_and_oversized_pictures_are_refused_with_one_line()
    {
        // The uneven pattern keeps the PNG from shrinking to almost nothing, so that cutting off
        // 200 bytes leaves a damaged picture.
        var png = Texture.FromPixels(40, 40, [.. Enumerable.Range(0, 1600).Select(i => new Color(i % 7 / 7f, i % 11 / 11f, i % 13 / 13f))]).EncodePng();
        // Empty data, a format that is not read, a PNG cut short, and one whose 40 pixels exceed
        // the limit of 39. The limit itself is allowed, as the last assertion shows.
        var cases = new (byte[] Data, int MaxSide)[] { ([], 100), ("<svg/>"u8.ToArray(), 100), (png[..^200], 100), (png, 39) };
        foreach (var (data, maxSide) in cases)
        {
            using var log = new LogLines();
            Assert.Null(Texture.Decode(data, maxSide));
            Assert.Single(log.Lines);
        }

        Assert.NotNull(Texture.Decode(png, 40));
    }

    [Fact]
    public void An_animated_picture_plays_over_and_over()
    {
        // A red and a green frame of 0.2 s each.
        var film = Texture.Decode(Convert.FromBase64String(
            "R0lGODlhAQABAIAAAP8AAAD/ACH/C05FVFNDQVBFMi4wAwEAAAAh+QQAFAAAACwAAAAAAQABAAACAkQBACH5BAAUAAAALAAAAAABAAEAAAICTAEAOw=="))!;
        _paper.Add(0, 0, 100, 100, new Picture(), new MovingPicture { Film = film });
        // Red has to come back after green, which proves the repetition. Each step advances the
        // world by 0.05 s, so a frame lasts about four steps; the ten seconds are real time and
        // merely end a hopeless wait.
        foreach (var color in new[] { "f00", "0f0", "f00", "0f0" })
            Assert.True(SpinWait.SpinUntil(() => Step() == color, TimeSpan.FromSeconds(10)), color);

        string Step()
        {
            World.Frame(0.05f);
            return _paper.At(new Vector2(50, 50));
        }
    }

    [Fact]
    public void A_missing_file_leaves_an_empty_picture_and_one_line()
    {
        using var log = new LogLines();
        _paper.Add(0, 0, 100, 100, new Picture { Color = Paper.Red });
        // Lies over the red picture, which must show through. The loader returns null, and the
        // three draws together may log just one line.
        _paper.Add(0, 0, 100, 100, new Picture { Sprite = new Sprite(Texture.Later("lost", () => null)), KeepAspect = true });

        for (var i = 0; i < 3; i++) Assert.Equal("f00", _paper.At(new Vector2(50, 50)));
        Assert.Contains("lost", Assert.Single(log.Lines));
    }

    [Fact]
    public void A_reduced_copy_fits_and_leaves_the_original()
    {
        var texture = Texture.FromPixels(200, 50, new Color[10_000]);
        // The longer side is brought to 100, so 200 × 50 becomes 100 × 25. A limit above the size,
        // such as 500, enlarges nothing.
        var copy = texture.Reduced(100);
        Assert.Equal((100, 25, 200), (copy.Width, copy.Height, texture.Width));
        Assert.Equal(200, texture.Reduced(500).Width);
    }

    /// <summary>Cameras store a picture as it comes and say in a number how to turn it.</summary>
    [Theory]
    [InlineData(1, "f00 0f0 00f fff")]
    [InlineData(2, "0f0 f00 fff 00f")]
    [InlineData(3, "fff 00f 0f0 f00")]
    [InlineData(4, "00f fff f00 0f0")]
    [InlineData(5, "f00 00f 0f0 fff")]
    [InlineData(6, "00f f00 fff 0f0")]
    [InlineData(7, "fff 0f0 00f f00")]
    [InlineData(8, "0f0 fff f00 00f")]
    public void Photographs_stand_upright(byte orientation, string fromTheUpperLeft)
    {
        // Four squares of 32 pixels: red and green above, blue and white below. Orientation 6
        // turns them clockwise, so red ends at the upper right.
        using var stored = new SKBitmap(64, 64);
        using (var canvas = new SKCanvas(stored))
        {
            SKColor[] colors = [new(255, 0, 0), new(0, 255, 0), new(0, 0, 255), new(255, 255, 255)];
            for (var i = 0; i < 4; i++) canvas.DrawRect(i % 2 * 32, i / 2 * 32, 32, 32, new SKPaint { Color = colors[i] });
        }

        var jpeg = stored.Encode(SKEncodedImageFormat.Jpeg, 100).ToArray();
        byte[] note =
        [
            0xff, 0xe1, 0, 34, .. "Exif\0\0MM\0*"u8, 0, 0, 0, 8, 0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0, 0, 0, 0, 0,
        ];
        // The note goes in right after the first two bytes of the JPEG, where a decoder meets it
        // before the picture data.
        _paper.Add(0, 0, 64, 64, new Picture { Sprite = new Sprite(Texture.Decode([.. jpeg[..2], .. note, .. jpeg[2..]])!) });

        // JPEG is lossy: a channel of 254 instead of 255 gives 254 / 17 = 14, an "e", which is
        // taken as "f".
        Assert.Equal(fromTheUpperLeft, _paper.At(new(10, 54), new(54, 54), new(10, 10), new(54, 10)).Replace("e", "f"));
    }
}
