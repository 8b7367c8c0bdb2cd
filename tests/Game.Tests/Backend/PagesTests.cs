/*
 * Requests web pages from a running TestGame and looks at the text that comes back, and tests the
 * word rules of those pages directly. The page tests start a game with all books and go through
 * Read, which sends an Accept-Language header and fails unless the request succeeds. Counting and
 * the joining of little words need no game and call PageWords and WebPages themselves.
 */
using System.Net;
using System.Text.RegularExpressions;
using Velmora.Backend.Services;

namespace Velmora.Game.Tests.Backend;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_that_the_game_opens_is_there_in_the_readers_language_or_in_English()
    {
        using var game = TestGame.Start(withAllBooks: true);

        Assert.All(Settings.Pages, page => Assert.Contains("<h1>", Read(game, page, "fr-CA,fr;q=0.9")));
        Assert.Contains("Условия", Read(game, Settings.TermsUrl, "ru-RU,ru;q=0.9,en;q=0.8"));
        // A header that names no language, here a path, must still bring the English page.
        Assert.Contains("Terms", Read(game, Settings.TermsUrl, "../../config"));
    }

    [Fact]
    public void Whatever_pages_of_the_game_load_is_there()
    {
        using var game = TestGame.Start(withAllBooks: true);
        // The pattern after "is" covers both extensions, so the folder condition holds for .html
        // and .css alike.
        var files = Directory.GetFiles(Path.Combine(TestContent.Repository, "content"), "*.*", SearchOption.AllDirectories)
            .Where(file => (file.Contains("/web/") || file.Contains("/pages/")) && Path.GetExtension(file) is ".html" or ".css");
        // Only unquoted addresses that begin with a slash are matched, such as
        // url(/fonts/a.woff2); the group leaves out the brackets.
        var fonts = files.SelectMany(file => Regex.Matches(File.ReadAllText(file), @"url\((/[\w./-]+)\)").Select(match => match.Groups[1].Value)).Distinct().ToArray();
        // Assert.All passes on an empty list, so without this line a pattern that matches nothing
        // would go unnoticed.
        Assert.NotEmpty(fonts);
        Assert.All(fonts, font => Read(game, "https://velmora.invalid" + font, "en"));
    }

    [Theory]
    [InlineData("ru", "offer_first", "60 сердец · 6 билетов", "webp")]
    [InlineData("de", "offer_bounty", "20 Herzen · 6000 Münzen", "webp")]
    [InlineData("pl", "tickets_40", "40 biletów", "svg")]
    [InlineData("ja", "vip.subscription.annual", "VIP会員 1年", "svg")]
    public void The_payment_page_says_and_shows_what_is_bought(string language, string product, string name, string picture)
    {
        using var game = TestGame.Start(withAllBooks: true);
        // Decoding turns entities back into letters, so the names can be compared as they are
        // written in the rows above.
        var page = WebUtility.HtmlDecode(Read(game, $"{GameController.bundles_url}yookassa/index.php?product_id={product}", language));
        Assert.Contains($">{name}</h1>", page.Replace('\u00a0', ' '));
        Assert.Contains($"src=\"data:image/{picture}", page);
        // A word in braces that is still in the page is a placeholder that nothing has filled in.
        Assert.DoesNotMatch(@"\{\w+\}", page);
    }

    /// <summary>
    /// The rows differ where the languages do: 21 takes the first form in Ukrainian but the third
    /// in Polish, and 22 the second in Polish. Japanese has a single form for all numbers.
    /// </summary>
    [Theory]
    [InlineData("uk", "квиток, квитки, квитків", "1 квиток", "3 квитки", "12 квитків", "21 квиток")]
    [InlineData("pl", "bilet, bilety, biletów", "1 bilet", "3 bilety", "12 biletów", "21 biletów", "22 bilety")]
    [InlineData("de", "Ticket, Tickets", "1 Ticket", "3 Tickets")]
    [InlineData("ja", "枚", "1 枚", "3 枚")]
    public void Pages_count_as_their_readers_do(string language, string forms, params string[] expected)
    {
        var words = new PageWords(language, new Dictionary<string, string> { ["key"] = $"[[0|{forms}]]" });
        // The number to count is read from the front of the expected text: "21 квиток" calls Count
        // with 21 and must give the same text back.
        Assert.All(expected, text => Assert.Equal(text, words.Count("key", int.Parse(text.Split(' ')[0]))));
    }

    /// <summary>
    /// An underscore in the expected text stands for a no-break space. The last row, written like a
    /// choice of a story, must come back unchanged.
    /// </summary>
    [Theory]
    [InlineData("Портье. И носильщик, и повар", "Портье. И_носильщик, и_повар")]
    [InlineData("Tu pars « là » ? Il y a J’ai l’a b", "Tu pars «_là_»_? Il y_a_J’ai l’a b")]
    [InlineData("Да — нет", "Да_— нет")]
    [InlineData("* Plan B [lamp] -> b +c", "* Plan B [lamp] -> b +c")]
    public void Little_words_and_marks_stay_with_what_they_belong_to(string text, string expected) =>
        Assert.Equal(expected, WebPages.KeepTogether(text).Replace('\u00a0', '_'));

    /// <summary>
    /// The request only gets on while the stage runs, so Until drives the game until the call is
    /// done. The assertion names the page, as callers loop over several.
    /// </summary>
    private static string Read(TestGame game, string page, string languages)
    {
        using var call = Http.Get(page, headers: new Dictionary<string, string> { ["Accept-Language"] = languages });
        game.Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, $"{page}: {call.Error}");
        return call.Text;
    }
}
