/*
 * Draws a ten-second scene: a cat walks in from the left, taps a book three times and knocks it
 * off the shelf. The constructor builds the tree of pictures once, and Show then sets positions,
 * turns and scales from the time alone, so moments can be drawn in any order or held still. The
 * cat, the book and the noises share the times in Taps, Falling and Landing, so a change there
 * moves them together.
 */
using System.Numerics;

namespace Velmora.Game.Services.Films;

/// <summary>A library at night. A cat comes along the shelf and has an opinion about what should be read next.</summary>
internal sealed class CatFilm : Film
{
    private const float ShelfHeight = 720;
    private const float CatStop = 262;
    private const float BookPlace = 850;
    private const float Arrival = 3.2f;
    /// <summary>
    /// Must stay just behind the last tap at 7.5, so that this push seems to start the fall.
    /// </summary>
    private const float Falling = 7.6f;
    private const float Landing = 8.3f;

    /// <summary>When the paw touches the book.</summary>
    private static readonly float[] Taps = [5, 6.3f, 7.5f];

    private readonly SceneObject _room;
    private readonly SceneObject _cat;
    private readonly SceneObject _head;
    private readonly SceneObject _eyes;
    private readonly SceneObject _pupils;
    private readonly SceneObject _tail;
    /// <summary>
    /// Far hind, far front, near hind, near front. ShowCat relies on this order: 0 and 3 step
    /// together, and 3 is the paw that taps.
    /// </summary>
    private readonly SceneObject[] _legs;
    private readonly SceneObject _book;
    private readonly SceneObject _shine;

    public CatFilm(AdvertisedBook book) : base(book)
    {
        _pupils = new SceneObject("Pupils", Place.Stretch()) { Drawing("cat_pupils") };
        _eyes = new SceneObject("Eyes", Place.Center(122, 52, y: -4)) { Drawing("cat_eyes"), _pupils };
        _head = new SceneObject("Head", Place.At(0, 0, 236, 214, 262, 176)) { Drawing("cat_head"), _eyes };
        _tail = new SceneObject("Tail", Place.At(0, 0, 150, 230, -62, 200).WithPivot(0.85f, 0.08f)) { Drawing("cat_tail") };
        // Those on the far side first.
        _legs = [Leg(96, 0.82f), Leg(316, 0.82f), Leg(52, 1), Leg(276, 1)];
        _cat = new SceneObject("Cat", Place.At(0, 0, 420, 400, -600, ShelfHeight))
        {
            _tail,
            _legs[0],
            _legs[1],
            new SceneObject("Body", Place.At(0, 0, 400, 226, 0, 92)) { Drawing("cat_body") },
            _legs[2],
            _legs[3],
            _head,
        };
        // The pivot is the middle of the lower edge, so the book tilts on the shelf where it
        // stands and is squashed down towards the carpet when it lands.
        _book = new SceneObject("Book", Place.At(0, 0, 230, 322, BookPlace, ShelfHeight).WithPivot(0.5f, 0))
        {
            new SceneObject("Pages", Place.Stretch(6, 2, -10, 6)) { new Picture { Color = Color.Hex("#e9d7b8"), Corner = 6 } },
            new SceneObject("Cover", Place.Stretch()) { Moving(book.Cover) },
        };
        _shine = new SceneObject("Shine", Place.At(0, 0, 1000, 1000, 120, -360)) { Drawing("spark") };
        _room = new SceneObject("Room", Place.Stretch())
        {
            new SceneObject("Library", Place.Center(1120, 1991)) { Drawing("library") },
            _shine,
            _cat,
            _book,
        };
        Stage = new SceneObject("Cat", Place.Stretch()) { _room };
    }

    public override float Length => 10;

    public override string Music => "Film_Cat";

    public override string Slogan => Localiz.G("FilmCatSlogan");

    /// <summary>
    /// Cinema plays a noise when its step passes the noise's time, so these use the same constants
    /// as the movements.
    /// </summary>
    public override IReadOnlyList<(float Time, GameSoundE Sound)> Noises { get; } =
        [.. Taps.Select(time => (time, GameSoundE.B_PhraseClick)), (Landing, GameSoundE.M_ShopItemClickHeavy)];

    public override SceneObject Stage { get; }

    public override void Show(float time)
    {
        ShowCat(time);
        ShowBook(time);
        // The whole room shakes up and down, by less than 16 units and dying away: the swing is
        // down to about 8 after 0.1 seconds and to half a unit after 0.5.
        var shake = time > Landing ? 16 * MathF.Exp(-(time - Landing) * 7) * MathF.Sin((time - Landing) * 60) : 0;
        _room.Rect.AnchoredPosition = new(0, shake);
        _shine.Need<Picture>().Color = Color.White.WithAlpha(Ease.Soft(time, Landing + 0.2f, Length));
    }

    private void ShowCat(float time)
    {
        var walk = Ease.Even(time, 0.2f, Arrival);
        var isWalking = walk < 1;
        var step = time * 9;
        // The legs need a full turn of the sine for one stride, but its absolute value peaks twice
        // in that time, so the body bobs once for each pair of legs.
        _cat.Rect.AnchoredPosition = new(float.Lerp(-600, CatStop, walk), ShelfHeight + (isWalking ? 5 * MathF.Abs(MathF.Sin(step)) : 0));
        // Diagonal pairs swing together, the other pair half a turn behind. Once the cat has
        // arrived all legs are set straight.
        for (var i = 0; i < _legs.Length; i++)
            _legs[i].Rect.Rotation = isWalking ? 20 * MathF.Sin(step + (i is 0 or 3 ? 0 : MathF.PI)) : 0;
        // Added to the angle that the loop has just set, so it has to come after it. The tap at 5
        // lifts the paw from 4.7 to 5.35, highest at about 5.03, just as the book begins to move.
        _legs[3].Rect.Rotation += Taps.Sum(tap => 74 * Ease.Visit(time, tap - 0.3f, tap + 0.35f));
        _tail.Rect.Rotation = 9 * MathF.Sin(time * (isWalking ? 4 : 2.2f));

        // It watches the book, then us, to see whether anybody minds, and at last looks after the book.
        var atUs = Math.Max(Ease.Stay(time, 3.7f, 4.7f, 0.12f), Math.Max(Ease.Stay(time, 5.4f, 6, 0.12f), Ease.Stay(time, 6.7f, 7.2f, 0.12f)));
        var down = Ease.Soft(time, Falling, Falling + 0.25f);
        // Looking at the book puts the pupils 9 units to the right; looking at us brings them back
        // to the middle.
        _pupils.Rect.AnchoredPosition = new(9 * (1 - atUs), -9 * down);
        _head.Rect.Rotation = -5 * (1 - atUs) - 10 * down;
        var blink = Math.Max(Ease.Visit(time, 4.2f, 4.4f), Math.Max(Ease.Visit(time, 1.6f, 1.8f), Ease.Visit(time, 9.1f, 9.3f)));
        // At the middle of a blink 6 percent of the height is left. The pupils are children of the
        // eyes and are squeezed with them.
        _eyes.Rect.Scale = new Vector3(1, 1 - 0.94f * blink, 1);
    }

    private void ShowBook(float time)
    {
        // Counts the taps so far, with a short glide at each: from 0 up to 3, which makes 48 units
        // of push and a tilt of 9 degrees.
        var pushed = Taps.Sum(tap => Ease.Soft(time, tap, tap + 0.12f));
        var fall = Ease.Fall(time, Falling, Landing);
        var landed = time >= Landing;
        _book.Rect.AnchoredPosition = new(float.Lerp(BookPlace + 16 * pushed, 620, fall), float.Lerp(ShelfHeight, 84, fall));
        // The tilt gives way to the tumble as the fall goes on. Halfway in time, at 7.95, fall is
        // 0.25 and the angle is -9 * 0.75 - 85, about -92. The turn ends 20 degrees short of a
        // full circle, and landing sets it to 0.
        _book.Rect.Rotation = landed ? 0 : -3 * pushed * (1 - fall) - 340 * fall;
        // On the carpet it lies flat.
        _book.Rect.Scale = landed ? new Vector3(1.25f, 0.42f + 0.1f * Ease.Visit(time, Landing, Landing + 0.2f), 1) : Vector3.One;
    }

    private static SceneObject Leg(float x, float shade)
    {
        var drawing = Drawing("cat_leg");
        drawing.Color = new Color(shade, shade, shade);
        // The pivot near the upper end is the hip around which the leg swings.
        return new SceneObject("Leg", Place.At(0, 0, 62, 140, x, 0).WithPivot(0.5f, 0.92f)) { drawing };
    }
}
