/*
 * Turns an advert watched to its end into one TrackAdView call. The placement picks the reward,
 * the enumeration members become lower-case names, and the network and source are read from what
 * AdController showed last.
 */
namespace Velmora.Game.Analytics.OutsideReports;

public static partial class AnalyticsC
{
    /// <summary>Reports adverts that were watched to the end; how others ended interests nobody.</summary>
    public static void VideoAdEvent(AdType adType, AdPlaycement placement, AdsViewingResult result, string bookAndChapter)
    {
        if (result != AdsViewingResult.Successfully) return;
        var (rewardType, rewardAmount) = adType == AdType.Rewarded ? Reward(placement) : (null, 0);
        ZIRerarerir.TrackAdView(
            WireName(adType), WireName(placement), rewardType, rewardAmount, watchedFull: true, AdController.LastShownNetwork, AdController.LastShownSource);
    }

    /// <summary>What servers call a member of an enumeration.</summary>
    internal static string WireName<T>(T value) where T : struct, Enum => value.ToString().ToLowerInvariant();

    /// <summary>
    /// Asked for rewarded adverts only. A placement without its own arm gives (null, 0), so a new
    /// one is reported without a reward until it gets an arm here.
    /// </summary>
    private static (string? Type, int Amount) Reward(AdPlaycement placement) => placement switch
    {
        AdPlaycement.Shop => ("hearts", 5),
        AdPlaycement.PremiumChioce or AdPlaycement.PremiumChioce4RewardedVidio => ("premium_unlock", 1),
        AdPlaycement.Calendar => ("calendar_bonus", 1),
        _ => (null, 0),
    };
}
