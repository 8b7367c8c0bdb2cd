/*
 * Shrinks its object on press, enlarges it on release and returns it to normal size when a short
 * timer runs out. Scale sets size and timer together, so a new press also cancels a running
 * countdown.
 */
using System.Numerics;

namespace Velmora.Game.Shell.Buttons;

/// <summary>Gives a little under the finger and springs back.</summary>
public sealed class ButtonScaleStates : Component
{
    private const float PressedScale = 0.97f;
    private const float ReleasedScale = 1.02f;
    private const float ReleasedSeconds = 0.15f;

    public float ReleasedTimer { get; private set; }

    protected override void OnFirstUpdate()
    {
        var pointer = Get<PointerArea>() ?? Owner.With(new PointerArea());
        pointer.Pressed.Add(_ => Scale(PressedScale, 0));
        pointer.Released.Add(_ => Scale(ReleasedScale, ReleasedSeconds));
    }

    protected override void OnEnabled() => Scale(1, 0);

    protected override void OnUpdate()
    {
        // Zero means that no countdown runs, which is why the pressed size lasts as long as the
        // finger stays.
        if (ReleasedTimer <= 0) return;
        ReleasedTimer -= Clock.Delta;
        if (ReleasedTimer <= 0) Scale(1, 0);
    }

    private void Scale(float scale, float seconds)
    {
        Rect.Scale = new Vector3(scale);
        ReleasedTimer = seconds;
    }
}
