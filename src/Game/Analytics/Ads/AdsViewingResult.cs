/*
 * Outcomes that AdController reports; Unavailable means no film could be offered.
 */
namespace Velmora.Game.Analytics.Ads;

public enum AdsViewingResult { Skipped = 0, Successfully = 1, Unavailable = 2 }
