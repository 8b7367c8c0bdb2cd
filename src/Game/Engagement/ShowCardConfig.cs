namespace Velmora.Game.Engagement;

/// <param name="key">The card's name.</param>
/// <param name="sprite">Null for a card whose picture lies in the collection.</param>
/// <param name="spritePreview">The small picture, as on the collection's shelves.</param>
public sealed record ShowCardConfig(string key, Sprite? sprite, Sprite? spritePreview);
