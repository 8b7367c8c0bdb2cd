namespace Velmora.Game.Engagement.Slots;

/// <summary>The two ways to play: for the single price, or for five times the price and the win.</summary>
public enum SpeenButton { SpeenX1 = 0, SpeenX5 = 1 }
