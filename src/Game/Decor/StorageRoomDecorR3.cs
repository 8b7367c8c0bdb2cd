namespace Velmora.Game.Decor;

/// <summary>The player's room as it stands, for everybody who shows a part of it.</summary>
public sealed partial class StorageRoomDecorR3(StorageRoomDecor storageRoomDecor)
{
    /// <summary>The record in the save.</summary>
    public StorageRoomDecor Storage => storageRoomDecor;
}
