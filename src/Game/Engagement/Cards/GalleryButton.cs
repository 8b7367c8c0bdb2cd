/*
 * Combines a rounded plate, a button and a caption into one control. Build places them in a row by
 * shares of its width, and Display later sets text, colours and whether it can be pressed.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

/// <summary>A button in the head of the card gallery.</summary>
public sealed class GalleryButton : Component
{
    private const float TextSize = 36;

    public Button Button { get; } = new();

    /// <summary>
    /// The text may go down to 21.6, which is 60 percent of 36, to fit its one line.
    /// </summary>
    public Label Caption { get; } = new()
    {
        Style = Styles.Number with { Size = TextSize },
        MinSize = TextSize * 0.6f,
        MaxLines = 1,
        Margin = new Padding(14, 2),
    };

    public GalleryRoundedGraphic Ground { get; } = new() { Color = Palette.PlumLight };

    /// <param name="from">Left edge, as a share of the row's width.</param>
    /// <param name="to">Right edge.</param>
    public static SceneObject Build(string name, GalleryButton button, float from, float to) =>
        new(name, Place.Stretch() with { AnchorMin = new(from, 0), AnchorMax = new(to, 1) })
        {
            button,
            button.Ground,
            button.Button,
            new SceneObject("Label", Place.Stretch()) { button.Caption },
        };

    public void Display(string text, bool isLit, bool isEnabled = true)
    {
        Caption.Text = text;
        Ground.Color = isLit ? Palette.Amber : Palette.PlumLight;
        Caption.Color = isLit ? Palette.Ink : Palette.Cream;
        Button.Interactable = isEnabled;
        // Being disabled halves the opacity through Tint, so the lit or unlit colour set above
        // stays as it is.
        Caption.Tint = Color.White.WithAlpha(isEnabled ? 1 : 0.5f);
    }
}
