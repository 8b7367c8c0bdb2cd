namespace Velmora.Bench;

/// <summary>Content for the servers: the configuration that the game ships with, and books of one chapter each, in which somebody tells and tells.</summary>
internal static class MadeUpBooks
{
    /// <param name="line">What the line with this number says.</param>
    public static void Write(string content, int books, int lines, Func<int, string> line)
    {
        foreach (var part in (string[])["config", Path.Combine("config", "services")])
        {
            Directory.CreateDirectory(Path.Combine(content, part));
            foreach (var file in Directory.GetFiles(Path.Combine(Folders.Content, part))) File.Copy(file, Path.Combine(content, part, Path.GetFileName(file)));
        }

        var story = string.Concat(Enumerable.Range(1, lines).Select(number => $": {line(number)}\n"));
        for (var book = 0; book < books; book++)
        {
            var folder = Path.Combine(content, "books", $"book{book}");
            Directory.CreateDirectory(Path.Combine(folder, "chapters"));
            File.WriteAllText(Path.Combine(folder, "book.txt"), "languages: English\ntitle: A Tale\nabout: Long.\nhero: woman or man\nplaces:\n  quay:\n");
            File.WriteAllText(Path.Combine(folder, "chapters", "1.story"), "title: One\n\nscene quay\n" + story);
        }
    }
}
