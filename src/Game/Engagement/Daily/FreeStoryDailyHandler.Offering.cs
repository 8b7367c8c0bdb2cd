/*
 * Fetches the day's free chapter and decides whether to announce it. Check first reports finished
 * chapters, then asks until the player's state holds still during a request, and hands a valid
 * answer to Take, which stores it and updates prices, rewards and widget. An unasked check queues
 * Greet, which tests again whether a pop-up is fitting; one the player called for may show it
 * directly. The state is compared through the text in Now, to which the completion code
 * contributes by raising _steps.
 */
using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>Asks the server what is free today, and tells the player.</summary>
public static partial class FreeStoryDailyHandler
{
    private const string PREF_LAST_POPUP_DATE = "FSD_LastPopupShownMskDate";
    private const string PREF_OPTED_OUT = "FSD_OptedOut";

    /// <summary>
    /// Keeps unasked checks from running side by side; one that the player calls for goes ahead
    /// regardless.
    /// </summary>
    private static bool _isAsking;

    /// <summary>The server's answer is of today, and the player has done nothing since that it depends on.</summary>
    public static bool IsUpToDate => CachedToday is { IsOver: false } today && today.AskedAt == Now;

    /// <summary>
    /// A fingerprint of what an answer depends on, such as "1 harbor harbor:2 2026-12-24". Any
    /// difference makes the stored answer stale.
    /// </summary>
    private static string Now => $"{_steps} {FreeStoryBooks.Completed()} {FreeStoryBooks.Next()} {FreeStoryBooks.FinishedOn()}";

    public static bool IsOptedOut() => Preferences.GetInt(PREF_OPTED_OUT) == 1;

    /// <summary>Asks what is free today, and offers it when it is time to.</summary>
    public static void CheckAndShow() => CoroutineRunner.StartRoutine(Check(isCalledFor: false));

    /// <summary>The player wants to see what is free, and the last answer doesn't hold any more.</summary>
    public static void AskAnew() => CoroutineRunner.StartRoutine(Check(isCalledFor: true));

    /// <summary>
    /// Stops the announcements only; Take still stores later answers.
    /// </summary>
    internal static void OptOut(FreeStoryTodayResponse today)
    {
        Preferences.SetInt(PREF_OPTED_OUT, 1);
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
        if (isCalledFor) WaitDisplay.Show();
        // Remembered so that an answer arriving after a change of player can be dropped.
        var player = ThisPlayer.Now;
        FreeStoryTodayResponse? answer = null;
        try
        {
            // Comes before the question, so that the answer can take the reported chapters into
            // account.
            yield return DrainPendingCompletions();
            // The empty start differs from Now, which contains spaces, so at least one request is
            // made. If the player finishes a chapter while it runs, Now changes and the question
            // is put again.
            for (var asked = ""; asked != Now;)
            {
                asked = Now;
                yield return FreeStoryDailyServerClient.GetToday(reply => answer = reply);
                if (answer is not null) answer.AskedAt = asked;
            }
        }
        finally
        {
            // Runs even if a request throws; otherwise the flag would block later unasked checks.
            _isAsking = false;
            if (isCalledFor) WaitDisplay.Hide();
        }

        if (player != ThisPlayer.Now) yield break;
        if (answer is not { ok: true } today)
        {
            if (answer is not null) Log.Warning($"[FreeStoryDaily] GetToday failed: {answer.error}");
            if (isCalledFor) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")));
            yield break;
        }

        // An answer numbered 7 is dropped when 8 is stored, while an equal number passes. With
        // nothing stored the comparison is false and the answer is taken.
        if (today.sequence_id < CachedToday?.sequence_id) yield break;
        // Comes before the test for opting out, so prices and rewards follow the answer even for
        // players who want no pop-up.
        Take(today);
        if (!today.feature_enabled || IsOptedOut()) yield break;
        // An unasked offer waits its turn among the greetings. A requested one is shown only while
        // the menu is free or its pop-up is open already, since the player may have moved on.
        if (!isCalledFor) Greetings.Add(Greeting.FreeStory, Greet);
        else if (Overlays.IsMenuFree || FreeStoryDailyPopupBuilder.IsOpen) ShowPopup(today);
    }

    /// <summary>From now on this is free, for prices, strip and streak alike.</summary>
    private static void Take(FreeStoryTodayResponse today)
    {
        // Has to be read before the new answer is stored, or the comparison below would find no
        // change.
        var before = Todays;
        ThisPlayer.Now.FreeStory = today;
        // The server may not have heard yet what was read today.
        if (PendingCompletionQueue.Load().items.Exists(chapter => chapter.completedOn == today.rotation_date)) today.State.completed = true;
        ReportLazyEvent(today);
        ConsumePendingRewards(today);
        // What was begun on another day may have been read since, on another computer.
        if (FreeGrant.Active is { } grant && TodaysIn(grant.Book) != grant.Chapter && !(today.feature_enabled && IsBeingRead(grant))) FreeGrant.Active = null;
        if (Todays != before) StoryPrices.Changed.Raise();
        FreeStoryHomeWidget.Widget.ShowOrUpdate();
    }

    /// <summary>In whatever playthrough.</summary>
    private static bool IsBeingRead(FreeGrant grant) => SLS.Data.Books.Any(record => grant.IsOf(BookSlots.BaseId(record.ID))
        && BookOpening.Of(record, BookInfo.GetAvailableChapters(grant.Book)) is { Way: OpeningWay.GoOn } place && place.Chapter == grant.Chapter);

    /// <summary>Its turn may come hours later, when the player has long found the story.</summary>
    private static void Greet()
    {
        // Reads the stored answer anew rather than the one that queued the greeting, and stays
        // silent if that chapter is already taken.
        if (CachedToday is not { feature_enabled: true, IsCompleted: false } today || IsOptedOut() || FreeGrant.Active?.IsOf(today.book?.book_id) == true) return;
        if (ReasonForSilence(today) is { } reason)
        {
            Log.Info($"[FreeStoryDaily] popup suppressed: {reason}");
            return;
        }

        // Stored under the server's date, so a second greeting for the same rotation finds
        // "already shown today".
        Preferences.SetText(PREF_LAST_POPUP_DATE, today.rotation_date ?? "");
        ShowPopup(today);
    }

    /// <summary>
    /// The first reason that applies wins, and null means that the pop-up may be shown. The
    /// server's policy comes first: without one the reason is "unknown", whatever the book.
    /// </summary>
    private static string? ReasonForSilence(FreeStoryTodayResponse today) =>
        today.popup_policy is not { show_popup_today: true } ? today.popup_policy?.reason ?? "unknown"
        : today.book is not { bundle_verified: true } book ? "bundle_verified=false"
        : CatalogLanguageOrder.IsHidden(book.book_id) ? "book not readable in this language"
        : Preferences.GetText(PREF_LAST_POPUP_DATE) == today.rotation_date ? "already shown today"
        : null;

    private static void ReportLazyEvent(FreeStoryTodayResponse today)
    {
        // Other events, and none at all, go unreported.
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
}
