namespace Velmora.Game.Decor;

/// <summary>One category of the catalogue.</summary>
public sealed class DecorAsset
{
    public RoomDecorCategory RoomDecorCategory;

    /// <summary>Where the room has to be scrolled to show this part of it: 0 = left end, 1 = right end.</summary>
    public float ScrollValue = 0.5f;

    /// <summary>Something of this category has to stand in the room first.</summary>
    public RoomDecorCategory RequiredCategory = RoomDecorCategory.None;

    /// <summary>What leaves the room together with an item of this category.</summary>
    public RoomDecorCategory AffectedCategory = RoomDecorCategory.None;

    /// <summary>Where the drawings belong in the picture of the room: left, top, width, height.</summary>
    public float[] Place = [];

    public List<AssetDecorItem> DecorItems = [];

    internal Sprite? CategorySprite { get; set; }

    /// <summary>What has to stand in the room first doesn't.</summary>
    public bool LacksRequired(StorageRoomDecorR3 storage) => RequiredCategory != RoomDecorCategory.None && !storage.WasItemInstalled(RequiredCategory);
}
