namespace Velmora.Game.Engagement.Slots;

/// <summary>What a reel can show. The order is the one on its strip.</summary>
public enum SlotSymbol { None = -1, Joker = 0, Heart = 1, Ticket = 2 }
