namespace Velmora.Features.Tests.Web;

/// <summary>The scripts of the web store's page, in a real browser.</summary>
public sealed class WebStorePageTests
{
    /// <summary>Taps a pack, and what lies in the same place {0} milliseconds later; then notes whether anything still asks to be paid for.</summary>
    private const string Tapper = """
        <script>
        (async () => {
            const pause = time => new Promise(done => setTimeout(done, time))
            while (!$('.pack')) await pause(20)
            $('.pack').click()
            await pause({0})
            $('{1}').click()
            await pause(500)
            document.body.dataset.asks = !$('#till').hidden && !$('#pay').hidden
        })()
        </script>
        """;

    [Theory]
    [InlineData(200, "#pay", true)]
    [InlineData(200, "#till", true)]
    [InlineData(1100, "#pay", false)]
    [InlineData(1100, "#leave", false)]
    public void What_a_pack_costs_is_read_before_it_is_answered(int time, string answer, bool stillAsks)
    {
        if (!RealBrowser.IsInstalled) return;
        var content = new TestContent();
        File.AppendAllText(Path.Combine(content.Folder, "web", "shop.html"), Tapper.Replace("{0}", $"{time}").Replace("{1}", answer));
        using var game = TestGame.Start(own: content);
        using var browser = new RealBrowser();
        var window = new StageBrowser();
        game.Stage.Browser = window;
        game.EnterMenu();
        AIChatWebView.ShowWebStore(null, null, "banner");
        game.Stage.Until(() => window.IsRunning && window.Address.Contains("game_token"), what: "The web store");

        var page = browser.Read(new Uri(game.Server.Address, new Uri(window.Address).PathAndQuery));
        Assert.Contains($"data-asks=\"{(stillAsks ? "true" : "false")}\"", page);
    }
}
