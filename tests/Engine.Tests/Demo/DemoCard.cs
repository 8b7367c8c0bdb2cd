/*
 * Builds a card with a dimmed background, a title and a close button, and moves it in and out.
 * Show and the close button merely set _isOpen; OnUpdate then moves _shown towards 1 or 0 and
 * derives opacity and panel position from it. The owner is inactive while the card is hidden.
 */
using System.Numerics;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Sounds;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Tests.Demo;

/// <summary>A card that slides in from below over everything else.</summary>
public sealed class DemoCard : Component
{
    private const float Height = 900;

    private readonly FadeGroup _fade = new() { Opacity = 0 };
    private readonly SoundSource _sound = new() { Clip = DemoChime.Create() };
    /// <summary>
    /// How far the card is in, from 0 (hidden) to 1 (in place).
    /// </summary>
    private float _shown;
    private bool _isOpen;

    public required Label Title { get; init; }

    public SceneObject Build(Color paper, Color accent, Color ink)
    {
        var close = new Button();
        close.Clicked.Add(() => _isOpen = false);
        // The dark picture fills the screen and takes input, so taps beside the panel do not reach
        // the list behind it.
        return new SceneObject("Card", Place.Stretch())
        {
            _fade,
            _sound,
            new Picture { Color = Color.Black.WithAlpha(0.6f), TakesInput = true },
            this,
            new SceneObject("Panel", Place.Bottom(Height, side: 30))
            {
                new Picture { Color = paper, Corner = 50, TakesInput = true },
                new SceneObject("Title", Place.Top(300, margin: 80, side: 60)) { Title },
                new SceneObject("Close", Place.At(0.5f, 0, 500, 120, y: 120))
                {
                    new Picture { Color = accent, Corner = 60 },
                    close,
                    new SceneObject("Text", Place.Stretch()) { new Label { Text = "Close", Size = 48, Color = ink, Bold = true } },
                },
            },
        };
    }

    public void Show(string title)
    {
        Title.Text = title;
        _isOpen = true;
        // OnUpdate switches the owner off at the end of closing, so it has to be switched on again
        // here.
        Owner.Active = true;
        _sound.Play();
    }

    protected internal override void OnCreated() => Owner.Active = false;

    protected internal override void OnUpdate()
    {
        // At 4 per second the whole way takes 0.25 s, and closing halfway through opening turns
        // back from there.
        _shown = Math.Clamp(_shown + Clock.Delta * (_isOpen ? 4 : -4), 0, 1);
        _fade.Opacity = _shown;
        // Squaring slows the panel towards its place: at _shown 0.5 rest is 0.25, so y is 40 - 225
        // = -185.
        var rest = (1 - _shown) * (1 - _shown);
        Owner.Child("Panel").Rect.AnchoredPosition = new Vector2(0, 40 - rest * Height);
        if (_shown == 0) Owner.Active = false;
    }
}
