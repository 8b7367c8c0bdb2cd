using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement;

/// <summary>What the pages share on which the player's treasures stand in two columns.</summary>
internal static class Gallery
{
    public const float Gap = 50;
    public const float CellWidth = (Screen.Width - (Columns + 1) * Gap) / Columns;

    /// <summary>Above the treasures stands what they are called.</summary>
    public const float TitleHeight = 130;

    private const int Columns = 2;

    /// <summary>The contents of a page's scroll view; they grow with what is put there.</summary>
    public static SceneObject Grid(string name, float cellHeight, float top) => new(name, Place.Top(0))
    {
        new Grid
        {
            Columns = Columns,
            Cell = new Vector2(CellWidth, cellHeight),
            Spacing = new Vector2(Gap),
            Padding = new Padding(Gap, Gap, top, Gap),
            Alignment = Alignment.TopLeft,
        },
        new SizeFitter { Height = true },
    };

    /// <summary>Stands on the page in the place of the treasures while there are none.</summary>
    public static SceneObject Nothing(string name, string icon, Label text) => new(name, Place.Stretch(80, 80, 80, 480))
    {
        new SceneObject("Picture", Place.At(0.5f, 1, 320, 320)) { Looks.Icon(icon) },
        new SceneObject("Text", Place.Stretch(0, 0, 0, 370)) { text },
    };

    public static TextStyle NothingStyle { get; } = Styles.Body with { Size = 32, Color = Palette.Sand, Alignment = Alignment.Top };
}
