namespace Velmora.Game.Decor;

/// <summary>Something that the player can buy for the room.</summary>
public sealed class AssetDecorItem
{
    public DecorItemDefinition DecorItemDefinition = new();
    public Price Price = new();

    /// <summary>On its tile.</summary>
    internal Sprite? IconSprite { get; set; }

    /// <summary>In the room.</summary>
    internal Sprite? DecorSprite { get; set; }
}
