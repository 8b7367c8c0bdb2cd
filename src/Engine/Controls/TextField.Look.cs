/*
 * Carries the state of the field over to the label and to _marks. Show does this after a change
 * and ends with FollowCaret, which measures the new text and moves it through the label's margin.
 * Between changes OnUpdate only blinks the caret. Until OnCreated has set _marks, Show does
 * nothing, so a text given earlier appears then.
 */
using System.Numerics;
using Velmora.Engine.Layout;

namespace Velmora.Engine.Controls;

/// <summary>How the text, the caret and the selection are shown.</summary>
public sealed partial class TextField
{
    private const float Blink = 0.5f;

    private TextMarks? _marks;
    /// <summary>
    /// The label's margin at creation. Shift starts from it each time, so shifts replace one
    /// another instead of adding up.
    /// </summary>
    private Padding _margin;
    private Vector2 _shift;
    private string _composed = "";
    private float _sinceChange;

    Area? IKeyTarget.CaretOnScreen
    {
        get
        {
            var (bottom, top) = Label.CaretAt(ShownCaret);
            return new Area(bottom.X, bottom.Y, 1, top.Y - bottom.Y).Through(Label.Rect.ToScreen);
        }
    }

    private int ShownCaret => _edited.Caret + _composed.Length;

    protected internal override void OnUpdate()
    {
        if (!HasFocus || _marks is null) return;
        _sinceChange += Clock.UnscaledDelta;
        _marks.ShowsCaret = _sinceChange % (2 * Blink) < Blink;
    }

    private void Show()
    {
        if (_marks is null) return;
        Label.Text = _composed.Length == 0 ? Text : Text.Insert(_edited.Caret, _composed);
        if (Placeholder is { } placeholder) placeholder.Enabled = Label.Text.Length == 0;
        _marks.Placeholder = Placeholder;
        // While composing, indices behind the caret differ between Text and the label, so no
        // selection is shown.
        _marks.Selected = HasFocus && _composed.Length == 0 ? (_edited.Start, _edited.End) : default;
        _marks.Composed = (_edited.Caret, ShownCaret);
        _marks.Caret = ShownCaret;
        _marks.ShowsCaret = HasFocus;
        _sinceChange = 0;
        FollowCaret();
    }

    /// <summary>Moves a text that is larger than the field so that the caret stays in sight.</summary>
    private void FollowCaret()
    {
        if (!HasFocus)
        {
            Shift(Vector2.Zero);
            return;
        }

        var room = Label.Rect.Local;
        var (first, last, caret) = (Label.CaretAt(0), Label.CaretAt(Label.Text.Length), Label.CaretAt(ShownCaret));
        var x = ManyLines ? 0 : Follow(_shift.X, room.X + _margin.Left, room.Right - _margin.Right, (first.Top.X, last.Top.X), (caret.Top.X, caret.Top.X));
        var y = Follow(_shift.Y, room.Y + _margin.Bottom, room.Top - _margin.Top, (last.Bottom.Y, first.Top.Y), (caret.Bottom.Y, caret.Top.Y));
        Shift(new(x, y));
    }

    /// <summary>The new shift of one axis, as near to the present one as caret and ends allow.</summary>
    private static float Follow(float shift, float low, float high, (float Low, float High) text, (float Low, float High) caret)
    {
        if (text.High - text.Low <= high - low) return 0;
        // The caret positions already contain the shift. With room 0 to 100, text 0 to 150, shift
        // 0 and the caret at 130 this gives -30; the next line keeps it between -50 and 0, so that
        // no gap opens at either end.
        var forCaret = MathF.Max(MathF.Min(shift, high - caret.High + shift), low - caret.Low + shift);
        return MathF.Min(MathF.Max(forCaret, high - text.High + shift), low - text.Low + shift);
    }

    private void Shift(Vector2 by)
    {
        _shift = by;
        // Opposite margins change by opposite amounts: the room for the text moves but keeps its
        // size.
        Label.Margin = new(_margin.Left + by.X, _margin.Right - by.X, _margin.Top - by.Y, _margin.Bottom + by.Y);
    }
}
