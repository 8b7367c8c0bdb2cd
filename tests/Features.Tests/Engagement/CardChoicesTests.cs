using Velmora.Backend.Books;

namespace Velmora.Features.Tests.Engagement;

public sealed class CardChoicesTests
{
    /// <summary>The game can't read all books to find out which choices bring a card, so a table tells it.</summary>
    [Fact]
    public void The_table_of_paid_cards_says_what_the_books_do()
    {
        using var game = TestGame.Start();
        var books = Directory.EnumerateDirectories(Path.Combine(TestContent.Repository, "content", "books"))
            .Where(folder => File.Exists(Path.Combine(folder, "book.txt"))).Order(StringComparer.Ordinal);
        var found = books.SelectMany(folder => PaidCards(CompiledBook.FromFolder(folder))).ToList();

        Assert.NotEmpty(found);
        Assert.True(
            found.SequenceEqual(CardsController.card_Instructions),
            $"content/tables/CardChoices.json should be:\n[\n  {string.Join(",\n  ", found.Select(choice => JsonMapper.Write(choice)))}\n]");
    }

    private static IEnumerable<CardsController.Card_Instruction> PaidCards(CompiledBook book) =>
        from chapter in book.Chapters
        from root in chapter.Nodes
        where root.Ways[0].Count > 1
        from answer in root.Ways[0]
        let branch = Branch(answer)
        where branch.Exists(node => node.Expression?.StartsWith("Currency.Premium -=", StringComparison.Ordinal) == true)
        let others = root.Ways[0].Where(other => other != answer).SelectMany(Reachable).ToHashSet()
        from card in branch
        where card.Expression?.StartsWith("Cards.", StringComparison.Ordinal) == true && !others.Contains(card)
        from receipt in answer.BoughtAs!
        select new CardsController.Card_Instruction(book.Facts.Id, receipt.RootID, card.Expression!.Split(' ')[0]);

    /// <summary>What surely follows an answer, whoever the hero is, up to the next choice or condition.</summary>
    private static List<StoryNode> Branch(StoryNode answer)
    {
        var branch = new List<StoryNode>();
        for (var node = answer; node is not null && !branch.Contains(node); node = Next(node)) branch.Add(node);
        return branch;

        static StoryNode? Next(StoryNode node) =>
            node.Ways is [[var next]] ? next
            : node.Expression == Test.HeroIsWoman.Expression ? node.Ways[0][0]
            : null;
    }

    /// <summary>What may follow it before the chapter ends, which is where a way leads to the scene around it.</summary>
    private static HashSet<StoryNode> Reachable(StoryNode answer)
    {
        var seen = new HashSet<StoryNode> { answer };
        var ahead = new Stack<StoryNode>(seen);
        while (ahead.TryPop(out var node))
            foreach (var next in node.Ways.SelectMany(way => way).Where(next => next != node.Parent && seen.Add(next))) ahead.Push(next);
        return seen;
    }
}
