namespace Velmora.Game.Content.Index;

/// <summary>Books that new players meet first, if they speak one of the languages.</summary>
public sealed class StartBooksData
{
    /// <summary>As in "en".</summary>
    public List<string> langTag = [];

    public List<string> books = [];
}
