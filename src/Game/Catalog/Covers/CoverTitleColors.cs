namespace Velmora.Game.Catalog.Covers;

/// <summary>The colours of titles that are written over a cover, because the book has no drawn one.</summary>
internal static class CoverTitleColors
{
    private const string Table = "CatalogTitleColors";

    private static Dictionary<string, Color>? _colors;

    /// <summary>White for a book that has none of its own.</summary>
    public static Color Of(string bookId) => (_colors ??= Read()).TryGetValue(bookId, out var color) ? color : Color.White;

    private static Dictionary<string, Color> Read() => CatalogTables.Read(Table).ToDictionary(row => row.Key, row => ToColor(row.Value));

    private static Color ToColor(string hex)
    {
        if (Color.TryHex("#" + hex, out var color)) return color;
        Log.Error($"Invalid hex color value: {hex}");
        return Color.White;
    }
}
