/*
 * Compares the scroll position in each frame with the first one noted, and sends one step when it
 * has moved by more than 0.02 and another when it is down to 0.02 or less. It switches itself off
 * after both, or when there is no scroll view.
 */
namespace Velmora.Game.Analytics.Funnel;

/// <summary>Notes on the catalog's scroll view whether a new player looks further than the first screen, and to the end.</summary>
public sealed class FtueCatalogScrollTracker : Component
{
    private const float Noticeable = 0.02f;

    private ScrollView? _scroll;
    /// <summary>
    /// Below 0 means that no start is noted yet; the first frame stores one and compares nothing.
    /// </summary>
    private float _startPos = -1;
    private bool _scrollSent;
    private bool _bottomSent;

    protected override void OnCreated() => _scroll = Get<ScrollView>();

    protected override void OnUpdate()
    {
        if (_scroll is null)
        {
            Enabled = false;
            return;
        }

        var position = _scroll.Position.Y;
        if (_startPos < 0)
        {
            _startPos = position;
            return;
        }

        if (!_scrollSent && Math.Abs(position - _startPos) > Noticeable)
        {
            _scrollSent = true;
            FtueFunnel.Step("catalog_scroll");
        }

        if (!_bottomSent && position <= Noticeable)
        {
            _bottomSent = true;
            FtueFunnel.Step("catalog_bottom");
        }

        if (_scrollSent && _bottomSent) Enabled = false;
    }
}
