namespace Velmora.Game.Analytics.Ads;

/// <summary>Where the player was offered an advert. Reports carry the names in small letters.</summary>
public enum AdPlaycement { Shop = 0, PremiumChioce = 1, EndChapter = 2, ReSetStory = 3, Calendar = 4, PremiumChioce4RewardedVidio = 5, Cogmere = 6 }
