/*
 * Loads, holds and shows a film of a second advertising network. EnsureFallbackLoading does
 * nothing until a call with userTap has set _fallbackWanted, which then stays set. LoadFallbackAd
 * hands this object to the loader, which answers through OnFallbackLoaded or
 * OnFallbackFailedToLoad. The film waits in _fallbackAd, moves to _fallbackShowing in
 * ShowFallback, and is given back once it was dismissed or couldn't be shown. Whether the reward
 * is earned is kept in hasRewardedVideoRunToTheEnd, which the callbacks of both networks set.
 */
using System.Collections;
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Analytics.Ads;

/// <summary>The second network. It rests until a player had to wait, and from then on helps whenever the first one fails.</summary>
public sealed partial class AdController
{
    private const string FallbackNetwork = "yandex_ads";

    /// <summary>Seconds after which a film that was held back is no longer paid for.</summary>
    private const double FallbackAdMaxAgeSec = 3000;

    private const int LongestErrorText = 120;
    private const float FirstRetryDelay = 10;
    private const float LongestRetryDelay = 60;

    /// <summary>The reward may be told a moment after the film was closed.</summary>
    private const float RewardPatience = 1;

    private IFallbackAdLoader? _fallbackLoader;
    private IFallbackAd? _fallbackAd;
    private IFallbackAd? _fallbackShowing;
    private Routine? _fallbackRetry;
    private bool _fallbackLoading;
    private bool _fallbackWanted;
    /// <summary>
    /// Failures since the loader last answered without an error; sets the delay before the next
    /// try.
    /// </summary>
    private int _fallbackFailStreak;
    private string _fallbackLastError = "";
    private double _fallbackLoadedAt;

    /// <summary>The server has switched the second network off.</summary>
    public static bool FallbackOff => ServerManager.JsonData?.valuesBox is { yandexAdsFallbackOff: true };

    /// <summary>
    /// A film loaded at second 100 counts as ready until just before second 3100.
    /// </summary>
    public bool FallbackReady => _fallbackAd is not null && Clock.RealTime - _fallbackLoadedAt < FallbackAdMaxAgeSec;

    /// <summary>As reports name it.</summary>
    public string FallbackState =>
        FallbackOff ? "off_config"
        : FallbackReady ? "ready"
        : _fallbackAd is not null ? "stale"
        : _fallbackLoading ? "loading"
        : _fallbackLoader is not null ? "failed"
        : "not_started";

    /// <summary>Asks the second network for a film.</summary>
    /// <param name="userTap">A player waits for it.</param>
    public void EnsureFallbackLoading(bool userTap)
    {
        _fallbackWanted |= userTap;
        if (!_fallbackWanted) return;
        // A film that is too old must leave its place, or the check below would take it for a
        // usable one and load nothing.
        if (_fallbackAd is not null && !FallbackReady)
        {
            Return(_fallbackAd);
            _fallbackAd = null;
        }

        if (FallbackOff || _fallbackAd is not null || _fallbackLoading) return;
        // A retry is already planned. Without a waiting player it keeps its delay; a tap stops it
        // and asks at once.
        if (_fallbackRetry is { IsDone: false })
        {
            if (!userTap) return;
            _fallbackRetry.Stop();
        }

        LoadFallbackAd();
    }

    public void OnFallbackLoaded(IFallbackAd? ad)
    {
        (_fallbackLoading, _fallbackFailStreak) = (false, 0);
        // An answer without a film ends the loading but plans no retry; the next
        // EnsureFallbackLoading asks again.
        if (ad is null) return;
        Log.Info("[Ads] The second network holds a film.");
        (_fallbackAd, _fallbackLoadedAt) = (ad, Clock.RealTime);
    }

    public void OnFallbackFailedToLoad(string? message)
    {
        Log.Warning($"[Ads] The second network has no film: {message}");
        _fallbackLoading = false;
        _fallbackLastError = message is { Length: > LongestErrorText } ? message[..LongestErrorText] : message ?? "";
        // The delay doubles with each failure in a row: 10, 20, 40, then 60 seconds, since 80 is
        // cut to the longest. The inner limit of 3 keeps the shift from overflowing in a long
        // streak.
        _fallbackRetry = After(Math.Min(FirstRetryDelay * (1 << Math.Min(_fallbackFailStreak, 3)), LongestRetryDelay), LoadFallbackAd);
        _fallbackFailStreak++;
    }

    public void OnFallbackShown() => PartnerProgram.Tell(partner => partner.AdShown(Settings.FallbackRewardedBlockId, Format, FallbackNetwork));

    public void OnFallbackRewarded()
    {
        // Just noted here. The show is finished by FinishFallbackShow after the film is dismissed,
        // and that waits for this flag.
        hasRewardedVideoRunToTheEnd = true;
        PartnerProgram.Tell(partner => partner.AdCompleted(Settings.FallbackRewardedBlockId, rewarded: true));
    }

    public void OnFallbackFailedToShow(string? message)
    {
        Log.Warning($"[Ads] The second network can't show its film: {message}");
        DestroyShownFallback();
        EndShow(watched: false);
        if (!isAdLoaded) EnsureFallbackLoading(userTap: false);
    }

    public void OnFallbackDismissed() => StartRoutine(FinishFallbackShow());

    public void OnFallbackImpression(string? data)
    {
        var (revenue, currency) = (0.0, "USD");
        try
        {
            if (!string.IsNullOrEmpty(data))
            {
                var impression = JObject.Parse(data);
                // An amount in dollars wins. Without one, a revenue of 0.5 with currency EUR is
                // reported as 0.5 EUR, and with no currency as 0.5 USD.
                if (TryNumber(impression["revenueUSD"], out var dollars)) revenue = dollars;
                else if (TryNumber(impression["revenue"], out var amount))
                    (revenue, currency) = (amount, impression["currency"]?.ToString() is { Length: > 0 } given ? given : currency);
                if (impression["network"] is JObject network) LastShownSource = (network["name"] ?? network["adapter"])?.ToString();
            }
        }
        catch (Exception exception)
        {
            Log.Warning($"[Ads] What the film earned can't be read: {exception.Message}");
        }

        // Stands outside the try, so a text that is empty or can't be parsed is still reported, as
        // 0 USD.
        PartnerProgram.Tell(partner => partner.AdRevenue(revenue, currency, Format, FallbackNetwork, Settings.FallbackRewardedBlockId));
    }

    private void LoadFallbackAd()
    {
        // Asked again because the planned retry comes straight here, and things may have changed
        // during its delay.
        if (FallbackOff || _fallbackAd is not null || _fallbackLoading) return;
        try
        {
            _fallbackLoader ??= AdNetworks.CreateFallbackLoader();
            // Set before Load, so that an answer given during the call isn't overwritten.
            _fallbackLoading = true;
            Log.Info("[Ads] Asking the second network for a film.");
            _fallbackLoader.Load(Settings.FallbackRewardedBlockId, this);
        }
        catch (Exception exception)
        {
            // No retry is planned here; the next EnsureFallbackLoading may ask again.
            Log.Warning($"[Ads] The second network can't be asked: {exception.Message}");
            (_fallbackLoading, _fallbackLastError) = (false, "exception");
        }
    }

    /// <summary>
    /// Needs a film in _fallbackAd. It is moved out before the show, so that it can't be offered
    /// twice and the place is free for the next one.
    /// </summary>
    private void ShowFallback()
    {
        (_fallbackShowing, _fallbackAd) = (_fallbackAd, null);
        (LastShownNetwork, LastShownSource) = (FallbackNetwork, null);
        Log.Info("[Ads] The second network shows a film.");
        try
        {
            _fallbackShowing!.Show();
        }
        catch (Exception exception)
        {
            OnFallbackFailedToShow(exception.Message);
        }
    }

    private IEnumerator FinishFallbackShow()
    {
        // Passes at once when the reward is already told, otherwise looks once a frame for about a
        // second. Unscaled time keeps this going while the game's own time stands still.
        for (var waited = 0f; !hasRewardedVideoRunToTheEnd && waited < RewardPatience; waited += Clock.UnscaledDelta) yield return null;
        DestroyShownFallback();
        FinishRewardedShow();
        if (!isAdLoaded) EnsureFallbackLoading(userTap: false);
    }

    private void DestroyShownFallback()
    {
        if (_fallbackShowing is not null) Return(_fallbackShowing);
        // Cleared so that a second call doesn't destroy the same film again.
        _fallbackShowing = null;
    }

    private static void Return(IFallbackAd ad) => Guard.Run("[Ads] A film can't be given back", ad.Destroy);

    /// <summary>An amount of zero or less counts as missing.</summary>
    private static bool TryNumber(JToken? token, out double value)
    {
        value = 0;
        // Takes numbers and numbers written as text: 0.02 and "0.02" both give 0.02, whatever
        // decimal sign the device uses. A missing token, a null or an object gives false.
        return token is JValue number
            && double.TryParse(Convert.ToString(number.Value, CultureInfo.InvariantCulture), NumberStyles.Float, CultureInfo.InvariantCulture, out value)
            && value > 0;
    }
}
