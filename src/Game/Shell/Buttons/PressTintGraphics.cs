/*
 * Tints a set of graphics while the pointer is down on their object and sets them back to white on
 * release, on leaving or when disabled.
 */
namespace Velmora.Game.Shell.Buttons;

/// <summary>Darkens pictures while their button is pressed.</summary>
public sealed class PressTintGraphics : Component
{
    private static readonly Color UsualTint = new(0.76f, 0.76f, 0.76f);

    private Graphic[] _targets = [];
    private Color _pressed = UsualTint;

    /// <summary>
    /// Replaces both colour and targets but repaints nothing; the colour shows from the next press
    /// on.
    /// </summary>
    public void Setup(Color pressedMultiplier, params Graphic[] targets) => (_pressed, _targets) = (pressedMultiplier, targets);

    protected override void OnCreated()
    {
        var pointer = Get<PointerArea>() ?? Owner.With(new PointerArea());
        pointer.Pressed.Add(_ => Apply(_pressed));
        pointer.Released.Add(_ => Apply(Color.White));
        pointer.Left.Add(_ => Apply(Color.White));
    }

    /// <summary>
    /// A button hidden in mid-press may get no release, and would otherwise come back dark.
    /// </summary>
    protected override void OnDisabled() => Apply(Color.White);

    private void Apply(Color tint)
    {
        foreach (var target in _targets.Where(target => target.IsAlive())) target.Tint = tint;
    }
}
