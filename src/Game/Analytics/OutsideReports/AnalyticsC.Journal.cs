/*
 * Raises counters in the preferences through Raise and writes named values through Note. Neither
 * helper looks at Active or IsDebugState, so a method that must stay silent in one of those states
 * has to check before it calls them. The MCS_ members carry an expected book and chapter from
 * SendMCSPlayerContinuedBook to SendMCSPlayerEnterChapter, which must come after it to have
 * anything to compare.
 */
namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>Older reports: counters in the preferences, and lines for the developers' log.</summary>
public static partial class AnalyticsC
{
    /// <summary>
    /// Init writes both session keys anew: the time gets the server's current date, the books go
    /// back to 0, and FinishStory counts them up from there.
    /// </summary>
    private const string SessionTimeKey = "event_session_ended_time";
    private const string SessionBooksKey = "event_session_ended_books";

    /// <summary>The next chapter that the player enters is to be reported.</summary>
    public static bool MCS_WaitForPlayerEnterChapter { get; private set; }

    /// <summary>
    /// Book and chapter are set together with MCS_WaitForPlayerEnterChapter and count only while
    /// that is true; they keep their old values after it is cleared.
    /// </summary>
    private static string MCS_BookID = "";
    private static int MCS_ChapterN;

    public static void SendMCSPlayerEnterChapter(string book, int chapter)
    {
        if (IsDebugState()) return;
        if (MCS_WaitForPlayerEnterChapter && (book, chapter) == (MCS_BookID, MCS_ChapterN))
            Note(("BookID", book), ("CurChapterN", chapter), ("TotalChaptersCount", SLS.Data.Stats.TotalChaptersCount));
        // The first chapter entered ends the wait, even when it is the wrong one: after waiting
        // for chapter 4 of a book, entering chapter 3 writes nothing, and a later chapter 4 isn't
        // noted either. In the debug state the method has returned before this, and the wait goes
        // on.
        MCS_WaitForPlayerEnterChapter = false;
    }

    /// <summary>
    /// Dates and stories have separate counters and flags. A book without a dating category counts
    /// as a story. With 10 stories on the server the flag is set once the counter reaches 9; with 4
    /// dates it takes all 4.
    /// </summary>
    public static void FinishStory(string bookId)
    {
        if (!Active) return;
        Raise(SessionBooksKey);
        var isDate = BookInfo.IsDate(bookId);
        var count = Raise(isDate ? "Events_FinishDating_Count" : "Events_FinishStory_Count");
        var all = ServerManager.ServerBookDataList.Count(book => book.DatingCategory is { IsDating: true } == isDate);
        // One story may stay unread.
        if (count >= (isDate ? all : all - 1)) Preferences.SetInt(isDate ? "Events_FinishAllDating" : "Events_FinishAllStory", 1);
    }

    /// <summary>The reader has found a card.</summary>
    public static void OpenCard(string bookId, int chapterN)
    {
        // The debug state holds back only the counter; the note is written regardless.
        Note(("BookID", bookId), ("ChapterN", chapterN));
        if (!IsDebugState()) Raise("Events_OpenCard_Count");
    }

    public static void TesterFinishedChapter(string bookId, int chapterN, int duration, int totalChapters) =>
        Note(("BookID", bookId), ("ChapterN", chapterN), ("Duration", duration), ("ChaptersCount", totalChapters));

    /// <summary>
    /// The language is noted on each call, the gender only when it is known and not empty.
    /// </summary>
    public static void UpdateAnalyticsSegmentation()
    {
        if (SLS.Data.Stats.PlayerGender is { Length: > 0 } gender) SetUserSegmentation("PlayerGender", gender);
        SetUserSegmentation("PlayerLanguage", LocalizController.CurrentLanguage.ToString());
    }

    public static void SetUserSegmentation(string property, string value) => Note((property, value));

    /// <summary>A level of the lamp puzzle was begun or won.</summary>
    public static void SendPuzzleProgress(PuzzleProgress progress) =>
        Note(("Level", progress.LevelNumber), ("LivesSpent", progress.LivesSpent), ("PromptsSpent", progress.PromptsSpent));

    /// <summary>A visit to the room has ended.</summary>
    public static void SendDecorProgress(DecorAnalyticsData visit) =>
        Note(("Time", visit.SessionTime), ("Hearts", visit.MoneyHeartsSpent), ("PuzzleCoins", visit.MoneyPuzzleCoinsSpent));

    /// <summary>A game at the slot machine has been paid for and won or lost.</summary>
    public static void SlotMachine(SlotMachineSpeenData spin, int hearts, int tickets) => Note([
        ("SpeenButton", spin.speenButton),
        ("SpeenCurrency", spin.currency),
        ("SpeenValue", spin.value),
        .. ZIRerarerir.Given("Hearts", hearts > 0 ? hearts : null),
        .. ZIRerarerir.Given("Tickets", tickets > 0 ? tickets : null),
    ]);

    /// <summary>
    /// The new book is handed on only when the reader changed stories; for the other kinds newBook
    /// is ignored, whatever the caller passed.
    /// </summary>
    public static void SendLeftBookEvent(EPlayerLeftBookType kind, UserStats stats, string newBook)
    {
        if (!Active) return;
        Note([
            ("StoryID", stats.LastOpenedStoryID),
            ("CurrentChapterN", stats.LastOpenedChapterN),
            ("LastPhraseTechID", stats.LastPhraseTechId),
            .. ZIRerarerir.Given("NewBook", kind == EPlayerLeftBookType.PlayerChangedStoryInTheMOC ? newBook : null),
        ]);
    }

    /// <summary>A book's content wasn't what its record spoke of.</summary>
    public static void SendBookLoadSolverEvent(LoadBookException exception)
    {
        if (IsDebugState()) return;
        Note(
            ("BookID", exception.BookID),
            ("ChapterN", exception.ChapterN),
            ("ObjectName", exception.ObjectName),
            ("Message", exception.Message),
            ("Type", exception.Type));
    }

    public static void SendNegativeVariableEvent(string bookId, string contentVersion, string variable, int value, string technicalName) => Note(
        ("StoryID", bookId), ("StoryVersion", contentVersion), ("LastPhraseTechID", technicalName), ("VariableName", variable), ("VariableValue", value));

    /// <summary>
    /// Builds the parameters and prints them at once, so nothing is left waiting between calls.
    /// </summary>
    private static void Note(params (string Name, object? Value)[] members) => new SerializableCustomEventParams(members).PrintParams();

    /// <summary>
    /// Stores the new count before returning it, so FinishStory can compare it with the number of
    /// books without reading it again.
    /// </summary>
    private static int Raise(string counter)
    {
        var count = Preferences.GetInt(counter) + 1;
        Preferences.SetInt(counter, count);
        return count;
    }
}
