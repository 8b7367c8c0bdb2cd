/*
 * Pausing drops the subscription but keeps the remaining seconds, so unpausing goes on from the
 * same value.
 */
namespace Velmora.Game.Shell.Timers;

public sealed partial class Timer
{
    public void PauseTimer()
    {
        isPaused = true;
        Unsubscribe();
        OnTimerValueChangeEvent.Raise(reminingSeconds);
    }

    public void UnPauseTimer()
    {
        Run();
        if (reminingSeconds <= 0) OnTimerFinishedEvent.Raise();
    }
}
