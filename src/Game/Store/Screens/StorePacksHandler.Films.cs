using System.Collections;

namespace Velmora.Game.Store.Screens;

/// <summary>Packs that are paid by watching films.</summary>
public sealed partial class StorePacksHandler
{
    private const float SecondsToRead = 10;

    private AdJournal adJournal = new();
    private Timer? bonusTimer;
    private Routine? _hint;

    public Label? hintTMP { get; init; }
    public Button? hintButton { get; init; }
    public SceneObject? hintPanel { get; init; }
    public Picture? scrollbar { get; init; }
    public Label? scrollbarTextTMP { get; init; }

    /// <summary>A film was watched, and what it brought has been said.</summary>
    public Signal OnClickedPopUpStorePack { get; } = new();

    private AdBonusLimits Limits => Pack.adBonusLimits ?? new AdBonusLimits();

    /// <summary>Brings the card up to date with the journal.</summary>
    public void UpdateAdsPackInfo()
    {
        crossedPriceValueTMP.Text = Limits.days > 1 ? $"{Localiz.G("Days")} {adJournal.GetCalculatedDays()} / {Limits.days}" : "";
        var (watched, all) = (adJournal.GetcountTotalAdsViewed(), Limits.days * Limits.timesADay);
        scrollbar!.Fill = all > 0 ? (float)watched / all : 0;
        scrollbarTextTMP!.Text = $"{watched} / {all}";
        // A single day's count stands on the button.
        scrollbarTextTMP.Owner.Parent!.Active = Limits.days > 1;
        hintTMP!.Text = Localiz.G("StoreHintInfo").Replace("{0}", $"{all}").Replace("{1}", $"{Limits.timesADay}").Replace("{2}", $"{watched}");
        StartTimerCoroutine();
    }

    private void ShowProgramme()
    {
        hintPanel!.Active = false;
        // Where each film is rewarded by itself there is nothing to explain.
        hintButton!.Owner.Active = Limits.timesToGetReward != 1;
        hintButton.Clicked.Add(() =>
        {
            StopRoutine(_hint);
            _hint = StartRoutine(ShowHint());
        });
        UpdateAdsPackInfo();
    }

    private IEnumerator ShowHint()
    {
        hintPanel!.Active = !hintPanel.Active;
        yield return Wait.RealSeconds(SecondsToRead);
        hintPanel.Active = false;
    }

    private void WatchFilm() => FilmPacks.Watch(inAppData, OnClickedPopUpStorePack.Raise);

    /// <summary>The button sleeps until the next film may be watched, and says how long.</summary>
    private void StartTimerCoroutine()
    {
        StopTimerCoroutine();
        var seconds = adJournal.GetTimeLeft();
        ShowWait(seconds);
        if (seconds <= 0 || !IsRunning) return;
        bonusTimer = new Timer(TimerType.UpdateUnScaledOneSecond);
        // The journal knows better than a timer that stood still with the machine.
        bonusTimer.OnTimerValueChangeEvent.Add(_ => ShowWait(adJournal.GetTimeLeft()));
        bonusTimer.OnTimerFinishedEvent.Add(StartTimerCoroutine);
        bonusTimer.StartTimer(seconds);
    }

    private void ShowWait(int seconds)
    {
        press.btn.Interactable = seconds <= 0;
        buttonImage.Color = Color.White.WithAlpha(seconds <= 0 ? 1 : 0.35f);
        adImage.Owner.Active = seconds <= 0;
        var watched = adJournal.GetCountTodayViewedAds();
        priceValueTMP.Text = seconds > 0 ? TimeSpan.FromSeconds(seconds).FormatedDateTime(":")
            // "0 / 5" would be read as "none left".
            : watched == 0 ? Localiz.G("BooksFree")
            : Limits.timesADay > 0 ? $"{watched} / {Limits.timesADay}"
            : $"{watched}";
    }

    private void StopTimerCoroutine()
    {
        if (bonusTimer is null) return;
        // Stopping raises both events.
        bonusTimer.OnTimerValueChangeEvent.Clear();
        bonusTimer.OnTimerFinishedEvent.Clear();
        bonusTimer.StopTimer();
        bonusTimer = null;
    }
}
