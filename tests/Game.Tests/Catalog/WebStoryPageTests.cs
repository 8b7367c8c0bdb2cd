/*
 * Runs a real backend and a real browser on a small story to check that a reader's place survives
 * changes to the text. The place is the part of the address after "#". Play opens the page with a
 * place and a list of taps; the script added to the page taps the buttons and copies the resulting
 * place into the title, where Play reads it. Write replaces the story while the server keeps
 * running, so a test can play, rewrite and play again from the same place.
 */
using System.Text.RegularExpressions;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Catalog;

/// <summary>A web story is played in a real browser, left in the middle and played on. Where no browser is installed, there are no web stories either.</summary>
public sealed partial class WebStoryPageTests : IDisposable
{
    /// <summary>
    /// A "+blue" is remembered when its choice is taken, and "[blue]" asks for it: "Hold it up"
    /// needs the blue lamp to have been taken before. "Look around" leads back to its own scene,
    /// which lets a way contain the same choice twice.
    /// </summary>
    private const string Story = """
        title: Two Lamps
        about: A test.

        == start
        A hall.

        * Look around -> start
        * Take the red lamp -> cellar +red
        * Take the blue lamp -> cellar +blue

        == cellar
        A cellar.

        * Go back up -> start
        * Hold it up [blue] -> wall

        == wall
        Blue writing.

        * Read it -> end

        == end | The End
        Good night.
        """;

    /// <summary>Taps what the address says, and then shows the address, which the page has changed.</summary>
    private const string Reader = """
        <script>
        for (const words of new URLSearchParams(location.search).get('tap').split('|').filter(words => words)) [...document.querySelectorAll('button')].findLast(button => button.textContent == words).click()
        document.title = location.hash
        </script>
        """;

    private readonly TestContent _content = new();
    private readonly BackendServer _server;
    private readonly RealBrowser _browser = new();

    /// <summary>
    /// The story, its entry in the list and the added script are all written before the server
    /// starts on that folder.
    /// </summary>
    public WebStoryPageTests()
    {
        Write(Story);
        File.WriteAllText(Path.Combine(_content.Folder, "config", "services", "web_stories.json"), """{ "stories": [{ "id": 1, "folder": "lamps" }] }""");
        File.AppendAllText(Path.Combine(_content.Folder, "web", "story.html"), Reader);
        _server = BackendServer.Start(_content.Folder, _content.Cache, _content.Players);
    }

    public void Dispose()
    {
        _server.Dispose();
        _browser.Dispose();
    }

    [Fact]
    public void A_half_read_story_takes_the_same_way_when_its_author_has_written_more()
    {
        // Without a browser the test passes and has checked nothing.
        if (!RealBrowser.IsInstalled) return;
        string[] way = ["Look around", "Look around", "Take the red lamp", "Go back up", "Take the blue lamp", "Hold it up"];
        // "Begin" opens the story and is no choice in it, so it is tapped but missing from the
        // taken ones.
        var (place, taken) = Play("", ["Begin", .. way]);
        Assert.Equal(way, taken);

        // The new choices stand before the old ones and move them down: "Look around" was the
        // first and is now the second. The kept place must find its choices all the same.
        Write(Story.Replace("* Look", "* Ring the bell -> end\n* Look").Replace("* Go back", "* Sit down [red] -> end\n* Go back"));
        var again = Play(place, []);
        Assert.Equal(place, again.Place);
        Assert.Equal(way, again.Taken);

        // Up to where the way goes on.
        Write(Story.Replace("* Go back up -> start", "* Go back up -> end"));
        // "Go back up" still has its words but leads elsewhere. The way stops before it, which
        // leaves the first three choices.
        Assert.Equal(way[..3], Play(place, []).Taken);
    }

    /// <summary>
    /// The older form counts choices from 0 in each scene: 0 is "Look around", 2 is the blue lamp,
    /// and 1 in the cellar is "Hold it up".
    /// </summary>
    [Fact]
    public void A_place_that_an_earlier_version_has_kept_is_found()
    {
        if (!RealBrowser.IsInstalled) return;
        Assert.Equal(["Look around", "Take the blue lamp", "Hold it up"], Play("#play.0.2.1", []).Taken);
    }

    private void Write(string story)
    {
        var folder = Directory.CreateDirectory(Path.Combine(_content.Folder, "web", "stories", "lamps")).FullName;
        File.WriteAllText(Path.Combine(folder, "en.txt"), story);
    }

    /// <returns>The part of the address that says where the reader is, and the choices that can be seen as taken.</returns>
    private (string Place, string[] Taken) Play(string place, string[] taps)
    {
        // The place brings its own "#" and must come last, or the taps would become part of it.
        // Words are tapped on the last button that bears them, because choices already taken stay
        // on the page.
        var address = new Uri(_server.Address, $"vn/story.php?id=1&tap={Uri.EscapeDataString(string.Join('|', taps))}{place}");
        var page = _browser.Read(address);
        return (Title().Match(page).Groups[1].Value, [.. TakenChoice().Matches(page).Select(match => match.Groups[1].Value)]);
    }

    [GeneratedRegex("<title>(.*?)</title>")]
    private static partial Regex Title();

    [GeneratedRegex("<button[^>]*class=\"taken\"[^>]*>(.*?)</button>")]
    private static partial Regex TakenChoice();
}
