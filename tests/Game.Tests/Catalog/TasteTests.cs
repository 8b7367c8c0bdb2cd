/*
 * Checks how a player's taste in heroes reorders recommended books, first as plain rules of
 * TasteRecommendationPolicy and then in a running game. There the onboarding question supplies the
 * taste, and its answer must reach a shelf that is already built. The question counts how often it
 * was put off, so the steps of the last test depend on their order.
 */
namespace Velmora.Game.Tests.Catalog;

public sealed class TasteTests
{
    private static readonly Dictionary<string, string> Heroes = new() { ["A"] = "female", ["B"] = "choice", ["C"] = "male", ["D"] = "male" };

    /// <summary>
    /// The last case shows that the number after the letter weighs more than the taste: x0 and y0
    /// come before A1, although A has the female hero, and x2 is last. With equal numbers the
    /// matching heroes lead and ties keep the given order, so "male" turns A B C D into C D A B.
    /// </summary>
    [Theory]
    [InlineData("male", "A B C D", "C D A B")]
    [InlineData("choice", "A B C D", "B A C D")]
    [InlineData("female", "D C B A", "A B D C")]
    [InlineData("both", "D A", "D A")]
    [InlineData("female", "x2 x0 A1 y0", "x0 y0 A1 x2")]
    public void Two_books_of_each_language_follow_the_taste(string preference, string books, string expected)
    {
        // The first letter finds the hero, and an unknown letter such as x has none. A second
        // character is read as a digit; an id without one counts as 0.
        var order = TasteRecommendationPolicy.Sort(books.Split(' '), preference, id => Heroes.GetValueOrDefault(id[..1], ""), id => id.Length > 1 ? id[1] - '0' : 0);

        Assert.Equal(expected, string.Join(' ', order));
    }

    [Theory]
    [InlineData("", 20, true)]
    [InlineData("A", 20, false)]
    [InlineData("B", 1, false)]
    [InlineData("A", 0, true)]
    public void Players_in_the_test_of_the_first_screen_keep_the_order_of_the_server(string variant, int percent, bool applies) =>
        Assert.Equal(applies, TasteRecommendationPolicy.CanApply(variant, percent));

    [Fact]
    public void The_answer_reorders_the_recommended_shelf_at_once_and_the_question_comes_no_more()
    {
        using var game = TestGame.Start();
        game.LoadSave();
        var shelves = Bookshop.BuildHome();
        // The table of heroes knows these two.
        Bookshop.Open(new ServerGenreData { ID = "Recommended", Books = ["harbor", "snowbound"] });
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(shelves));
        game.Stage.Run(1);

        Assert.NotNull(OnboardingTasteQuestion.CheckAndShow());
        game.Stage.Frames(2);
        game.Stage.Tap("Play as her");
        game.Stage.Frames(2);

        // Both cards have changed places, hence changed:2 in the report below.
        Assert.Equal(["snowbound", "harbor"], shelves.AllBelow<CoverBookHandler>().Select(cover => cover.BookId));
        game.Stage.Run(0.5f);
        Assert.Null(World.Find("OnboardingTasteCanvas"));
        Assert.Null(OnboardingTasteQuestion.CheckAndShow());
        Assert.Contains("catalog_taste_applied {pref:female,source:answer,changed:2,cards:2}", Reports.Sent(game));
    }

    [Fact]
    public void Put_off_three_times_the_question_waits_in_the_settings()
    {
        using var game = TestGame.Start();
        Bookshop.BuildHome();
        for (var i = 0; i < 3; i++)
        {
            Assert.NotNull(OnboardingTasteQuestion.CheckAndShow());
            game.Stage.Frames(2);
            // Going back counts as putting off just as "Later" does: one of the first and two of
            // the second use up the three times.
            if (i == 0) Overlays.GoBack();
            else game.Stage.Tap("Later");
            game.Stage.Frames(2);
        }

        Assert.Null(OnboardingTasteQuestion.CheckAndShow());
        Assert.NotNull(OnboardingTasteQuestion.ShowAgain());
    }
}
