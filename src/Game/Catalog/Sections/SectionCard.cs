using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Sections;

/// <summary>What the cards of all sections look like: a cover, and below it who it is.</summary>
internal static class SectionCard
{
    public const float CaptionHeight = 120;

    /// <summary>For what is free.</summary>
    public static Color Green { get; } = new(0.16f, 0.6f, 0.4f);

    /// <summary>For what the player has already.</summary>
    public static Color Blue { get; } = new(0.18f, 0.42f, 0.86f);

    private const float Corner = 24;
    private const float BadgeStep = 50;

    /// <param name="size">With the caption.</param>
    /// <param name="cover">Made by <see cref="CatalogCovers.Pick"/>.</param>
    /// <param name="onTap">Not raised by what lies on the card.</param>
    /// <returns>The card, and the part with the cover, for badges.</returns>
    public static (SceneObject Card, SceneObject Cover) Build(string name, Vector2 size, string? cover, string title, string subtitle, Action onTap)
    {
        var button = new Button();
        button.Clicked.Add(onTap);
        var frame = ServerCover.Build(cover, Place.Stretch(0, CaptionHeight, 0, 0));
        var text = Label.Escape(title) + (subtitle.Length > 0 ? $"\n<size=80%><color=#cdb9cc>{Label.Escape(subtitle)}" : "");
        var card = new SceneObject(name, Place.Sized(size.X, size.Y))
        {
            new Picture { Color = Palette.PlumLight, Corner = Corner },
            button,
            new ClipArea { Corner = Corner },
            frame,
            new SceneObject("Title", Place.Bottom(CaptionHeight - 12, margin: 6, side: 12))
            {
                new Label { Text = text, Style = Styles.Small with { Size = 30, Color = Palette.Cream, Bold = true, LineHeight = 0.95f }, MinSize = 24, MaxLines = 3, Ellipsis = true },
            },
        };
        return (card, frame);
    }

    /// <summary>A word on a cover's upper left corner, below those that are there already.</summary>
    public static void AddBadge(SceneObject cover, string text, Color color) =>
        cover.Add(Badge(text, color, Place.At(0, 1, 0, 44, 8, -8 - BadgeStep * cover.Children.Count(child => child.Name == "Badge"))));

    public static SceneObject Badge(string text, Color color, Place place) => new("Badge", place)
    {
        new Picture { Color = color, Corner = 22 },
        new Row { Padding = new Padding(16, 0), ExpandHeight = true },
        new SizeFitter { Width = true },
        new SceneObject("Text") { new Label { Text = text, Tags = false, Style = Styles.Small with { Size = 25, Bold = true, Color = Color.White }, Wraps = false } },
    };

    /// <summary>How far the player has come, along the cover's lower edge.</summary>
    public static void AddProgress(SceneObject cover, float progress) => cover.Add(new SceneObject("Progress", Place.Bottom(10))
    {
        new Picture { Color = Color.Black.WithAlpha(0.5f) },
        new SceneObject("Bar", Place.Stretch()) { new Picture { Color = Palette.Amber, Mode = PictureMode.Filled, Fill = progress } },
    });
}
