namespace Velmora.Game.Engagement.BattlePass;

/// <summary>How far the player has come in the season.</summary>
public sealed record BattlePassStatus(bool IsAvailable, int Level, bool IsPremium, string? SeasonName, int DaysLeft);
