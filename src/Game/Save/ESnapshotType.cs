/*
 * Tells three snapshot points apart by explicit numbers, which reordering the members leaves
 * unchanged.
 */
namespace Velmora.Game.Save;

public enum ESnapshotType
{
    LastDialogPhrase = 0,
    LastCheckpoint = 1,
    LastChapterStart = 2,
}
