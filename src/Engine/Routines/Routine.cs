using System.Collections;

namespace Velmora.Engine.Routines;

/// <summary>
/// A running iterator. Each <c>yield return</c> names what it waits for, see <see cref="Wait"/>. Stopping it runs
/// the clean-up blocks of its body and of the bodies it waits for, innermost first.
/// </summary>
public sealed class Routine : IWait
{
    private readonly Stack<IEnumerator> _bodies = new();
    private readonly RoutineSet _set;
    private bool _running;
    private bool _stopped;

    internal Routine(IEnumerator body, RoutineSet set)
    {
        _bodies.Push(body);
        _set = set;
    }

    /// <summary>The body has ended, failed or was stopped.</summary>
    public bool IsDone { get; private set; }

    public void Stop()
    {
        if (IsDone) return;
        _stopped = true;
        // A routine that ends itself while it runs finishes its current step first.
        if (!_running) End();
    }

    internal void Start()
    {
        _set.Add(this);
        Step();
    }

    /// <summary>Runs up to the next wait and hands itself to the scheduler.</summary>
    internal void Step()
    {
        if (IsDone) return;
        _running = true;
        try
        {
            while (!_stopped && _bodies.TryPeek(out var body))
            {
                if (!body.MoveNext())
                {
                    Dispose(_bodies.Pop());
                    continue;
                }

                if (body.Current is IEnumerator inner)
                {
                    _bodies.Push(inner);
                    continue;
                }

                if (_stopped) break;
                Scheduler.Queue(this, body.Current);
                return;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "[Routine]");
        }
        finally
        {
            _running = false;
            if (_stopped) End();
        }

        End();
    }

    private void End()
    {
        if (IsDone) return;
        IsDone = true;
        _set.Remove(this);
        while (_bodies.TryPop(out var body)) Dispose(body);
    }

    private static void Dispose(IEnumerator body)
    {
        if (body is IDisposable disposable) Guard.Run(disposable.Dispose);
    }
}
