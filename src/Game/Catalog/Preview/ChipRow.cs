/*
 * Builds a titled strip of chips that scrolls sideways, and the chips themselves. The caller makes
 * chips with Chip and passes them to Build, which puts them into a content row as wide as its
 * chips. That row moves behind a clipped viewport of fixed height.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Preview;

/// <summary>A line of small buttons under a title, which moves sideways when there are many.</summary>
internal static class ChipRow
{
    private const float Width = 180;
    private const float Height = 96;
    private const float IconSize = 40;

    public static SceneObject Build(string name, string title, IEnumerable<SceneObject> chips)
    {
        // Used twice below: as a child of the viewport, to be drawn and clipped, and as the object
        // that the scroll view moves.
        var content = new SceneObject("Content", Place.Left(0))
        {
            new Row { Spacing = 14, Alignment = Alignment.Left, Padding = new Padding(Spacing.Edge, 0) },
            new SizeFitter { Width = true },
        };
        // A lazy sequence of chips is run here, once.
        foreach (var chip in chips) content.Add(chip);

        return new SceneObject(name)
        {
            new Column { ExpandWidth = true, Spacing = Spacing.Tight },
            new SceneObject("Title") { new Label { Style = Styles.Small with { Alignment = Alignment.Left }, Text = title, Margin = new Padding(Spacing.Edge, 0) } },
            new SceneObject("Viewport")
            {
                new LayoutElement { PreferredHeight = Height },
                new ClipArea(),
                new ScrollView { Content = content, Horizontal = true, Vertical = false },
                content,
            },
        };
    }

    /// <param name="icon">Follows the text.</param>
    /// <param name="amount">Follows the icon.</param>
    public static SceneObject Chip(string name, string text, Action tap, bool isChosen = false, string icon = "", string amount = "")
    {
        // Deliberate, further down, is enabled only for a chip with an amount, so a chip that
        // costs nothing goes without it.
        var button = new Button();
        button.Clicked.Add(tap);
        var chip = new SceneObject(name)
        {
            new LayoutElement { MinWidth = Width, PreferredHeight = Height },
            new Row { Spacing = 8, Padding = new Padding(16, 0), Alignment = Alignment.Center },
            new Picture { Color = isChosen ? Palette.Amber : Palette.PlumLight, Corner = 28 },
            button,
            new Deliberate { Enabled = amount.Length > 0, TimeToRead = 1 },
            new SceneObject("Text") { Text(text, isChosen) },
        };
        // Added after the text, as the row lays out its children in order: a chapter for 3 tickets
        // reads caption, ticket, 3. An empty string leaves the part out.
        if (icon.Length > 0) chip.Add(new SceneObject("Icon") { new LayoutElement { PreferredWidth = IconSize, PreferredHeight = IconSize }, Looks.Icon(icon) });
        if (amount.Length > 0) chip.Add(new SceneObject("Amount") { Text(amount, isChosen) });
        return chip;
    }

    private static Label Text(string text, bool isChosen) =>
        new() { Style = Styles.Number with { Size = 32, Color = isChosen ? Palette.Ink : Palette.Cream }, Text = text };
}
