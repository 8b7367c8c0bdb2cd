/*
 * Checks FileDownloader against the test server: reuse of a stored file, the limit of three
 * downloads at a time, cancelling by address, and the refusal of unfit targets and contents. A
 * test starts a download and then runs the stage to let it progress, either for a fixed stretch or
 * through Result, which runs it until the task has ended.
 */
using Velmora.Backend.Server;
using Velmora.Game.Content.Uncalled;

namespace Velmora.Game.Tests.Content;

public sealed class FileDownloaderTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private static string Url => $"https://{Settings.ContentHost}/versions.json";

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_file_is_fetched_once()
    {
        var file = Path.Combine(Folders.Data, "gifts", "versions.txt");
        var first = Result(FileDownloader.DownloadFileAsync<byte[]>(Url, file));
        Assert.NotNull(first);

        // From here on the server can't deliver, so equal bytes can only come from the file that
        // the first call stored.
        _game.Server.Faults["versions"] = new Fault.Close();

        Assert.Equal(first, Result(FileDownloader.DownloadFileAsync<byte[]>(Url, file)));
    }

    [Fact]
    public void A_fourth_download_waits_for_its_turn_and_a_cancelled_one_makes_room()
    {
        _game.Server.Faults["versions"] = new Fault.Stall();
        // ToList starts the three downloads at once, while the stall is in force; a lazy Select
        // would start them later. Different queries and files keep them apart as separate
        // downloads.
        var running = Enumerable.Range(0, 3).Select(i => FileDownloader.DownloadFileAsync<byte[]>($"{Url}?{i}", Path.Combine(Folders.Cache, $"{i}"))).ToList();
        _game.Stage.Run(0.5f);
        // The fourth could now succeed at once, so if it is still incomplete after half a second,
        // it is waiting for a place that the stalled three hold.
        _game.Server.Faults.Clear();
        var fourth = FileDownloader.DownloadFileAsync<byte[]>($"{Url}?3", Path.Combine(Folders.Cache, "3"));
        _game.Stage.Run(0.5f);
        Assert.False(fourth.IsCompleted);

        FileDownloader.CancelDownload($"{Url}?1");

        Assert.NotNull(Result(fourth));
        // A cancelled download ends as a faulted task, which is not the same as a task in the
        // cancelled state.
        Assert.True(running[1].IsFaulted);
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/tmp/velmora-outside")]
    [InlineData("gifts/../../outside")]
    public void Nothing_is_written_outside_the_games_folders(string name)
    {
        // Path.Combine drops the folder when the name is rooted, so the second case aims straight
        // at /tmp; the others climb out by their dots.
        var file = Path.Combine(Folders.Data, name);

        Assert.Null(Result(FileDownloader.DownloadFileAsync<byte[]>(Url, file)));
        Assert.False(File.Exists(file));
    }

    [Fact]
    public void What_is_no_picture_is_not_kept_as_one()
    {
        // The address delivers JSON, so asking for a Sprite has to fail, and no file may stay
        // behind that a later call would take for the picture.
        var file = Path.Combine(Folders.Cache, "card.JPG");

        Assert.Null(Result(FileDownloader.DownloadFileAsync<Sprite>(Url, file)));
        Assert.False(File.Exists(file));
    }

    /// <summary>Null for a download that failed.</summary>
    private T? Result<T>(Task<T> download) where T : class
    {
        // Reading Result of a failed task would throw, hence the check for success after the wait.
        _game.Stage.Until(() => download.IsCompleted);
        return download.IsCompletedSuccessfully ? download.Result : null;
    }
}
