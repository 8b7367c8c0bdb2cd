/*
 * Builds the object tree of the puzzle page: header, board and footer, with the hand and the
 * curtain last. The parts that CogmereRunner works with are made first as locals, because the same
 * instance is both handed to the runner and placed in the tree. BuildBoard makes the board as a
 * subtree of its own, and the runner's Level is taken out of it.
 */
using System.Numerics;
using Velmora.Game.Puzzle.Board;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Puzzle;

[Template<CogmereRunner>(UIUnitsNames.Cogmere)]
internal static class CogmereTemplate
{
    /// <summary>
    /// The board is inset by this and by FooterHeight, so changing either also changes the room for
    /// the cells.
    /// </summary>
    private const float HeaderHeight = 130;
    private const float FooterHeight = 200;

    /// <summary>Columns and cells reach into each other, as honeycombs do.</summary>
    private const float ColumnSpacing = -CellUtils.cellWidth / 4;

    /// <summary>The tip of the finger.</summary>
    private static readonly Vector2 FingerTip = new(0.41f, 0.95f);

    public static SceneObject Build()
    {
        var background = new Picture { TakesInput = true, InBackground = true };
        var lives = new Label { Style = Styles.Number };
        var level = new Label { Style = Styles.Heading, Alignment = Alignment.Left, MaxLines = 1, MinSize = 26 };
        var hints = new Label { Style = Styles.Number };
        var (hint, sound) = (new Button(), new SoundSource());
        var (next, back) = (ButtonTemplate.Build(), ButtonTemplate.Build());
        back.Need<ButtonTemplateHandler>().StepBack();
        next.Add(new ButtonPulse());
        var board = BuildBoard();
        // The runner holds no reference to the lives label; its UpdateLabels goes through this
        // system's UpdateLives.
        var regeneration = new LifeRegenSystem { _livesLable = lives };
        // The pivot lies at the finger tip, so PointAt can set the hand to a cell's position and
        // the tip, not the middle of the picture, lands there.
        var hand = new SceneObject("Hand", Place.Center(160, 200).WithPivot(FingerTip.X, FingerTip.Y)) { Looks.Icon("Puzzle/hand") };
        hand.Active = false;
        // The picture is clear but still takes input, which is how it holds back taps. It is
        // active from the start, until CheckToShowTutorials ends.
        var curtain = new SceneObject("Curtain", Place.Stretch()) { new Picture { Color = Color.Clear, TakesInput = true } };

        // The page's FadeGroup starts at opacity 0, so nothing is seen until MakeCanvasVisible
        // fades it in.
        return new SceneObject("Cogmere", Place.Stretch())
        {
            new CogmereRunner
            {
                _level = board.Need<Level>(),
                _lives = regeneration,
                _promptButton = hint,
                _nextButton = next.Need<ButtonTemplateHandler>(),
                _backToReadingButton = back.Need<ButtonTemplateHandler>(),
                PromptCountLable = hints,
                LevelLable = level,
                _background = background,
                _audioSource = sound,
                _pointHand = hand,
                _curtain = curtain,
                // Gone before another tap can ask for it.
                AnimationSpeed = 10,
                ToAddRemoveUnitIntoPagesList = true,
            },
            regeneration,
            sound,
            new FadeGroup { Opacity = 0 },
            background,
            new SceneObject("Music") { new BackgroundAudioPlayer() },

            new SceneObject("Header", Place.Top(HeaderHeight, side: Spacing.Edge))
            {
                new SceneObject("Level", Place.Stretch(0, 0, 320, 0)) { level },
                new SceneObject("Lives", Place.At(1, 0.5f, 300, 76))
                {
                    Looks.Chip(),
                    new SceneObject("Icon", Place.Left(60, margin: 12)) { Looks.Icon("UI/life") },
                    new SceneObject("Count", Place.Stretch(80, 4, 20, 4)) { lives },
                },
            },

            board,

            new SceneObject("Footer", Place.Bottom(FooterHeight))
            {
                new SceneObject("Hint", Place.Center(250, 124))
                {
                    // The button sits on this object itself, so ButtonClickAnimation, which scales
                    // the button's Owner, shrinks the icon and the count along with it.
                    Looks.SideButton(),
                    hint,
                    new SceneObject("Icon", Place.Left(92, margin: 36)) { Looks.Icon("UI/hint") },
                    new SceneObject("Count", Place.Stretch(124, 16, 36, 20)) { hints },
                },
                new SceneObject("Ways", Place.Stretch())
                {
                    new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center, Padding = new Padding(Spacing.Edge, 0) },
                    back,
                    next,
                },
            },

            hand,
            curtain,
        };
    }

    private static SceneObject BuildBoard()
    {
        // The SizeFitter works in both directions, so 100 by 100 is only a starting size.
        var columns = new SceneObject("Columns", Place.Center(100, 100))
        {
            new Row { Spacing = ColumnSpacing, Alignment = Alignment.Center },
            new SizeFitter { Width = true, Height = true },
            new FadeGroup(),
        };
        // Stands beside the columns and not among them, so the Row doesn't lay out what is put
        // here; it comes later to lie over them.
        var lifted = new SceneObject("Lifted", Place.Stretch());
        return new SceneObject("Board", Place.Stretch(0, FooterHeight, 0, HeaderHeight))
        {
            new Level { _content = columns, _lifted = lifted },
            columns,
            lifted,
        };
    }
}
