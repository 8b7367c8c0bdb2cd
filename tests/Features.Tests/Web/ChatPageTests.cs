namespace Velmora.Features.Tests.Web;

/// <summary>The scripts of the chat's page, in a real browser.</summary>
public sealed class ChatPageTests
{
    /// <summary>Asks for a photo, and taps the question that comes with its price. {0} = milliseconds since then, and places, of the taps.</summary>
    private const string Tapper = """
        <script>
        (async () => {
            const pause = time => new Promise(done => setTimeout(done, time))
            while (!$('#offers button')) await pause(20)
            say('a photo')
            while (!$('.paid')) await pause(20)
            let taps = 0, passed = 0
            for (const [time, place] of {0}) {
                await pause(time - passed)
                passed = time
                const question = $('.paid')
                if (!question) break
                question.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX: place }))
                question.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }))
                document.body.dataset.taps = ++taps
            }
        })()
        </script>
        """;

    [Theory]
    [InlineData("[[300, 0], [1100, 0], [1900, 0], [3200, 0], [3300, 0]]", 4)]
    [InlineData("[[800, 90], [1300, 90], [1400, 90]]", 2)]
    public void Whoever_taps_on_and_on_to_hurry_reads_a_price_before_paying_it(string taps, int sellingTap)
    {
        if (!RealBrowser.IsInstalled) return;
        var content = new TestContent();
        File.AppendAllText(Path.Combine(content.Folder, "web", "chat.html"), Tapper.Replace("{0}", taps));
        using var game = TestGame.Start(own: content);
        using var browser = new RealBrowser();
        var window = new StageBrowser();
        game.Stage.Browser = window;
        game.EnterMenu();
        ChatAgeGate.Confirm();
        game.Stage.Tap("Chat");
        game.Stage.Until(() => window.IsRunning && window.Address.Contains("game_token"), what: "The chat's page");

        var page = browser.Read(new Uri(game.Server.Address, new Uri(window.Address).PathAndQuery + "#sampler/Pip"));
        Assert.Contains($"data-taps=\"{sellingTap}\"", page);
        Assert.Contains("<p>Show me the roof.</p>", page);
    }
}
