namespace Velmora.Game.Content.Texts;

/// <summary>
/// The fixed texts of the interface, read from the files in <c>content/texts</c>: a key, and below it a line for
/// each language.
/// </summary>
public sealed class LocalizTable
{
    /// <summary>All rows in the order of the files.</summary>
    public IReadOnlyList<LocalizTableData> dataArray { get; }

    private LocalizTable(List<LocalizTableData> rows) => dataArray = rows;

    public static LocalizTable LoadAll() => Load(Path.Combine(Folders.Content, "texts"));

    /// <summary>A line that makes no sense is left out, with file and number in the log.</summary>
    public static LocalizTable Load(string folder)
    {
        var rows = new List<LocalizTableData>();
        foreach (var file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal)) Read(file, rows);
        return new LocalizTable(rows);
    }

    private static void Read(string file, List<LocalizTableData> rows)
    {
        LocalizTableData? row = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var text = line.AsSpan().Trim();
            if (text.Length == 0 || text[0] == '#') continue;
            if (!char.IsWhiteSpace(line[0]) && !text.Contains(':'))
            {
                rows.Add(row = new LocalizTableData(text.ToString(), $"{Path.GetFileName(file)}, line {number}"));
            }
            else if (char.IsWhiteSpace(line[0]) && text is [_, _, ':', .. var words] && LanguageExtensions.FromTag(text[..2]) is { } language && row?[language] is "")
            {
                row[language] = words.TrimStart().ToString().Replace("\\n", "\n");
            }
            else
            {
                // Below a key with a slip stand texts that the key above has already.
                Log.Error($"{file}:{number}: \"{text}\" is neither a key nor, indented below one, the only text of its language, like \"en: Hello\".");
            }
        }
    }
}
