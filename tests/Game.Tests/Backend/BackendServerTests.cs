/*
 * Starts a real BackendServer on small test content and talks to it over HTTP. RunningServer is
 * built once for the class and xUnit runs the tests of a class one after another, so they share
 * its content, server and client. What a test changes there, such as a story file or a fault,
 * stays in force for the next one unless it is undone. Tests that end a server or give it another
 * cache folder start one of their own. Bundle fetches a zip by name, and Assets reads the asset
 * paths from its manifest.
 */
using System.IO.Compression;
using System.Net;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Backend;

public sealed class BackendServerTests(BackendServerTests.RunningServer running) : IClassFixture<BackendServerTests.RunningServer>
{
    private readonly TestContent _content = running.Content;
    private readonly BackendServer _server = running.Server;
    private readonly HttpClient _http = running.Http;

    [Fact]
    public async Task The_index_names_the_bundles_that_the_server_then_gives()
    {
        // The versions are read from the index and put into the addresses below, so a version that
        // the index names but the server doesn't give makes the download throw.
        var index = JsonNode.Parse(await _http.GetStringAsync("release/_JSON_MULTILANGUAGE/appDataUpdated.json?cr=1"))!;
        var build = index["Books"]!.AsArray().Single()!["BundleInfo"]![0]!;
        var (bin, preview, resources) = ((string)build["BinVersion"]!, (string)build["PreviewVersion"]!, (string)build["BaseResourcesVersion"]!);

        Assert.Equal(2, (int)build["AvailableChapters"]!);
        // Preview and base resources lie directly below the book, whereas bin and chapters lie
        // below a folder that repeats the bin version.
        Assert.Contains("Assets/Bundles/sampler/Preview/Strings/Russian.json", await Assets($"sampler/sampler_preview_v{preview}"));
        Assert.NotNull(await Assets($"sampler/sampler_baseresources_v{resources}"));
        Assert.Contains("Assets/Bundles/sampler/Bin/Meta.json", await Assets($"sampler/v{bin}/sampler_bin_v{bin}"));
        Assert.Contains("Assets/Bundles/sampler/Chapter2/Flow.json", await Assets($"sampler/v{bin}/sampler_chapter2_v{bin}"));
        Assert.Contains("Assets/Bundles/newgenres/localiz-russian.json", await Assets($"newgenres/newgenres_v{index["NewGenresVersion"]}"));
    }

    [Fact]
    public async Task A_changed_chapter_is_given_under_a_new_version()
    {
        // The old version has to be asked for before the file is written. The story must contain
        // "The end.", or Replace would hand back the same text and the versions would be equal.
        // The new ending stays in the shared content, so a test that wants a bundle of this book
        // has to ask for its current version.
        var before = await BinVersion();
        var file = Path.Combine(_content.Folder, "books", "sampler", "chapters", "2.story");
        File.WriteAllText(file, File.ReadAllText(file).Replace("The end.", "The very end."));
        var after = await BinVersion();

        Assert.NotEqual(before, after);
        using var zip = await Bundle($"sampler/v{after}/sampler_chapter2_v{after}");
        using var strings = new StreamReader(zip.GetEntry("Assets/Bundles/sampler/Chapter2/Strings/English.json")!.Open());
        Assert.Contains("The very end.", strings.ReadToEnd());

        // Each call asks the server anew, here through another address than the index, with the
        // books in the same shape.
        async Task<string> BinVersion() =>
            (string)JsonNode.Parse(await _http.GetStringAsync("monetization/api/personalized_config.php"))!["Books"]![0]!["BundleInfo"]![0]!["BinVersion"]!;
    }

    /// <summary>
    /// This server gets shelves.json, a file, as its cache folder, so nothing can be stored there
    /// and the bundles have to reach the client without it.
    /// </summary>
    [Fact]
    public async Task Bundles_for_which_the_disk_has_no_room_are_given_all_the_same()
    {
        // Nothing can lie below a file.
        using var server = BackendServer.Start(_content.Folder, Path.Combine(_content.Folder, "config", "shelves.json"), _content.Players);
        using var http = new HttpClient { BaseAddress = server.Address };
        var index = JsonNode.Parse(await http.GetStringAsync("release/_JSON_MULTILANGUAGE/appDataUpdated.json?cr=1"))!;
        var version = index["Books"]![0]!["BundleInfo"]![0]!["BinVersion"];
        foreach (var bundle in new[] { $"newgenres/newgenres_v{index["NewGenresVersion"]}", $"sampler/v{version}/sampler_chapter1_v{version}" })
        {
            // A network stream can't seek, so ZipArchive reads it to its end first; a bundle that
            // broke off halfway would throw here.
            using var zip = new ZipArchive(await http.GetStreamAsync("android/release/" + bundle));
            Assert.NotEmpty(zip.Entries);
        }
    }

    /// <summary>
    /// The cases are a chapter beyond the two that the index promises, a file named after another
    /// book than its folder, an unknown book and a version that isn't current. In the addresses
    /// with %2F the slash stays escaped, so the client doesn't resolve the ".." itself and the
    /// server gets to see it.
    /// </summary>
    [Theory]
    [InlineData("android/release/sampler/v1/sampler_chapter3_v1")]
    [InlineData("android/release/sampler/v1/other_bin_v1")]
    [InlineData("android/release/nobody/nobody_preview_v1")]
    [InlineData("android/release/..%2Fsampler/sampler_preview_v1")]
    [InlineData("android/release/newgenres/newgenres_v999")]
    [InlineData("api/timezone/..%2F..%2Fetc%2Fpasswd")]
    public async Task What_isnt_there_is_not_found(string address)
    {
        using var answer = await _http.GetAsync(address);

        Assert.Equal(HttpStatusCode.NotFound, answer.StatusCode);
    }

    /// <summary>
    /// A fault is filed under the address without a leading slash, exactly as it is requested
    /// below. Each assignment replaces the fault before it, and null lifts it; without that last
    /// step the shared server would go on failing at this address.
    /// </summary>
    [Fact]
    public async Task Faults_hit_their_address_alone_until_they_are_lifted()
    {
        const string address = "versions.json";
        _server.Faults[address] = new Fault.Status(503);
        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await _http.GetAsync(address)).StatusCode);
        Assert.Equal(HttpStatusCode.OK, (await _http.GetAsync("health")).StatusCode);

        // GetStringAsync throws on a status that isn't a success, so the empty text also proves
        // that the status was a good one.
        _server.Faults[address] = new Fault.Empty();
        Assert.Equal("", await _http.GetStringAsync(address));

        _server.Faults[address] = new Fault.Close();
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => _http.GetStringAsync(address));

        _server.Faults[address] = new Fault.Cut();
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => _http.GetStringAsync(address));

        // A stalled answer ends by itself only with the client's timeout of 20 seconds. The token
        // gives up after 300 milliseconds.
        _server.Faults[address] = new Fault.Stall();
        using var patience = new CancellationTokenSource(300);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => _http.GetStringAsync(address, patience.Token));

        _server.Faults[address] = null;
        Assert.Contains("minversion_android", await _http.GetStringAsync(address));
    }

    /// <summary>
    /// The server is disposed here, so it can't be the shared one. The shared client can still be
    /// used, since an absolute address overrides its base address.
    /// </summary>
    [Fact]
    public async Task The_servers_end_although_somebody_still_waits_for_an_answer()
    {
        var content = new TestContent();
        var server = BackendServer.Start(content.Folder, content.Cache, content.Players);
        server.Faults["health"] = new Fault.Stall();
        var waiting = _http.GetAsync(new Uri(server.Address, "health"));
        // The request isn't awaited, so it needs a moment to reach the server; otherwise there
        // might be nobody waiting when the server ends.
        await Task.Delay(300);

        // As the window's thread is when the window has closed.
        var closing = new Thread(() =>
        {
            MainThread.Adopt();
            server.Dispose();
        })
        { IsBackground = true };
        closing.Start();

        // Join turns a Dispose that hangs into a failed test, and as a background thread it can't
        // keep the test process alive afterwards. The waiting request then has to fail with a
        // broken connection, not with the client's timeout, which would be another exception.
        Assert.True(closing.Join(TimeSpan.FromSeconds(20)));
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => waiting);
    }

    /// <summary>
    /// No status is checked, because the header has to be there for unknown addresses as well. HEAD
    /// spares the bodies.
    /// </summary>
    [Fact]
    public async Task Every_answer_tells_the_servers_time()
    {
        foreach (var address in (string[])["health", "json", "nowhere", "release/_JSON_MULTILANGUAGE/appDataUpdated.json"])
        {
            using var answer = await _http.SendAsync(new HttpRequestMessage(HttpMethod.Head, address));
            Assert.NotNull(answer.Headers.Date);
        }
    }

    /// <summary>
    /// The second name begins with a local address, so comparing beginnings wouldn't be enough to
    /// refuse it. The last one shows that a name may bring a port.
    /// </summary>
    [Theory]
    [InlineData("evil.example", HttpStatusCode.MisdirectedRequest)]
    [InlineData("127.0.0.1.evil.example", HttpStatusCode.MisdirectedRequest)]
    [InlineData("game.velmora.invalid", HttpStatusCode.OK)]
    [InlineData("localhost:80", HttpStatusCode.OK)]
    public async Task Names_of_other_websites_lead_nowhere(string host, HttpStatusCode expected)
    {
        // Only the header changes; the connection still goes to the base address.
        using var request = new HttpRequestMessage(HttpMethod.Get, "health") { Headers = { Host = host } };
        using var answer = await _http.SendAsync(request);
        Assert.Equal(expected, answer.StatusCode);
    }

    [Theory]
    [InlineData("cross-site", "https://evil.example", false)]
    [InlineData("same-site", "http://127.0.0.1:8080", false)]
    [InlineData("cross-site", "null", false)]
    [InlineData(null, "https://evil.example", false)]
    [InlineData(null, "http://127.0.0.1:1", false)]
    [InlineData(null, "null", false)]
    [InlineData("same-origin", "null", true)]
    [InlineData(null, "{server}", true)]
    [InlineData(null, null, true)]
    public async Task Pages_of_other_websites_can_send_nothing(string? sender, string? origin, bool isHeard)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, "yookassa/index.php") { Content = new FormUrlEncodedContent([]) };
        if (sender is not null) request.Headers.Add("Sec-Fetch-Site", sender);
        // The server's port is known only at run time, so the test data holds a mark that is
        // replaced here.
        if (origin is not null) request.Headers.Add("Origin", origin.Replace("{server}", _server.Address.GetLeftPart(UriPartial.Authority)));
        // The shared client would follow the redirect and hide the 303 that tells that the request
        // was heard.
        using var http = new HttpClient(new HttpClientHandler { AllowAutoRedirect = false }) { BaseAddress = _server.Address };

        using var answer = await http.SendAsync(request);

        Assert.Equal(isHeard ? HttpStatusCode.SeeOther : HttpStatusCode.Forbidden, answer.StatusCode);
    }

    /// <summary>
    /// The cases also fix the order of the checks. For story_like.php the missing token counts
    /// before the size, so 9 MB get 401, while submit.php answers the same body with 413.
    /// </summary>
    [Theory]
    [InlineData("api/feedback/submit.php", "{}", HttpStatusCode.Forbidden)]
    [InlineData("api/feedback/submit.php", "{", HttpStatusCode.BadRequest)]
    [InlineData("api/feedback/submit.php", null, HttpStatusCode.RequestEntityTooLarge)]
    [InlineData("vn/api/story_like.php", null, HttpStatusCode.Unauthorized)]
    [InlineData("vn/api/story_like.php?game_token=7b7d.00", "{}", HttpStatusCode.Unauthorized)]
    public async Task Strangers_are_sent_away(string address, string? body, HttpStatusCode expected)
    {
        // Without a text of its own, the request brings more than any save.
        using var content = new ByteArrayContent(body is null ? new byte[9 << 20] : Encoding.UTF8.GetBytes(body));
        // With this header the client waits briefly for the server's consent before it sends the
        // body, so a refusal can arrive without the 9 << 20 = 9,437,184 bytes being sent.
        using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = content, Headers = { ExpectContinue = true } };
        using var answer = await _http.SendAsync(request);
        Assert.Equal(expected, answer.StatusCode);
    }

    /// <summary>
    /// Also checks, for each bundle it opens, that the manifest is the first entry of the zip.
    /// </summary>
    private async Task<IReadOnlyList<string>> Assets(string bundle)
    {
        using var zip = await Bundle(bundle);
        Assert.Equal(BundleManifest.EntryName, zip.Entries[0].Name);
        using var manifest = zip.Entries[0].Open();
        return [.. JsonSerializer.Deserialize<BundleManifest>(manifest)!.Assets.Select(asset => asset.Path)];
    }

    /// <summary>
    /// The caller disposes the archive, which closes the network stream with it.
    /// </summary>
    private async Task<ZipArchive> Bundle(string name) => new(await _http.GetStreamAsync("android/release/" + name));

    public sealed class RunningServer : IDisposable
    {
        public RunningServer()
        {
            // Content is set by its initializer, which runs before this body, so its folders can
            // be used here.
            Server = BackendServer.Start(Content.Folder, Content.Cache, Content.Players);
            Http = new HttpClient { BaseAddress = Server.Address, Timeout = TimeSpan.FromSeconds(20) };
        }

        internal TestContent Content { get; } = new();
        internal BackendServer Server { get; }
        internal HttpClient Http { get; }

        public void Dispose()
        {
            // The client goes first, so that no connection of its own is open when the server
            // ends.
            Http.Dispose();
            Server.Dispose();
        }
    }
}
