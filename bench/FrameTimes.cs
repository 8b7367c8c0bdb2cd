using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Velmora.Bench;

/// <summary>
/// Measures frames, and says what the longest of them did. Its thread's own processor time stands beside the clock's, since only
/// that stays the same on a busy machine.
/// </summary>
internal sealed partial class FrameTimes
{
    private readonly List<(double Taken, double Own, double Compiled, double Collected)> _frames = [];

    /// <returns>How long it took, in milliseconds.</returns>
    public double Measure(Action frame)
    {
        var (start, own, compiled, collected) = (Stopwatch.GetTimestamp(), OwnTime(), JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
        frame();
        var taken = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        _frames.Add((taken, OwnTime() - own, (JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds, (GC.GetTotalPauseDuration() - collected).TotalMilliseconds));
        return taken;
    }

    /// <summary>Those that only led to what is to be measured.</summary>
    public void Forget() => _frames.Clear();

    public void Print(string name)
    {
        Figure.Print(name, [.. _frames.Select(frame => frame.Taken)]);
        foreach (var (_, own, compiled, collected) in _frames.OrderByDescending(frame => frame.Own).Take(3))
            Figure.Print("    a long one, without what others took of it", $"{own,9:0.00} ms: compiling {compiled:0.0}, collecting {collected:0.0}");
    }

    private static double OwnTime()
    {
        if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
        GetTime(clock: 3, out var time);
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Time time);

    private struct Time
    {
        public long Seconds, Nanoseconds;
    }
}
