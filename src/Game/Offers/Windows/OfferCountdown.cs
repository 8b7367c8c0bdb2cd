using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

/// <summary>Writes on its label how long something still lasts, and tells once when it is over.</summary>
public sealed class OfferCountdown : Component
{
    private int? _shown;

    public Signal Finished { get; } = new();

    /// <summary>Asked in each frame: time goes on also while the game doesn't run.</summary>
    public Func<int>? SecondsLeft { get; set; }

    /// <summary>A clock, and the time that is left.</summary>
    public static (SceneObject Row, OfferCountdown Countdown) Build(Place place, TextStyle style)
    {
        var countdown = new OfferCountdown();
        var size = style.Size * 1.2f;
        return (new SceneObject("Timer", place)
        {
            new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
            new SceneObject("Clock") { new LayoutElement { PreferredWidth = size, PreferredHeight = size }, Looks.Icon("UI/clock") },
            new SceneObject("Left") { new Label { Style = style }, countdown },
        }, countdown);
    }

    protected override void OnUpdate()
    {
        if (SecondsLeft?.Invoke() is not { } seconds || seconds == _shown) return;
        _shown = seconds;
        Owner.Need<Label>().Text = OfferPopUpLocal.FormatTimer(seconds);
        if (seconds <= 0) Finished.Raise();
    }
}
