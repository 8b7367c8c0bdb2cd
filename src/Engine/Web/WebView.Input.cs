/*
 * Turns pointer, wheel and key events into input commands for the browser, sent through _page;
 * while that is null they are dropped. A press takes the typing focus and settles in _isTouched
 * whether the page hears of the whole touch, up to its release. Touches and wheel steps pass
 * through ToPage, which turns screen places into the browser's. Text comes by TakeText or Compose,
 * other keys by TakeKey, which holds back while a composition is open.
 */
using System.Numerics;
using Velmora.Engine.Controls;

namespace Velmora.Engine.Web;

/// <summary>Pointer and keys, which the page gets as a phone's finger and keyboard.</summary>
public sealed partial class WebView : IPressTarget, IDragTarget, IWheelTarget, IKeyTarget
{
    /// <summary>
    /// Bits of the browser's modifiers mask: Control with Shift is 2 + 8 = 10.
    /// </summary>
    private const int ControlModifier = 2;
    private const int ShiftModifier = 8;

    private Vector2 _finger;
    private bool _isComposing;
    private bool _isTouched;

    void IPressTarget.Press(PointerEvent pointer)
    {
        // A press in the view that is typing already leaves its focus alone.
        if (Input.Typing != this) Input.Typing?.Unfocus();
        Input.Typing = this;
        // A page acts by itself, so it doesn't hear of a touch that was meant for what lay over it.
        _isTouched = !Pointer.IsAfterthought(pointer.Position);
        Touch("touchStart", pointer.Position);
    }

    /// <summary>
    /// The browser wants no points at a touch's end, so the last place is passed only to leave
    /// _finger as it was.
    /// </summary>
    void IPressTarget.Release(PointerEvent pointer) => Touch("touchEnd", _finger);

    void IPressTarget.Click(PointerEvent pointer) { }

    void IDragTarget.BeginDrag(PointerEvent pointer) { }

    void IDragTarget.Drag(PointerEvent pointer) => Touch("touchMove", pointer.Position);

    void IDragTarget.EndDrag(PointerEvent pointer) { }

    bool IWheelTarget.Suits(Vector2 steps) => true;

    void IWheelTarget.Turn(Vector2 steps)
    {
        var place = ToPage(Input.PointerPosition);
        _page?.Tell("Input.dispatchMouseEvent", new { type = "mouseWheel", x = place.X, y = place.Y, deltaX = steps.X * 100, deltaY = steps.Y * -100 });
    }

    /// <summary>Near enough to what is typed: where the player has tapped.</summary>
    Area? IKeyTarget.CaretOnScreen => new Area(_finger.X, _finger.Y - 40, 1, 80);

    void IKeyTarget.TakeText(string text)
    {
        // Finished text closes the composition; otherwise TakeKey would go on swallowing keys.
        _isComposing = false;
        _page?.Tell("Input.insertText", new { text });
    }

    void IKeyTarget.Compose(string text)
    {
        // An empty text means the composition was given up, and keys reach the page again.
        _isComposing = text.Length > 0;
        _page?.Tell("Input.imeSetComposition", new { text, selectionStart = text.Length, selectionEnd = text.Length });
    }

    bool IKeyTarget.TakeKey(Key key, bool shift, bool control)
    {
        // While an input method is at work the keys are for it.
        if (_isComposing) return true;
        switch (key)
        {
            case Key.Escape:
                return false;
            // The browser has a clipboard of its own.
            case Key.V when control:
                if (Device.Clipboard is { Length: > 0 } pasted) ((IKeyTarget)this).TakeText(pasted);
                return true;
            case Key.C or Key.X when control:
                Copy(key == Key.C ? PageScripts.Selected : PageScripts.Cut);
                return true;
        }

        // The name serves as both key and code, the number is the Windows virtual key code.
        // Control with A gives ("a", 65).
        var (name, code) = key switch
        {
            Key.Enter => ("Enter", 13),
            Key.Tab => ("Tab", 9),
            Key.Backspace => ("Backspace", 8),
            Key.Delete => ("Delete", 46),
            Key.Left => ("ArrowLeft", 37),
            Key.Up => ("ArrowUp", 38),
            Key.Right => ("ArrowRight", 39),
            Key.Down => ("ArrowDown", 40),
            Key.Home => ("Home", 36),
            Key.End => ("End", 35),
            Key.PageUp => ("PageUp", 33),
            Key.PageDown => ("PageDown", 34),
            // Letters arrive as text, except with Control.
            _ when control => (key.ToString().ToLowerInvariant(), key.ToString()[0]),
            _ => ("", 0),
        };
        if (code == 0) return true;
        var modifiers = (control ? ControlModifier : 0) + (shift ? ShiftModifier : 0);
        // Only Enter carries text, so it goes as keyDown; the others go as rawKeyDown, which types
        // nothing.
        var text = key == Key.Enter ? "\r" : "";
        _page?.Tell("Input.dispatchKeyEvent", new { type = text.Length > 0 ? "keyDown" : "rawKeyDown", key = name, code = name, windowsVirtualKeyCode = code, modifiers, text });
        _page?.Tell("Input.dispatchKeyEvent", new { type = "keyUp", key = name, code = name, windowsVirtualKeyCode = code, modifiers });
        return true;
    }

    public void Unfocus()
    {
        // Another target may have the focus by now, and must keep it.
        if (Input.Typing == this) Input.Typing = null;
    }

    private async void Copy(string script)
    {
        try
        {
            if (_page is { } page && await page.Read(script) is { Length: > 0 } text) Device.Clipboard = text;
        }
        catch (Exception exception) when (exception is InvalidOperationException or IOException)
        {
            Log.Info($"[Web] Nothing is copied: {exception.Message}");
        }
    }

    private void Touch(string type, Vector2 position)
    {
        // Kept even when the page isn't told, since CaretOnScreen reads it.
        _finger = position;
        if (!_isTouched) return;
        var at = ToPage(position);
        _page?.Tell("Input.dispatchTouchEvent", new { type, touchPoints = type == "touchEnd" ? [] : new[] { new { x = at.X, y = at.Y } } });
    }

    /// <summary>The browser counts in the pixels of its picture, from the upper left corner.</summary>
    private Vector2 ToPage(Vector2 screen)
    {
        // A view scaled to nothing has no inverse; the upper left corner stands in.
        if (!Matrix3x2.Invert(Rect.ToScreen, out var inverse)) return default;
        var place = Vector2.Transform(screen, inverse) - new Vector2(Rect.Local.X, Rect.Local.Top);
        // The engine's y grows upwards, the browser's downwards. With a Scale of 2, a point 275
        // right of the corner and 550 below it becomes (200, 400).
        return new Vector2(place.X, -place.Y) * Scale / Density;
    }
}
