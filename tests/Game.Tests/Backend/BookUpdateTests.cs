using System.Text.RegularExpressions;
using Velmora.Backend.Books;

namespace Velmora.Game.Tests.Backend;

/// <summary>An author goes on working at a book that is out.</summary>
public sealed partial class BookUpdateTests
{
    [Theory]
    [MemberData(nameof(ContentTests.Books), MemberType = typeof(ContentTests))]
    public void What_was_bought_stays_the_reader_s_and_nothing_else_becomes_it(string id)
    {
        var folder = Path.Combine(TestContent.Repository, "content", "books", id);
        var before = Receipts(CompiledBook.FromFolder(folder));
        var after = Receipts(Revise(folder, isRewritten: true));

        // Answers that their author hasn't named yet are called by their words.
        var added = after.Where(receipts => receipts[0].RootID.Contains(".answer.", StringComparison.Ordinal)).ToList();
        Assert.NotEmpty(before);
        Assert.NotEmpty(added);
        Assert.Equal(before, after.Except(added));

        // What is owned together is the same thing in two chapters, whichever of them sold it.
        Assert.Distinct(after.Select(receipts => receipts[0]));
        Assert.All(after, one => Assert.All(after.Where(other => other.Intersect(one).Any()), other => Assert.Equivalent(one, other, strict: true)));
    }

    [Theory]
    [InlineData("harbor", "chapter1.cottage.", "chapter3.lighthouse_ship.")]
    [InlineData("snowbound", "chapter1.room_eight.", "chapter2.lobby.")]
    public void Clothes_that_two_chapters_sell_are_bought_once(string id, string first, string again)
    {
        var sold = Receipts(CompiledBook.FromFolder(Path.Combine(TestContent.Repository, "content", "books", id)));
        Assert.Equal(2, sold.Count(receipts => Knows(receipts, first) && Knows(receipts, again)));

        static bool Knows(IEnumerable<Receipt> receipts, string wardrobe) => receipts.Any(receipt => receipt.RootID.StartsWith(wardrobe, StringComparison.Ordinal));
    }

    [Theory]
    [MemberData(nameof(ContentTests.Books), MemberType = typeof(ContentTests))]
    public void Readers_find_their_line_again_in_a_translated_book(string id)
    {
        var folder = Path.Combine(TestContent.Repository, "content", "books", id);

        var saved = Places(CompiledBook.FromFolder(folder), NodeKind.DialogueFragment);
        Assert.Empty(saved.Except(Places(Revise(folder, isRewritten: false), NodeKind.DialogueFragment, NodeKind.Condition)));
    }

    private static List<IReadOnlyList<Receipt>> Receipts(CompiledBook book) =>
        [.. book.Chapters.SelectMany(chapter => chapter.Nodes).Select(node => node.BoughtAs).OfType<IReadOnlyList<Receipt>>().Distinct()];

    /// <summary>A line that has begun to depend on the hero is reached by the question about the hero.</summary>
    private static IEnumerable<string> Places(CompiledBook book, params IEnumerable<NodeKind> kinds) =>
        book.Chapters.SelectMany(chapter => chapter.Nodes).Where(node => kinds.Contains(node.Kind)).Select(node => node.Id);

    /// <summary>
    /// A book after much work: all translations are corrected and there is one more, chapters have one more scene at their start, whoever is
    /// offered something for hearts has one more answer before the others, and there is another chapter.
    /// </summary>
    /// <param name="isRewritten">The original is corrected, too, and the new chapter is the second one.</param>
    private static CompiledBook Revise(string folder, bool isRewritten)
    {
        var copy = Path.Combine(TemporaryFolders.Create(), Path.GetFileName(folder));
        Directory.CreateDirectory(Path.Combine(copy, "chapters"));
        if (File.Exists(OwnedAnswers.FileIn(folder))) File.Copy(OwnedAnswers.FileIn(folder), OwnedAnswers.FileIn(copy));

        var facts = File.ReadAllLines(Path.Combine(folder, "book.txt"));
        facts[0] += ", Polish";
        var polish = facts.Contains("hero: woman or man") ? "{Nowa|Nowy}." : "Nowe.";
        File.WriteAllLines(Path.Combine(copy, "book.txt"), facts.Select(Correct));
        var says = string.Join(" | ", Enumerable.Repeat("New.", facts[0].Split(',').Length));

        var chapters = Directory.GetFiles(Path.Combine(folder, "chapters")).Order(StringComparer.Ordinal).Select(file => ReviseChapter(file)).ToList();
        var place = chapters[0].First(line => line.StartsWith("scene ", StringComparison.Ordinal));
        chapters.Insert(isRewritten ? 1 : chapters.Count, [place, ": " + says]);
        for (var i = 0; i < chapters.Count; i++) File.WriteAllLines(Path.Combine(copy, "chapters", $"{i + 1}.story"), chapters[i]);
        return CompiledBook.FromFolder(copy);

        List<string> ReviseChapter(string file)
        {
            var lines = File.ReadAllLines(file).Select(Correct).ToList();
            var shops = All(SourceLine.ReadFile(file)).Where(line => line.Text[0] == '?' && line.Children.Count < 4 && line.Children.Any(answer => answer.Text.Contains(" hearts as ", StringComparison.Ordinal)));
            foreach (var first in shops.Select(line => line.Children[0].Number - 1).OrderDescending().ToList())
                lines.Insert(first, $"{lines[first].Split('*')[0]}* {says} [5 hearts]");

            var start = lines.FindIndex(line => line.StartsWith("scene ", StringComparison.Ordinal));
            lines.InsertRange(start, [lines[start], ": " + says]);
            return lines;
        }

        // Each sentence ends otherwise than before, and has one more translation.
        string Correct(string line)
        {
            var texts = BetweenLanguages().Split(line);
            if (texts.Length == 1 || line[0] == '#') return line;
            for (var i = isRewritten ? 0 : 1; i < texts.Length; i++) texts[i] = LastLetter().Replace(texts[i], "~", 1);
            var brackets = Brackets().Match(texts[^1]).Value;
            texts[^1] = texts[^1][..^brackets.Length];
            return $"{string.Join(" | ", texts)} | {polish}{brackets}";
        }
    }

    private static IEnumerable<SourceLine> All(IEnumerable<SourceLine> lines) => lines.SelectMany(line => All(line.Children).Prepend(line));

    [GeneratedRegex(@"\s*\|(?![^{}]*\})\s*")]
    private static partial Regex BetweenLanguages();

    [GeneratedRegex(@"(\s*\[[^\]]+\])*$")]
    private static partial Regex Brackets();

    [GeneratedRegex(@"[^}\s](?=(\s*\[[^\]]+\])*$)")]
    private static partial Regex LastLetter();
}
