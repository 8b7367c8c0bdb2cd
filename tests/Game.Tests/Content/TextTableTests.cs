/*
 * Checks the game's text table against itself, the configuration of the servers, the source code
 * of the game and its fonts. The rows are loaded once from the texts folder and shared by the
 * tests, which only read them. The tests gather their findings as readable lines and fail at the
 * end with the whole list, so one run shows all that has to be mended. Only the test about
 * senseless lines loads a small table of its own from a temporary folder.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Velmora.Game.Tests.Content;

/// <summary>Finds what a reader would meet as "#SomeKey" or as a sentence in the wrong language.</summary>
public sealed partial class TextTableTests
{
    private static readonly IReadOnlyList<LocalizTableData> Rows = LocalizTable.Load(Path.Combine(Folders.Content, "texts")).dataArray;

    [Fact]
    public void Every_text_stands_once_and_in_all_languages_with_the_same_placeholders()
    {
        var mistakes = new List<string>();
        foreach (var row in Rows)
        {
            // English is the yardstick: its placeholder numbers are compared with those of each
            // language, itself included. An English text with {0} and a German one without it
            // gives the mistake that German fills in "" but English "0".
            var wanted = Placeholders(row[Language.English]);
            foreach (var language in Enum.GetValues<Language>())
            {
                // An empty text is reported once as missing and isn't compared any further,
                // otherwise it would also count as lacking its placeholders.
                if (row[language].Length == 0) mistakes.Add($"{row.Source}: {row.ID} has no text in {language}.");
                else if (Placeholders(row[language]) is var found && found != wanted)
                    mistakes.Add($"{row.Source}: {row.ID} fills in \"{found}\" in {language}, but \"{wanted}\" in English.");
            }
        }

        mistakes.AddRange(Rows.GroupBy(row => row.ID).Where(rows => rows.Count() > 1).Select(rows => $"{rows.Last().Source}: {rows.Key} stands there already."));
        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    [Fact]
    public void A_line_that_makes_no_sense_costs_no_other_text()
    {
        var folder = TemporaryFolders.Create();
        // Each slip is of another kind: a text before any key, a line without its colon, an
        // unknown language, a language that isn't indented, and a key with a colon. First keeps
        // only its German text. What follows "Third:" is dropped too and doesn't overwrite the
        // "Two" of the key before it.
        File.WriteAllText(Path.Combine(folder, "slips.txt"), "  en: Lost\nFirst\n  en One\n  xx: Eins\nru: Один\n  de: Eins\nSecond\n  en: Two\nThird:\n  en: Three");

        var rows = LocalizTable.Load(folder).dataArray;

        Assert.Equal([("First", "", "", "Eins"), ("Second", "Two", "", "")], rows.Select(row => (row.ID, row[Language.English], row[Language.Russian], row[Language.Deutsch])));
    }

    [Fact]
    public void Whatever_the_servers_write_is_there_in_all_languages()
    {
        var missing = new List<string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Folders.Content, "config", "services"), "*.json"))
            Look(JsonNode.Parse(File.ReadAllText(file), documentOptions: new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true }), Path.GetFileName(file));
        Assert.True(missing.Count == 0, string.Join('\n', missing));

        // Walks the whole document, whatever its shape. An object with an "en" member counts as a
        // text and must have a member for the tag of each language. Its values are still visited,
        // as are all other objects and lists; plain values and nulls end the walk.
        void Look(JsonNode? node, string file)
        {
            if (node is JsonArray list) foreach (var item in list) Look(item, file);
            if (node is not JsonObject document) return;
            if (document.ContainsKey("en"))
                missing.AddRange(Enum.GetValues<Language>().Where(language => !document.ContainsKey(language.Tag())).Select(language => $"{file}: {document["en"]} has no text in {language}."));
            foreach (var (_, value) in document) Look(value, file);
        }
    }

    [Fact]
    public void Every_key_that_the_game_asks_for_has_a_text()
    {
        var known = Rows.Select(row => row.ID).ToHashSet();
        // Keys are found by searching the source text, so only those written as literals are
        // checked. A key that is put together at run time goes unnoticed here.
        var missing = Directory.EnumerateFiles(Path.Combine(Folders.Content, "../src/Game"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => KeyInCode().Matches(File.ReadAllText(file)), (file, match) => (File: Path.GetFileName(file), Key: match.Groups[1].Value))
            .Where(asked => !known.Contains(asked.Key))
            .Select(asked => $"{asked.File} asks for {asked.Key}.")
            .Distinct()
            .ToArray();

        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    /// <summary>
    /// The patterns look for polite forms of address. The Russian one spares words like "сайте",
    /// which end like a polite imperative, the German one needs the capital that tells "Ihnen" from
    /// "ihnen", and the Spanish one has no end of word, so "ustedes" is found as well.
    /// </summary>
    [Theory]
    [InlineData(Language.Russian, @"\b[Вв](ы|ам|ас|аш\w*)\b|(?<!са)[йи]те\b")]
    [InlineData(Language.Ukrainian, @"\b[Вв](ам|ас|аш\w*)\b|йте\b")]
    [InlineData(Language.Deutsch, @"\bIhnen\b")]
    [InlineData(Language.French, @"\b[Vv](otre|os)\b")]
    [InlineData(Language.Spanish, @"\b[Uu]sted")]
    [InlineData(Language.Indonesian, @"\bAnda\b")]
    public void Nobody_is_spoken_to_like_a_stranger(Language language, string formal) =>
        Assert.Empty(Rows.Where(row => Regex.IsMatch(row[language], formal)).Select(row => $"{row.Source}: {row.ID}: {row[language]}"));

    [Fact]
    public void A_full_width_space_parts_Japanese_sentences_that_end_in_a_mark() =>
        Assert.Empty(Rows.Where(row => Regex.IsMatch(row[Language.Japanese], @"[！？](?![！？」』）\u3000\n]|$)")).Select(row => $"{row.Source}: {row.ID}: {row[Language.Japanese]}"));

    [Fact]
    public void The_fonts_have_every_letter()
    {
        // A family is the part of the file name before the first hyphen, so its weights count
        // once. A letter is fine when at least one family has it. Texts are split into runes, not
        // chars, so that a letter made of two chars is looked up whole.
        var families = Directory.GetFiles(Path.Combine(Folders.Content, "fonts"), "*.ttf").Select(file => Path.GetFileName(file).Split('-')[0]).Distinct().ToArray();
        var missing = Rows
            .SelectMany(row => Enum.GetValues<Language>().SelectMany(language => row[language].EnumerateRunes()), (row, letter) => (row.ID, Letter: letter.ToString()))
            .Distinct()
            .Where(used => !families.Any(family => Fonts.HasAll(family, used.Letter)))
            .Select(used => $"{used.ID} needs \"{used.Letter}\".")
            .ToArray();

        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    /// <summary>
    /// Reduces a text to its distinct placeholder numbers in sorted order, so word order,
    /// repetition and number formats don't matter: "{1} of {0:N0}" and "{0}, [[1|" both give "0 1".
    /// Only one of the two groups matches at a time; the other is empty and adds nothing.
    /// </summary>
    private static string Placeholders(string text) =>
        string.Join(' ', Placeholder().Matches(text).Select(match => match.Groups[1].Value + match.Groups[2].Value).Distinct().Order());

    [GeneratedRegex(@"\{(\d+)[^}]*\}|\[\[(\d+)\|")]
    private static partial Regex Placeholder();

    // Localiz.G("Key"), Localiz.GF("Key", …), Localiz.G(culture, "Key", …) and TextLocalizeHandler { key = "Key" }.
    [GeneratedRegex(@"(?:Localiz\.GF?\((?:\w+, )?|Handler \{ key = )""([^""]+)""")]
    private static partial Regex KeyInCode();
}
