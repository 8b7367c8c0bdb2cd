namespace Velmora.Game.Story.Screen;

/// <summary>Something that is seen for a moment.</summary>
internal sealed class Notice : Component
{
    private const float FadeSeconds = 0.2f;

    private float _left;
    private float _shown;

    /// <summary>What it says; null for a notice without words.</summary>
    public Label? Text { get; init; }

    /// <summary>Ends with its moment rather than waiting for the next.</summary>
    public bool IsForOnce { get; set; }

    public void Show(float seconds)
    {
        if (!Owner.Active) _shown = 0;
        _left = seconds;
        Fade();
        Owner.Active = true;
    }

    public void Hide()
    {
        _left = 0;
        Owner.Active = false;
    }

    protected override void OnUpdate()
    {
        _shown += Clock.Delta;
        _left -= Clock.Delta;
        if (_left > 0) Fade();
        else if (IsForOnce) Owner.Destroy();
        else Hide();
    }

    private void Fade() => Owner.Need<FadeGroup>().Opacity = Math.Min(_shown, _left) / FadeSeconds;
}
