/*
 * Names the two kinds of advertising film, with fixed numbers.
 */
namespace Velmora.Game.Analytics;

public enum AdType { Rewarded = 0, Interstitial = 1 }
