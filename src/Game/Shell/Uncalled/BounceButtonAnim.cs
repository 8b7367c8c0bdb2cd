using System.Numerics;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>Swells to 110 % and falls back, once a second, to draw the eye.</summary>
public sealed class BounceButtonAnim : Component
{
    private float _timer;
    private bool _growing = true;

    /// <summary>The scale that the bounce starts from.</summary>
    public Vector3 StartLS { get; private set; }

    public void ReturnToStartLS()
    {
        if (StartLS == Vector3.Zero) StartLS = Vector3.One;
        Rect.Scale = StartLS;
    }

    protected override void OnFirstUpdate() => StartLS = Rect.Scale;

    protected override void OnUpdate()
    {
        _timer += 2 * Clock.Delta;
        if (_timer > 1)
        {
            _timer = 0;
            _growing = !_growing;
        }

        var swell = _growing ? _timer * _timer * _timer : 1 - _timer;
        Rect.Scale = StartLS * (1 + 0.1f * swell);
    }
}
