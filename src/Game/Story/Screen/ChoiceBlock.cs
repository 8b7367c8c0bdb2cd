using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>The question and options of an open choice.</summary>
internal sealed class ChoiceBlock : Component
{
    /// <summary>Somebody who taps through the story must not choose by accident.</summary>
    private const double GuardSeconds = 0.35;

    private readonly List<ChoiceOption> _options = [];
    private double _shownAt;
    private bool _isSeen;

    public required Label Question { get; init; }
    public required SceneObject QuestionPanel { get; init; }

    /// <summary>In place of a question, when the options are cards.</summary>
    public required SceneObject CardBack { get; init; }

    /// <summary>Behind the options, one for each number of them.</summary>
    public required SceneObject Backgrounds { get; init; }

    /// <summary>A button with a text alone.</summary>
    public required ChoiceOption ChoiceEntryPattern { get; init; }

    /// <summary>A button with a number beside the text.</summary>
    public required ChoiceOption SecondChoiceEntryPattern { get; init; }

    /// <summary>The way to the puzzle, offered when something has a price.</summary>
    public required SceneObject Puzzle { get; init; }

    public required Label PuzzleText { get; init; }
    public required SceneObject TimerBlock { get; init; }
    public required Label TimerValueLabel { get; init; }

    public void Show(DialogChoice choice, string question, BookController reader, BookSkin skin, float questionSize, float optionSize)
    {
        Clear();
        (_shownAt, _isSeen) = (Clock.RealTime, false);
        Question.Text = question;
        Question.Size = questionSize;
        QuestionPanel.Active = choice.MenuText.Length > 0;
        CardBack.Active = !QuestionPanel.Active;
        TimerBlock.Active = choice.Type == EDialogChoiceType.WithTimer;
        TimerValueLabel.Text = "";

        for (var i = 0; i < choice.Entries.Length; i++)
        {
            var (index, look) = (i, new OptionLook(choice.Entries[i], reader.IsPaidFor(choice.Entries[i], i), skin));
            var option = (look.Number.Length > 0 ? SecondChoiceEntryPattern : ChoiceEntryPattern).Owner.Copy().Need<ChoiceOption>();
            option.Owner.Name = index.ToString(CultureInfo.InvariantCulture);
            option.Show(look, skin, optionSize, () =>
            {
                if (look.Number.Length > 0 || TakesTap()) reader.ChooseChoiceEntryHandler(index);
            });
            _options.Add(option);
        }

        Puzzle.Active = choice.Entries.Any(entry => entry.Type == EChoiceEntryType.WithPrice);
        PuzzleText.Text = Localiz.G("InBookPuzzleButton");
        Puzzle.MoveLast();
        var rows = _options.Count + (Puzzle.Active ? 1 : 0);
        Backgrounds.Rect.SetHeight(ChoiceEntryPattern.Owner.Need<LayoutElement>().MinHeight!.Value * rows);
        foreach (var background in Backgrounds.Children) background.Active = background.Name == $"ChoiceWith{_options.Count}Lines";
    }

    /// <summary>Leaves room for the name of whoever asks.</summary>
    public void LeaveRoomForName(bool hasName)
    {
        var column = QuestionPanel.Need<Column>();
        column.Padding = column.Padding with { Top = hasName ? 27 : 18 };
    }

    public void Clear()
    {
        foreach (var option in _options) option.Owner.Destroy();
        _options.Clear();
        ChoiceEntryPattern.Owner.Active = SecondChoiceEntryPattern.Owner.Active = false;
    }

    protected override void OnUpdate() => _isSeen |= Input.IsCalm;

    /// <summary>
    /// A tap is meant for what is here now, and not for the text that was here before. Whoever taps on and on gets in the end what costs
    /// nothing.
    /// </summary>
    private bool TakesTap()
    {
        var age = Clock.RealTime - _shownAt;
        return age >= GuardSeconds && (_isSeen || Deliberate.IsAimed || age >= Deliberate.TimeToStop);
    }
}
