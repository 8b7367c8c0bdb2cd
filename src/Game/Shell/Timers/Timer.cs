/*
 * Counts down by listening to the one TimeInvoker signal that timerType selects. Starting goes
 * through Run, which subscribes; the ticks then lower the remaining seconds in CountDown, until
 * one that reaches zero or less calls StopTimer. The signal holds on to the timer while it runs,
 * so dropping other references to it does not end the countdown.
 */
namespace Velmora.Game.Shell.Timers;

/// <summary>A countdown. It tells its listeners each new value and the end.</summary>
public sealed partial class Timer(TimerType timerType)
{
    /// <summary>
    /// No listener can be attached yet, so the change event raised here reaches nobody.
    /// </summary>
    public Timer(TimerType timerType, float seconds) : this(timerType) => SetTime(seconds);

    /// <summary>The remaining seconds, after every change.</summary>
    public Signal<float> OnTimerValueChangeEvent { get; } = new();

    /// <summary>The time ran out, or the timer was stopped.</summary>
    public Signal OnTimerFinishedEvent { get; } = new();

    public TimerType timerType { get; } = timerType;

    /// <summary>Setting it raises no event; see <see cref="SetTime"/>.</summary>
    public float reminingSeconds { get; set; }

    public bool isPaused { get; set; }

    public void SetTime(float seconds)
    {
        reminingSeconds = seconds;
        OnTimerValueChangeEvent.Raise(reminingSeconds);
    }

    public void StartTimer(float seconds)
    {
        SetTime(seconds);
        StartTimer();
    }

    public void StartTimer()
    {
        if (reminingSeconds == 0)
        {
            Log.Warning("Trying to start timer with remining seconds = 0");
            OnTimerFinishedEvent.Raise();
        }

        Run();
    }

    /// <summary>
    /// The subscription goes before the events are raised, so a listener of OnTimerFinishedEvent
    /// can start the timer again at once and the new run stays subscribed.
    /// </summary>
    public void StopTimer()
    {
        reminingSeconds = 0;
        Unsubscribe();
        OnTimerValueChangeEvent.Raise(reminingSeconds);
        OnTimerFinishedEvent.Raise();
    }

    private void Run()
    {
        isPaused = false;
        Subscribe();
        OnTimerValueChangeEvent.Raise(reminingSeconds);
    }

    private void Subscribe()
    {
        // A timer that is started while it runs must not be counted down twice.
        Unsubscribe();
        switch (timerType)
        {
            case TimerType.UpdateTick: TimeInvoker.Instance.OnUpdateTickEvent.Add(CountDown); break;
            case TimerType.UpdateUnScaledTick: TimeInvoker.Instance.OnUpdateUnscaledTickEvent.Add(CountDown); break;
            case TimerType.UpdateOneSecond: TimeInvoker.Instance.OnUpdateOneSecondEvent.Add(CountSecond); break;
            case TimerType.UpdateUnScaledOneSecond: TimeInvoker.Instance.OnUpdateUnscaledOneSecondEvent.Add(CountSecond); break;
        }
    }

    private void Unsubscribe()
    {
        var time = TimeInvoker.Instance;
        time.OnUpdateTickEvent.Remove(CountDown);
        time.OnUpdateUnscaledTickEvent.Remove(CountDown);
        time.OnUpdateOneSecondEvent.Remove(CountSecond);
        time.OnUpdateUnscaledOneSecondEvent.Remove(CountSecond);
    }

    /// <summary>
    /// The one-second signals carry no length, so each counts as 1: 2.5 goes to 1.5, 0.5, then
    /// -0.5, which StopTimer sets to 0.
    /// </summary>
    private void CountSecond() => CountDown(1);

    private void CountDown(float seconds)
    {
        // isPaused can also be set from outside, which leaves the subscription in place; such
        // ticks are dropped here.
        if (isPaused) return;
        reminingSeconds -= seconds;
        if (reminingSeconds <= 0) StopTimer();
        else OnTimerValueChangeEvent.Raise(reminingSeconds);
    }
}
