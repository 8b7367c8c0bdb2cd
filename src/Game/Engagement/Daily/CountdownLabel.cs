using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>Says how long it takes until the next free chapter, and brings it.</summary>
public sealed class CountdownLabel : Component
{
    public required Label label { get; init; }

    /// <summary>Seconds since 1970; 0 when the server hasn't said it.</summary>
    public required long End { get; init; }

    protected override void OnEnabled() => StartRoutine(CountDown());

    private IEnumerator CountDown()
    {
        while (End > ServerClock.UnixNow)
        {
            label.Text = FreeStoryTexts.Countdown(End - ServerClock.UnixNow);
            yield return Wait.RealSeconds(1);
        }

        label.Text = FreeStoryTexts.Countdown(0);
        if (End == 0) yield break;
        yield return Wait.RealSeconds(1);
        FreeStoryDailyHandler.AskAnew();
    }
}
