/*
 * Walks one game through the book, series, evening and web story sections in each of four
 * languages, and hands the stage to Screens.Check at every stop. The steps build on each other: a
 * tap needs the section that the step before has opened, and the runs in between give it time to
 * appear.
 */
namespace Velmora.Game.Tests.Catalog;

/// <summary>The sections above the shelves as players see them; pictures go to "artifacts/screens".</summary>
public sealed class SectionLooksTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Texts_of_the_sections_fit(string language)
    {
        // The language is part of each picture's name, which keeps the four runs apart.
        using var game = TestGame.Start(language);
        game.EnterMenu();
        game.Stage.UntilText(Localiz.G("CatalogTabBooks"));
        Screens.Check(game.Stage, $"sections_{language}");

        game.Stage.Tap(World.Find("Tab_Books")!);
        game.Stage.Run(3);
        Screens.Check(game.Stage, $"books_{language}");

        game.Stage.Scroll(Screen.Size / 2, -8);
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"books_end_{language}");

        game.Stage.Tap(World.Find("Tab_Series")!);
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"series_{language}");
        game.Stage.Tap(World.Find("Chip_evening")!);
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"evenings_{language}");

        game.Stage.Tap(World.Find("Tab_Web")!);
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"web_stories_{language}");
    }
}
