using System.Collections;

namespace Velmora.Game.Catalog;

/// <summary>Reports once that a card of the catalog was really seen.</summary>
public sealed class CatalogImpressionTracker : Component
{
    private const float TickSec = 0.35f;

    /// <summary>So far beyond the edge of the screen still counts as seen.</summary>
    private const float Margin = 60;

    /// <summary>Seen at so many looks in a row.</summary>
    private const int EnoughTicks = 2;

    private string _bookId = "";
    private string _shelfId = "";
    private int _slot;
    private bool _armed;
    private bool _fired;
    private Routine? _watch;

    /// <summary>Says what the card shows and where. Afterwards it is reported anew.</summary>
    public void Arm(string bookId, string shelfId, int slot)
    {
        (_bookId, _shelfId, _slot) = (bookId, shelfId, slot);
        (_armed, _fired) = (true, false);
        Restart();
    }

    protected override void OnEnabled() => Restart();

    private void Restart()
    {
        StopRoutine(_watch);
        if (_armed && !_fired && Owner.IsActiveInTree) _watch = StartRoutine(Watch());
    }

    private IEnumerator Watch()
    {
        for (var ticks = 0; ticks < EnoughTicks; ticks = IsOnScreen() ? ticks + 1 : 0) yield return Wait.Seconds(TickSec);

        _fired = true;
        ZIRerarerir.TrackEvent("catalog_impression", "catalog", ("book_id", _bookId), ("shelf", _shelfId), ("slot", _slot));
    }

    private bool IsOnScreen()
    {
        var point = Rect.ScreenPosition;
        return point.X > -Margin && point.X < Screen.Width + Margin && point.Y > -Margin && point.Y < Screen.Height + Margin;
    }
}
