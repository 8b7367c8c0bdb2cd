namespace Velmora.Game.Engagement.Cards;

/// <param name="key">The card's name.</param>
/// <param name="sprite">Null for a card whose picture is on the device already.</param>
/// <param name="spritePreview">The small picture, as in the collection.</param>
/// <param name="IsNew">The player has just found the card, rather than taken it out of the collection.</param>
public sealed record ShowCardConfig(string key, Sprite? sprite = null, Sprite? spritePreview = null, bool IsNew = false);
