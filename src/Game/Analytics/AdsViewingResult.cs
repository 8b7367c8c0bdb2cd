/*
 * Same names and numbers as in the Ads namespace, whose own enum wins there.
 */
namespace Velmora.Game.Analytics;

public enum AdsViewingResult { Skipped = 0, Successfully = 1, Unavailable = 2 }
