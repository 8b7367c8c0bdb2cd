using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Backend.Services.Sections;

namespace Velmora.Game.Tests.Backend;

/// <summary>What authors of the website's stories and series can get wrong without noticing.</summary>
public sealed partial class SiteTests
{
    private static readonly string Content = Path.Combine(TestContent.Repository, "content");

    public static TheoryData<string> Stories => [.. Folders("stories")];

    public static TheoryData<string> Series => [.. Folders("series")];

    [Theory]
    [MemberData(nameof(Stories))]
    public void Every_choice_leads_somewhere_and_every_ending_can_be_found(string story)
    {
        var english = WebStory.Read(SiteText.Read(story, ["en"])).Passages;
        foreach (var (name, passage) in english)
        {
            Assert.True(passage.Ending.Length > 0 != passage.Choices.Count > 0, $"{name} is an ending, or leads on.");
            Assert.True(passage.Ending.Length > 0 || passage.Choices.Any(choice => choice.Needs.Length == 0), $"{name} may offer nothing.");
        }

        var (reached, open) = (new HashSet<string>(), new Stack<string>(["start"]));
        while (open.TryPop(out var name))
            if (reached.Add(name)) foreach (var choice in english[name].Choices) open.Push(choice.To);
        Assert.Equal(english.Keys.Order(), reached.Order());

        var notes = english.Values.SelectMany(passage => passage.Choices).Select(choice => choice.Note).ToHashSet();
        Assert.All(english.Values.SelectMany(passage => passage.Choices), choice => Assert.Contains(choice.Needs, notes));

        // Only the words may differ between languages.
        var russian = WebStory.Read(SiteText.Read(story, ["ru"])).Passages;
        Assert.Equal(english.Select(Structure), russian.Select(Structure));

        static string Structure(KeyValuePair<string, WebStory.Passage> passage) =>
            $"{passage.Key} {passage.Value.Ending.Length > 0} {string.Join(' ', passage.Value.Choices.Select(choice => choice with { Text = "" }))}";
    }

    [Theory]
    [InlineData("* Go on -> end  ", " > end")]
    [InlineData("* Go on [lamp] -> end +key", "lamp > end + key")]
    [InlineData("“Exit -> left”, it says.\n\n* — I go? -> end", " > end")]
    [InlineData("* Go on end", null)]
    [InlineData("Go on -> end", null)]
    [InlineData("*Go on -> end", null)]
    [InlineData("* Go -> on -> end", null)]
    [InlineData("* Go on [lamp -> end", null)]
    [InlineData("* Go on -> end key", null)]
    [InlineData("* Go on -> ende", null)]
    public void A_choice_says_where_it_leads_and_who_may_take_it(string line, string? choice)
    {
        var file = Path.Combine(TemporaryFolders.Create(), "en.txt");
        File.WriteAllText(file, $"title: A Tale\n\n\n== start\nA hall.\n\n{line}\n\n== end | The End\nNight.");

        if (choice is null) Assert.Equal(7, Assert.Throws<BookException>(Read).Mistakes.Single().Line);
        else Assert.Equal(choice, Read());

        string Read()
        {
            var read = WebStory.Read(SiteText.Read(file)).Passages["start"].Choices.Single();
            return $"{read.Needs} > {read.To}" + (read.Note.Length > 0 ? $" + {read.Note}" : "");
        }
    }

    [Fact]
    public void Series_and_books_are_written_as_their_language_is()
    {
        var file = Path.Combine(TemporaryFolders.Create(), "ru.txt");
        File.WriteAllText(file, "title: Дама\ncast: Дама с зонтом (7) a/B\n \n# Раз\nДама с зонтом (7) (sad): ?! А я?\n: — Иду! — и ушла.\n\n\n# *Два*\n: * * *");
        var text = SiteText.Read(file);

        // A blank that no line ends with is written "_" here.
        Assert.Equal("# Раз\nДама с зонтом (7) (sad): ?! А_я?\n: — Иду!_— и_ушла.\n\n\n# *Два*\n: * * *", WebSeries.Read(text).Replace('\u00a0', '_'));
        Assert.Equal("<h2>Раз</h2>\n<p>Дама с_зонтом (7) (sad):_?! А_я?\n:_— Иду!_— и_ушла.</p>\n<h2><i>Два</i></h2>\n<p>: * * *</p>", text.ToHtml().Replace("&#160;", "_"));
    }

    [Theory]
    [MemberData(nameof(Series))]
    public void Everybody_who_speaks_in_a_series_has_a_face_and_every_scene_a_place(string series)
    {
        var lines = new[] { "en", "ru" }.Select(language => SiteText.Read(series, [language])).Select(text => Check(text)).ToArray();
        Assert.Equal(lines[0], lines[1]);

        static int Check(SiteText text)
        {
            if (text["scene"].Length > 0) CheckScene(text["scene"]);
            var cast = text["cast"].Split(", ", StringSplitOptions.RemoveEmptyEntries).ToDictionary(person => person[..person.LastIndexOf(' ')], person => person[(person.LastIndexOf(' ') + 1)..].Split('/'));
            var lines = text.Body.Split('\n').Where(line => line.Length > 1 && line[0] != '#').ToArray();
            foreach (var line in lines)
            {
                if (line.StartsWith("scene ", StringComparison.Ordinal)) CheckScene(line[6..]);
                else if (SpokenLine().Match(line) is { Success: true } spoken)
                {
                    if (spoken.Groups["name"].Length == 0) continue;
                    var person = cast[spoken.Groups["name"].Value];
                    var mood = spoken.Groups["mood"].Value is { Length: > 0 } given ? char.ToUpperInvariant(given[0]) + given[1..] : "Standart";
                    string[] parts = person.Length == 2 ? [""] : ["/Base", $"/Emotions_{mood}", .. person[2..].Select(part => "/" + part)];
                    Assert.All(parts, part => Assert.True(File.Exists(Path.Combine(Content, "books", person[0], "pictures", "characters", person[1] + part + ".svg")), $"{line}: {part}"));
                }
                else Assert.Fail(line);
            }

            return lines.Length;
        }

        static void CheckScene(string scene)
        {
            var parts = scene.Split(' ', '/');
            Assert.True(File.Exists(Path.Combine(Content, "books", parts[0], "pictures", "locations", parts[1] + ".svg")), scene);
            Assert.True(File.Exists(Path.Combine(Content, "books", "_common", "sounds", "places", parts[2] + ".ogg")), scene);
            if (parts.Length > 3) Assert.True(File.Exists(Path.Combine(Content, "books", "_common", "sounds", "music", parts[3] + ".ogg")), scene);
        }
    }

    private static IEnumerable<string> Folders(string section) => Directory.GetDirectories(Path.Combine(TestContent.Repository, "content", "web", section)).Order();

    [GeneratedRegex(@"^(?<name>.*?)(?: \((?<mood>\w+)\))?: (?<text>.*)$")]
    private static partial Regex SpokenLine();
}
