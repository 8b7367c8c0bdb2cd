using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>Pages that hold little but text. Long ones are a file for each language that they are there in, the others one file with the words of all.</summary>
internal sealed class PageFiles(string contentFolder, WebPages pages)
{
    /// <summary>A page in the reader's language, or in English; null when there is none of this name.</summary>
    public string? Find(HttpContext context, string page) =>
        ReaderLanguage.Of(context).Select(language => $"{page}.{language}.html").Append($"{page}.html")
            .Select(name => Folders.Below(Path.Combine(contentFolder, "pages"), name)).FirstOrDefault(File.Exists) is { } file
            ? pages.WordsFor(context).Fill(WebPages.Read(Path.Combine(contentFolder, "web"), "frame").Replace("{text}", File.ReadAllText(file)))
            : null;
}
