/*
 * Runs the chat's page with its own scripts in a real browser, to see which tap pays for a photo.
 * The Tapper script is added to a copy of the page, the game opens the chat to get an address with
 * a valid login, and the browser then loads that address and returns the finished page for the
 * assertions.
 */
namespace Velmora.Features.Tests.Web;

/// <summary>The scripts of the chat's page, in a real browser.</summary>
public sealed class ChatPageTests
{
    /// <summary>
    /// Taps {0} times, asks for a photo, and taps the question that comes with its price. {1} = milliseconds since then, and places,
    /// of these taps.
    /// </summary>
    private const string Tapper = """
        <script>
        (async () => {
            const pause = time => new Promise(done => setTimeout(done, time))
            const press = (item, place) => item.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX: place }))
            while (!$('#offers button')) await pause(20)
            for (let tap = 0; tap < {0}; tap++) press($('#lines'), 0)
            say('a photo')
            while (!$('.paid')) await pause(20)
            let taps = 0, passed = 0
            for (const [time, place] of {1}) {
                await pause(time - passed)
                passed = time
                const question = $('.paid')
                if (!question) break
                press(question, place)
                question.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }))
                document.body.dataset.taps = ++taps
            }
        })()
        </script>
        """;

    /// <summary>
    /// After three taps at place 0, a tap there still buys nothing at 1700 milliseconds and buys at
    /// 1900. At place 90, or after only two earlier taps, 1300 is enough, while 800 and 900 are too
    /// soon. The taps listed after the sale find no price and end the loop, so the counter stops at
    /// the tap that bought.
    /// </summary>
    [Theory]
    [InlineData(3, "[[600, 0], [1200, 0], [1700, 0], [1900, 0], [2000, 0]]", 4)]
    [InlineData(3, "[[800, 90], [1300, 90], [1400, 90]]", 2)]
    [InlineData(2, "[[300, 0], [600, 0], [900, 0], [1300, 0], [1400, 0]]", 4)]
    public void A_price_is_paid_once_it_can_have_been_read_and_by_whoever_taps_on_to_hurry_a_little_later(int before, string taps, int sellingTap)
    {
        // Without a browser on the computer the test ends here and counts as passed.
        if (!RealBrowser.IsInstalled) return;
        var content = new TestContent();
        // Plain Replace is used because the script is full of braces. The page has to be changed
        // before the game starts with this content.
        File.AppendAllText(Path.Combine(content.Folder, "web", "chat.html"), Tapper.Replace("{0}", $"{before}").Replace("{1}", taps));
        using var game = TestGame.Start(own: content);
        using var browser = new RealBrowser();
        var window = new StageBrowser();
        game.Stage.Browser = window;
        game.EnterMenu();
        ChatAgeGate.Confirm();
        game.Stage.Tap("Chat");
        game.Stage.Until(() => window.IsRunning && window.Address.Contains("game_token"), what: "The chat's page");

        // Only path and query come from the game's window. The host is the test's server, and the
        // fragment opens the talk with Pip straight away.
        var page = browser.Read(new Uri(game.Server.Address, new Uri(window.Address).PathAndQuery + "#sampler/Pip"));
        Assert.Contains($"data-taps=\"{sellingTap}\"", page);
        Assert.Contains("<p>Show me the roof.</p>", page);
    }
}
