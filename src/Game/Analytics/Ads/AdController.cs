using System.Collections;
using System.Globalization;

namespace Velmora.Game.Analytics.Ads;

/// <summary>
/// Plays films that players are rewarded for watching. Two networks lend them: the second is asked only once a player had to
/// wait, and its film is shown only when the first has none.
/// </summary>
public sealed partial class AdController : MonoSingleton<AdController>, IAdNetworkListener, IFallbackAdListener
{
    /// <summary>Longest wait for a film that a player has asked for, in seconds.</summary>
    private const float AD_WAIT_SEC = 8;

    private bool _waitingForAd;

    public static bool RewardedVideoIsShowing { get; private set; }

    /// <summary>Whom to tell whether the film was watched to its end.</summary>
    public static Action<bool>? RewardedVideoFinishHandler { get; private set; }

    /// <summary>The network has said that the reward is earned.</summary>
    public static bool hasRewardedVideoRunToTheEnd { get; private set; }

    public static string LastShownNetwork { get; private set; } = PrimaryNetwork;

    /// <summary>Who lent the film to the second network.</summary>
    public static string? LastShownSource { get; private set; }

    private bool IsAdReady => isAdLoaded || FallbackReady;

    /// <summary>
    /// Tells the action whether a film was watched to its end; without a connection, or a film, the player learns why. A
    /// second request is dropped while one waits or a film runs.
    /// </summary>
    public static void CheckAdAndShowAdType(AdType adType, AdPlaycement placement, Action<bool> action)
    {
        if (Instance is not { } controller) return;
        controller.StartRoutine(InternetConnectionChecker.CheckInternetConnection(isOnline =>
        {
            if (!isOnline) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")));
            if (isOnline && adType == AdType.Rewarded) controller.ShowOrWait(adType, placement, action);
            else action(false);
        }));
    }

    /// <summary>The server has freed this player of adverts, and of their rewards.</summary>
    public static bool IsAdsDisabledForSegment()
    {
        try
        {
            return ServerManager.JsonData?.IsAdsDisabled() ?? false;
        }
        catch (Exception exception)
        {
            Log.Error($"IsAdsDisabledForSegment error: {exception.Message}");
            return false;
        }
    }

    /// <summary>Ends a film and tells whoever asked for it. Harmless when none is on.</summary>
    public static void FinishRewardedShow()
    {
        if (!RewardedVideoIsShowing) return;
        if (hasRewardedVideoRunToTheEnd && SLS.Data?.Stats is { } stats) stats.TotalVideoAdCount++;
        EndShow(hasRewardedVideoRunToTheEnd);
    }

    /// <summary>A film can be shown now.</summary>
    public bool CheckRewardedVideo()
    {
        if (Platform.IsEditor) return true;
        if (IsAdsDisabledForSegment())
        {
            Log.Info("[Ads] Adverts are off for this player.");
            return false;
        }

        Log.Info($"[Ads] Ready: {Readiness}");
        return IsAdReady;
    }

    /// <summary>Shows a film that is ready.</summary>
    public void ShowRewardedVideo(Action<bool> handler)
    {
        if (Platform.IsEditor) handler(true);
        else if (RewardedVideoIsShowing) Log.Warning("[Ads] A film is already running.");
        else if (IsAdReady)
        {
            (RewardedVideoIsShowing, RewardedVideoFinishHandler, hasRewardedVideoRunToTheEnd) = (true, handler, false);
            if (isAdLoaded) ShowPrimary();
            else ShowFallback();
        }
        else
        {
            Log.Error("[Ads] No film is loaded.");
            handler(false);
        }
    }

    private string Readiness => $"first network {isAdLoaded}, second network {FallbackReady}";

    private void ShowOrWait(AdType adType, AdPlaycement placement, Action<bool> action)
    {
        if (CheckRewardedVideo()) ShowRewardedVideo(watched => PostShownAction(adType, placement, action, watched));
        else if (IsAdsDisabledForSegment()) ReportUnavailable(adType, placement, action, "segment_disabled", 0);
        else StartRoutine(WaitForAdThenShow(adType, placement, action));
    }

    private IEnumerator WaitForAdThenShow(AdType adType, AdPlaycement placement, Action<bool> action)
    {
        if (_waitingForAd) yield break;
        _waitingForAd = true;
        var waited = 0f;
        try
        {
            if (!_adLoading && _primaryRetry is null or { IsDone: true }) LoadRewardedAd();
            EnsureFallbackLoading(userTap: true);
            WaitDisplay.Show();
            for (; !IsAdReady && waited < AD_WAIT_SEC; waited += Clock.UnscaledDelta) yield return null;
        }
        finally
        {
            WaitDisplay.Hide();
            _waitingForAd = false;
        }

        if (IsAdReady)
        {
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Ad arrived after {waited:F1}s wait: {Readiness}"));
            ShowRewardedVideo(watched => PostShownAction(adType, placement, action, watched));
        }
        else
        {
            Log.Info($"No ad after {AD_WAIT_SEC}s wait");
            ReportUnavailable(adType, placement, action, "no_ad_after_wait", waited);
        }
    }

    private static void ReportUnavailable(AdType adType, AdPlaycement placement, Action<bool>? action, string reason, float waitedSeconds)
    {
        var controller = IsExist ? Instance : null;
        ZIRerarerir.TrackEvent("ad_unavailable", "monetization",
            ("ad_type", AnalyticsC.WireName(adType)),
            ("placement", AnalyticsC.WireName(placement)),
            ("reason", reason),
            ("wait_s", Math.Round((double)waitedSeconds, 1)),
            ("unity_initialized", AdNetworks.Primary.IsInitialized ? 1 : 0),
            ("unity_error", controller?._primaryLastError ?? ""),
            ("yandex_state", controller?.FallbackState ?? ""),
            ("yandex_error", controller?._fallbackLastError ?? ""));
        AnalyticsC.VideoAdEvent(adType, placement, AdsViewingResult.Unavailable, BookAndChapter());
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("VideoRewardNoVideo"), Localiz.G("Warning")));
        action?.Invoke(false);
    }

    private static void PostShownAction(AdType adType, AdPlaycement placement, Action<bool> action, bool success)
    {
        AnalyticsC.VideoAdEvent(adType, placement, success ? AdsViewingResult.Successfully : AdsViewingResult.Skipped, BookAndChapter());
        action(success);
    }

    /// <summary>Cleared before the call, since the listener may ask for the next film at once.</summary>
    private static void EndShow(bool watched)
    {
        var handler = RewardedVideoFinishHandler;
        (RewardedVideoIsShowing, RewardedVideoFinishHandler, hasRewardedVideoRunToTheEnd) = (false, null, false);
        handler?.Invoke(watched);
    }

    private static string BookAndChapter() => GameController.instance?.BookC.CurrentBookNameAndChapter ?? "";
}
