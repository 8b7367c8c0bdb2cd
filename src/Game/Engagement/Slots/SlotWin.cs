namespace Velmora.Game.Engagement.Slots;

/// <summary>What one game has won.</summary>
public sealed record SlotWin(int Hearts, int Tickets);
