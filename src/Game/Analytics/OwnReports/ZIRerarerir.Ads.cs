/*
 * Builds the ad_view event and hands it to TrackEvent, which queues it for the next batch.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>Events of advertising.</summary>
public static partial class ZIRerarerir
{
    /// <summary>
    /// Without a reward, reward_type stays in the report as null, whereas ad_network and ad_source
    /// are left out.
    /// </summary>
    public static void TrackAdView(
        string adType, string placement, string? rewardType, int rewardAmount, bool watchedFull, string? adNetwork = null, string? adSource = null) =>
        TrackEvent("ad_view", "monetization", [
            ("ad_type", adType),
            ("placement", placement),
            ("reward_type", rewardType),
            ("reward_amount", rewardAmount),
            ("watched_full", watchedFull ? 1 : 0),
            .. Given("ad_network", adNetwork),
            .. Given("ad_source", adSource),
        ]);
}
