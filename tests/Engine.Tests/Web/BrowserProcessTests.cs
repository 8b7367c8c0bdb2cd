/*
 * Runs BrowserProcess with small shell scripts in place of browsers. Write makes a script for each
 * kind: one that answers, one that exits at once and one that stays silent, while "missing" is a
 * path without a file. BrowserProcess takes its programs from a queue that the test holds too, so
 * the test can see afterwards which were dropped or moved back. The scripts need a Unix shell, so
 * on Windows the tests return at once.
 */
using System.Collections.Concurrent;
using Velmora.Engine.Testing;
using Velmora.Engine.Web;

namespace Velmora.Engine.Tests.Web;

/// <summary>Real processes that behave like browsers, good and bad ones.</summary>
public sealed class BrowserProcessTests : IDisposable
{
    private readonly string _folder = TemporaryFolders.Create();

    /// <summary>
    /// Each read makes a new object over the same folder, so Forget below is called on another
    /// instance than the browsers were given.
    /// </summary>
    private BrowserProfile Profile => new(Path.Combine(_folder, "profile"));

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("good", true)]
    [InlineData("dead good", true)]
    [InlineData("missing dead good", true)]
    [InlineData("dead", false)]
    public async Task A_browser_that_cant_start_makes_room_for_the_next(string browsers, bool isThere)
    {
        if (OperatingSystem.IsWindows()) return;
        var programs = new ConcurrentQueue<string>(browsers.Split(' ').Select(Write));
        using var browser = new BrowserProcess(programs, Profile);
        // Asked before anybody knows which of them will hear it.
        var answer = browser.Ask("Browser.getVersion");
        if (isThere) await answer;
        else await Assert.ThrowsAsync<IOException>(() => answer);
        // Programs that couldn't start are gone from the queue and the working one stays in it:
        // "missing dead good" leaves one, "dead" none.
        Assert.Equal(isThere ? 1 : 0, programs.Count);

        browser.Dispose();
        Assert.Equal(isThere, await browser.Ended);
    }

    [Fact]
    public async Task Whoever_is_tired_of_waiting_gets_the_next_browser_the_next_time()
    {
        if (OperatingSystem.IsWindows()) return;
        var (silent, good) = (Write("silent"), Write("good"));
        var programs = new ConcurrentQueue<string>([silent, good]);
        var browser = new BrowserProcess(programs, Profile);
        // The script makes this file before it sleeps, so the browser is known to run,
        // unanswering, when it is disposed of.
        Assert.True(SpinWait.SpinUntil(() => File.Exists($"{silent}.started"), TimeSpan.FromSeconds(60)));
        browser.Dispose();
        Assert.True(await browser.Ended);
        // The silent one isn't dropped but goes to the end, so the next start tries the good one
        // first.
        Assert.Equal([good, silent], programs);
    }

    [Fact]
    public async Task What_pages_have_kept_is_gone_before_anybody_else_comes()
    {
        if (OperatingSystem.IsWindows()) return;
        Directory.CreateDirectory(Path.Combine(Profile.Folder, "Default", "Sessions"));
        var (history, kept) = (Path.Combine(Profile.Folder, "Default", "History"), Path.Combine(Profile.Folder, "Default", "Kept"));
        File.WriteAllText(history, "https://game.example?game_token=secret");
        File.WriteAllText(kept, "endings");
        using (var first = new BrowserProcess(new([Write("good")]), Profile))
        {
            await first.Ask("Browser.getVersion");
            // The history goes with any start, but other data stays until Forget is called.
            Assert.Equal((false, true), (File.Exists(history), File.Exists(kept)));
            Profile.Forget();
            // Forget leaves the files of the running browser alone; they are gone once the next
            // one answers.
            Assert.True(File.Exists(kept));
        }

        using var second = new BrowserProcess(new([Write("good")]), Profile);
        await second.Ask("Browser.getVersion");
        Assert.False(File.Exists(kept));
    }

    /// <summary>A good one answers everything that it is asked.</summary>
    private string Write(string kind)
    {
        var file = Path.Combine(_folder, kind);
        if (kind == "missing") return file;
        // Questions come on descriptor 3 and answers go out on 4, each ended by a zero byte. The
        // id is what stands between the first colon and the next comma, 7 in {"id":7,"method":…},
        // so it has to be the first field.
        File.WriteAllText(file, kind == "dead" ? "#!/bin/sh\nexit 1\n" : kind == "silent" ? "#!/bin/sh\n: > \"$0.started\"\nexec sleep 60\n" : """
            #!/usr/bin/env bash
            while IFS= read -r -d '' question <&3; do
                id=${question#*:}
                printf '{"id":%s,"result":{}}\0' "${id%%,*}" >&4
            done
            """);
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        return file;
    }
}
