/*
 * Draws a house whose windows go dark one after the other while a clock runs towards dawn and one
 * reader stays up, speaking in three bubbles. The constructor builds the tree, and Show works out
 * everything from the time alone, so a moment can be drawn again or held. Windows, LightsOut and
 * _lights share one index, counted row by row; Words and _bubbles share another. Their lengths and
 * order must be changed together.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Services.Films;

/// <summary>The lights of a house go out, one after the other. One reader only wants to finish the chapter.</summary>
internal sealed class NightFilm : Film
{
    private const int Columns = 3;
    private const int Rows = 4;

    /// <summary>Counted from the upper left.</summary>
    private const int ReadersWindow = 4;

    private static readonly TimeSpan Evening = new(22, 40, 0);
    /// <summary>
    /// How long the night lasts, not when it ends: 22:40 and 7:10 more make 5:50 in the morning.
    /// </summary>
    private static readonly TimeSpan Night = new(7, 10, 0);

    /// <summary>When the light goes out in each window.</summary>
    private static readonly float[] LightsOut = [2.4f, 0.9f, 3.3f, 1.5f, float.MaxValue, 2.8f, 4.4f, 1.9f, 1.2f, 0.6f, 3.8f, 5.3f];

    /// <summary>
    /// The bubbles all stand in the same place, so these spans must not overlap.
    /// </summary>
    private static readonly (string Key, float From, float To)[] Words =
        [("FilmNightFirst", 0.8f, 3.2f), ("FilmNightSecond", 3.7f, 6.2f), ("FilmNightThird", 6.9f, 9.6f)];

    private readonly SceneObject _moon;
    private readonly FadeGroup _dawn = new();
    private readonly FadeGroup[] _lights;
    private readonly Label _clock = new() { Style = Styles.Title with { Size = 84 } };
    private readonly (SceneObject Bubble, FadeGroup Group)[] _bubbles;
    private readonly SceneObject _reader;

    public NightFilm(AdvertisedBook book) : base(book)
    {
        _lights = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new FadeGroup())];
        _bubbles = [.. Words.Select(words => Bubble(Localiz.G(words.Key)))];
        _reader = new SceneObject("Reader", Place.At(0.5f, 0, 124, 124, 0, 22)) { Drawing("reader") };
        _moon = new SceneObject("Moon", Place.Center(240, 240)) { Drawing("moon") };

        var house = new SceneObject("House", Place.At(0.5f, 0, 900, 1300, 0, -30)) { Drawing("house") };
        // The windows go in before the bubbles, which are to lie over them.
        for (var i = 0; i < _lights.Length; i++) house.Add(Window(i));
        foreach (var (bubble, _) in _bubbles) house.Add(bubble);

        Stage = new SceneObject("Night", Place.Stretch())
        {
            new SceneObject("Sky", Place.Stretch()) { Drawing("sky_night") },
            new SceneObject("Dawn", Place.Stretch()) { _dawn, Drawing("sky_dawn") },
            _moon,
            house,
            new SceneObject("Clock", Place.Top(110, margin: 170)) { _clock },
        };
    }

    public override float Length => 10;

    public override string Music => "Film_Night";

    public override string Slogan => Localiz.G("FilmNightSlogan");

    public override SceneObject Stage { get; }

    public override void Show(float time)
    {
        var night = Ease.Even(time, 0.4f, 9);
        var now = Evening + Night * night;
        // Hours leaves out whole days, so the clock passes midnight by itself, and the minutes are
        // rounded down to steps of five. At 4.7 seconds night is 0.5, which gives 22:40 + 3:35 =
        // 26:15, shown as 02:15.
        _clock.Text = string.Create(CultureInfo.InvariantCulture, $"{now.Hours:00}:{now.Minutes / 5 * 5:00}");
        _dawn.Opacity = Ease.Soft(time, 6.2f, 9.2f);
        // Crosses from left to right in an arc that is highest, at 520, in the middle of the
        // night.
        _moon.Rect.AnchoredPosition = new(float.Lerp(-460, 640, night), 370 + 150 * MathF.Sin(MathF.PI * night));
        // Each light takes 0.08 seconds to go out. For the reader's window, adding that to
        // float.MaxValue changes nothing, so Ease.Even divides a negative number by zero, and
        // clamps minus infinity to 0: the light stays on.
        for (var i = 0; i < _lights.Length; i++) _lights[i].Opacity = 1 - Ease.Even(time, LightsOut[i], LightsOut[i] + 0.08f);
        // A page is turned now and then.
        _reader.Rect.Rotation = 3 * MathF.Sin(time * 1.7f);

        for (var i = 0; i < _bubbles.Length; i++)
        {
            var (_, from, to) = Words[i];
            _bubbles[i].Group.Opacity = Ease.Stay(time, from, to, 0.2f);
            // Grows from 0.8 to a little over 1.02 after about 0.2 seconds, then settles at 1.
            _bubbles[i].Bubble.Rect.Scale = new Vector3(0.8f + 0.2f * Ease.Pop(time, from, from + 0.35f));
        }
    }

    private SceneObject Window(int number)
    {
        // Window 4 is in column 1 and row 1, so it stands at 355, -470 from the upper left corner
        // of the house.
        var (column, row) = (number % Columns, number / Columns);
        var window = new SceneObject("Window", Place.At(0, 1, 190, 216, 100 + 255 * column, -230 - 240 * row)) { _lights[number], Drawing("window_light") };
        // The reader hangs below the window's fade group, so this number must be the one whose
        // entry in LightsOut never comes.
        if (number == ReadersWindow) window.Add(_reader);
        return window;
    }

    private static (SceneObject Bubble, FadeGroup Group) Bubble(string words)
    {
        var group = new FadeGroup { Opacity = 0 };
        // A square turned by 45 degrees, of which only the lower corner shows below the bubble.
        var tip = new SceneObject("Tip", Place.At(0.5f, 0, 56, 56, 0, -18).WithPivot(0.5f, 0.5f)) { new Picture { Color = Palette.Cream } };
        tip.Rect.Rotation = 45;
        // With the pivot on the lower edge, the bubble grows upwards from its tip when Show scales
        // it.
        var bubble = new SceneObject("Bubble", Place.At(0.5f, 1, 780, 168, 0, -270).WithPivot(0.5f, 0))
        {
            group,
            tip,
            new SceneObject("Ground", Place.Stretch()) { new Picture { Color = Palette.Cream, Corner = 56 } },
            new SceneObject("Words", Place.Stretch(44, 18, 44, 18))
            {
                new Label { Text = words, Style = Styles.Heading with { Color = Palette.Ink }, MinSize = 26, MaxLines = 2 },
            },
        };
        return (bubble, group);
    }
}
