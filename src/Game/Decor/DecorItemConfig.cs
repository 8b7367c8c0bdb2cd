/*
 * Describes an item in an older save, which DecorMigration copies into a DecorItemDefinition.
 */
namespace Velmora.Game.Decor;

public sealed class DecorItemConfig
{
    public int InteriorID;
    public int SetID;
    public RoomDecorCategory RoomDecorCategory;
    public int ColorID;
}
