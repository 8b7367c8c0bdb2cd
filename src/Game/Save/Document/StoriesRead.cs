namespace Velmora.Game.Save.Document;

/// <summary>What the player has read.</summary>
internal static class StoriesRead
{
    /// <summary>Preferences that belong to reading: books that wait until the player is in the menu again.</summary>
    public static readonly string[] Keys = [AntiBouncePopup.PREF_PENDING_EXIT_BOOK, UIManager.PendingBookKey];

    /// <summary>Makes all books unread. Here stands by name what belongs to reading; whatever isn't named stays as it is.</summary>
    public static void Forget(SaveLoadData data)
    {
        (data.Books, data.RecentBooks) = ([], []);
        (data.IsTutorialActive, data.IsActiveChapter, data.ChapterAnalytics, data.FreeGrant) = ("", false, null, null);

        var stats = data.Stats;
        stats.PlayerHasntStartedFirstStory = true;
        (stats.OpenedBooks, stats.ReadingTrakerList) = (null, []);
        (stats.LastOpenedStoryID, stats.LastOpenedChapterN, stats.LastPhraseTechId) = (null, 0, null);
        (stats.TotalChaptersCount, stats.TotalStoriesCount) = (0, 0);
        (stats.ReviewPrompt ??= new ReviewPromptData()).ChaptersAtLastAttempt = 0;
        (data.Social_Data.userData.storiesPass, data.Social_Data.userData.chaptersPass) = (0, 0);
    }
}
