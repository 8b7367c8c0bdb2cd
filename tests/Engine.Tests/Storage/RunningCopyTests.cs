/*
 * Checks that RunningCopy.Claim gives a lock to the first caller and null to the next while the
 * lock is held.
 */
using System.Diagnostics;
using Velmora.Engine.Storage;
using Velmora.Engine.Windows;

namespace Velmora.Engine.Tests.Storage;

public sealed class RunningCopyTests : IDisposable
{
    private readonly TempFolders _folders = new();

    [Fact]
    public void A_second_copy_hears_of_the_first_at_once()
    {
        using var first = RunningCopy.Claim();
        var asking = Stopwatch.StartNew();

        Assert.NotNull(first);
        Assert.Null(RunningCopy.Claim());
        // All tries of SafeFile together would take this long, so the refusal can't have come from
        // waiting them out.
        Assert.True(asking.ElapsedMilliseconds < (SafeFile.MostTries - 1) * SafeFile.MillisecondsBetweenTries, $"{asking.Elapsed}");
    }

    [Fact]
    public void Whoever_only_reads_the_lock_is_no_copy_of_the_game()
    {
        RunningCopy.Claim()!.Dispose();
        // The reader shares the file for reading only; the claim has to outlast it for 300
        // milliseconds.
        var scanner = new FileStream(Path.Combine(Folders.Data, "running.lock"), FileMode.Open, FileAccess.Read, FileShare.Read);
        using var end = new Timer(_ => scanner.Dispose(), null, dueTime: 300, Timeout.Infinite);

        using var copy = RunningCopy.Claim();

        Assert.NotNull(copy);
        Assert.Null(RunningCopy.Claim());
    }

    public void Dispose() => _folders.Dispose();
}
