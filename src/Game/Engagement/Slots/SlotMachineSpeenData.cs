namespace Velmora.Game.Engagement.Slots;

/// <summary>One game, for the reports.</summary>
/// <param name="value">What was paid, as a negative amount.</param>
public sealed record SlotMachineSpeenData(SpeenButton speenButton, EShopSection currency, int value);
