/*
 * Fades a curtain to black, runs a callback at full black and fades back, stepped by OnUpdate for
 * as long as the curtain is enabled.
 */
namespace Velmora.Game.Story.Screen;

/// <summary>Black between two scenes.</summary>
internal sealed class SubchapterDivider : Component
{
    private const float Speed = 1.7f;

    private float _dark;
    private bool _isDarkening;
    private Action? _whenDark;

    public required Picture Curtain { get; init; }

    /// <summary>Fades to black, runs <paramref name="whenDark"/> and fades back.</summary>
    public void Show(Action whenDark)
    {
        _whenDark = whenDark;
        _isDarkening = true;
        Curtain.Enabled = true;
    }

    public void Hide()
    {
        (_dark, _isDarkening, _whenDark) = (0, false, null);
        Curtain.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (!Curtain.Enabled) return;
        _dark = Math.Clamp(_dark + (_isDarkening ? 1 : -1) * Speed * Clock.Delta, 0, 1);
        Curtain.Color = Color.Black.WithAlpha(_dark);
        if (!_isDarkening && _dark == 0) Hide();
        if (!_isDarkening || _dark < 1) return;

        _isDarkening = false;
        // The callback is taken out and the direction turned before it runs, so it can call Show
        // or Hide itself and what it sets isn't overwritten afterwards.
        var then = _whenDark;
        _whenDark = null;
        then?.Invoke();
    }
}
