namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>What one day of the older menu's week of gifts brings.</summary>
/// <param name="dayN">From 1 to 7.</param>
public sealed record DailyGift(int dayN, int giftValue);
