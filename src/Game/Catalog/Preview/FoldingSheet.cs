namespace Velmora.Game.Catalog.Preview;

/// <summary>
/// A sheet along the lower edge, as high as its contents if there is room. Of the part that folds only a first glance is to be
/// seen until the sheet is unfolded.
/// </summary>
internal sealed class FoldingSheet : Component
{
    private float _unfolded;

    /// <summary>Everything on the sheet, one below the other.</summary>
    public required SceneObject Content { get; init; }

    /// <summary>The window, in the contents, onto the part that folds.</summary>
    public required LayoutElement Window { get; init; }

    /// <summary>The part that folds.</summary>
    public required SceneObject Folding { get; init; }

    /// <summary>Hides where the first glance ends.</summary>
    public required Graphic Veil { get; init; }

    /// <summary>Height of the first glance.</summary>
    public required float Glance { get; init; }

    /// <summary>Room on the sheet above and below the contents.</summary>
    public required float Around { get; init; }

    /// <summary>Progress a second.</summary>
    public float Speed { get; init; } = 4;

    public bool IsUnfolded { get; set; }

    /// <summary>The sheet has become as small as it gets.</summary>
    public Signal Folded { get; } = new();

    protected override void OnFirstUpdate()
    {
        Rect.LayOutNow();
        Fit();
        Rect.LayOutNow();
        Fit();
    }

    protected override void OnUpdate()
    {
        if (IsUnfolded && _unfolded < 1) _unfolded = Math.Min(1, _unfolded + Clock.Delta * Speed);
        if (!IsUnfolded && _unfolded > 0)
        {
            _unfolded = Math.Max(0, _unfolded - Clock.Delta * Speed);
            if (_unfolded == 0) Folded.Raise();
        }
    }

    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        var whole = Folding.Rect.Height;
        var eased = _unfolded * _unfolded * (3 - 2 * _unfolded);
        Veil.Color = Color.White.WithAlpha(whole > Glance ? 1 - eased : 0);
        Window.PreferredHeight = float.Lerp(Math.Min(Glance, whole), whole, eased);
        Rect.SetHeight(Math.Min(Content.Rect.Height + Around, Owner.Parent!.Rect.Height));
    }
}
