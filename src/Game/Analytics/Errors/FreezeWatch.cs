using System.Globalization;

namespace Velmora.Game.Analytics.Errors;

/// <summary>
/// Looks once a second, on a thread of its own, whether the main thread is still at the same piece of work. While the player drags the
/// window or the system shows a dialog, the main thread has no work; while the computer sleeps or a debugger holds the program, this
/// thread stands still too, and that time doesn't count.
/// </summary>
internal sealed class FreezeWatch : IDisposable
{
    private const double Period = 1;
    private const int Threshold = 5;
    private const double Recovered = 2;

    private readonly ManualResetEventSlim _stop = new();
    private readonly Action<ErrorRecord> _report;
    private double _standstill;
    private bool _isReported;

    public FreezeWatch(Action<ErrorRecord> report) => _report = report;

    public void Start() => new Thread(Run) { IsBackground = true, Name = "ErrorReporter.ANR" }.Start();

    public void Dispose() => _stop.Set();

    /// <summary>Takes one look; times are in seconds.</summary>
    /// <param name="sinceLastLook">Longer than it should be when this thread has stood still itself.</param>
    /// <param name="busyFor">How long the main thread has been at its present piece of work.</param>
    public void Look(double sinceLastLook, double busyFor, bool hasFocus)
    {
        if (busyFor < sinceLastLook) _standstill = 0;
        if (sinceLastLook > 2 * Period) _standstill += sinceLastLook - Period;
        var blocked = busyFor - _standstill;
        if (!hasFocus || blocked < Recovered) _isReported = false;
        if (!hasFocus || blocked <= Threshold || _isReported) return;

        _isReported = true;
        var message = string.Create(CultureInfo.InvariantCulture, $"Main thread blocked {blocked:F1}s (threshold {Threshold}s)");
        _report(new ErrorRecord(ErrorRecord.Standstill, message, ErrorReporter.StageNow, AnrSeconds: Math.Round(blocked, 3)));
    }

    private void Run()
    {
        var last = Clock.RealTime;
        while (!_stop.Wait(TimeSpan.FromSeconds(Period)))
        {
            var now = Clock.RealTime;
            Look(now - last, MainThread.BusyFor, World.HasFocus);
            last = now;
        }
    }
}
