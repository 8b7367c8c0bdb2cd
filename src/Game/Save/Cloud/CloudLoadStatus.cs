/*
 * Outcome of the first cloud read, where canceled also covers a missing copy.
 */
namespace Velmora.Game.Save.Cloud;

public enum CloudLoadStatus
{
    none = 0,
    finished = 1,
    canceled = 2,
}
