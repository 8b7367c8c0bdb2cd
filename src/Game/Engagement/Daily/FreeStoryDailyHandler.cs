namespace Velmora.Game.Engagement.Daily;

/// <summary>One chapter a day is free. Everybody learns here which one it is; and here it is begun and given back.</summary>
public static partial class FreeStoryDailyHandler
{
    /// <summary>Counts what the player does with free chapters.</summary>
    private static int _steps;

    /// <summary>What the server said last in this run. It follows what the player does.</summary>
    public static FreeStoryTodayResponse? CachedToday => ThisPlayer.Now.FreeStory;

    /// <summary>Today's free chapter. Null once a free one has been read today, and until the server has spoken.</summary>
    private static (string Book, int Chapter)? Todays => CachedToday is { feature_enabled: true, IsCompleted: false, book: { bundle_verified: true } book }
        ? (book.book_id, Math.Max(1, book.chapter_num)) : null;

    /// <param name="chapterN">Counted from 1.</param>
    public static bool IsFreeChapter(string? bookId, int chapterN) => FreeIn(bookId).Contains(chapterN);

    /// <summary>The chapter of a book that is free.</summary>
    public static bool TryGetTodaysGrantChapter(string? bookId, out int chapterN)
    {
        chapterN = FreeIn(bookId).FirstOrDefault();
        return chapterN > 0;
    }

    /// <summary>A chapter has been opened, through whatever door. Today's free one then counts as taken.</summary>
    public static void Begin(BookBegun begun)
    {
        var isTaken = CachedToday is { today_state.granted: true } && FreeGrant.Active?.IsOf(begun.Book) == true;
        if (!isTaken && TodaysIn(begun.Book) == begun.Chapter) MarkStarted(begun.Book, begun.Chapter, CachedToday?.client_pick);
    }

    /// <summary>The player takes a chapter as today's free one.</summary>
    /// <param name="pick">Set when it is another than the one offered first, as in "harbor:2".</param>
    public static void MarkStarted(string bookId, int chapterN, string? pick = null)
    {
        _steps++;
        // Whoever opens the chapter again goes on with it.
        var grant = FreeGrant.Active is { } active && active.IsOf(bookId) && active.Chapter == chapterN ? active : new FreeGrant(Guid.NewGuid().ToString(), bookId, chapterN, Id: 0);
        FreeGrant.Active = grant;
        CoroutineRunner.StartRoutine(FreeStoryDailyServerClient.PostStart(grant.Uuid, pick, reply => TakeStart(grant, pick, reply)));
    }

    /// <summary>Gives a free chapter back that could not be opened. Whoever is in its midst finds it free another time.</summary>
    /// <param name="bookId">Null for whatever was taken, which is then over.</param>
    public static void CancelActiveGrantIfMatches(string? bookId, string reason)
    {
        if (FreeGrant.Active is not { } grant) return;
        if (!string.IsNullOrEmpty(bookId) && (!grant.IsOf(bookId) || IsBeingRead(grant))) return;
        _steps++;
        if (grant.Id > 0) FreeStoryDailyServerClient.PostCancel(grant.Id, reason);
        FreeGrant.Active = null;
        CachedToday?.State.granted = false;
        ZIRerarerir.TrackEvent("free_daily_grant_canceled", "free_daily", ("book_id", grant.Book), ("reason", reason));
    }

    internal static void Read(FreeStoryTodayResponse today)
    {
        var (book, chapter) = (today.book!.book_id, today.book.chapter_num);
        var next = BookOpening.Next(book);
        // Of a book that has been read as far as it goes, a chapter is free once more; nobody loses the hero for it.
        var isNext = next.Chapter == chapter && next.Way != OpeningWay.StartOver;
        PaidOpening.Open(book, isNext ? next : BookOpening.Reread(book, chapter), PurchaseSourceEnum.Home);
    }

    private static void TakeStart(FreeGrant grant, string? pick, FreeStoryStartResponse? reply)
    {
        if (reply is not { ok: true })
        {
            // The chapter stays free: its end is reported under the number that only this device knows.
            Log.Warning($"[FreeStoryDaily] start.php failed: {reply?.error ?? "null"}");
            return;
        }

        if (FreeGrant.Active?.Uuid != grant.Uuid)
        {
            // The book didn't open, or another was taken meanwhile.
            FreeStoryDailyServerClient.PostCancel(reply.grant_id, "load_failed");
            return;
        }

        var given = reply.book is { book_id.Length: > 0, chapter_num: > 0 } book ? book : null;
        FreeGrant.Active = grant with { Id = reply.grant_id, Book = given?.book_id ?? grant.Book, Chapter = given?.chapter_num ?? grant.Chapter };
        if (given is not null && CachedToday?.book is { } shown)
            (shown.book_id, shown.book_id_canonical, shown.chapter_num, shown.display_title) = (given.book_id, given.book_id_canonical, given.chapter_num, given.display_title);
        CachedToday?.State.granted = true;
        ZIRerarerir.TrackEvent(
            "free_daily_story_started",
            "free_daily",
            ("book_id", given?.book_id ?? ""),
            ("chapter_num", given?.chapter_num ?? 0),
            ("grant_id", reply.grant_id),
            ("client_uuid", grant.Uuid),
            ("picked", reply.picked),
            ("pick_requested", !string.IsNullOrEmpty(pick)));
    }

    /// <summary>
    /// The free chapters of a book; prices and streak go by this alone. What was begun for free stays so until it has been read or another free
    /// chapter is begun, however many days that takes.
    /// </summary>
    private static IEnumerable<int> FreeIn(string? book)
    {
        if (FreeGrant.Active is { } begun && begun.IsOf(book)) yield return begun.Chapter;
        if (TodaysIn(book) is { } today) yield return today;
    }

    private static int? TodaysIn(string? book) => Todays is { } today && string.Equals(today.Book, book, StringComparison.OrdinalIgnoreCase) ? today.Chapter : null;
}
