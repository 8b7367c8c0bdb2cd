/*
 * Reports a viewed advertisement as one ad_view event in the monetization category, gathering its
 * members in a dictionary before handing them to TrackEvent.
 */
namespace Velmora.Game.Analytics;

/// <summary>Events of advertising.</summary>
public static partial class ZIRerarerir
{
    public static void TrackAdView(
        string adType, string placement, string? rewardType, int rewardAmount, bool watchedFull, string? adNetwork = null, string? adSource = null)
    {
        var data = new Dictionary<string, object?>
        {
            ["ad_type"] = adType,
            ["placement"] = placement,
            ["reward_type"] = rewardType,
            ["reward_amount"] = rewardAmount,
            ["watched_full"] = watchedFull ? 1 : 0,
        };
        // An empty network or source leaves its key out altogether, whereas reward_type is written
        // even when it is null.
        if (!string.IsNullOrEmpty(adNetwork)) data["ad_network"] = adNetwork;
        if (!string.IsNullOrEmpty(adSource)) data["ad_source"] = adSource;
        TrackEvent("ad_view", "monetization", data);
    }
}
