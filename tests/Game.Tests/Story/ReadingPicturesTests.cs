namespace Velmora.Game.Tests.Story;

/// <summary>Every kind of moment on the reading screen, to be looked at.</summary>
public sealed class ReadingPicturesTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start(withAllBooks: true);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Looks_name_and_first_chapter()
    {
        _game.OpenBook("harbor", chapter: 0);
        Look("01-gender");
        _game.Stage.Tap("Choose");
        Look("02-skin");
        _game.Stage.Tap("Choose");
        Look("03-hair");
        _game.Stage.Tap("Choose");
        Look("04-name");
        _game.BeginAs("Wren");

        See("Two floors down", "05-told-long");
        See("Excuse me", "06-hero");
        See("Carry your bag", "07-other");
        See("I’ll manage", "08-choice-3");
        See("You’re late with the oil", "09-angry");
        See("Grandma, it’s me", "10-happy");
        See("Embers. When", "11-resource");
        See("Close my hand", "12-choice-2-priced");
        _game.ReadUntil("It’s my size");
        _game.Tap();
        Look("13-wardrobe");
        _game.ReadUntil("The boat isn’t turning");
        _game.Tap();
        Look("14-timed");
    }

    private void See(string text, string name)
    {
        _game.ReadUntil(text);
        Screens.Check(_game.Stage, $"reading-{name}");
    }

    private void Look(string name)
    {
        _game.Stage.Run(1);
        Screens.Check(_game.Stage, $"reading-{name}");
    }
}
