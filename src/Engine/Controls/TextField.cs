using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Controls;

/// <summary>A text that the player can edit.</summary>
public sealed partial class TextField : Component
{
    private EditedText _edited = new("", 0, 0);
    private bool _isTelling;

    public required Label Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public Label? Placeholder { get; set; }

    public bool ManyLines { get; set; }

    /// <summary>0 = no limit.</summary>
    public int MaxLength { get; set; }

    public bool Interactable { get; set; } = true;

    public string Text
    {
        get => _edited.Text;
        set
        {
            var text = Clean(value);
            if (MaxLength > 0) text = EditedText.Shorten(text, MaxLength);
            // A listener that rewrites what is being typed leaves the caret where it was.
            var caret = HasFocus ? EditedText.Shorten(text, _edited.Caret).Length : text.Length;
            Take(new EditedText(text, caret, caret));
        }
    }

    /// <summary>Raised on every change, also by code. A change made by a listener does not raise it again.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>The field has lost the keys, or Enter was pressed in a single line.</summary>
    public Signal<string> EditEnded { get; } = new();

    public bool HasFocus => Input.Typing == this;

    public void Focus()
    {
        if (HasFocus || !IsRunning || !Interactable || !Owner.Reacts()) return;
        Input.Typing?.Unfocus();
        Input.Typing = this;
        Take(_edited.MoveTo(Text.Length, select: false));
    }

    public void Unfocus()
    {
        if (!HasFocus) return;
        Input.Typing = null;
        _composed = "";
        Show();
        EditEnded.Raise(Text);
    }

    protected internal override void OnCreated()
    {
        if (Get<Graphic>() is { } graphic) graphic.TakesInput = true;
        if (Label.Owner != Owner && Get<ClipArea>() is null) Owner.Add(new ClipArea());
        (Label.Tags, Label.Wraps, _margin) = (false, ManyLines, Label.Margin);
        if (_marks is null) Label.Owner.Add(_marks = new TextMarks { Label = Label });
        Show();
    }

    protected internal override void OnDisabled() => Unfocus();

    private void Take(EditedText edited)
    {
        var isOther = edited.Text != Text;
        _edited = edited;
        Show();
        if (!isOther || _isTelling) return;
        _isTelling = true;
        Changed.Raise(Text);
        _isTelling = false;
    }

    private string Clean(string? text)
    {
        text = (text ?? "").Replace("\r\n", "\n").Replace('\r', '\n').Replace('\t', ' ');
        return ManyLines ? text : text.Replace('\n', ' ');
    }
}
