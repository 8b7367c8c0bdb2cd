/*
 * Compiles short stories with TemporaryBook and checks either the JSON documents that come out or
 * the mistakes that a BookException carries. Nodes reads the nodes of a chapter from its
 * Flow.json, Ways gives the ids that a node leads to, and Graph joins both with the English texts,
 * so that tests can speak of lines by their words instead of their ids. One test pins a
 * fingerprint of a whole compiled book, and another walks through the sampler to check its links,
 * speakers and texts.
 */
using System.Text.Json.Nodes;
using Velmora.Backend.Books;

namespace Velmora.Game.Tests.Backend;

public sealed class BookCompilerTests
{
    private readonly TemporaryBook _book = new();

    [Fact]
    public void A_choice_hangs_on_the_line_before_it_and_its_branches_meet_again()
    {
        var graph = Graph("""
            scene quay
            : Rain.
            ? : Where to?
              * Home.
              * Away. [5 hearts]
                  : Far away.
            : Night falls.
            """);

        // The question has no node of its own here: its answers hang directly on "Rain.". A price
        // becomes a node between the answer and its branch, named by its statement.
        Assert.Equal(["Home.", "Away."], graph["Rain."]);
        Assert.Equal(["Night falls."], graph["Home."]);
        Assert.Equal(["Currency.Premium -= 5;"], graph["Away."]);
        Assert.Equal(["Far away."], graph["Currency.Premium -= 5;"]);
        Assert.Equal(["Night falls."], graph["Far away."]);
        // The end of the scene has neither text nor statement, so Graph calls it by its id.
        Assert.Equal(["chapter1.quay"], graph["Night falls."]);
    }

    [Fact]
    public void A_conditional_answer_and_the_heros_words_make_a_case_each_with_one_common_sequel()
    {
        var graph = Graph("""
            scene quay
            : You {came|went}.
            note asked
            ? : Well?
              * Yes.
              * No.
              * Again. [if asked]
            : Good.
            """);

        // Words that depend on the hero become two lines behind a condition, the first form on its
        // true side.
        Assert.Equal(["You came.", "You went."], graph["General.Gender == 1"]);
        Assert.Equal(["Well?", "Well?"], graph["Facts.asked == true"]);
        // The question exists twice, once with the conditional answer and once without. Graph puts
        // nodes of the same name together, so the three answers of one and the two of the other
        // stand in one list.
        Assert.Equal(["Yes.", "No.", "Again.", "Yes.", "No."], graph["Well?"]);
        Assert.Equal(["Good."], graph["Again."]);
    }

    [Fact]
    public void Whoever_was_seen_last_stays_in_sight_while_the_narrator_tells()
    {
        var book = _book.Compile("""
            scene quay
            : Rain.
            Tomas (happy): You came.
            : He waves.
            ? : He waits.
              * Wave.
                  Hero: Hello.
                  (sad): My bag is gone.
              * Wait.
            : He nods.
            (Hero, surprised): I nod.
            (nobody): He goes.
            : The quay is empty.
            (Tomas): He is back.
            scene roof
            : Wind.
            """);
        var texts = Parse(book, "Chapter1/Strings/English.json")["Data"]!;
        // The key is the English text, the value who is seen and in which mood. A text that
        // doesn't occur gives an empty list instead of an exception, so the comparison fails with
        // a readable message.
        var seen = Nodes(book).Where(node => node["Text"] is not null)
            .ToLookup(node => (string)texts[(string)node["Text"]!]!, node => $"{node["Speaker"]} {(Mood)(int)node["DetectedEmotion"]!}");

        Assert.Equal(["person.Teller Calm"], seen["Rain."]);
        Assert.Equal(["seen.Tomas Happy"], seen["He waves."]);
        // An answer keeps the person in sight but not the mood.
        Assert.Equal(["seen.Tomas Calm"], seen["Wave."]);
        Assert.Equal(["seen.Hero Sad"], seen["My bag is gone."]);
        // One branch ended with a sad Hero in sight, yet behind the choice Tomas is back as he was
        // before it. What happens inside a branch doesn't reach the lines after it.
        Assert.Equal(["seen.Tomas Happy"], seen["He nods."]);
        Assert.Equal(["seen.Hero Surprised"], seen["I nod."]);
        Assert.Equal(["person.Teller Calm"], seen["The quay is empty."]);
        Assert.Equal(["seen.Tomas Calm"], seen["He is back."]);
        // A new scene begins with nobody in sight, although Tomas was there at the end of the last
        // one.
        Assert.Equal(["person.Teller Calm"], seen["Wind."]);
    }

    [Fact]
    public void Other_documents_come_with_another_version()
    {
        // The story uses many kinds of statement, since a change in how one is compiled shows in
        // the fingerprint only if the statement occurs here.
        var book = _book.Compile("""
            title: Rain
            next: Wind.
            scene quay
            music drama
            Tomas (happy): You {came|went}, %pname%.
            ? : Where to?
              * Home. [if asked]
              * Away. [5 hearts as ferry]
                  remember asked
                  wear Tomas 1
              * Nowhere.
            ? [timed] Tomas: Quick!
              * Left.
              * Right.
            wardrobe
              * current
              * outfit 1 [25 hearts as coat]
            checkpoint
            place roof
            if asked and hero is woman
              card gull
            else if not asked
              : Again.
              back to checkpoint
            label end
            : The end.
            end book
            """);
        // Sorted by name, so that the fingerprint doesn't depend on the order in which the
        // documents were made.
        var documents = string.Join('\n', book.Documents.OrderBy(document => document.Key, StringComparer.Ordinal).Select(document => document.Value));
        // The versions are taken out of the text, so the fingerprint covers the rest. Empty ones
        // are passed over because Replace throws on an empty search text.
        foreach (var (_, version) in Parse(book, "Bin/Meta.json")["Version"]!.AsObject())
            if ((string)version! is { Length: > 0 } text) documents = documents.Replace(text, "");

        // When this fails, the same book is compiled otherwise than before: raise the number, or readers keep the old documents.
        Assert.Equal("7: ef49979ad638", $"{BookVersions.Compiler}: {StringTable.Fingerprint(documents)}");
    }

    [Theory]
    [InlineData("scene harbour\n: One.\n: Two.", 1, "no place \"harbour\"")]
    [InlineData("scene quay\nTmas: Hello.", 2, "Nobody is called \"Tmas\"")]
    [InlineData("scene quay\n? Tmas: Hello?\n  * One.\n  * Two.", 2, "Nobody is called \"Tmas\"")]
    [InlineData("scene quay\n: One.\n* Two: three.", 3, "below its question")]
    [InlineData("scene quay\n\n# note\n: One. | Two.", 4, "2 languages")]
    [InlineData(": Too early.", 1, "begins with a scene")]
    [InlineData("scene quay\nset gold +1", 2, "\"gold\"")]
    [InlineData("scene quay\nnote x\nif x\n  : A.\nif x and x or x\n  : B.", 5, "all with \"and\"")]
    [InlineData("scene quay\n: A.\n? : B?\n  * Only this.", 3, "at least two answers")]
    [InlineData("scene quay\n: A.\n? [timed] : B?\n  * C. [2 hearts]\n  * D.", 4, "timed choice are free")]
    [InlineData("scene quay\n: A.\ngoto nowhere", 3, "no label \"nowhere\"")]
    [InlineData("scene quay\nnote x\nlabel round\nif x\n  note x\ngoto round", 6, "in a circle")]
    [InlineData("scene quay\n: A.\nnote x\ncheckpoint\nif x\n  back to checkpoint\n: B.", 6, "in a circle")]
    [InlineData("scene quay\nnote x\nif x\n  restart\n: A.", 4, "in a circle")]
    [InlineData("scene quay\n: A.\nend chapter\n: B.", 4, "never gets here")]
    [InlineData("scene quay\nnote x\nif x\n  scene roof\n  : A.\n: B.", 6, "different scenes")]
    [InlineData("scene quay\nback to checkpoint", 2, "no checkpoint")]
    [InlineData("scene quay\nremember theEND", 2, "\"END\"")]
    [InlineData("scene quay\n: A.\n? : B?\n  * C. [2 hearts as c]\n  * D. [needs 3 tickets]", 3, "gets stuck")]
    [InlineData("scene quay\nnote x\n: A.\n? : B?\n  * C. [2 hearts]\n  * D. [1 tickets]\n  * E. [if x]", 4, "gets stuck")]
    [InlineData("scene quay\nnote x\nwardrobe\n  * current\n  * outfit 1 [if x]", 3, "to everybody")]
    [InlineData("scene quay\nwardrobe\n  * outfit 1 [2 hearts]\n  * outfit 2 [2 hearts]", 2, "gets stuck")]
    [InlineData("scene quay\n: A.\n? : B?\n  * C. [2 hearts as c]\n  * D. [3 hearts as c]\n  * E.", 5, "called \"c\"")]
    [InlineData("scene quay\nlabel again\n: A.\ngoto again", 4, "to the end")]
    [InlineData("scene quay\n: A.\n? : B?\n  * C. [2 hearts as c\n  * D.", 4, "each is closed")]
    [InlineData("scene quay\n: A.\n? : B?\n  * C. [hearts -2]\n  * D.", 4, "player's own hearts")]
    [InlineData("scene quay\n: You {came/went}.", 2, "Curly brackets")]
    public void A_mistake_names_its_line(string story, int line, string message)
    {
        var exception = Assert.Throws<BookException>(() => _book.Compile(story));

        // One cause may give only one mistake, so a fault mustn't bring further reports in its
        // wake.
        var mistake = Assert.Single(exception.Mistakes);
        Assert.EndsWith("1.story", mistake.File);
        Assert.Equal(line, mistake.Line);
        Assert.Contains(message, mistake.Message);
    }

    [Fact]
    public void A_book_opens_though_an_answer_would_change_the_tickets()
    {
        var book = _book.Compile("scene quay\n: A.\n? : B?\n  * C. [2 tickets]\n  * D. [earns 2 tickets]\n  * E. [needs 2 tickets]");

        Assert.Equal([4, 5], book.Chapters[0].Slips.Select(slip => slip.Line));
    }

    [Fact]
    public void All_mistakes_of_a_book_are_told_at_once()
    {
        var exception = Assert.Throws<BookException>(() => _book.Compile("scene quay\nset gold +1\n: Fine.\nmusic loud"));

        // The compiler goes on after the first mistake, and the good line between the two isn't
        // blamed.
        Assert.Equal([2, 4], exception.Mistakes.Select(mistake => mistake.Line));
    }

    [Fact]
    public void A_correction_leaves_the_ids_of_all_other_lines_as_they_were()
    {
        string[] Ids(string story) => [.. Nodes(_book.Compile(story)).Select(node => (string)node["Id"]!)];

        var before = Ids("scene quay\n: One.\n: Two.\n: Three.");
        var after = Ids("scene quay\n: One.\n: Two and a half.\n: Three.");

        // Exactly one id may change, that of the corrected line. Intersect drops duplicates, so
        // the count would also fall short if two nodes shared an id.
        Assert.Equal(before.Length - 1, before.Intersect(after).Count());
    }

    [Fact]
    public void Every_node_of_the_sampler_leads_somewhere_and_has_its_texts_in_each_language()
    {
        var book = Sampler.Compiled;
        var shared = Parse(book, "Bin/Base.json")["SharedObjs"]!.AsArray().Select(node => (string)node!["Properties"]!["Id"]!).ToHashSet();
        string[] languages = ["English", "Russian"];

        foreach (var chapter in (int[])[1, 2])
        {
            var nodes = Nodes(book, chapter).ToList();
            var ids = nodes.Select(node => (string)node["Id"]!).ToHashSet();
            // The set drops duplicates, so equal counts prove that no id occurs twice.
            Assert.Equal(nodes.Count, ids.Count);

            foreach (var node in nodes)
            {
                var ways = Ways(node).ToList();
                // A jump names its goal in Target instead of in its pins, so that has to be added
                // before the node can be judged.
                if ((string?)node["Target"] is { } jump) ways.Add(jump);
                // Only the statement that ends the book may lead nowhere. The goals below have to
                // lie in the same chapter.
                Assert.True(ways.Count > 0 || (string?)node["Expression"] == "END;", $"{node["Id"]} leads nowhere");
                Assert.All(ways, target => Assert.Contains(target, ids));
                if ((string?)node["Speaker"] is { } speaker) Assert.Contains(speaker, shared);
            }

            foreach (var language in languages)
            {
                var strings = Parse(book, $"Chapter{chapter}/Strings/{language}.json")["Data"]!.AsObject();
                var keys = nodes.SelectMany(node => (string?[])[(string?)node["Text"], (string?)node["MenuText"], (string?)node["StageDirections"]]).OfType<string>();
                // A key that is absent gives null, so missing and empty texts both fail here.
                Assert.All(keys, key => Assert.False(string.IsNullOrEmpty((string?)strings[key]), $"{key} has no text"));
            }
        }
    }

    /// <summary>What follows on what, by text or statement.</summary>
    private Dictionary<string, string[]> Graph(string story)
    {
        // Nodes of the same name are merged and their targets joined in order, so a story for
        // Graph should repeat a text only where that is meant. A target without a node in chapter
        // 1 throws.
        var book = _book.Compile(story);
        var texts = Parse(book, "Chapter1/Strings/English.json")["Data"]!;
        var nodes = Nodes(book).ToDictionary(node => (string)node["Id"]!);
        // The text comes first, then the statement, and the id only when a node has neither.
        string Name(JsonNode node) => node["Text"] is { } key ? (string)texts[(string)key!]! : (string?)node["Expression"] ?? (string)node["Id"]!;

        return nodes.Values.GroupBy(Name).ToDictionary(
            group => group.Key,
            group => group.SelectMany(Ways).Select(target => Name(nodes[target])).ToArray());
    }

    private static IEnumerable<JsonNode> Nodes(CompiledBook book, int chapter = 1) =>
        Parse(book, $"Chapter{chapter}/Flow.json")["Objects"]!.AsArray().Select(node => node!["Properties"]!);

    /// <summary>
    /// Input pins win where a node has them; output pins are read only without them. Pins and
    /// connections keep their order, on which the tests of answers and conditions rely.
    /// </summary>
    private static IEnumerable<string> Ways(JsonNode node) =>
        (node["InputPins"] ?? node["OutputPins"])!.AsArray().SelectMany(pin => pin!["Connections"]!.AsArray()).Select(way => (string)way!["Target"]!);

    private static JsonNode Parse(CompiledBook book, string document) => JsonNode.Parse(book.Documents[document])!;
}
