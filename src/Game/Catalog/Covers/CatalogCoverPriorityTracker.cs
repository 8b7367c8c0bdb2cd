using System.Collections;

namespace Velmora.Game.Catalog.Covers;

/// <summary>While the covers are still being loaded, lets those come first that the player looks at.</summary>
public sealed class CatalogCoverPriorityTracker : Component
{
    private const float CHECK_INTERVAL = 0.3f;
    private const float IDLE_TIMEOUT = 90;

    /// <summary>Covers this far above and below the screen count too.</summary>
    private const float Margin = 400;

    private Routine? _watch;

    /// <summary>Starts on a scroll view, or starts over.</summary>
    public static void Watch(ScrollView scroll)
    {
        var tracker = scroll.Get<CatalogCoverPriorityTracker>() ?? scroll.Owner.With(new CatalogCoverPriorityTracker());
        tracker.Enabled = false;
        tracker.Enabled = true;
    }

    protected override void OnEnabled() => _watch = StartRoutine(AskForCovers());

    protected override void OnDisabled() => StopRoutine(_watch);

    private IEnumerator AskForCovers()
    {
        var end = Clock.UnscaledTime + IDLE_TIMEOUT;
        while (Clock.UnscaledTime <= end && Get<ScrollView>() is { } scroll)
        {
            CoverBookHandler.RequestVisibleCoversPriority((scroll.Viewport ?? scroll.Owner).Rect, Margin);
            yield return Wait.RealSeconds(CHECK_INTERVAL);
        }

        Enabled = false;
    }
}
