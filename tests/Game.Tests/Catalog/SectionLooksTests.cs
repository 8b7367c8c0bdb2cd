namespace Velmora.Game.Tests.Catalog;

/// <summary>The sections above the shelves as players see them; pictures go to "artifacts/screens".</summary>
public sealed class SectionLooksTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Texts_of_the_library_fit(string language)
    {
        using var game = TestGame.Start(language);
        game.EnterMenu();
        game.Stage.UntilText(Localiz.G("CatalogTabBooks"));
        Screens.Check(game.Stage, $"sections_{language}");

        game.Stage.Tap(Localiz.G("CatalogTabBooks"));
        game.Stage.Run(3);
        Screens.Check(game.Stage, $"books_{language}");

        game.Stage.Scroll(Screen.Size / 2, -8);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"books_end_{language}");
    }
}
