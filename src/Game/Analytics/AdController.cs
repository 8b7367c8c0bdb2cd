namespace Velmora.Game.Analytics;

/// <summary>Plays advertising films that the player is rewarded for.</summary>
public static partial class AdController
{
    public static void Init()
    {
    }

    /// <summary>Calls back with true when the film was watched to its end; not at all without a connection.</summary>
    public static void CheckAdAndShowAdType(AdType adType, AdPlaycement placement, Action<bool> action)
    {
        if (adType == AdType.Rewarded) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("VideoRewardNoVideo")));
        action(false);
    }
}

public enum AdType { Rewarded = 0, Interstitial = 1 }

public enum AdPlaycement { Shop = 0, PremiumChioce = 1, EndChapter = 2, ReSetStory = 3, Calendar = 4, PremiumChioce4RewardedVidio = 5, Cogmere = 6 }
