/*
 * Swells its owner along half a sine wave and back, as a factor on the resting Size, so Size can
 * change even during a beat. Run stops the pulse in progress before starting another, which keeps
 * two routines from setting the scale in turn. The first heart enabled in a run beats twice
 * unasked.
 */
using System.Collections;
using System.Numerics;

namespace Velmora.Game.Catalog.Favorites;

/// <summary>Lets a heart beat. The first one that a player meets in a run beats by itself, to be noticed.</summary>
public sealed class HeartPulse : Component
{
    private const float BeatSeconds = 0.35f;
    private const float PauseSeconds = 0.25f;
    private const float Swell = 0.28f;

    private static bool _hinted;

    private Routine? _pulse;

    /// <summary>The size between the beats.</summary>
    public float Size
    {
        get;
        set
        {
            field = value;
            Scale(1);
        }
    } = 1;

    public void PulseOnce() => Run(1);

    public void Run(int beats)
    {
        StopRoutine(_pulse);
        _pulse = StartRoutine(Beat(beats));
    }

    protected override void OnEnabled()
    {
        if (_hinted) return;
        _hinted = true;
        Run(2);
    }

    /// <summary>
    /// A heart hidden in mid-beat would otherwise keep its swollen scale.
    /// </summary>
    protected override void OnDisabled() => Scale(1);

    private IEnumerator Beat(int beats)
    {
        for (; beats > 0; beats--)
        {
            for (var t = 0f; t < 1; t += Clock.Delta / BeatSeconds)
            {
                // With a Size of 1.12 the peak, at t = 0.5, is 1.12 × 1.28, about 1.43.
                Scale(1 + Swell * MathF.Sin(MathF.PI * t));
                yield return null;
            }

            Scale(1);
            yield return Wait.Seconds(PauseSeconds);
        }
    }

    private void Scale(float scale)
    {
        if (HasOwner) Rect.Scale = new Vector3(Size * scale, Size * scale, 1);
    }
}
