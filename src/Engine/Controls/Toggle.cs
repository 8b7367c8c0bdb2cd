/*
 * Keeps an on/off state that clicks and code change through IsOn, which updates the mark, has the
 * group switch off the others and then raises Changed. The others' events therefore come before
 * its own. A toggle joins its group when enabled and leaves it when disabled; one that joins while
 * on switches the others off.
 */
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>A switch. In a group, switching one on switches the others off, each with its event.</summary>
public sealed partial class Toggle : Component, IPressTarget
{
    private bool _isOn;
    private Graphic? _mark;
    private ToggleGroup? _group;

    /// <summary>Raised on every change, also by code.</summary>
    public Signal<bool> Changed { get; } = new();

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? Mark
    {
        get => _mark;
        set
        {
            _mark = value;
            ShowState();
        }
    }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            if (_group == value) return;
            _group?.Leave(this);
            _group = value;
            if (IsRunning) _group?.Join(this);
        }
    }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            if (!value && IsRunning && Group is { AllowsNone: false } group && !group.HasOther(this)) return;
            // Set before the others are switched off: where the group demands one that is on,
            // HasOther must already find this toggle, or the old one would refuse to go off.
            _isOn = value;
            ShowState();
            if (value && IsRunning) Group?.SwitchOffOthers(this);
            Changed.Raise(value);
        }
    }

    protected internal override void OnCreated()
    {
        if (Get<Graphic>() is { } graphic) graphic.TakesInput = true;
    }

    protected internal override void OnEnabled() => Group?.Join(this);

    protected internal override void OnDisabled() => Group?.Leave(this);

    void IPressTarget.Press(PointerEvent pointer) { }

    void IPressTarget.Release(PointerEvent pointer) { }

    void IPressTarget.Click(PointerEvent pointer)
    {
        if (!Interactable || !Owner.TakesClicks()) return;
        // Raised before the state changes, and also when the group then refuses to let the last
        // one go off.
        Button.Pressed.Raise(this);
        IsOn = !IsOn;
    }

    private void ShowState()
    {
        if (Mark is { } mark) mark.Enabled = IsOn;
    }
}
