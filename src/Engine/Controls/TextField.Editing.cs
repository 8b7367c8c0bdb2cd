/*
 * Turns typed text, keys and the pointer into changes of _edited. An edit or a caret movement asks
 * that value for a new one and hands it to Take, which stores it, shows it and raises Changed if
 * the text differs. What an input method is still composing waits in _composed, outside Text.
 */
using System.Numerics;

namespace Velmora.Engine.Controls;

/// <summary>What keys and pointer do to the text.</summary>
public sealed partial class TextField : IKeyTarget, IPressTarget, IDragTarget
{
    void IKeyTarget.TakeText(string text) => Insert(text);

    void IKeyTarget.Compose(string text)
    {
        _composed = Clean(text);
        Show();
    }

    bool IKeyTarget.TakeKey(Key key, bool shift, bool control)
    {
        // While an input method is at work the keys are for it.
        if (_composed.Length > 0) return true;
        switch (key)
        {
            // Without Shift a selection collapses to its edge: from 2 to 5, Left goes to 2 and
            // Right to 5. Both cases must precede the plain arrows, which start from the caret.
            case Key.Left when !shift && _edited.Start < _edited.End: Take(_edited.MoveTo(_edited.Start, false)); break;
            case Key.Right when !shift && _edited.Start < _edited.End: Take(_edited.MoveTo(_edited.End, false)); break;
            case Key.Left: Take(_edited.MoveTo(_edited.Before(control), shift)); break;
            case Key.Right: Take(_edited.MoveTo(_edited.After(control), shift)); break;
            case Key.Up: Take(_edited.MoveTo(OnLine(-1), shift)); break;
            case Key.Down: Take(_edited.MoveTo(OnLine(1), shift)); break;
            // On the first line LastIndexOf gives -1, and adding 1 makes 0. In "ab\ncd" with the
            // caret at 4 the result is 3.
            case Key.Home: Take(_edited.MoveTo(control ? 0 : Text.AsSpan(0, _edited.Caret).LastIndexOf('\n') + 1, shift)); break;
            case Key.End: Take(_edited.MoveTo(!control && Text.IndexOf('\n', _edited.Caret) is var end and >= 0 ? end : Text.Length, shift)); break;
            case Key.Backspace: Take(_edited.EraseTo(_edited.Before(control))); break;
            case Key.Delete: Take(_edited.EraseTo(_edited.After(control))); break;
            case Key.Enter when ManyLines: Insert("\n"); break;
            case Key.Enter or Key.Escape: Unfocus(); break;
            case Key.A when control: Take(_edited with { Anchor = 0, Caret = Text.Length }); break;
            case Key.V when control:
                // It may hold a picture, which is nothing to put in place of a text.
                if (Device.Clipboard is { Length: > 0 } pasted) Insert(pasted);
                break;
            case Key.C or Key.X when control && _edited.Start < _edited.End:
                // Copied first, since Insert replaces _edited and the selection with it.
                Device.Clipboard = _edited.Selected;
                if (key == Key.X) Insert("");
                break;
        }

        return true;
    }

    void IPressTarget.Press(PointerEvent pointer)
    {
        if (HasFocus) Take(_edited.MoveTo(IndexAt(pointer.Position), select: false));
    }

    void IPressTarget.Release(PointerEvent pointer) { }

    void IPressTarget.Click(PointerEvent pointer)
    {
        if (HasFocus) return;
        Focus();
        // Focus may refuse, and when it succeeds it puts the caret at the end, so the clicked
        // place is set afterwards.
        if (HasFocus) Take(_edited.MoveTo(IndexAt(pointer.Position), select: false));
    }

    /// <summary>Before the field has the keys, a drag may scroll the page that it is on.</summary>
    bool IDragTarget.TakesDrags => HasFocus;

    void IDragTarget.BeginDrag(PointerEvent pointer) { }

    void IDragTarget.Drag(PointerEvent pointer) => Take(_edited.MoveTo(IndexAt(pointer.Position), select: true));

    void IDragTarget.EndDrag(PointerEvent pointer) { }

    private void Insert(string text)
    {
        // Cleared before Take, which calls Show: the composed letters would otherwise appear
        // beside the inserted ones.
        _composed = "";
        Take(_edited.Insert(Clean(text), MaxLength));
    }

    /// <summary>
    /// The label may also show composed letters, so its index is capped at the end of Text.
    /// </summary>
    private int IndexAt(Vector2 screen) =>
        Matrix3x2.Invert(Label.Rect.ToScreen, out var inverse) ? Math.Min(Label.IndexAt(Vector2.Transform(screen, inverse)), Text.Length) : Text.Length;

    /// <summary>The position above or below the caret; beyond the first and last line, the text's ends.</summary>
    private int OnLine(int direction)
    {
        var (bottom, top) = Label.CaretAt(_edited.Caret);
        // Aims at the middle of the neighbouring line. Y grows upwards: a caret from 0 to 20 and a
        // LineHeight of 1.2 give 10 + 24 = 34 for direction -1.
        var target = (bottom + top) / 2 + new Vector2(0, (bottom.Y - top.Y) * direction * Label.LineHeight);
        var index = Label.IndexAt(target);
        var isBeyond = Label.CaretAt(index).Top.Y == top.Y;
        return !isBeyond ? index : direction < 0 ? 0 : Text.Length;
    }
}
