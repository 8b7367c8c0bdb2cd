using System.Buffers;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO.Pipelines;
using System.IO.Pipes;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Threading.Channels;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Web;

/// <summary>
/// An installed browser without a window: the first that can start. It is steered through two pipes that no other program can open,
/// and ends by itself when they close, so also when the game is killed.
/// </summary>
internal sealed class BrowserProcess : IBrowser
{
    private const int SecondsToStart = 20;
    private const int SecondsToEnd = 5;

    private static readonly JsonSerializerOptions Wire = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };
    private static readonly string[] Flags =
    [
        "--headless=new", "--remote-debugging-pipe", "--no-first-run", "--no-default-browser-check",
        "--disable-extensions", "--disable-sync", "--disable-component-update", "--disable-background-networking", "--disable-auto-reload",
        // Pages scroll as on a phone.
        "--hide-scrollbars",
        // Reports of its crashes would pile up in the player's own folder.
        "--disable-breakpad",
        // Else the system may ask the player for the password of his key ring.
        "--password-store=basic", "--use-mock-keychain",
        // Parts of a window that nobody sees, 50 MB of them; and a way back that tells nobody of the page it shows.
        "--disable-features=Translate,WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,BackForwardCache,OverscrollHistoryNavigation",
    ];

    private static Task _endOfLast = Task.CompletedTask;

    /// <summary>A queue, so that a browser that reads no more can't hold the game.</summary>
    private readonly Channel<byte[]> _commands = Channel.CreateUnbounded<byte[]>();
    private readonly ConcurrentDictionary<int, TaskCompletionSource<JsonElement>> _questions = new();
    private Process? _process;
    private volatile bool _isUnwanted;
    private int _lastId;

    /// <param name="programs">The best first. One that can't start is taken out.</param>
    public BrowserProcess(ConcurrentQueue<string> programs, BrowserProfile profile)
    {
        var endOfLast = _endOfLast;
        var life = Task.Run(async () =>
        {
            // A browser refuses a profile that another one still uses.
            await endOfLast.ConfigureAwait(false);
            var hasLived = false;
            // Meanwhile the player may have left.
            while (!_isUnwanted && programs.TryPeek(out var program))
            {
                hasLived = await Live(program, profile).ConfigureAwait(false);
                if (hasLived) break;
                Log.Warning($"[Web] The browser {program} can't start.");
                programs.TryDequeue(out _);
                // Nobody has waited for long, and perhaps it was only slow.
                if (_isUnwanted) programs.Enqueue(program);
            }

            // Whoever hears below that there is no browser may want none any more.
            var isGood = hasLived || _isUnwanted;
            _commands.Writer.TryComplete();
            foreach (var question in _questions.Values) GiveUp(question);
            return isGood;
        });
        (Ended, _endOfLast) = (life, life);
    }

    public event Action<string, string, JsonElement>? Happened;

    public Task<bool> Ended { get; }

    /// <summary>Does something while no browser is running.</summary>
    public static void WhenAllHaveEnded(Action action)
    {
        var endOfLast = _endOfLast;
        _endOfLast = Task.Run(async () =>
        {
            await endOfLast.ConfigureAwait(false);
            Guard.Run("[Web]", action);
        });
    }

    public Task<JsonElement> Ask(string method, object? details = null, string? session = null)
    {
        var (message, answer) = Write(method, details, session);
        if (!_commands.Writer.TryWrite(message)) GiveUp(answer);
        return answer.Task;
    }

    public void Dispose()
    {
        _isUnwanted = true;
        // When its pipe closes, the browser saves its cookies and ends.
        _commands.Writer.TryComplete();
        _ = KillUnless(Ended, SecondsToEnd);
    }

    private static Process Start(string program, string profile, out Stream commands, out Stream answers)
    {
        List<string> flags = [.. Flags, $"--user-data-dir={profile}", "about:blank"];
        // As root it refuses to run otherwise. Everybody else keeps the sandbox.
        if (OperatingSystem.IsLinux() && Environment.IsPrivilegedProcess) flags.Insert(0, "--no-sandbox");

        if (OperatingSystem.IsWindows())
        {
            var (toIt, fromIt) = (new AnonymousPipeServerStream(PipeDirection.Out, HandleInheritability.Inheritable), new AnonymousPipeServerStream(PipeDirection.In, HandleInheritability.Inheritable));
            flags.Insert(0, $"--remote-debugging-io-pipes={toIt.GetClientHandleAsString()},{fromIt.GetClientHandleAsString()}");
            var started = Process.Start(new ProcessStartInfo(program, flags) { UseShellExecute = false })!;
            toIt.DisposeLocalCopyOfClientHandle();
            fromIt.DisposeLocalCopyOfClientHandle();
            (commands, answers) = (toIt, fromIt);
            return started;
        }

        // Elsewhere it wants the pipes as its files 3 and 4, where only a shell can put them.
        string[] shell = ["-c", "exec \"$0\" \"$@\" 3<&0 4>&1 </dev/null >/dev/null 2>&1", program];
        var process = Process.Start(new ProcessStartInfo("/bin/sh", [.. shell, .. flags]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        (commands, answers) = (process.StandardInput.BaseStream, process.StandardOutput.BaseStream);
        return process;
    }

    /// <summary>False when it has ended before its first answer.</summary>
    private async Task<bool> Live(string program, BrowserProfile profile)
    {
        var (greeting, answer) = Write("Browser.getVersion");
        try
        {
            Guard.Run("[Web] profile", profile.Clean);
            Folders.Create(profile.Folder);
            _process = Start(program, profile.Folder, out var commands, out var answers);
            // One that an administrator has locked never answers.
            _ = KillUnless(answer.Task, SecondsToStart);
            _ = Send(greeting, answer.Task, commands);
            await Read(answers).ConfigureAwait(false);
            await _process.WaitForExitAsync().ConfigureAwait(false);
            Guard.Run("[Web] profile", profile.Clean);
        }
        catch (Exception exception)
        {
            Log.Warning($"[Web] The browser {program} has failed: {exception.Message}");
        }

        GiveUp(answer);
        return answer.Task.IsCompletedSuccessfully;
    }

    private (byte[] Message, TaskCompletionSource<JsonElement> Answer) Write(string method, object? details = null, string? session = null)
    {
        var id = Interlocked.Increment(ref _lastId);
        var answer = _questions[id] = new TaskCompletionSource<JsonElement>(TaskCreationOptions.RunContinuationsAsynchronously);
        return ([.. JsonSerializer.SerializeToUtf8Bytes(new { id, method, @params = details, sessionId = session }, Wire), 0], answer);
    }

    /// <summary>What the view wants waits until a browser has answered: one that dies before can't take it along.</summary>
    private async Task Send(byte[] greeting, Task answer, Stream commands)
    {
        try
        {
            await commands.WriteAsync(greeting).ConfigureAwait(false);
            await answer.ConfigureAwait(false);
            await foreach (var message in _commands.Reader.ReadAllAsync().ConfigureAwait(false)) await commands.WriteAsync(message).ConfigureAwait(false);
            await commands.DisposeAsync().ConfigureAwait(false);
        }
        catch (IOException)
        {
            // The browser has ended, which the reader finds out too.
        }
    }

    private async Task Read(Stream answers)
    {
        var reader = PipeReader.Create(answers, new StreamPipeReaderOptions(bufferSize: 1 << 18));
        while (await reader.ReadAsync().ConfigureAwait(false) is { IsCompleted: false, Buffer: var buffer })
        {
            while (buffer.PositionOf((byte)0) is { } end)
            {
                using var message = JsonDocument.Parse(buffer.Slice(0, end));
                Guard.Run(Handle, message.RootElement);
                buffer = buffer.Slice(buffer.GetPosition(1, end));
            }

            reader.AdvanceTo(buffer.Start, buffer.End);
        }

        await reader.CompleteAsync().ConfigureAwait(false);
    }

    private void Handle(JsonElement message)
    {
        if (!message.TryGetProperty("id", out var id))
        {
            var session = message.TryGetProperty("sessionId", out var found) ? found.GetString()! : "";
            Happened?.Invoke(session, message.GetProperty("method").GetString()!, message.GetProperty("params"));
        }
        else if (_questions.TryRemove(id.GetInt32(), out var question))
        {
            if (message.TryGetProperty("error", out var error)) question.TrySetException(new InvalidOperationException(error.ToString()));
            else question.TrySetResult(message.GetProperty("result").Clone());
        }
    }

    private async Task KillUnless(Task happened, int seconds)
    {
        await Task.WhenAny(happened, Task.Delay(TimeSpan.FromSeconds(seconds))).ConfigureAwait(false);
        if (!happened.IsCompleted && _process is { } process) Guard.Run("[Web] kill", () => process.Kill(entireProcessTree: true));
    }

    private static void GiveUp(TaskCompletionSource<JsonElement> question)
    {
        question.TrySetException(new IOException("The browser has ended."));
        // Not everybody who asks waits for the answer.
        _ = question.Task.Exception;
    }
}
