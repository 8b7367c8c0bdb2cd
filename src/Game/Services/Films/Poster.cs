/*
 * Builds the picture that follows a film: the book's cover on a card with its logo or title,
 * turning rays behind it and the film's slogan below. CinemaTemplate puts Root over the film's
 * stage, and Cinema calls Show with the seconds since the film's end. Show derives all movement
 * from that number and touches only the parts kept in fields; the rest stays as the constructor
 * made it.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Services.Films;

/// <summary>What every film ends with: the book, and a word for it.</summary>
internal sealed class Poster
{
    private const float Width = 620;
    private const float Height = 868;

    private readonly FadeGroup _group = new() { Opacity = 0 };
    private readonly FadeGroup _words = new();
    /// <summary>
    /// The small area only gives the rays their centre, which is also the card's; they are drawn
    /// far beyond it.
    /// </summary>
    private readonly SceneObject _rays = new("Rays", Place.Center(10, 10, y: 150)) { new Rays { Color = Palette.Amber.WithAlpha(0.1f) } };
    private readonly SceneObject _card;

    public Poster(Film film)
    {
        var book = film.Book;
        var cover = Film.Moving(book.Cover);
        // The frame is 12 units larger than the card on each side and shows as a border. The shade
        // lies between cover and title, so that the words stand out.
        _card = new SceneObject("Card", Place.Center(Width, Height, y: 150))
        {
            new SceneObject("Frame", Place.Stretch(-12)) { new Picture { Color = Palette.Cream, Corner = 46 } },
            new SceneObject("Cover", Place.Stretch())
            {
                new ClipArea { Corner = 36 },
                new SceneObject("Image", Place.Stretch()) { cover },
                new SceneObject("Shade", Place.Bottom(440)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/cover_shade") } },
                book.Logo is { } logo
                    ? new SceneObject("Logo", Place.Bottom(240, margin: 24, side: 24)) { new Picture { Sprite = logo, KeepAspect = true, InBackground = true } }
                    : new SceneObject("Title", Place.Bottom(220, margin: 24, side: 36))
                    {
                        new Label { Text = book.Title, Style = Styles.Title with { Font = Styles.StoryFont }, MinSize = 30, Tags = false },
                    },
            },
        };
        Root = new SceneObject("Poster", Place.Stretch())
        {
            _group,
            new Picture { Color = Palette.Night },
            _rays,
            new SceneObject("Glow", Place.Center(1500, 1500, y: 150)) { new Picture { Sprite = Getter.GetSpriteByPath("Films/spark"), Color = Color.White.WithAlpha(0.5f) } },
            _card,
            new SceneObject("Slogan", Place.Center(920, 150, y: -420))
            {
                _words,
                new Label { Text = film.Slogan, Style = Styles.Title with { Font = Styles.StoryFont }, MinSize = 32, MaxLines = 2 },
            },
        };
        FitCoverImage.FitPicture(cover);
    }

    public SceneObject Root { get; }

    /// <param name="time">Since the film itself has ended; negative before.</param>
    public void Show(float time)
    {
        Root.Active = time > 0;
        if (time <= 0) return;
        // Cinema keeps the film's stage for one more second, so the poster fades in over the last
        // picture and not over black.
        _group.Opacity = Ease.Soft(time, 0, 0.35f);
        _words.Opacity = Ease.Soft(time, 0.7f, 1.1f);
        _rays.Rect.Rotation = time * -7;
        // Starts at 0.75, swings to about 1.025 near 0.4 seconds and rests at 1 from 0.6 on.
        _card.Rect.Scale = new Vector3(0.75f + 0.25f * Ease.Pop(time, 0.1f, 0.6f));
        _card.Rect.Rotation = 1.6f * MathF.Sin(time * 1.3f);
    }

    /// <summary>Light from behind the book to the edges of the screen.</summary>
    private sealed class Rays : Shape
    {
        /// <summary>
        /// With 14 rays a ray and its gap take 25.7 degrees together, half of it each.
        /// </summary>
        private const int Count = 14;
        private const float Reach = 1600;

        /// <summary>
        /// A single path that returns to the centre before each ray, so that it encloses 14
        /// separate triangles. Each runs from direction i to i + 0.5, and the other half stays open
        /// as the gap.
        /// </summary>
        protected override IReadOnlyList<Vector2> Outline(Area area)
        {
            var corners = new List<Vector2>();
            for (var i = 0; i < Count; i++)
            {
                corners.Add(area.Center);
                corners.Add(area.Center + Reach * Direction(i));
                corners.Add(area.Center + Reach * Direction(i + 0.5f));
            }

            return corners;
        }

        /// <summary>
        /// Takes fractions too: a full turn is Count, so 3.5 is a quarter turn.
        /// </summary>
        private static Vector2 Direction(float ray) => new(MathF.Cos(ray * MathF.Tau / Count), MathF.Sin(ray * MathF.Tau / Count));
    }
}
