namespace Velmora.Game.Offers.Vip;

/// <summary>How far the game is in asking for a subscription after the player was in a store outside.</summary>
public enum StoreCheck { Ready = 0, Checking = 1, Unavailable = 2 }
