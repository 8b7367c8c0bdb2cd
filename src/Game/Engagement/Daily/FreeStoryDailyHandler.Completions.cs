using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>Tells the server which free chapters were read, however long that takes, and credits each reward of the streak once.</summary>
public static partial class FreeStoryDailyHandler
{
    /// <summary>A chapter has been read: a free one, or a later one than that.</summary>
    public static void Complete(ChapterFinished finished)
    {
        var free = FreeIn(finished.Book).Where(chapter => chapter <= finished.Chapter).DefaultIfEmpty().Max();
        if (free > 0) MarkCompleted(finished.Book, free, heartsSkipped: 0, StoryPrices.Chapter);
        // Whoever reads on after midnight has another free chapter, which may be the next one.
        if (CachedToday is { IsOver: true }) CheckAndShow();
    }

    /// <summary>From now on nothing is free any more today, whether the server hears of it at once or tomorrow.</summary>
    /// <param name="heartsSkipped">What the player would have paid in the chapter otherwise.</param>
    public static void MarkCompleted(string bookId, int chapterN, int heartsSkipped, int ticketsSkipped)
    {
        if (!IsFreeChapter(bookId, chapterN)) return;
        _steps++;
        var grant = FreeGrant.Active is { } active && active.IsOf(bookId) ? active : new FreeGrant(Guid.NewGuid().ToString(), bookId, chapterN, Id: 0);
        var chapter = new PendingCompletion
        {
            grantId = grant.Id,
            uuid = grant.Uuid,
            heartsSkipped = heartsSkipped,
            ticketsSkipped = ticketsSkipped,
            bookId = bookId,
            chapterN = chapterN,
            completedUnix = ServerClock.UnixNow,
            completedOn = FreeStoryBooks.NoteFinished(),
        };
        var waiting = PendingCompletionQueue.Add(chapter);
        FreeGrant.Active = null;
        CachedToday?.State.completed = true;
        ZIRerarerir.TrackEvent("free_daily_completion_queued", "free_daily", ("book_id", bookId), ("chapter_num", chapterN), ("queue_len", waiting));
        CoroutineRunner.StartRoutine(Report(chapter.uuid));
    }

    /// <summary>Reports again what the server didn't hear.</summary>
    public static IEnumerator DrainPendingCompletions() => Report(justFinished: null);

    /// <summary>The oldest first, and none before the one ahead of it has arrived: days in a row are counted in their order.</summary>
    private static IEnumerator Report(string? justFinished)
    {
        foreach (var chapter in PendingCompletionQueue.Load().items)
        {
            FreeStoryCompleteResponse? reply = null;
            yield return FreeStoryDailyServerClient.PostComplete(chapter, answer => reply = answer);
            if (reply is null) yield break;
            TakeCompletion(chapter, reply, isReplay: chapter.uuid != justFinished);
        }
    }

    /// <summary>Credits what was earned and never arrived.</summary>
    private static void ConsumePendingRewards(FreeStoryTodayResponse today)
    {
        foreach (var reward in today.pending_unredeemed_rewards ?? [])
            if (reward is { tier: > 0 }) Credit(today.streak?.streak_run_id ?? 0, reward.tier, reward.hearts, reward.client_uuid, "pending_recovery");
    }

    private static void TakeCompletion(PendingCompletion chapter, FreeStoryCompleteResponse reply, bool isReplay)
    {
        // An ended feature never comes back.
        var isRefused = reply.error is "experiment_ended" or "feature_disabled" || (!isReplay && reply.error == "no_grant_for_today");
        if (!reply.ok && !isRefused) return;
        if (reply.reward_auto_granted is { tier: > 0 } reward) Credit(reply.streak?.streak_run_id ?? 0, reward.tier, reward.hearts_granted, chapter.uuid, "auto");
        if (!PendingCompletionQueue.Remove(chapter.uuid) || !reply.ok) return;
        ZIRerarerir.TrackEvent(
            isReplay ? "free_daily_completion_replayed" : "free_daily_chapter_completed",
            "free_daily",
            ("book_id", chapter.bookId),
            ("chapter_num", chapter.chapterN),
            ("hearts_skipped", chapter.heartsSkipped),
            ("tickets_skipped", chapter.ticketsSkipped),
            ("new_streak", reply.streak?.current ?? 0));

        if (isReplay || CachedToday is not { } today) return;
        if (reply.streak is { } streak) today.streak = streak;
        FreeStoryHomeWidget.Widget.ShowOrUpdate();
    }

    /// <summary>
    /// A reward may come by two ways, and is given once. Only when it is on the disk does the server hear that it can forget it.
    /// </summary>
    private static void Credit(int run, int tier, int hearts, string? uuid, string how)
    {
        var receipt = $"FSD_RewardApplied_{run}_{tier}";
        var isNew = !SLS.Instance!.HasReceipt(receipt);
        var saving = StoreHandler.UseCurrencies(new Reward(Hearts: Math.Max(0, hearts)), "free_daily_streak", receipt: receipt);
        if (isNew)
        {
            Greetings.Add(Greeting.Streak, () => DiamondsLauncher.Play(hearts, EShopSection.Hearts));
            ZIRerarerir.TrackEvent("free_daily_streak_claimed", "monetization", ("tier", tier), ("hearts_granted", hearts), ("auto_or_manual", how));
        }

        CoroutineRunner.StartRoutine(Acknowledge());

        IEnumerator Acknowledge()
        {
            yield return saving;
            if (saving.Result) yield return FreeStoryDailyServerClient.PostAck(tier, uuid);
        }
    }
}
