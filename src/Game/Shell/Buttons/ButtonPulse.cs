using System.Numerics;

namespace Velmora.Game.Shell.Buttons;

/// <summary>Lets a button breathe, so that it is noticed.</summary>
public sealed class ButtonPulse : Component
{
    private float _t;

    protected override void OnUpdate()
    {
        _t += Clock.UnscaledDelta;
        var scale = 1 + 0.03f * MathF.Sin(3 * _t);
        Rect.Scale = new Vector3(scale, scale, 1);
    }
}
