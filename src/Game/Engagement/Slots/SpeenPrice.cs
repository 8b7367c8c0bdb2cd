namespace Velmora.Game.Engagement.Slots;

/// <summary>What one game costs.</summary>
public readonly record struct SpeenPrice(EShopSection shopSection, int value);
