using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>The question and options of an open choice.</summary>
internal sealed class ChoiceBlock : Component
{
    /// <summary>Somebody who taps through the story must not choose by accident.</summary>
    private const double GuardSeconds = 0.35;

    public static readonly Color Locked = new(0.5f, 0.5f, 0.5f);

    private readonly List<SceneObject> _options = [];
    private double _createdAt;

    public required Label Question { get; init; }
    public required SceneObject QuestionPanel { get; init; }

    /// <summary>In place of a question, when the options are cards.</summary>
    public required SceneObject CardBack { get; init; }

    /// <summary>Behind the options, one for each number of them.</summary>
    public required SceneObject Backgrounds { get; init; }

    /// <summary>A button with a text alone.</summary>
    public required SceneObject ChoiceEntryPattern { get; init; }

    /// <summary>A button with a number beside the text.</summary>
    public required SceneObject SecondChoiceEntryPattern { get; init; }

    /// <summary>The way to the puzzle, offered when something has a price.</summary>
    public required SceneObject Puzzle { get; init; }

    public required SceneObject TimerBlock { get; init; }
    public required Label TimerValueLabel { get; init; }

    /// <summary>Starts the time in which nothing can be chosen.</summary>
    public void Announce() => _createdAt = Clock.RealTime;

    public void Show(DialogChoice choice, string question, BookController reader, BookSkin skin, float questionSize, float optionSize)
    {
        Clear();
        Question.Text = question;
        Question.Size = questionSize;
        QuestionPanel.Active = choice.MenuText.Length > 0;
        CardBack.Active = !QuestionPanel.Active;
        TimerBlock.Active = choice.Type == EDialogChoiceType.WithTimer;
        TimerValueLabel.Text = "";

        for (var i = 0; i < choice.Entries.Length; i++)
        {
            var isBought = reader.CheckPremiumChoiceIsSaved(choice.RootTechID, i);
            _options.Add(AddOption(i, new OptionLook(choice.Entries[i], isBought, skin), skin, optionSize, reader));
        }

        Puzzle.Active = ClosedRooms.IsOpen(UIUnitsNames.Cogmere) && choice.Entries.Any(entry => entry.Type == EChoiceEntryType.WithPrice);
        Puzzle.Child("Background/Text").Need<Label>().Text = Localiz.G("InBookPuzzleButton");
        Puzzle.MoveLast();
        var rows = _options.Count + (Puzzle.Active ? 1 : 0);
        Backgrounds.Rect.SetHeight(ChoiceEntryPattern.Need<LayoutElement>().MinHeight!.Value * rows);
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
        foreach (var option in _options) option.Destroy();
        _options.Clear();
        ChoiceEntryPattern.Active = SecondChoiceEntryPattern.Active = false;
    }

    private SceneObject AddOption(int index, OptionLook look, BookSkin skin, float size, BookController reader)
    {
        var option = (look.Number.Length > 0 ? SecondChoiceEntryPattern : ChoiceEntryPattern).Copy();
        option.Name = index.ToString(CultureInfo.InvariantCulture);
        option.Active = true;
        var text = option.Child("Background/PhraseText").Need<Label>();
        text.Text = look.Text;
        text.Size = size;
        option.Child("Background/ResCountText").Need<Label>().Text = look.Number;
        option.Child("Background/BlockedBack").Active = false;
        option.Child("LockIcon").Active = look.IsLocked;

        var background = option.Child("Background").Need<Picture>();
        background.Sprite = skin.ChoiceButton(look.Currency) ?? Getter.GetSpriteByPath("UI/button_side");
        background.Color = look.IsLocked ? Locked : Color.White;
        if (look.IsLocked)
        {
            text.Rect.OffsetMin = text.Rect.OffsetMin with { X = 62 };
            return option;
        }

        var pointer = background.Owner.With(new PointerArea());
        background.Owner.Add(new ButtonScaleStates());
        pointer.Clicked.Add(_ =>
        {
            if (Clock.RealTime - _createdAt >= GuardSeconds) reader.ChooseChoiceEntryHandler(index);
        });
        return option;
    }
}
