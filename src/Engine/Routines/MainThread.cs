using System.Collections.Concurrent;
using System.Diagnostics;

namespace Velmora.Engine.Routines;

/// <summary>Brings results of workers back: what is posted runs on the main thread in its next frame.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Posted = new();
    private static long _workSince;

    internal static bool HasPosted => !Posted.IsEmpty;

    public static void Post(Action action) => Posted.Enqueue(action);

    /// <summary>Lets awaited code continue on the calling thread's frames. Called once by whoever runs the frames.</summary>
    public static void Adopt() => SynchronizationContext.SetSynchronizationContext(new FrameContext());

    /// <summary>
    /// Seconds for which the main thread has been at its present piece of work; 0 while it waits for the player or the system. Any
    /// thread may ask.
    /// </summary>
    public static double BusyFor => Interlocked.Read(ref _workSince) is var since and > 0 ? Stopwatch.GetElapsedTime(since).TotalSeconds : 0;

    /// <summary>Called by whoever runs the frames, before and after waiting for the next one.</summary>
    internal static void Rest(bool rests) => Interlocked.Exchange(ref _workSince, rests ? 0 : Stopwatch.GetTimestamp());

    internal static void RunPosted()
    {
        // Only what was there at the start, so that an action that posts itself again can't hold the frame.
        for (var left = Posted.Count; left > 0 && Posted.TryDequeue(out var action); left--) Guard.Run(action);
    }

    internal static void Reset() => Posted.Clear();

    private sealed class FrameContext : SynchronizationContext
    {
        public override void Post(SendOrPostCallback callback, object? state) => MainThread.Post(() => callback(state));

        public override SynchronizationContext CreateCopy() => this;
    }
}
