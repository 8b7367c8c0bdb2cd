using System.Text.RegularExpressions;

namespace Velmora.Game.Tests.Backend;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_that_the_game_opens_is_there_in_the_readers_language_or_in_English()
    {
        using var game = TestGame.Start(withAllBooks: true);

        Assert.All(Settings.Pages, page => Assert.Contains("<h1>", Read(game, page, "fr-CA,fr;q=0.9")));
        Assert.Contains("Условия", Read(game, Settings.TermsUrl, "ru-RU,ru;q=0.9,en;q=0.8"));
        Assert.Contains("Terms", Read(game, Settings.TermsUrl, "../../config"));
    }

    [Fact]
    public void Whatever_pages_of_the_game_load_is_there()
    {
        using var game = TestGame.Start(withAllBooks: true);
        var files = Directory.GetFiles(Path.Combine(TestContent.Repository, "content"), "*.*", SearchOption.AllDirectories)
            .Where(file => (file.Contains("/web/") || file.Contains("/pages/")) && Path.GetExtension(file) is ".html" or ".css");
        var fonts = files.SelectMany(file => Regex.Matches(File.ReadAllText(file), @"url\((/[\w./-]+)\)").Select(match => match.Groups[1].Value)).Distinct().ToArray();
        Assert.NotEmpty(fonts);
        Assert.All(fonts, font => Read(game, "https://velmora.invalid" + font, "en"));
    }

    private static string Read(TestGame game, string page, string languages)
    {
        using var call = Http.Get(page, headers: new Dictionary<string, string> { ["Accept-Language"] = languages });
        game.Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, $"{page}: {call.Error}");
        return call.Text;
    }
}
