/*
 * Sorts LoadBookException reports by kind; a default value already means NoChapterInABundles.
 */
namespace Velmora.Game.Content.Books;

public enum LoadBookExceptionTypeE
{
    NoChapterInABundles = 0,
    NoObjectinBundle = 1,
    NoAObjectInBundle = 2,
}
