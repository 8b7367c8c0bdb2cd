/*
 * Checks which language and which build of a book are chosen for the language of the interface.
 * GetBundleInfoWithMaxChaptersForLanguage leaves its choice in SuitableLanguageCode and
 * MaxAvailableChaptersBundle, so the tests call it first and read those two afterwards. One test
 * starts the game with all books to see the choice on a cover.
 */
namespace Velmora.Game.Tests.Content;

public sealed class BookLanguageTests
{
    /// <summary>
    /// The wanted language comes first, then what stands in for it: Russian before English for
    /// Ukrainian, English for German. Failing those, a language that is there is taken, as Polish
    /// in "pl -en". With nothing available the result is null, and there is no build either.
    /// </summary>
    [Theory]
    [InlineData("uk", "en ru", "ru")]
    [InlineData("uk", "pl en", "en")]
    [InlineData("de", "ru en", "en")]
    [InlineData("de", "pl -en", "pl")]
    [InlineData("en", "en ru", "en")]
    [InlineData("en", "-en", null)]
    public void The_interfaces_language_or_what_stands_in_for_it(string wanted, string offered, string? read)
    {
        using var game = TestGame.Start(wanted);
        var book = new ServerBookData { BundleInfo = [Build(1, offered)] };

        book.GetBundleInfoWithMaxChaptersForLanguage();

        Assert.Equal(read, book.SuitableLanguageCode);
        Assert.Equal(read is not null, book.MaxAvailableChaptersBundle is not null);
    }

    /// <summary>The picture of the title on the cover, the title itself and the author.</summary>
    [Theory]
    [InlineData("ru", "RussianLogo", "Чай до первого трамвая", "Истории Велморы")]
    [InlineData("uk", "RussianLogo", "Чай до первого трамвая", "Истории Велморы")]
    [InlineData("pl", "EnglishLogo", "Tea Until the First Tram", "Velmora Stories")]
    public void All_that_a_cover_says_is_in_one_language(string language, string logo, string title, string author)
    {
        using var game = TestGame.Start(language, withAllBooks: true);
        game.EnterMenu();
        // The picture of the title comes some time after the menu, so it is waited for before the
        // three are compared.
        game.Stage.Until(() => BookInfo.GetCoverLogoSprite("teahouse") is not null, what: "The cover");
        Assert.Equal((logo, title, author), (BookInfo.GetCoverLogoSprite("teahouse")!.Name, BookInfo.GetLocalizedBookName("teahouse"), BookInfo.GetAuthor("teahouse")));
    }

    /// <summary>
    /// The build with 20 chapters has its English marked as not available and doesn't count. Two
    /// builds offer 12 in English, and the first of them wins.
    /// </summary>
    [Fact]
    public void The_build_with_the_most_chapters_in_that_language()
    {
        using var game = TestGame.Start("en");
        var book = new ServerBookData { BundleInfo = [Build(10, "en"), Build(12, "en ru"), Build(12, "en"), Build(20, "ru -en")] };

        book.GetBundleInfoWithMaxChaptersForLanguage();

        Assert.Same(book.BundleInfo[1], book.MaxAvailableChaptersBundle);
    }

    /// <param name="languages">A dash marks a language that is not available yet.</param>
    private static BundleInfo Build(int chapters, string languages) => new()
    {
        AvailableChapters = chapters,
        TranslationAvailability = [.. languages.Split(' ').Select(code => new TranslationAvailability { LanguageCode = code.TrimStart('-'), IsAvailable = code[0] != '-' })],
    };
}
