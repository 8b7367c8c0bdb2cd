namespace Velmora.Game.Content;

/// <summary>The content of the open book.</summary>
public sealed class BundlesController : Component
{
    /// <summary>A text of the whole book, or null.</summary>
    public static string? GetSharedStringsValue(string id) => null;

    /// <summary>A text of the open chapter, or an empty one.</summary>
    public static string GetChapterStringsValue(string id) => "";
}
