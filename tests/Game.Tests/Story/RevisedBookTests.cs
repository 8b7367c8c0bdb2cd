/*
 * Checks that a purchase outlives a change of the book's text: the reader buys a way up and the
 * clothes behind it, the chapter file is rewritten on disk, the game restarts, and the same way is
 * taken again. Buy runs once before and once after Revise, so the two balances can be compared.
 */
namespace Velmora.Game.Tests.Story;

public sealed class RevisedBookTests : IDisposable
{
    private readonly TestContent _books = new();
    private readonly TestGame _game;

    public RevisedBookTests() => _game = TestGame.Start(own: _books);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_was_bought_costs_nothing_in_the_revised_book_and_what_is_new_has_its_price()
    {
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.Hearts = 100;
        Buy("Up, for hearts.");
        Assert.Equal(100 - 10 - 25, _game.Hearts);

        Revise();
        Assert.True(_game.Stage.Close());
        _game.Restart();
        _game.OpenBook("sampler", chapter: 1);
        _game.ReadUntil("Up by the rope.");
        // Exactly one text "10" may be on stage: the price of the rope, which is new.
        Assert.Single(_game.Stage.Texts, "10");
        Buy("Up, for all hearts.");

        Assert.Equal(100 - 10 - 25, _game.Hearts);
    }

    /// <summary>Takes the way up, and the festive clothes behind it.</summary>
    private void Buy(string wayUp)
    {
        _game.ReadUntil(wayUp);
        _game.Choose(wayUp);
        while (_game.Reader.BuildedWardrobe is null) _game.Tap();
        _game.Reader.WardrobeAcceptHandler(2);
        _game.ReadUntil("Splendid.");
    }

    private void Revise()
    {
        var chapter = Path.Combine(_books.Folder, "books", "sampler", "chapters", "1.story");
        // Replace leaves the text as it is when nothing matches, so these strings must follow the
        // chapter file to the letter, line ends included.
        File.WriteAllText(chapter, File.ReadAllText(chapter)
            .Replace("Well? | Ну?", "So? | Итак?", StringComparison.Ordinal)
            .Replace("  * Pay with embers. | Заплатить искрами. [3 embers]\n", "", StringComparison.Ordinal)
            .Replace("  * Up, for hearts. | Наверх, за сердца.", "  * Up by the rope. | Наверх по канату. [10 hearts]\n  * Up, for all hearts. | Наверх, за все сердца.", StringComparison.Ordinal)
            .Replace("scene cellar as Tomas", "scene cellar\n: Dust. | Пыль.\nscene cellar as Tomas", StringComparison.Ordinal));
    }
}
