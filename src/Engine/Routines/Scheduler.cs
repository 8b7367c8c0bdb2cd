/*
 * Holds each waiting routine in the place that fits its wait: a queue by due time for delays, a
 * list for the end of the frame, and a polled list for the rest. Routine.Step runs a routine to
 * its next wait and calls Queue, and the frame methods call Step again once that wait is over.
 */
namespace Velmora.Engine.Routines;

/// <summary>Keeps waiting routines and resumes those that are due. A routine that waits for a time costs nothing until then.</summary>
internal static class Scheduler
{
    private static readonly PriorityQueue<Routine, (double Due, long Order)> Scaled = new();
    private static readonly PriorityQueue<Routine, (double Due, long Order)> Unscaled = new();
    private static List<Polled> _polled = [];
    private static List<Polled> _resuming = [];
    private static List<Routine> _frameEnd = [];
    /// <summary>
    /// Breaks ties, so that routines due at the same time resume in the order they were queued.
    /// </summary>
    private static long _order;

    /// <summary>A routine waits for something that goes on outside the frames.</summary>
    public static bool WaitsForWork =>
        _polled.Exists(static waiting => !waiting.Routine.IsDone && waiting.For is Task { IsCompleted: false } or IWork { IsDone: false });

    public static void Queue(Routine routine, object? wait)
    {
        switch (wait)
        {
            case Wait.FrameEnd:
                _frameEnd.Add(routine);
                break;
            // Treated as a wait for the next frame. In the time queue it would be due at once, and
            // a loop of such waits would keep RunDue from ending.
            case Wait.Delay { Length: <= 0 }:
                _polled.Add(new Polled(routine, null, Clock.FrameCount));
                break;
            // At time 10 a delay of 2.5 is due at 12.5 on the scaled clock.
            case Wait.Delay { Scaled: true } delay:
                Scaled.Enqueue(routine, (Clock.Time + delay.Length, _order++));
                break;
            case Wait.Delay delay:
                Unscaled.Enqueue(routine, (Clock.UnscaledTime + delay.Length, _order++));
                break;
            default:
                _polled.Add(new Polled(routine, wait, Clock.FrameCount));
                break;
        }
    }

    public static void RunFrame()
    {
        (_polled, _resuming) = (_resuming, _polled);
        foreach (var waiting in _resuming)
        {
            if (waiting.Routine.IsDone) continue;
            // What was queued in this same frame waits for a later one, even if its wait is
            // already over.
            if (waiting.Frame == Clock.FrameCount || !IsOver(waiting)) _polled.Add(waiting);
            else waiting.Routine.Step();
        }

        _resuming.Clear();
        RunDue(Scaled, Clock.Time);
        RunDue(Unscaled, Clock.UnscaledTime);
    }

    public static void RunEndOfFrame()
    {
        if (_frameEnd.Count == 0) return;
        var due = _frameEnd;
        // Routines that wait for the frame's end again land in the new list and run next time.
        _frameEnd = [];
        foreach (var routine in due) routine.Step();
    }

    public static void Reset()
    {
        Scaled.Clear();
        Unscaled.Clear();
        _polled.Clear();
        _frameEnd.Clear();
    }

    /// <summary>Resumes in the order of due time.</summary>
    private static void RunDue(PriorityQueue<Routine, (double Due, long Order)> queue, double now)
    {
        while (queue.TryPeek(out var routine, out var at) && at.Due <= now)
        {
            // A routine stopped in the meantime is still queued here; its Step then does nothing.
            queue.Dequeue();
            routine.Step();
        }
    }

    private static bool IsOver(Polled waiting)
    {
        try
        {
            return waiting.For switch
            {
                null => true,
                IWait wait => wait.IsDone,
                Task task => task.IsCompleted,
                _ => throw new InvalidOperationException($"A routine can't wait for a {waiting.For.GetType().Name}."),
            };
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "[Routine]");
            // The false puts the stopped routine back on the polled list, where the next frame
            // drops it as done.
            waiting.Routine.Stop();
            return false;
        }
    }

    private readonly record struct Polled(Routine Routine, object? For, long Frame);
}
