using System.Numerics;

namespace Velmora.Game.Shell.Buttons;

/// <summary>Lets a button breathe, so that it is noticed.</summary>
public sealed class ButtonPulse : Component
{
    private const float Speed = 3;

    private float _t;

    /// <summary>It then rests until it is enabled again: a menu that never stands still keeps the machine busy.</summary>
    public int Breaths { get; init; } = int.MaxValue;

    protected override void OnEnabled() => _t = 0;

    protected override void OnUpdate()
    {
        _t += Clock.UnscaledDelta;
        if (_t * Speed >= MathF.Tau * Breaths) Enabled = false;
        var scale = Enabled ? 1 + 0.03f * MathF.Sin(Speed * _t) : 1;
        Rect.Scale = new Vector3(scale, scale, 1);
    }
}
