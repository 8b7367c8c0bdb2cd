using System.Globalization;

namespace Velmora.Game.Puzzle;

/// <summary>Gives lost lives back with time, as long as the puzzle is open, and shows how many there are.</summary>
public sealed class LifeRegenSystem : Component
{
    private Timer? _timer;

    public required Label _livesLable { get; init; }

    private static PuzzleSaveData _puzzleSaveData => SLS.Data.PuzzleSaveData;

    /// <summary>What has come back since the last look. Each interval counts once.</summary>
    /// <param name="since">When the last life was lost or came back.</param>
    /// <returns>The lives, the new origin, and the seconds to the next life: 0 when none is missing.</returns>
    public static (int Lives, DateTime Since, float Wait) Regenerate(int lives, int limit, int secondsPerLife, DateTime since, DateTime now)
    {
        if (lives >= limit) return (lives, since, 0);
        // A clock that was put right must not keep the player waiting.
        if (since > now) since = now;
        var passed = Math.Floor((now - since).TotalSeconds / Math.Max(1, secondsPerLife));
        if (passed >= limit - lives) return (limit, now, 0);
        since = since.AddSeconds(passed * secondsPerLife);
        return (lives + (int)passed, since, (float)(secondsPerLife - (now - since).TotalSeconds));
    }

    public void UpdateLives()
    {
        var (vars, wallet) = (CogmereVars.Current, SLS.ResourcesR3.LivesR3);
        var (lives, since, wait) = Regenerate(
            wallet.Value, vars.MaxLivesLimit, vars.LifeRegenerationTimeInSecond, GlobalTime.ToUtc(_puzzleSaveData.Timer), GlobalTime.UtcNow);
        _puzzleSaveData.Timer = since;
        // Whoever hears of it comes back here.
        wallet.Value = lives;
        StopTimer();
        if (wait > 0) StartTimer(wait);
        else ShowLives("");
    }

    protected override void OnCreated() => UpdateLives();

    protected override void OnDestroyed() => StopTimer();

    private void StartTimer(float seconds)
    {
        _timer = new Timer(TimerType.UpdateUnScaledOneSecond);
        _timer.OnTimerValueChangeEvent.Add(OnTimerValueChanged);
        _timer.OnTimerFinishedEvent.Add(UpdateLives);
        _timer.StartTimer(seconds);
    }

    private void StopTimer()
    {
        if (_timer is null) return;
        // Stopping raises both events.
        _timer.OnTimerValueChangeEvent.Remove(OnTimerValueChanged);
        _timer.OnTimerFinishedEvent.Remove(UpdateLives);
        _timer.StopTimer();
        _timer = null;
    }

    private void OnTimerValueChanged(float seconds) =>
        ShowLives($"/{CogmereVars.Current.MaxLivesLimit} {TimeSpan.FromSeconds(Math.Ceiling(seconds)).FormatedDateTime(":")}");

    private void ShowLives(string rest) => _livesLable.Text = SLS.ResourcesR3.LivesR3.Value.ToString(CultureInfo.InvariantCulture) + rest;
}
