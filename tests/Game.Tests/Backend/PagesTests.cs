using Velmora.Engine.Net;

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

    private static string Read(TestGame game, string page, string languages)
    {
        using var call = Http.Get(page, headers: new Dictionary<string, string> { ["Accept-Language"] = languages });
        game.Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, $"{page}: {call.Error}");
        return call.Text;
    }
}
