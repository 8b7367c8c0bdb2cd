namespace Velmora.Game.Shell.Theme;

/// <summary>The text looks of the interface. Sizes are for a screen of 1080 × 1920.</summary>
public static class Styles
{
    /// <summary>Everything that is operated.</summary>
    public const string UiFont = "Nunito";

    /// <summary>Everything that is read.</summary>
    public const string StoryFont = "Literata";

    public static TextStyle Title { get; } = new(UiFont, 54, Palette.Cream, Bold: true);
    public static TextStyle Heading { get; } = new(UiFont, 42, Palette.Cream, Bold: true);
    public static TextStyle Body { get; } = new(UiFont, 36, Palette.Cream, LineHeight: 1.1f);
    public static TextStyle Small { get; } = new(UiFont, 28, Palette.Sand);
    public static TextStyle Button { get; } = new(UiFont, 40, Palette.Ink, Bold: true);
    public static TextStyle Number { get; } = new(UiFont, 36, Palette.Cream, Bold: true);
}
