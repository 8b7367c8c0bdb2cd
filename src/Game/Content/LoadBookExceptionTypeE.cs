/*
 * Gives three failure kinds fixed numbers, so reordering the names changes no value.
 */
namespace Velmora.Game.Content;

public enum LoadBookExceptionTypeE
{
    NoChapterInABundles = 0,
    NoObjectinBundle = 1,
    NoAObjectInBundle = 2,
}
