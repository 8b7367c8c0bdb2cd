/*
 * Runs a single review request as a coroutine, from a quiet home screen to the store's answer. Run
 * waits for quiet and then hands TakeTurn to the Greetings queue, where the attempt is recorded,
 * saved and finally passed to StoreReview. Any stage can end the request through Stop, which sets
 * _isStopped and reports the reason, and the following stages check that flag. RatingManager
 * starts no other request until IsOver is true, so each way out has to set it.
 */
using System.Collections;

namespace Velmora.Game.Shell.Rating;

/// <summary>One try to ask for a review: waits until the catalog lies open and untouched, notes the try in the save, then asks the store.</summary>
internal sealed class ReviewRequest(UserStats stats, string source, int chapters, int puzzles)
{
    private const double HomeWaitSeconds = 8;
    private const double QuietSeconds = 0.75;
    private const double PrepareTimeoutSeconds = 10;
    private const double CompletionTimeoutSeconds = 300;

    /// <summary>
    /// Counted from construction, so the 8 seconds cover both the wait for quiet and the wait for a
    /// turn in Greetings.
    /// </summary>
    private readonly double _deadline = Clock.RealTime + HomeWaitSeconds;
    private bool _isStopped;

    /// <summary>The player counts as asked, whatever has come of it.</summary>
    public bool WasAttempted { get; private set; }

    public bool IsOver { get; private set; }

    public IEnumerator Run()
    {
        yield return null;
        yield return WaitForQuiet();
        if (_isStopped) IsOver = true;
        else Greetings.Add(Greeting.Review, TakeTurn());
    }

    /// <param name="reason">Why it came so; left out when null.</param>
    public void Report(string name, string? reason = null) =>
        ZIRerarerir.TrackEvent(name, "engagement", [("source", source), ("flow_version", 2), .. ZIRerarerir.Given("reason", reason)]);

    private IEnumerator TakeTurn()
    {
        // The finally block sets IsOver even if a step throws; otherwise the request would stay
        // pending and block later ones.
        try
        {
            // Whatever has come before may have taken long, or asked enough.
            if (Clock.RealTime >= _deadline || Greetings.HasJustAsked || Greetings.HasAskedToday) Stop("review_deferred", "ui_busy");
            if (!_isStopped) yield return NoteAttempt();
            if (!_isStopped) yield return Ask();
        }
        finally
        {
            IsOver = true;
        }
    }

    private IEnumerator WaitForQuiet()
    {
        // MaxValue means "not quiet yet": the difference is then hugely negative and the loop goes
        // on.
        var quietSince = double.MaxValue;
        while (Clock.RealTime - quietSince < QuietSeconds)
        {
            // Checked before the deadline, so a concrete reason is reported rather than "ui_busy".
            // A press ends the try; it doesn't just restart the quiet time.
            if (CancellationReason() is { } reason) Stop("review_deferred", reason);
            else if (Clock.RealTime >= _deadline) Stop("review_deferred", "ui_busy");
            if (_isStopped) yield break;
            // Keeps the first free moment and forgets it as soon as a menu is in the way. Free
            // from 10.0, covered at 10.4 and free again from 10.5 means quiet at 11.25.
            quietSince = Overlays.IsMenuFree ? Math.Min(quietSince, Clock.RealTime) : double.MaxValue;
            yield return null;
        }

        if (Http.Network == NetworkState.NotReachable) Stop("review_deferred", "offline");
    }

    /// <summary>Only a try that is on the disk may lead to the store: the player must not be asked again and again.</summary>
    private IEnumerator NoteAttempt()
    {
        ReviewPromptPolicy.RecordAttempt(stats.ReviewPrompt, Clock.UtcNow, chapters, puzzles);
        // Set before the save, so even a failed save keeps the player from being asked again in
        // this run.
        WasAttempted = true;
        var saving = SLS.Instance!.Save();
        yield return saving;
        // The save data may have been exchanged while saving; the attempt then stands in stats
        // that are no longer in use, and the store isn't asked.
        if (saving.Result && SLS.Data.Stats == stats) Report("review_requested");
        else Stop("review_deferred", "save_not_persisted");
    }

    private IEnumerator Ask()
    {
        yield return Finish("prepare", StoreReview.Service.Prepare, PrepareTimeoutSeconds, "prepare_timeout", CancelledBeforeLaunch);
        // Checks once more, as the player may have acted in the frame in which preparing ended. If
        // Finish has already stopped the request, the first condition keeps it from being reported
        // twice.
        if (_isStopped || CancelledBeforeLaunch()) yield break;
        Report("review_launch_requested");
        // Nothing cancels from here on: lost focus or a press, which ended the try before, may now
        // belong to the store's own window.
        yield return Finish("launch", StoreReview.Service.Launch, CompletionTimeoutSeconds, "completion_timeout", () => false);
        if (!_isStopped) Report("review_flow_finished");
    }

    /// <summary>Waits for a step of the store's, but not for ever.</summary>
    private IEnumerator Finish(string step, Func<Task> start, double seconds, string timeout, Func<bool> isCancelled)
    {
        // A timeout only ends the waiting; the task itself isn't cancelled. A task that is already
        // complete passes without waiting a frame.
        var deadline = Clock.RealTime + seconds;
        var work = Started(start);
        while (!work.IsCompleted)
        {
            if (isCancelled()) yield break;
            if (Clock.RealTime >= deadline)
            {
                Stop("review_error", timeout);
                yield break;
            }

            yield return null;
        }

        // A Prepare that throws TimeoutException is reported as "prepare_TimeoutException"; a
        // cancelled task has no exception and gives "prepare_Cancelled".
        if (!work.IsCompletedSuccessfully) Stop("review_error", $"{step}_{work.Exception?.InnerException?.GetType().Name ?? "Cancelled"}");
    }

    /// <summary>
    /// Turns an exception thrown before there is a task into a failed task, so Finish handles both
    /// kinds of failure in one place.
    /// </summary>
    private static Task Started(Func<Task> start)
    {
        try
        {
            return start();
        }
        catch (Exception exception)
        {
            return Task.FromException(exception);
        }
    }

    /// <summary>
    /// Not a mere question: when it returns true, it has already stopped the request and reported
    /// why.
    /// </summary>
    private bool CancelledBeforeLaunch()
    {
        if ((CancellationReason() ?? (Overlays.IsMenuFree ? null : "ui_changed")) is not { } reason) return false;
        Stop("review_deferred", reason);
        return true;
    }

    /// <summary>
    /// The first match wins, so the order decides which reason is reported. Null means that the try
    /// may go on.
    /// </summary>
    private string? CancellationReason()
    {
        if (SLS.Data?.Stats != stats) return "save_changed";
        if (!UIManager.IsExist || UIManager.Instance!.currentMenuState != MenuStates.Home) return "left_home";
        if (!TriggerMediator.HomeWidgetsAllowed || AIChatWebView.CurrentInstance.IsAlive()) return "changed_tab";
        if (!World.HasFocus) return "unfocused";
        return Input.PointerPressed || Input.WasPressed(Key.Escape) ? "player_interaction" : null;
    }

    private void Stop(string name, string reason)
    {
        _isStopped = true;
        Report(name, reason);
    }
}
