/*
 * Builds the scene objects of a choice and wires them into a ChoiceBlock, which fills them each
 * time a question is shown. Build makes the question panel, the cards that can stand in for it,
 * the backgrounds, the timer and the way to the puzzle, while Option makes the two button patterns
 * that ChoiceBlock copies for each answer. Several names, child positions and heights set here are
 * read again by ChoiceBlock, so both have to change together.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Screen;

/// <summary>A question with its options below it.</summary>
internal static class ChoiceBlockTemplate
{
    /// <summary>
    /// The space below the question lies inside its panel: minimum height and bottom padding both
    /// grow by it, and the text's background is inset by it.
    /// </summary>
    private const float Gap = 20;
    /// <summary>
    /// ChoiceBlock.Show reads this back from the plain pattern's MinHeight and multiplies it by the
    /// rows: three options and the puzzle make 4 × 75 = 300.
    /// </summary>
    private const float OptionHeight = 75;

    public static SceneObject Build()
    {
        // The size is left out because ChoiceBlock.Show sets it, along with the text, for each
        // question.
        var question = new Label { Font = Styles.StoryFont, LineHeight = 1.06f };
        var seconds = new Label { Font = Styles.UiFont, Size = 28, Bold = true, Color = Palette.Cream };
        var card = new SceneObject("CardBack", Place.Top(0))
        {
            new LayoutElement { PreferredHeight = 250 },
            new SceneObject("Left", Place.Center(140, 196, -76, 0)) { Looks.Icon("UI/placeholder_card") },
            new SceneObject("Right", Place.Center(140, 196, 76, 0)) { Looks.Icon("UI/placeholder_card") },
            new SceneObject("Middle", Place.Center(154, 216)) { Looks.Icon("UI/placeholder_card") },
        };
        // The tilt goes by position among the children: 0 is "Left" and 1 is "Right", so a new
        // card must not be put before them.
        card.Children[0].Rect.Rotation = 8;
        card.Children[1].Rect.Rotation = -8;

        // ChoiceBlock.LeaveRoomForName looks up this panel's Column and replaces its top padding
        // with 27 or 18; the other sides stay as given here.
        var panel = new SceneObject("TextAndBGPanel")
        {
            new LayoutElement { MinHeight = 95 + Gap },
            new Column { ExpandWidth = true, ExpandHeight = true, Padding = new Padding(26, 26, 18, 18 + Gap) },
            new SceneObject("TextBackground", Place.Stretch(0, Gap, 0, 0))
            {
                new LayoutElement { Ignored = true },
                new Picture { Sprite = Resources.LoadSprite("BaseResources/Root/TextPlates/small_text_plate"), Mode = PictureMode.Sliced, BorderScale = 0.5f },
            },
            new SceneObject("Text") { question },
        };

        // Ignored by the column, so that it lies behind the options instead of taking a row. The
        // height is only a start, as ChoiceBlock.Show sets it to fit the rows.
        var backgrounds = new SceneObject("ChoisesBG", Place.Bottom(OptionHeight)) { new LayoutElement { Ignored = true } };
        foreach (var count in new[] { 2, 3, 4 })
        {
            // ChoiceBlock.Show finds the background by this exact name, using the number of
            // options without the puzzle's row. A choice with one option or more than four
            // therefore has none.
            backgrounds.Add(new SceneObject($"ChoiceWith{count}Lines", Place.Stretch(0, -10, 0, -10))
            {
                new Picture { Sprite = Getter.GetSpriteByPath("UI/panel"), Mode = PictureMode.Sliced, BorderScale = 0.5f },
            });
        }

        // The background is 430 wide and the text starts 24 from the left, which leaves 382 for a
        // plain answer and 302 for one with a number beside it.
        var (plain, priced) = (Option("PatternLine1", right: 24), Option("PatternLine2", right: 104));
        // Kept out of the column, so that showing the timer doesn't move the question or options;
        // it is switched on only for a choice of type WithTimer.
        var timer = new SceneObject("TimerBlock", Place.At(1, 1, 76, 76, -8, 58))
        {
            new LayoutElement { Ignored = true },
            new SceneObject("TimerIcon", Place.Stretch())
            {
                new Picture { Sprite = Getter.GetSpriteByPath("UI/clock"), KeepAspect = true },
                new SceneObject("Value", Place.Stretch(0, 0, 0, 6)) { seconds },
            },
        };
        var puzzleText = new Label { Font = Styles.UiFont, Size = 18, MinSize = 11, MaxLines = 1 };
        // Has its own Button and Deliberate from the start, unlike the options, so
        // ChoiceBlock.Show only has to switch it on or off, fill in the text and move it below the
        // new options.
        var puzzle = Puzzle(puzzleText);

        // The children that take part in the column stand in reading order. Each part given to the
        // ChoiceBlock must be the same object that is added below it, or Show would fill something
        // that isn't on the screen.
        return new SceneObject("ChoiceBlock", Place.Top(0))
        {
            new ChoiceBlock
            {
                Question = question,
                QuestionPanel = panel,
                CardBack = card,
                Backgrounds = backgrounds,
                ChoiceEntryPattern = plain.Need<ChoiceOption>(),
                SecondChoiceEntryPattern = priced.Need<ChoiceOption>(),
                Puzzle = puzzle,
                PuzzleText = puzzleText,
                TimerBlock = timer,
                TimerValueLabel = seconds,
            },
            new Column { ExpandWidth = true },
            new SizeFitter { Height = true },
            card,
            panel,
            backgrounds,
            plain,
            priced,
            puzzle,
            timer,
        };
    }

    /// <param name="right">Room for the price at the right end.</param>
    private static SceneObject Option(string name, float right)
    {
        // Sprite and tint come from ChoiceOption.Show, and so does the click handler; a pattern
        // does nothing when tapped.
        var background = new Picture { Mode = PictureMode.Sliced, BorderScale = 0.5f, TakesInput = true };
        var text = new Label { Font = Styles.StoryFont, MinSize = 12, LineHeight = 0.86f };
        var number = new Label { Font = Styles.UiFont, Size = 22, MinSize = 12, Bold = true, MaxLines = 1 };
        var closed = new SceneObject("LockIcon", Place.At(0, 0.5f, 36, 36, 22, 2)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/lock"), KeepAspect = true } };
        // The ChoiceOption sits on the outermost object because ChoiceBlock copies its Owner and
        // asks the copy for the component.
        return new SceneObject(name)
        {
            new ChoiceOption { Background = background, Text = text, Number = number, Lock = closed },
            new LayoutElement { MinHeight = OptionHeight, PreferredHeight = OptionHeight },
            new SceneObject("Background", Place.Center(430, 70))
            {
                background,
                new SceneObject("PhraseText", Place.Stretch(24, 12, right, 10)) { text },
                new SceneObject("ResCountText", Place.At(1, 0.5f, 48, 40, -46, 2)) { number },
            },
            closed,
        };
    }

    /// <summary>The way to the lamp puzzle, where hearts can be won.</summary>
    private static SceneObject Puzzle(Label text) => new("Puzzle")
    {
        new LayoutElement { MinHeight = OptionHeight, PreferredHeight = OptionHeight },
        new SceneObject("Background", Place.Center(270, 50))
        {
            new Picture { Sprite = Getter.GetSpriteByPath("UI/chip"), Mode = PictureMode.Sliced, BorderScale = 0.5f, TakesInput = true },
            new Button(),
            new Deliberate { TimeToRead = ChoiceOption.SecondsToRead },
            new SceneObject("Icon", Place.At(0, 0.5f, 32, 32, 14)) { Looks.Icon("puzzleCoin") },
            new SceneObject("Text", Place.Stretch(54, 4, 20, 4)) { text },
        },
    };
}
