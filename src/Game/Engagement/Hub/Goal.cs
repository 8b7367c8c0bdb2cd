namespace Velmora.Game.Engagement.Hub;

/// <summary>Something to reach in the game, once for each player.</summary>
/// <param name="Name">Of its texts, and in the player's document: it must not change.</param>
/// <param name="Icon">Path of its picture.</param>
/// <param name="Currency">What it brings, as the reward's id names it.</param>
/// <param name="HasTitle">It also brings a title, as "GoalTitle_NAME" says.</param>
/// <param name="Progress">How far a player is, by their document.</param>
public sealed record Goal(string Name, string Icon, int Target, string Currency, int Amount, Func<SaveLoadData, int> Progress, bool HasTitle = false)
{
    public static IReadOnlyList<Goal> All { get; } =
    [
        new("FirstChapter", "UI/bookmark_filled", 1, "hearts", 5, Chapters),
        new("ThreeEvenings", "UI/clock", 3, "tickets", 2, save => save.Stats.ReadingTrakerList.DistinctBy(chapter => chapter.Time.Date).Count()),
        new("TwoBooks", "UI/globe", 2, "hearts", 10, save => save.Stats.ReadingTrakerList.DistinctBy(chapter => chapter.BookID).Count()),
        new("SixChapters", "UI/star_full", 6, "hearts", 15, Chapters, HasTitle: true),
        new("ThreeCards", "UI/tab_collections_active", 3, "tickets", 1, save => save.cardsCollection.cardsState.Count(card => card.Value)),
        new("ThreePictures", "UI/tab_pictures_active", 3, "hearts", 5, save => save.BonusPicturesList.Distinct().Count()),
        new("FiveLamps", "UI/tab_puzzle_active", 5, "coins", 300, Lamps),
        new("TwentyLamps", "UI/hint", 20, "hearts", 10, Lamps, HasTitle: true),
        new("ThreeThings", "UI/tab_room_active", 3, "coins", 400, save => save.StorageRoomDecor.PurchasedList.Count),
    ];

    public string RewardId => FormattableString.Invariant($"{Name}:{Currency}:{Amount}");

    // Read again, a chapter is no further one.
    private static int Chapters(SaveLoadData save) => save.Stats.ReadingTrakerList.DistinctBy(chapter => (chapter.BookID, chapter.Chapter)).Count();

    private static int Lamps(SaveLoadData save) => save.PuzzleSaveData.PuzzleProgressList.Count(level => level.FinishTime is not null);
}
