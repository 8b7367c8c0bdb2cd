namespace Velmora.Game.Content.Index;

/// <summary>Books that new players meet first, if they speak one of the languages.</summary>
public sealed class StartBooksData
{
    /// <summary>As in "en".</summary>
    public List<string> langTag = [];

    public List<string> books = [];

    /// <summary>The books for new players who use the interface's language.</summary>
    public static IReadOnlyList<string> ForPlayer() =>
    [
        .. (ServerManager.JsonData?.StartBooks ?? [])
            .Where(entry => entry.langTag.Contains(LocalizController.CurrentLanguageTag))
            .SelectMany(entry => entry.books),
    ];
}
