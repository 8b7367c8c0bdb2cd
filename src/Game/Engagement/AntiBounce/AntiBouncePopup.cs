using System.Collections;
using System.Globalization;

namespace Velmora.Game.Engagement.AntiBounce;

/// <summary>Suggests another story: to a new player who leaves a book soon, and to everybody who has read one to its end.</summary>
public static class AntiBouncePopup
{
    private const string PREF_LAST_SHOWN = "AntiBounce_LastShown";
    private const string PREF_SESSION = "VM_SessionNumber";
    private const string LastSessionKey = "AntiBounce_LastSession";
    internal const string PREF_PENDING_EXIT_BOOK = "AntiBounce_PendingExitBook";
    private const int COOLDOWN_HOURS = 24;
    private const int MAX_SESSION_FOR_NEW_USER = 3;
    private const int MAX_CHOICES_FOR_BOUNCE = 3;
    private const int Timeout = 10;

    private static bool _isAsking;
    private static Suggestion? _suggestion;

    /// <summary>The book that a new player has just left in the middle.</summary>
    private static string? _leftBook;

    /// <summary>While the reader looks at a book's last page, the next one is looked for.</summary>
    public static void LookAhead(ChapterFinished finished)
    {
        if (BookInfo.GetReadingProgress(finished.Book) is ReadingProgress.Finished or ReadingProgress.LastAvailableChapter) CoroutineRunner.StartRoutine(Ask(finished.Book, isFinished: true));
    }

    public static void Consider(BookLeft left)
    {
        CountSession();
        // A chapter that was read to its end is no reason to doubt the book.
        if (!left.IsChapterFinished) TryShow(left.Book, left.Answers);
        else if (left.StaysInMenu && _suggestion is { IsFinished: true } next && next.LeftBook == left.Book) Greetings.Add(Greeting.NextStory, Show);
    }

    /// <summary>Whoever opens a book has found something to read.</summary>
    public static void Forget(BookBegun begun)
    {
        _suggestion = null;
        _leftBook = null;
        Preferences.Delete(PREF_PENDING_EXIT_BOOK);
    }

    public static void TryShow(string? exitedBookId, int choicesMadeThisChapter)
    {
        if (choicesMadeThisChapter > MAX_CHOICES_FOR_BOUNCE) return;
        Preferences.SetText(PREF_PENDING_EXIT_BOOK, exitedBookId ?? "");
        AskNewPlayer(exitedBookId);
    }

    /// <summary>A reader who left the game right after the book is asked on coming back.</summary>
    public static void ComeBack()
    {
        if (Preferences.GetText(PREF_PENDING_EXIT_BOOK) is not { Length: > 0 } book) return;
        Preferences.Delete(PREF_PENDING_EXIT_BOOK);
        AskNewPlayer(book);
    }

    /// <summary>New players are known by the days on which they have left a book and nothing else had asked them before: on others, this can't ask either.</summary>
    private static void CountSession()
    {
        if (Greetings.HasAskedToday || Preferences.GetText(LastSessionKey) == Greetings.Today) return;
        Preferences.SetText(LastSessionKey, Greetings.Today);
        Preferences.SetInt(PREF_SESSION, Preferences.GetInt(PREF_SESSION) + 1);
    }

    private static void AskNewPlayer(string? exitedBookId)
    {
        if (_isAsking || Greetings.HasAskedToday || Preferences.GetInt(PREF_SESSION, 1) > MAX_SESSION_FOR_NEW_USER) return;
        _ = long.TryParse(Preferences.GetText(PREF_LAST_SHOWN), CultureInfo.InvariantCulture, out var last);
        if (Math.Abs(Clock.UnixNow - last) < COOLDOWN_HOURS * 3600) return;
        _leftBook = exitedBookId;
        Greetings.Add(Greeting.AnotherStory, AskAndShow());

        // What else may come waits for the answer.
        IEnumerator AskAndShow()
        {
            if (_leftBook != exitedBookId) yield break;
            yield return Ask(exitedBookId, isFinished: false);
            if (Overlays.IsMenuFree) Show();
        }
    }

    private static IEnumerator Ask(string? leftBook, bool isFinished)
    {
        _suggestion = null;
        _isAsking = true;
        try
        {
            using var call = new ServerRequest("[AntiBounce] fetch", $"{Settings.AnalyticsHost}/api/aipm/recommend_next", Timeout)
            {
                Query =
                [
                    ("device_id", ZIRerarerir.DeviceId),
                    ("exited_book", leftBook ?? ""),
                    ("finished", isFinished ? 1 : null),
                    ("lang", LocalizController.CurrentLanguageTag),
                    ("known", string.Join(',', SLS.Data.RecentBooks.Select(BookSlots.BaseId).Distinct())),
                ],
            }.Send();
            yield return call;
            if (call.Read<Recommendation>()?.recommendation is { book_id.Length: > 0 } story && BookInfo.GetAvailableChapters(story.ShownId) > 0 && !CatalogLanguageOrder.IsHidden(story.ShownId))
                _suggestion = new Suggestion(story, leftBook ?? "", isFinished);
        }
        finally
        {
            _isAsking = false;
        }
    }

    private static void Show()
    {
        // Its turn may come late, when the player has long found another.
        if (_suggestion is not { } suggestion) return;
        _suggestion = null;
        AnotherStoryWindow.Show(suggestion);
        if (suggestion.IsFinished) return;
        Preferences.SetText(PREF_LAST_SHOWN, Clock.UnixNow.ToString(CultureInfo.InvariantCulture));
        Preferences.Delete(PREF_PENDING_EXIT_BOOK);
    }
}
