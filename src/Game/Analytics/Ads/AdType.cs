/*
 * Only Rewarded can get a film from CheckAdAndShowAdType; Interstitial is answered with false.
 */
namespace Velmora.Game.Analytics.Ads;

public enum AdType { Rewarded = 0, Interstitial = 1 }
