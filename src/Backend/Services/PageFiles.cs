using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>The texts of pages, in English and some further languages.</summary>
internal sealed class PageFiles(string contentFolder)
{
    /// <summary>A page in the reader's language, or in English; null when there is none of this name.</summary>
    public string? Find(HttpContext context, string page) =>
        ReaderLanguage.Of(context).Select(language => Folders.Below(Path.Combine(contentFolder, "pages"), $"{page}.{language}.html")).FirstOrDefault(File.Exists) is { } file
            ? WebPages.Read(Path.Combine(contentFolder, "web"), "frame").Replace("{text}", File.ReadAllText(file))
            : null;
}
