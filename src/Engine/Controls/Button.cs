using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Reacts to a click on its object's graphics.</summary>
public sealed partial class Button : Component, IPressTarget
{
    private static readonly Color PressedTint = new(0.78f, 0.78f, 0.78f);
    private static readonly Color DisabledTint = new(0.78f, 0.78f, 0.78f, 0.5f);

    private bool _interactable = true;
    private bool _isPressed;

    /// <summary>The player's finger has clicked some button or switch, which is about to act.</summary>
    public static Signal<Component> Pressed { get; } = new();

    public Signal Clicked { get; } = new();

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            if (value) UsableSince = Clock.RealTime;
            ShowState();
        }
    }

    /// <summary>When it last became interactable again.</summary>
    internal double UsableSince { get; private set; }

    /// <summary>A click would have an effect now: the button isn't on its way out, and neither is what it stands on.</summary>
    public bool Reacts => Interactable && IsRunning && Owner.Reacts();

    /// <summary>Darkens <see cref="Target"/> while pressed, and pales it while the button is not interactable.</summary>
    public bool ShowsPress { get; set; } = true;

    /// <summary>The graphic that shows the press; the object's own when null.</summary>
    public Graphic? Target { get; set; }

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        if (Interactable && IsRunning) Clicked.Raise();
    }

    protected internal override void OnCreated()
    {
        // A button that nothing can hit would be of no use.
        if (Look is { } graphic) graphic.TakesInput = true;
        if (!Interactable) ShowState();
    }

    protected internal override void OnDisabled() => SetPressed(false);

    private Graphic? Look => Target ?? Get<Graphic>();

    void IPressTarget.Press(PointerEvent pointer) => SetPressed(true);

    void IPressTarget.Release(PointerEvent pointer) => SetPressed(false);

    void IPressTarget.Click(PointerEvent pointer)
    {
        if (!Interactable || !IsRunning || !Owner.TakesClicks()) return;
        Pressed.Raise(this);
        Click();
    }

    private void SetPressed(bool pressed)
    {
        if (_isPressed == pressed) return;
        _isPressed = pressed;
        ShowState();
    }

    private void ShowState()
    {
        if (!ShowsPress || !HasOwner || Look is not { } graphic) return;
        graphic.Tint = !Interactable ? DisabledTint : _isPressed && Owner.Reacts() ? PressedTint : Color.White;
    }
}
