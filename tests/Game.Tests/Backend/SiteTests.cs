/*
 * Tests the website's stories, series and books, both as shipped in the content folder and as
 * short texts that show one rule each. The shipped ones are theory cases, one for each folder, and
 * are read in English and Russian so that the two can be compared. The short texts go through
 * Read, which writes them to a temporary file because SiteText reads from files. Expected line
 * numbers count from the first line of such a text.
 */
using Velmora.Backend.Books;
using Velmora.Backend.Services.Sections;

namespace Velmora.Game.Tests.Backend;

/// <summary>What authors of the website's stories and series can get wrong without noticing.</summary>
public sealed class SiteTests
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
            // The comparisons bind before "!=", so exactly one of the two must hold: a passage
            // with both an ending and choices fails, and so does one with neither.
            Assert.True(passage.Ending.Length > 0 != passage.Choices.Count > 0, $"{name} is an ending, or leads on.");
            // A passage whose choices all need something could leave a reader without any, so at
            // least one must be free of conditions.
            Assert.True(passage.Ending.Length > 0 || passage.Choices.Any(choice => choice.Needs.Length == 0), $"{name} may offer nothing.");
        }

        // Walks the story from "start" along its choices, whatever they need. Add returns false
        // for a passage already seen, which ends loops, and the lookup throws for a name that
        // doesn't exist.
        var (reached, open) = (new HashSet<string>(), new Stack<string>(["start"]));
        while (open.TryPop(out var name))
            if (reached.Add(name)) foreach (var choice in english[name].Choices) open.Push(choice.To);
        // Passages that no path leads to are missing from the reached names and fail here.
        Assert.Equal(english.Keys.Order(), reached.Order());

        // What a choice needs must be a note that some choice of the story leaves. A choice
        // without a condition has an empty Needs, which is matched by the empty Note of a choice
        // that leaves none.
        var notes = english.Values.SelectMany(passage => passage.Choices).Select(choice => choice.Note).ToHashSet();
        Assert.All(english.Values.SelectMany(passage => passage.Choices), choice => Assert.Contains(choice.Needs, notes));

        // Only the words may differ between languages.
        var russian = WebStory.Read(SiteText.Read(story, ["ru"])).Passages;
        Assert.Equal(english.Select(Structure), russian.Select(Structure));

        // Turns a passage into text without its wording: name, whether it ends the story, and its
        // choices with Text blanked. Where choices lead, what they need and the order of passages
        // must therefore agree between languages.
        static string Structure(KeyValuePair<string, WebStory.Passage> passage) =>
            $"{passage.Key} {passage.Value.Ending.Length > 0} {string.Join(' ', passage.Value.Choices.Select(choice => choice with { Text = "" }))}";
    }

    /// <summary>
    /// A good row expects "needs &gt; target + note", with the needs empty if there are none and
    /// the note left out if there is none. Null stands for a line that must be refused.
    /// </summary>
    [Theory]
    [InlineData("* Go on -> end  ", " > end")]
    [InlineData("* Go on [lamp] -> end +key", "lamp > end + key")]
    [InlineData("“Exit -> left”, it says.\n\n* — I go? -> end", " > end")]
    [InlineData("* Go on end", null)]
    [InlineData("Go on -> end", null)]
    [InlineData("*Go on -> end", null)]
    [InlineData("*Go on -> end.", null)]
    [InlineData("* Go -> on -> end", null)]
    [InlineData("* Go on [lamp -> end", null)]
    [InlineData("* Go on -> end key", null)]
    [InlineData("* Go on -> ende", null)]
    public void A_choice_says_where_it_leads_and_who_may_take_it(string line, string? choice)
    {
        var text = Read($"title: A Tale\n\n\n== start\nA hall.\n\n{line}\n\n== end | The End\nNight.");
        if (choice is null) Assert.Equal(7, Assert.Throws<BookException>(Describe).Mistakes.Single().Line);
        else Assert.Equal(choice, Describe());

        string Describe()
        {
            // Single also proves that "Exit -> left" inside a sentence isn't taken for a choice,
            // as the row would then have two.
            var read = WebStory.Read(text).Passages["start"].Choices.Single();
            return $"{read.Needs} > {read.To}" + (read.Note.Length > 0 ? $" + {read.Note}" : "");
        }
    }

    /// <summary>
    /// Two blanks in the source shrink to one, line ends within a paragraph stay, and "* * *" is
    /// kept as text while "*Два*" becomes italic. ToHtml writes a no-break space as "&amp;#160;",
    /// which is swapped for "_" to make it visible.
    /// </summary>
    [Fact]
    public void Books_are_written_as_their_language_is()
    {
        // A blank that no line ends with is written "_" here.
        Assert.Equal(
            "<h2>Раз</h2>\n<p>Он_— и_я: 5 * 3.\n— Иду!_— и_ушла.</p>\n<h2><i>Два</i></h2>\n<p>* * *</p>",
            Read("title: Он\n \n# Раз\nОн — и  я: 5 * 3.\n— Иду! — и ушла.\n# *Два*\n\n\n* * *").ToHtml().Replace("&#160;", "_"));
    }

    [Fact]
    public void A_series_goes_on_over_slips_that_a_check_names()
    {
        var series = WebSeries.Read(Read("""
            Title: Дама
            Cast: Дама с зонтом (7) a/B/0,Он a/C; Она a/D

            Раз!
            Раз!
            # Раз
            scene  a/street sea
            Дама с зонтом (7) (Sad): ?! А я?
            : — Иду! — и ушла.
            Дома (sat): Где?
            Так не пишут.

            # Два
            :
            """));

        Assert.Equal(["Дама с зонтом (7)"], series.People.Keys);
        Assert.Equal(["Раз", "Два"], series.Episodes.Select(episode => episode.Title));
        Assert.Equal("a/street sea", string.Join(" ", series.Episodes[0].Lines[0].Scene!));
        Assert.Equal(
            ["Дама с зонтом (7) Sad: ?! А_я?", " Standart: — Иду!_— и_ушла.", "Дома (sat) Standart: Где?", " Standart: "],
            series.Episodes.SelectMany(episode => episode.Lines).Where(line => line.Scene is null).Select(line => $"{line.Name} {line.Mood}: {line.Words.Replace('\u00a0', '_')}"));
        Assert.Equal([2, 4, 10, 11], series.Slips.Select(slip => slip.Line));
    }

    [Fact]
    public void A_series_without_a_line_isnt_offered() =>
        Assert.Equal([4, 3], Assert.Throws<BookException>(() => WebSeries.Read(Read("title: Он\n\n# Раз\nОн — Где?"))).Mistakes.Select(slip => slip.Line));

    [Theory]
    [MemberData(nameof(Series))]
    public void Everybody_who_speaks_in_a_series_has_a_face_and_every_scene_a_place(string series)
    {
        var lines = new[] { "en", "ru" }.Select(language => SiteText.Read(series, [language])).Select(text => Check(text)).ToArray();
        // Both languages must have the same number of lines; what the lines say isn't compared.
        Assert.Equal(lines[0], lines[1]);

        static int Check(SiteText text)
        {
            // A text with a "scene" entry has only that scene to check and no lines to count,
            // hence 0.
            if (text["scene"].Length > 0)
            {
                CheckScene(text["scene"].Split(' '));
                return 0;
            }

            var series = WebSeries.Read(text);
            Assert.Empty(series.Slips);
            var lines = series.Episodes.SelectMany(episode => episode.Lines).ToArray();
            foreach (var line in lines)
            {
                if (line.Scene is not null) CheckScene(line.Scene);
                // Narration has no name and needs no face.
                if (line.Name.Length == 0) continue;
                var person = series.People[line.Name];
                // A person of two parts, such as a/C, is one drawing, C.svg. One with more, such
                // as a/B/0 in the mood Sad, needs B/Base.svg, B/Emotions_Sad.svg and B/0.svg, all
                // in the pictures of book a.
                string[] parts = person.Length == 2 ? [""] : ["/Base", $"/Emotions_{line.Mood}", .. person[2..].Select(part => "/" + part)];
                Assert.All(parts, part => Assert.True(File.Exists(Path.Combine(Content, "books", person[0], "pictures", "characters", person[1] + part + ".svg")), $"{line}: {part}"));
            }

            return lines.Length;
        }

        static void CheckScene(string[] scene)
        {
            // "a/street sea" becomes the parts a, street and sea: the book, its location and the
            // sound of the place. A fourth part, if present, names the music.
            var (parts, text) = (scene[0].Split('/').Concat(scene[1..]).ToArray(), string.Join(' ', scene));
            Assert.True(File.Exists(Path.Combine(Content, "books", parts[0], "pictures", "locations", parts[1] + ".svg")), text);
            Assert.True(File.Exists(Path.Combine(Content, "books", "_common", "sounds", "places", parts[2] + ".ogg")), text);
            if (parts.Length > 3) Assert.True(File.Exists(Path.Combine(Content, "books", "_common", "sounds", "music", parts[3] + ".ogg")), text);
        }
    }

    private static SiteText Read(string text)
    {
        var file = Path.Combine(TemporaryFolders.Create(), "ru.txt");
        File.WriteAllText(file, text);
        return SiteText.Read(file);
    }

    /// <summary>
    /// Gives full paths, which SiteText.Read takes as they are.
    /// </summary>
    private static IEnumerable<string> Folders(string section) => Directory.GetDirectories(Path.Combine(TestContent.Repository, "content", "web", section)).Order();
}
