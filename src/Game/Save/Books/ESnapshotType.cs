/*
 * Tells a book's snapshots apart; cloud merging compares progress by LastDialogPhrase.
 */
namespace Velmora.Game.Save.Books;

public enum ESnapshotType
{
    LastDialogPhrase = 0,
    LastCheckpoint = 1,
    LastChapterStart = 2,
}
