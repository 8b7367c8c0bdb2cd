/*
 * Stage of a cloud save, where canceled covers failed and signed-out writes.
 */
namespace Velmora.Game.Save.Cloud;

public enum CloudSaveStatus
{
    none = 0,
    inProccesing = 1,
    finished = 2,
    canceled = 3,
}
