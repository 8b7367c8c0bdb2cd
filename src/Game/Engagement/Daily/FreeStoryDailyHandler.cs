using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>One chapter a day is free. Here it is offered, begun and given back, and everybody learns which one it is.</summary>
public static partial class FreeStoryDailyHandler
{
    private const string PREF_LAST_POPUP_DATE = "FSD_LastPopupShownMskDate";
    private const string PREF_OPTED_OUT = "FSD_OptedOut";

    /// <summary>Counts what the player does with free chapters.</summary>
    private static int _steps;

    private static bool _isAsking;

    /// <summary>What the server said last in this run. It follows what the player does.</summary>
    public static FreeStoryTodayResponse? CachedToday => ThisPlayer.Now.FreeStory;

    /// <summary>The server's answer is of today, and the player has done nothing since that it depends on.</summary>
    public static bool IsUpToDate => CachedToday is { IsOver: false } today && today.AskedAt == Now;

    private static string Now => $"{_steps} {FreeStoryBooks.Completed()} {FreeStoryBooks.Next()}";

    /// <summary>
    /// Today's free chapter as long as it hasn't been read; null otherwise. The strip, the window, all prices and the streak go by this
    /// alone. Until the server has spoken, it is the one that the player has begun.
    /// </summary>
    private static (string Book, int Chapter)? Free => CachedToday switch
    {
        { feature_enabled: true, IsCompleted: false, book: { bundle_verified: true } book } => (book.book_id, Math.Max(1, book.chapter_num)),
        null when FreeGrant.Active is { } grant => (grant.Book, grant.Chapter),
        _ => null,
    };

    public static bool IsOptedOut() => Preferences.GetInt(PREF_OPTED_OUT) == 1;

    /// <param name="chapterN">Counted from 1.</param>
    public static bool IsFreeChapter(string? bookId, int chapterN) => TryGetTodaysGrantChapter(bookId, out var free) && free == chapterN;

    /// <summary>The chapter of a book that is free today.</summary>
    public static bool TryGetTodaysGrantChapter(string? bookId, out int chapterN)
    {
        chapterN = Free is { } free && Same(free.Book, bookId) ? free.Chapter : 0;
        return chapterN > 0;
    }

    /// <summary>Asks what is free today, and offers it when it is time to.</summary>
    public static void CheckAndShow() => CoroutineRunner.StartRoutine(Check(isCalledFor: false));

    /// <summary>The player wants to see what is free, and the last answer doesn't hold any more.</summary>
    public static void AskAnew() => CoroutineRunner.StartRoutine(Check(isCalledFor: true));

    /// <summary>A chapter has been opened, through whatever door. Today's free one then counts as taken.</summary>
    public static void Begin(BookBegun begun)
    {
        var isTaken = CachedToday is { today_state.granted: true } && FreeGrant.Active?.IsOf(begun.Book) == true;
        if (!isTaken && IsFreeChapter(begun.Book, begun.Chapter)) MarkStarted(begun.Book, begun.Chapter, CachedToday?.client_pick);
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

    /// <summary>Gives a free chapter back that could not be opened.</summary>
    public static void CancelActiveGrantIfMatches(string? bookId, string reason)
    {
        if (FreeGrant.Active is not { } grant || (!string.IsNullOrEmpty(bookId) && !grant.IsOf(bookId))) return;
        _steps++;
        if (grant.Id > 0) FreeStoryDailyServerClient.PostCancel(grant.Id, reason);
        FreeGrant.Active = null;
        if (CachedToday?.today_state is { } state) state.granted = false;
        ZIRerarerir.TrackEvent("free_daily_grant_canceled", "free_daily", ("book_id", grant.Book), ("reason", reason));
    }

    internal static void Read(FreeStoryTodayResponse today)
    {
        var (book, chapter) = (today.book!.book_id, today.book.chapter_num);
        var next = BookOpening.Next(book);
        // Of a book that has been read as far as it goes, a chapter is free once more.
        PaidOpening.Open(book, next.Chapter == chapter ? next : BookOpening.Reread(book, chapter), PurchaseSourceEnum.Home);
    }

    internal static void OptOut(FreeStoryTodayResponse today)
    {
        Preferences.SetInt(PREF_OPTED_OUT, 1);
        Preferences.FlushSoon().LogFailure("[FreeStoryDaily]");
        FreeStoryHomeWidget.Widget.ShowOrUpdate();
        ZIRerarerir.TrackEvent("free_daily_opted_out", "free_daily", ("current_streak", today.Streak), ("user_day", today.user_day));
    }

    internal static void ShowPopup(FreeStoryTodayResponse today)
    {
        FreeStoryDailyPopupBuilder.Show(today);
        ZIRerarerir.TrackEvent(
            "free_daily_popup_shown",
            "free_daily",
            ("book_id", today.book?.book_id ?? ""),
            ("chapter_num", today.book?.chapter_num ?? 0),
            ("current_streak", today.Streak),
            ("freezes_available", today.streak?.freezes_available ?? 0),
            ("rotation_source", today.rotation_source ?? "unknown"),
            ("user_day", today.user_day),
            ("canary_bucket", today.canary_bucket ?? "full"),
            ("sequence_id", today.sequence_id),
            ("alternatives", today.alternatives?.Count ?? 0));
    }

    private static IEnumerator Check(bool isCalledFor)
    {
        if (FreeStoryDailyServerClient.GamePlayerId is null || (_isAsking && !isCalledFor)) yield break;
        _isAsking = true;
        var player = ThisPlayer.Now;
        FreeStoryTodayResponse? answer = null;
        try
        {
            yield return DrainPendingCompletions();
            for (var asked = ""; asked != Now;)
            {
                asked = Now;
                yield return FreeStoryDailyServerClient.GetToday(reply => answer = reply);
                if (answer is not null) answer.AskedAt = asked;
            }
        }
        finally
        {
            _isAsking = false;
        }

        if (player != ThisPlayer.Now) yield break;
        if (answer is not { ok: true } today)
        {
            if (answer is not null) Log.Warning($"[FreeStoryDaily] GetToday failed: {answer.error}");
            if (isCalledFor) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")));
            yield break;
        }

        if (today.sequence_id < CachedToday?.sequence_id) yield break;
        var before = Free;
        player.FreeStory = today;
        // The server may not have heard yet what was read today.
        if (PendingCompletionQueue.Load().items.Exists(chapter => today.IsOfThisDay(chapter.completedUnix))) (today.today_state ??= new FreeStoryTodayState()).completed = true;
        ReportLazyEvent(today);
        ConsumePendingRewards(today);
        // What was begun days ago is free no more.
        if (FreeGrant.Active is { } grant && !IsFreeChapter(grant.Book, grant.Chapter)) FreeGrant.Active = null;
        if (Free != before) StoryPrices.Changed.Raise();
        FreeStoryHomeWidget.Widget.ShowOrUpdate();
        if (!today.feature_enabled || IsOptedOut()) yield break;
        if (isCalledFor)
        {
            if (Overlays.IsMenuFree || FreeStoryDailyPopupBuilder.IsOpen) ShowPopup(today);
            yield break;
        }

        Greetings.Add(Greeting.FreeStory, Greet);
    }

    /// <summary>Its turn may come hours later, when the player has long found the story.</summary>
    private static void Greet()
    {
        if (CachedToday is not { feature_enabled: true, IsCompleted: false } today || IsOptedOut() || FreeGrant.Active?.IsOf(today.book?.book_id) == true) return;
        if (ReasonForSilence(today) is { } reason)
        {
            Log.Info($"[FreeStoryDaily] popup suppressed: {reason}");
            return;
        }

        Preferences.SetText(PREF_LAST_POPUP_DATE, today.rotation_date ?? "");
        Preferences.FlushSoon().LogFailure("[FreeStoryDaily]");
        ShowPopup(today);
    }

    private static string? ReasonForSilence(FreeStoryTodayResponse today) =>
        today.popup_policy is not { show_popup_today: true } ? today.popup_policy?.reason ?? "unknown"
        : today.book is not { bundle_verified: true } book ? "bundle_verified=false"
        : CatalogLanguageOrder.IsHidden(book.book_id) ? "book not readable in this language"
        : Preferences.GetText(PREF_LAST_POPUP_DATE) == today.rotation_date ? "already shown today"
        : null;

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
        if (CachedToday is { } today) (today.today_state ??= new FreeStoryTodayState()).granted = true;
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

    private static void ReportLazyEvent(FreeStoryTodayResponse today)
    {
        if (today.lazy_event is not ("streak_frozen" or "streak_broken")) return;
        var data = today.lazy_event_data ?? new FreeStoryLazyEventData();
        ZIRerarerir.TrackEvent(
            $"free_daily_{today.lazy_event}",
            "free_daily",
            ("previous_streak", data.previous_streak),
            ("days_missed", data.days_missed),
            ("freezes_after", data.freezes_after),
            ("freezes_consumed", data.freezes_consumed),
            ("streak_run_id", today.streak?.streak_run_id ?? 0),
            ("sequence_id", today.sequence_id));
    }

    private static bool Same(string? one, string? other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);
}
