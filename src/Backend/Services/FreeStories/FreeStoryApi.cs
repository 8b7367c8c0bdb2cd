/*
 * Lets a player take a free chapter each day and turns days in a row into hearts. The routes do
 * their work inside players.Change on the player's FreeStory, which holds the state that the
 * requests share; FreeChapters chooses the books and FreeStory reckons the streak. Today writes
 * down the chapter it shows, Start grants that one or the player's own pick, and Complete finds
 * the day of the grant by the uuid that Start stored. A reward stays owed, and is sent with each
 * answer of Today, until ack_reward names its tier.
 */
namespace Velmora.Backend.Services.FreeStories;

/// <summary>Gives each player a free chapter a day, and hearts for days in a row.</summary>
internal sealed class FreeStoryApi(Players players, Tokens tokens, FreeChapters chapters, ServerCalendar calendar) : IService
{
    private const int MostAlternatives = 3;

    /// <summary>Hearts by the day of the streak.</summary>
    private static readonly (int Day, int Hearts)[] Tiers = [(3, 5), (7, 15), (14, 30), (28, 60)];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/api/free_story/today.php", tokens.Open((context, player) =>
        {
            var (query, languages) = (context.Request.Query, ReaderLanguage.Of(context));
            // An empty or unreadable entry becomes the zero time, which Learn passes over because
            // no last day lies before it.
            var finished = query["finished_on"].ToString().Split(',').Select(FreeStory.Read).ToHashSet();
            return players.Change(player, (FreeStory story) =>
            {
                // Days learned here can reach a tier without a report of a chapter, so the reward
                // carries an empty uuid. This comes before Today, whose answer lists what is owed.
                if (story.Learn(finished, Day)) Owe(story, "");
                return Today(story, query["completed"].ToString(), query["next"].ToString(), languages);
            });
        }));
        routes.MapPost("/api/free_story/start.php", tokens.Open(async (context, player) =>
        {
            var (request, languages) = (await RequestBody.Read<StartRequest>(context), ReaderLanguage.Of(context));
            return players.Change(player, (FreeStory story) => Start(story, request, languages));
        }));
        routes.MapPost("/api/free_story/complete.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<CompleteRequest>(context);
            return players.Change(player, (FreeStory story) => Complete(story, request));
        }));
        routes.MapPost("/api/free_story/ack_reward.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<AckRequest>(context);
            // Rewards are removed by tier, so a repeated call finds none and still answers ok,
            // with no_change set.
            return players.Change(player, (FreeStory story) => new { ok = true, request.tier, no_change = story.Owed.RemoveAll(reward => reward.Tier == request.tier) == 0 });
        }));
        routes.MapPost("/api/free_story/cancel_grant.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<CancelRequest>(context);
            return players.Change(player, (FreeStory story) =>
            {
                // The latest grant can be given back while its chapter is unfinished; an older id
                // changes nothing. GrantId stays as it is, so the next start gets a new one.
                var isHis = story.GrantId == request.grant_id && !story.Done.Contains(story.Uuid);
                if (isHis) story.GrantDay = "";
                return new { ok = true, canceled = isHis };
            });
        }));
    }

    /// <summary>
    /// Midnight of the calendar's day, so that days can be compared and subtracted as whole ones.
    /// </summary>
    private DateTime Day => calendar.Now.Date;

    /// <summary>
    /// What is free, and whether it has been read; once it has, what comes tomorrow. Whatever the player is told here stays so, and is what
    /// <see cref="Start"/> gives.
    /// </summary>
    private object Today(FreeStory story, string completed, string next, IReadOnlyList<string> languages)
    {
        var (today, tomorrow) = (Day, Day.AddDays(1));
        // Comes before the checks below, as IsWaiting compares the stored texts directly. ShownDay
        // is left alone, because it may rightly be tomorrow.
        story.BringBack(today);
        var isDone = story.HasCounted(today, today);
        // Once today has counted, all that follows is about tomorrow, and the finished chapter no
        // longer holds the choice.
        var (day, isTaken) = (isDone ? tomorrow : today, !isDone && story.IsTaken(today));
        var going = chapters.Going(next, languages).ToList();
        // A book already promised is kept. After reading on 2026-05-31 the choice is stored for
        // 2026-06-01, and the next day's call finds that ShownDay and shows the same book. Choose
        // is asked when nothing was promised or the book has been read to its end.
        var book = (isTaken || story.IsWaiting() || FreeStory.Read(story.ShownDay, today) == day ? Shown(story, completed, going, languages) : null) ?? chapters.Choose(completed, next, day, languages);
        // With nothing to read, the day is excused and can't cost the player the streak.
        if (book is null) story.Excused.Add(FreeStory.Write(day));
        else (story.ShownDay, story.Book, story.Chapter) = (FreeStory.Write(day), book.book_id, book.chapter_num);

        if (story.FirstDay.Length == 0) story.FirstDay = FreeStory.Write(today);
        // On the first day there is enough to see.
        var silence = isDone ? "completed" : FreeStory.Read(story.FirstDay, today) == today ? "first_day" : story.WasPassedOver(today) ? "passed_over" : "";
        // WasPassedOver heeds offers from before today, so a second call on the same day still
        // shows the window.
        if (silence.Length == 0) story.OfferedDay = FreeStory.Write(today);

        // This reckons the streak without storing it; a later report may still fill the gap.
        var streak = story.On(today, today);
        var news = TellOfMissedDays(story, streak);
        var teaser = isDone ? book : null;
        return new
        {
            ok = true,
            sequence_id = ++story.Answers,
            rotation_date = FreeStory.Write(today),
            feature_enabled = book is not null,
            book,
            alternatives = isTaken ? [] : going.Where(chapter => chapter.book_id != book?.book_id).Take(MostAlternatives).ToArray(),
            today_state = new { granted = FreeStory.Read(story.GrantDay, today) >= today, completed = isDone },
            streak = Describe(story, streak),
            reward_tiers = Tiers.Select(tier => new { tier = tier.Day, hearts = tier.Hearts, claimed = streak.Days > 0 && story.Claimed.Contains(tier.Day) }),
            // Also without a story it says when the day is over.
            tomorrow_teaser = new { teaser?.book_id, teaser?.display_title, reveals_at_unix = calendar.BeginOf(tomorrow).ToUnixTimeSeconds() },
            pending_unredeemed_rewards = story.Owed.Select(reward => new { tier = reward.Tier, hearts = reward.Hearts, client_uuid = reward.Uuid }),
            popup_policy = new { show_popup_today = silence.Length == 0, reason = silence },
            rotation_source = isTaken ? "granted_today" : going.Exists(chapter => chapter.book_id == book?.book_id) ? "continue" : "daily",
            user_day = story.Total,
            lazy_event = news?.Name,
            lazy_event_data = news?.Data,
            home_widget_enabled = true,
        };
    }

    /// <summary>The book that the player was told of, with the chapter where they are by now. Null when they have read it to its end.</summary>
    private FreeChapter? Shown(FreeStory story, string completed, List<FreeChapter> going, IReadOnlyList<string> languages) =>
        going.Find(chapter => chapter.book_id == story.Book) ?? (completed.Split(',').Contains(story.Book) ? null : chapters.Of(story.Book, 1, languages));

    /// <summary>
    /// Grants the chapter for today. It needs no earlier call of Today: without a shown book it
    /// falls through to Choose.
    /// </summary>
    private object Start(FreeStory story, StartRequest request, IReadOnlyList<string> languages)
    {
        var today = Day;
        if (story.HasCounted(today, today)) return new { ok = false, error = "no_grant_for_today" };
        var wanted = chapters.Going(request.pick, languages).FirstOrDefault();
        // The player's pick goes first, then the chapter that Today showed, then a fresh choice.
        // Nothing has been changed yet if none is found.
        if ((wanted ?? chapters.Of(story.Book, story.Chapter, languages) ?? chapters.Choose(request.completed, request.next ?? "", today, languages)) is not { } book)
            return new { ok = false, error = "feature_disabled" };

        // Starting again on the same day without a pick keeps the id, so a later cancel still
        // matches; a new day or a pick makes a new grant.
        if (story.GrantDay != FreeStory.Write(today) || wanted is not null) story.GrantId++;
        (story.GrantDay, story.Book, story.Chapter, story.Uuid) = (FreeStory.Write(today), book.book_id, book.chapter_num, request.client_uuid);
        // A begun day isn't missed. With the last counted day on the 29th and a start on the 30th,
        // the 31st finds one day between, less one excused: none missed.
        story.Excused.Add(story.GrantDay);
        return new { ok = true, grant_id = story.GrantId, book, picked = wanted is not null };
    }

    /// <summary>The same chapter may be reported again and again, and counts once; so does a day.</summary>
    private object Complete(FreeStory story, CompleteRequest request)
    {
        var (today, day) = (Day, DayOf(story, request));
        // Add comes first, so a uuid is remembered even if its day has counted already. A second
        // chapter on that day changes no number of the streak.
        if (!story.Done.Add(request.client_uuid) || story.HasCounted(day, today)) return new { ok = true, streak = Describe(story, story.On(today, today)), already_completed = true };

        // Count must run before Owe, which reads the new Current. The answer describes the streak
        // as of today, since the counted day may be earlier.
        story.Count(day, today);
        var reward = Owe(story, request.client_uuid);
        return new { ok = true, streak = Describe(story, story.On(today, today)), reward_auto_granted = reward is null ? null : new { tier = reward.Tier, hearts_granted = reward.Hearts } };
    }

    /// <summary>What the streak has earned by now. The game knows what it has had already on another computer.</summary>
    private static OwedReward? Owe(FreeStory story, string uuid)
    {
        // Claimed.Add in the filter both tests and marks a tier. At Current 7 with nothing
        // claimed, tiers 3 and 7 are owed with 5 and 15 hearts, and the one for 7 is returned; at
        // 8 nothing is added and the result is null.
        OwedReward? last = null;
        foreach (var (day, hearts) in Tiers.Where(tier => tier.Day <= story.Current && story.Claimed.Add(tier.Day)))
            story.Owed.Add(last = new OwedReward { Tier = day, Hearts = hearts, Uuid = uuid });
        return last;
    }

    /// <summary>A report may come days late, and says itself on which day the chapter was finished: not before it was given. Older games don't say it.</summary>
    private DateTime DayOf(FreeStory story, CompleteRequest request)
    {
        var today = Day;
        // The grant's day is known just for the uuid of the last start; for another it is the zero
        // time and sets no lower limit.
        var given = story.Uuid == request.client_uuid ? FreeStory.Read(story.GrantDay, today) : default;
        var finished = FreeStory.Read(request.completed_on, today);
        // Given on the 30th, a report for the 29th counts for the 30th, and so does one without a
        // day. With neither a grant nor a day, today is taken.
        if (finished < given) finished = given;
        return finished == default ? today : finished;
    }

    /// <summary>Missed days are told once.</summary>
    private static (string Name, object Data)? TellOfMissedDays(FreeStory story, Streak streak)
    {
        // Told holds how many missed days were reported, so a growing gap is told by its growth:
        // at one missed day one freeze is named, at two the second.
        if (streak.Missed <= story.Told) return null;
        var isSaved = streak.Days > 0;
        var freezes = isSaved ? streak.Missed - story.Told : 0;
        // After a broken streak the highest number silences further news until Count sets Told
        // back to 0.
        story.Told = isSaved ? streak.Missed : int.MaxValue;
        // Current still holds the old length here, because a lost streak isn't written down before
        // the next chapter counts.
        return (isSaved ? "streak_frozen" : "streak_broken", new { previous_streak = story.Current, freezes_after = streak.Freezes, days_missed = streak.Missed, freezes_consumed = freezes });
    }

    /// <summary>
    /// Current days and freezes come from the reckoned streak, the rest from what is stored. A lost
    /// streak thus shows 0 while story.Current keeps its number.
    /// </summary>
    private static object Describe(FreeStory story, Streak streak) => new
    {
        current = streak.Days,
        longest = story.Longest,
        streak_run_id = story.Run,
        freezes_available = streak.Freezes,
        total_completions = story.Total,
    };

    private sealed record StartRequest(string client_uuid, string completed = "", string? next = null, string? pick = null);

    private sealed record CompleteRequest(string client_uuid, string completed_on = "");

    private sealed record AckRequest(int tier);

    private sealed record CancelRequest(long grant_id);
}
