/*
 * Plays a short film of a book's pictures with the opening of its description as subtitles. The
 * constructor splits the text into timed lines and builds the stage, with one shot for each line,
 * so that a line and its shot share an index. Show then sets visibility, opacity, position and
 * text from the given time alone. It keeps nothing from one call to the next, so times may come in
 * any order.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Services.Films;

/// <summary>The book's own pictures and how its story begins, as cinemas do it.</summary>
internal sealed class TrailerFilm : Film
{
    private const int SparkCount = 16;
    /// <summary>
    /// Seconds that a shot takes to appear, and that the one before it stays on after its line.
    /// </summary>
    private const float CutLength = 0.5f;

    private readonly IReadOnlyList<Subtitles.Line> _lines;
    private readonly Shot[] _shots;
    private readonly Label _subtitle = new() { Style = Styles.Title with { Font = Styles.StoryFont, Bold = false, LineHeight = 1.1f }, MinSize = 30, Tags = false };
    private readonly SceneObject[] _sparks = [.. Enumerable.Range(0, SparkCount).Select(_ => new SceneObject("Spark") { Drawing("spark") })];

    public TrailerFilm(AdvertisedBook book) : base(book)
    {
        // Without a sentence there are no lines, but one shot is still made and the film runs 8
        // seconds.
        _lines = Subtitles.Of(book.Description);
        // People and places take turns; each picture is larger than the screen, and the camera glides over it.
        _shots = [.. Enumerable.Range(0, Math.Max(1, _lines.Count)).Select(i => i % 2 == 0
            ? new Shot(book.Art, 1240, new(60, -70 * Side(i)), new(-60, 70 * Side(i)))
            : new Shot(book.Cover, 1480, new(130 * Side(i), -60), new(-130 * Side(i), -60)))];

        Stage = new SceneObject("Trailer", Place.Stretch());
        foreach (var shot in _shots) Stage.Add(shot.Image);
        foreach (var spark in _sparks) Stage.Add(spark);
        Stage.Add(new SceneObject("Dusk", Place.Bottom(820)) { Drawing("subtitles") });
        Stage.Add(new SceneObject("Subtitle", Place.Bottom(420, margin: 110, side: 90)) { _subtitle });

        // Gives 1, 1, -1, -1 and so on, because art and cover alternate: shots 0 and 2 both show
        // the art, but glide in opposite directions.
        static int Side(int i) => i % 4 < 2 ? 1 : -1;
    }

    public override float Length => _lines.Count > 0 ? _lines[^1].To : 8;

    public override string Music => "Film_Trailer";

    public override string Slogan => Localiz.G("FilmTrailerSlogan");

    public override SceneObject Stage { get; }

    public override void Show(float time)
    {
        // Lines are in order of time, so the last one begun is current: with starts at 0, 3 and 7,
        // time 5 gives index 1.
        var at = Math.Max(0, _lines.TakeWhile(line => line.From <= time).Count() - 1);
        for (var i = 0; i < _shots.Length; i++)
        {
            var (from, to) = _lines.Count > 0 ? (_lines[i].From, _lines[i].To) : (0, Length);
            // A line ending at 4 keeps its shot until 4.5, while the next fades in from 4.
            _shots[i].Image.Active = time >= from && time <= to + CutLength;
            _shots[i].Group.Opacity = Ease.Soft(time, from, from + CutLength);
            _shots[i].Image.Rect.AnchoredPosition = Vector2.Lerp(_shots[i].Start, _shots[i].End, Ease.Even(time, from, to + CutLength));
        }

        if (_lines.Count > 0)
        {
            _subtitle.Text = _lines[at].Text;
            _subtitle.Color = Palette.Cream.WithAlpha(Ease.Stay(time, _lines[at].From + 0.1f, _lines[at].To));
        }

        for (var i = 0; i < _sparks.Length; i++) Float(_sparks[i], i, time);
    }

    /// <summary>Each spark rises on its own way, again and again.</summary>
    private static void Float(SceneObject spark, int number, float time)
    {
        // Speed repeats after five sparks and size after four, so no two of the 16 share both.
        var (speed, size) = (0.05f + 0.013f * (number % 5), 24 + 9 * (number % 4));
        // The part of the rise that is done, from 0 to 1; at time 0 spark 3 starts at 0.11.
        var way = (time * speed + number * 0.37f) % 1;
        spark.Rect.SetSize(new(size));
        spark.Rect.AnchoredPosition = new(
            (number * 0.618f % 1 - 0.5f) * 1000 + 60 * MathF.Sin(time * 0.9f + number),
            (way - 0.5f) * Screen.Height);
        // The sine over the way is 0 at both ends, which hides the jump from top to bottom.
        spark.Need<Picture>().Color = Color.White.WithAlpha(0.8f * MathF.Sin(MathF.PI * way) * (0.7f + 0.3f * MathF.Sin(time * 3 + number * 2)));
    }

    private sealed class Shot
    {
        public Shot(Sprite picture, float width, Vector2 start, Vector2 end)
        {
            (Start, End) = (start, end);
            // Whatever the picture's shape is, it reaches beyond the screen on all sides.
            var scale = Math.Max(width / picture.Size.X, (Screen.Height + 2 * Math.Max(MathF.Abs(start.Y), MathF.Abs(end.Y))) / picture.Size.Y);
            Image = new SceneObject("Shot", Place.Center(picture.Size.X * scale, picture.Size.Y * scale)) { Group, Moving(picture) };
        }

        public FadeGroup Group { get; } = new();

        public SceneObject Image { get; }

        public Vector2 Start { get; }

        public Vector2 End { get; }
    }
}
