namespace Velmora.Game.Decor;

/// <summary>What the player does in the room, and what it costs.</summary>
public sealed partial class RoomDecorationViewModel(DecorResourcesProvider provider, StorageRoomDecorR3 storage)
{
    public DecorResourcesProvider Provider => provider;

    public StorageRoomDecorR3 Storage => storage;
}
