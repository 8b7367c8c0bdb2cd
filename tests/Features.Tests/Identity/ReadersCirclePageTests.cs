/*
 * Opens the readers' circle at the address that the game hands to the player's browser. One test
 * lets a real browser run the page with a script that types a name; the other speaks to the server
 * directly, using the token from the same address. Both change files in their own copy of the
 * content, which is given to the game at its start.
 */
using System.Web;
using Velmora.Game.Identity.Social;

namespace Velmora.Features.Tests.Identity;

/// <summary>The page of the readers' circle in the player's own browser.</summary>
public sealed class ReadersCirclePageTests
{
    /// <summary>Types as soon as a field takes keys. A browser takes a key unless the page forbids it.</summary>
    private const string Typist = """
        <script>
        const press = (field, key) => {
            if (!field.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }))) return
            if (key == 'Enter') field.form.requestSubmit()
            else document.execCommand(key == 'Backspace' ? 'delete' : 'insertText', false, key)
        }
        const waiting = setInterval(() => {
            const field = document.querySelector('main:not([inert]) input')
            if (!field) return
            clearInterval(waiting)
            field.focus()
            for (const key of ['A', 'd', 's', 'Backspace', 'a', 'Enter']) press(field, key)
        }, 50)
        </script>
        """;

    [Fact]
    public void A_name_is_typed_corrected_and_sent_with_the_keyboard()
    {
        // Without a browser on the computer the test passes without checking anything.
        if (!RealBrowser.IsInstalled) return;
        var content = new TestContent();
        // The script goes to the end of the page before the game starts. It types A, d, s, takes
        // the s back, adds an a and presses Enter, which makes "Ada". A key that the page cancels
        // writes nothing, so the test fails if the page swallows one.
        File.AppendAllText(Path.Combine(content.Folder, "web", "circle.html"), Typist);
        using var game = TestGame.Start(own: content);
        using var browser = new RealBrowser();
        game.EnterMenu();
        Social_API.Network.Visit(() => { });
        // The address comes only after the server has answered, so the stage has to run until
        // then.
        game.Stage.Until(() => Device.LastAddress.Contains("/circle"));

        // Path and query, with the token in it, are kept, while the host is replaced by that of
        // the test server.
        Assert.Contains("<h1>Ada</h1>", browser.Read(new Uri(game.Server.Address, new Uri(Device.LastAddress).PathAndQuery)));
    }

    [Fact]
    public void Whoever_has_the_face_of_somebody_who_no_longer_talks_has_none()
    {
        var content = new TestContent();
        using var game = TestGame.Start(own: content);
        game.EnterMenu();
        Social_API.Network.Visit(() => { });
        game.Stage.Until(() => Device.LastAddress.Contains("/circle"));
        // Plain HTTP, so that the raw answer can be read without a page around it.
        using var http = new HttpClient { BaseAddress = game.Server.Address };
        // The page's token also opens the requests below it; it is taken from the query and sent
        // as a header.
        http.DefaultRequestHeaders.Authorization = new("Bearer", HttpUtility.ParseQueryString(new Uri(Device.LastAddress).Query)["game_token"]);
        using var form = new FormUrlEncodedContent([new("name", "Ada"), new("face", "sampler/Pip")]);
        Assert.Contains("\"face\":\"sampler/Pip\"", Read(new HttpRequestMessage(HttpMethod.Post, "circle/me") { Content = form }));

        // The character's talk goes while the server keeps running. The next answer must already
        // notice it, though the player never changed the face.
        File.Delete(Path.Combine(content.Folder, "books", "sampler", "talks", "Pip.talk"));
        Assert.Contains("\"face\":\"\"", Read(new HttpRequestMessage(HttpMethod.Get, "circle/me")));

        // Sends and reads without awaiting, as the test isn't asynchronous. The request is made
        // anew for each call, since one can't be sent twice.
        string Read(HttpRequestMessage request)
        {
            using var answer = http.Send(request);
            using var text = new StreamReader(answer.Content.ReadAsStream());
            return text.ReadToEnd();
        }
    }
}
