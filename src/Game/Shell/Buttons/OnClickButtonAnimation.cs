using System.Collections;
using System.Numerics;

namespace Velmora.Game.Shell.Buttons;

/// <summary>
/// Dips a button when it is tapped and raises <see cref="OnEndAnimation"/>, which holds the button's real action, when it is
/// back. A second tap counts for nothing, neither in the meantime nor while what the button opens is still coming.
/// </summary>
public sealed class OnClickButtonAnimation : Component
{
    private const double SecondsToOpen = 0.3;

    private Button? _button;
    private Routine? _animation;
    private double _actedAt = double.NegativeInfinity;

    /// <summary>Length of each half, in units of progress.</summary>
    public float durationAnimation { get; set; } = 1;

    /// <summary>Progress a second.</summary>
    public float speedAnimation { get; set; } = 10;

    public float scaleSizeForAnimation { get; set; } = 0.9f;

    /// <summary>What is scaled; the button itself when null.</summary>
    public SceneObject? animatingTransform { get; set; }

    public Signal OnEndAnimation { get; } = new();

    public Button btn => _button ??= Owner.Need<Button>();

    protected override void OnCreated()
    {
        animatingTransform ??= Owner;
        btn.Clicked.Add(() =>
        {
            if (_animation is null or { IsDone: true } && Clock.RealTime - _actedAt >= SecondsToOpen) _animation = StartRoutine(Animation());
        });
    }

    private IEnumerator Animation()
    {
        var target = animatingTransform!;
        try
        {
            foreach (var (from, to) in new[] { (1f, scaleSizeForAnimation), (scaleSizeForAnimation, 1f) })
            {
                for (var t = 0f; t < durationAnimation; t += Clock.Delta * speedAnimation)
                {
                    if (!target.IsAlive()) yield break;
                    target.Rect.Scale = new Vector3(float.Lerp(from, to, Math.Min(t, 1)));
                    yield return null;
                }
            }
        }
        finally
        {
            // Also when the button is hidden in the middle of it.
            if (target.IsAlive()) target.Rect.Scale = Vector3.One;
        }

        // Another button may have been quicker, and its window is leaving.
        if (!target.IsAlive() || !btn.Reacts) yield break;
        _actedAt = Clock.RealTime;
        OnEndAnimation.Raise();
    }
}
