/*
 * Turns a loading wheel by a fixed angle each time enough frame time has gathered; Build makes the
 * wheel inside a layout box of the same size.
 */
namespace Velmora.Game.Identity.Social.Windows;

/// <summary>Turns in steps, as long as something is waited for.</summary>
public sealed class Social_UIElement_LoadingImage : Component
{
    private float _time;

    /// <summary>Degrees, clockwise.</summary>
    public float tickAngle { get; init; } = 45;

    public float tickTime { get; init; } = 0.2f;

    internal static SceneObject Build() => new("Loading")
    {
        new LayoutElement { PreferredWidth = 96, PreferredHeight = 96 },
        new SceneObject("Wheel", Place.Center(96, 96)) { Shell.Theme.Looks.Icon("UI/loading"), new Social_UIElement_LoadingImage() },
    };

    protected override void OnUpdate()
    {
        _time += Clock.Delta;
        if (_time < tickTime) return;
        // Time beyond the tick is dropped. At 45 degrees, a full turn takes eight ticks, at least
        // 1.6 seconds.
        _time = 0;
        Rect.Rotation -= tickAngle;
    }
}
