/*
 * Offers each player a free chapter a day and pays hearts for streaks. The handlers change the
 * player's FreeStory inside players.Change, and later requests build on what it holds. Today shows
 * a chapter, Start fixes the choice with a grant id and a uuid, Complete counts it, and ack_reward
 * strikes a reward off once it has arrived. Today and Complete call Settle, which charges missed
 * days to the freezes or ends the streak, before they rely on the streak's numbers.
 */
using System.Globalization;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services;

/// <summary>Gives each player a free chapter a day, and hearts for days in a row.</summary>
internal sealed class FreeStoryApi(Players players, Tokens tokens, BookLibrary library, ServerCalendar calendar) : IService
{
    /// <summary>
    /// With the year first and zeros in front, ordinal comparison of two such texts orders them as
    /// days; Complete and WasPassedOver rely on it.
    /// </summary>
    private const string DayFormat = "yyyy-MM-dd";

    /// <summary>With each so many chapters comes a freeze, which makes up for a missed day.</summary>
    private const int ChaptersForFreeze = 5;

    /// <summary>
    /// Freezes earned beyond this are lost.
    /// </summary>
    private const int MostFreezes = 2;
    private const int MostAlternatives = 3;

    /// <summary>After a window that led to no story.</summary>
    private const int DaysOfPeace = 10;

    /// <summary>Hearts by the day of the streak.</summary>
    private static readonly (int Day, int Hearts)[] Tiers = [(3, 5), (7, 15), (14, 30), (28, 60)];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/api/free_story/today.php", tokens.Open((context, player) =>
        {
            var language = tokens.LanguageOf(player);
            return players.Change(player, (FreeStory story) => Today(story, context.Request.Query, language));
        }));
        routes.MapPost("/api/free_story/start.php", tokens.Open(async (context, player) =>
        {
            // The body is awaited before Change, because the change itself runs without awaiting.
            var (request, language) = (await RequestBody.Read<StartRequest>(context), tokens.LanguageOf(player));
            return players.Change(player, (FreeStory story) => Start(story, request, language));
        }));
        routes.MapPost("/api/free_story/complete.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<CompleteRequest>(context);
            return players.Change(player, (FreeStory story) => Complete(story, request));
        }));
        routes.MapPost("/api/free_story/ack_reward.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<AckRequest>(context);
            // A tier that is no longer owed still answers ok, with no_change set, so the game may
            // repeat the call.
            return players.Change(player, (FreeStory story) => new { ok = true, request.tier, no_change = story.Owed.RemoveAll(reward => reward.Tier == request.tier) == 0 });
        }));
        routes.MapPost("/api/free_story/cancel_grant.php", tokens.Open(async (context, player) =>
        {
            var request = await RequestBody.Read<CancelRequest>(context);
            return players.Change(player, (FreeStory story) =>
            {
                // The id must be that of the latest grant, and today's chapter must be unread. An
                // empty GrantDay makes the next start choose again under a new id.
                var isHis = story.GrantId == request.grant_id && !IsDone(story);
                if (isHis) story.GrantDay = "";
                return new { ok = true, canceled = isHis };
            });
        }));
    }

    private string Day => calendar.Now.ToString(DayFormat, CultureInfo.InvariantCulture);

    private object Today(FreeStory story, IQueryCollection query, string language)
    {
        // Settling comes first: it may spend freezes, end the streak and clear the claimed tiers,
        // which the answer below reports.
        var lazyEvent = Settle(story);
        if (story.FirstDay.Length == 0) story.FirstDay = Day;
        // On the first day there is enough to see.
        var silence = IsDone(story) ? "completed" : story.FirstDay == Day ? "first_day" : WasPassedOver(story) ? "passed_over" : "";
        // Written after WasPassedOver was asked, which ignores an offer made today, so asking
        // twice in a day gives the same window.
        if (silence.Length == 0) story.OfferedDay = Day;
        var going = Going(query["next"], language).ToList();
        // Stays true after the chapter has been read, so the granted book is shown for the rest of
        // the day.
        var isGranted = story.GrantDay == Day;
        // A granted chapter comes from the story and no longer depends on the query. Otherwise the
        // first readable entry of "next" is taken, and then a new book.
        var book = isGranted ? Chapter(story.Book, story.Chapter, language) : going.FirstOrDefault() ?? NewBook(query["completed"].ToString().Split(','), calendar.Now, language);
        var tomorrow = calendar.Now.Date.AddDays(1);
        // Today's book is added to the known ones, so that the teaser never names it again.
        var next = NewBook([.. query["completed"].ToString().Split(','), book?.book_id ?? ""], calendar.Now.AddDays(1), language);
        return new
        {
            ok = true,
            sequence_id = ++story.Answers,
            rotation_date = Day,
            feature_enabled = book is not null,
            book,
            alternatives = isGranted ? [] : going.Skip(1).Take(MostAlternatives).ToArray(),
            today_state = new { granted = isGranted, completed = IsDone(story) },
            streak = StreakOf(story),
            reward_tiers = Tiers.Select(tier => new { tier = tier.Day, hearts = tier.Hearts, claimed = story.Claimed.Contains(tier.Day) }),
            tomorrow_teaser = next is null ? null : new { next.book_id, next.display_title, reveals_at_unix = new DateTimeOffset(tomorrow, calendar.Now.Offset).ToUnixTimeSeconds() },
            pending_unredeemed_rewards = story.Owed.Select(reward => new { tier = reward.Tier, hearts = reward.Hearts, client_uuid = reward.Uuid }),
            popup_policy = new { show_popup_today = silence.Length == 0, reason = silence },
            rotation_source = isGranted ? "granted_today" : going.Count > 0 ? "continue" : "daily",
            user_day = story.Total,
            lazy_event = lazyEvent?.Name,
            lazy_event_data = lazyEvent?.Data,
            home_widget_enabled = true,
        };
    }

    /// <summary>
    /// Grants today's chapter, or repeats the grant: a second start without a pick keeps book and
    /// id and replaces the uuid.
    /// </summary>
    private object Start(FreeStory story, StartRequest request, string language)
    {
        // A chapter that was granted but not yet read may be started again or exchanged for a
        // pick.
        if (story.GrantDay == Day && IsDone(story)) return new { ok = false, error = "no_grant_for_today" };
        var wanted = Going(request.pick, language).FirstOrDefault();
        if (story.GrantDay != Day || wanted is not null)
        {
            // A pick goes before the book being read, and that before a new one. If none is found,
            // the story is left unchanged.
            if ((wanted ?? Going(request.next, language).FirstOrDefault() ?? NewBook(request.completed.Split(','), calendar.Now, language)) is not { } chosen) return new { ok = false, error = "feature_disabled" };
            (story.GrantDay, story.Book, story.Chapter) = (Day, chosen.book_id, chosen.chapter_num);
            // A new id for each new choice, so that cancelling an earlier one can't take this one
            // back.
            story.GrantId++;
        }

        // Complete compares this uuid to learn whether a report belongs to the day in GrantDay.
        story.Uuid = request.client_uuid;
        return new { ok = true, grant_id = story.GrantId, book = Chapter(story.Book, story.Chapter, language), picked = wanted is not null };
    }

    /// <summary>The same chapter may be reported again and again: it counts once.</summary>
    private object Complete(FreeStory story, CompleteRequest request)
    {
        // Asked before the day is checked, so a repeated report gets ok and not an error.
        if (story.Done.Contains(request.client_uuid)) return new { ok = true, streak = StreakOf(story), already_completed = true };

        // A report may come days late. It counts for the day on which the chapter was given, if that day is still open.
        var day = story.Uuid == request.client_uuid && story.GrantDay.Length > 0 ? story.GrantDay : Day;
        // A day counts once, and none before the last counted one is taken: with LastDay
        // 2026-05-31 a report for 2026-05-30 is refused. An empty LastDay sorts before every day.
        if (string.CompareOrdinal(day, story.LastDay) <= 0) return new { ok = false, error = "no_grant_for_today" };
        // Missed days are settled before Current goes up, so after a lost streak this chapter
        // makes it 1.
        Settle(story);
        // Remembered only now, so a refused report isn't taken for a counted one when it comes
        // again.
        story.Done.Add(request.client_uuid);
        (story.GrantDay, story.LastDay) = (day, day);
        story.Longest = Math.Max(story.Longest, ++story.Current);
        // Total runs on through broken streaks, so the 5th, 10th and 15th chapter each bring a
        // freeze, up to the limit.
        if (++story.Total % ChaptersForFreeze == 0) story.Freezes = Math.Min(MostFreezes, story.Freezes + 1);

        // Current rises by one at a time, so an exact match skips no tier. Without a match the
        // default tuple has Day 0, which the next line tests.
        var tier = Tiers.FirstOrDefault(tier => tier.Day == story.Current);
        // Add is false for a tier already had in this streak, and then nothing more is owed.
        if (tier.Day == 0 || !story.Claimed.Add(tier.Day)) return new { ok = true, streak = StreakOf(story) };
        story.Owed.Add(new OwedReward { Tier = tier.Day, Hearts = tier.Hearts, Uuid = request.client_uuid });
        return new { ok = true, streak = StreakOf(story), reward_auto_granted = new { tier = tier.Day, hearts_granted = tier.Hearts } };
    }

    /// <summary>Days without a chapter take freezes, or end the streak.</summary>
    private (string Name, object Data)? Settle(FreeStory story)
    {
        // Without a streak there is nothing to lose, and LastDay may still be empty, which
        // DaysSince can't parse.
        if (story.Current == 0) return null;
        // Today is still open and isn't missed. From 2026-05-28 to 2026-05-31 are 3 days, less 1
        // makes 2 missed: the 29th and the 30th.
        var missed = DaysSince(story.LastDay) - 1;
        if (missed <= 0) return null;

        // The old length is kept for the news, as Current may become 0 below. The freezes must
        // cover the whole gap; too few are left unspent.
        var (before, isSaved) = (story.Current, missed <= story.Freezes);
        if (isSaved)
        {
            story.Freezes -= missed;
            // The streak now reaches to yesterday, so the next call finds no gap and doesn't
            // charge for it again.
            story.LastDay = calendar.Now.AddDays(-1).ToString(DayFormat, CultureInfo.InvariantCulture);
        }
        else
        {
            story.Current = 0;
            // A new number tells this streak from the last, and clearing Claimed lets its tiers be
            // earned anew. Freezes, Longest and Total stay.
            story.Run++;
            story.Claimed.Clear();
        }

        // Freezes has already been lowered here, so it is what remains after the gap.
        return (isSaved ? "streak_frozen" : "streak_broken", new { previous_streak = before, freezes_after = story.Freezes, days_missed = missed, freezes_consumed = isSaved ? missed : 0 });
    }

    /// <summary>The player has lately let a day's story go by, and finds the next ones without being asked.</summary>
    private bool WasPassedOver(FreeStory story) =>
        story.OfferedDay.Length > 0 && story.OfferedDay != Day && string.CompareOrdinal(story.GrantDay, story.OfferedDay) < 0 && DaysSince(story.OfferedDay) < DaysOfPeace;

    /// <summary>
    /// Whole days by the calendar, whatever the hour. ParseExact throws on an empty text, so
    /// callers first make sure that a day is stored.
    /// </summary>
    private int DaysSince(string day) => DateOnly.FromDateTime(calendar.Now.Date).DayNumber - DateOnly.ParseExact(day, DayFormat, CultureInfo.InvariantCulture).DayNumber;

    /// <summary>Today's chapter has been read.</summary>
    private bool IsDone(FreeStory story) => story.LastDay == Day;

    /// <summary>
    /// Gives the stored numbers as they are; days missed since then show once Settle has run.
    /// </summary>
    private static object StreakOf(FreeStory story) => new
    {
        current = story.Current,
        longest = story.Longest,
        streak_run_id = story.Run,
        freezes_available = story.Freezes,
        total_completions = story.Total,
    };

    /// <summary>Chapters written as "harbor:2,orbit:3" that there are.</summary>
    private IEnumerable<FreeChapter> Going(string? list, string language) =>
        from entry in (list ?? "").Split(',')
        let parts = entry.Split(':')
        where parts.Length == 2 && int.TryParse(parts[1], CultureInfo.InvariantCulture, out _)
        let chapter = Chapter(parts[0], int.Parse(parts[1], CultureInfo.InvariantCulture), language)
        where chapter is not null
        select chapter;

    /// <summary>Another one each day, of those that the player hasn't begun.</summary>
    private FreeChapter? NewBook(IReadOnlyCollection<string> known, DateTimeOffset day, string language)
    {
        // Except also drops repeated ids, so each book has one place in the turn.
        var books = library.FindBooks().Select(book => book.Facts.Id).Except(known).ToArray();
        // The day's number picks the place: with 3 books left the remainders run 0, 1, 2 and start
        // over. The same day gives the same book as long as the list stays the same.
        return books.Length == 0 ? null : Chapter(books[DateOnly.FromDateTime(day.Date).DayNumber % books.Length], 1, language);
    }

    /// <summary>
    /// Null when the library has no such book or the number is outside its chapters: of 10
    /// chapters, 0 and 11 give null.
    /// </summary>
    private FreeChapter? Chapter(string id, int number, string language) =>
        library.FindBooks().FirstOrDefault(book => book.Facts.Id == id) is { Facts: var facts } found && number >= 1 && number <= found.ChapterCount
            ? new FreeChapter(id, number, facts.Title.Texts[facts.LanguageFor(language)])
            : null;

    private sealed record FreeChapter(string book_id, int chapter_num, string display_title, bool bundle_verified = true);

    private sealed record StartRequest(string client_uuid, string completed = "", string? next = null, string? pick = null);

    private sealed record CompleteRequest(string client_uuid);

    private sealed record AckRequest(int tier);

    private sealed record CancelRequest(long grant_id);
}

/// <summary>A player's free chapters. Days are written as "2026-05-31".</summary>
internal sealed class FreeStory
{
    /// <summary>
    /// Goes up with each answer of Today, which sends it as sequence_id.
    /// </summary>
    public long Answers { get; set; }

    /// <summary>When the player was here first.</summary>
    public string FirstDay { get; set; } = "";

    /// <summary>When a window was last to offer the day's chapter.</summary>
    public string OfferedDay { get; set; } = "";

    /// <summary>When the last chapter was given; empty after it was given back.</summary>
    public string GrantDay { get; set; } = "";

    public long GrantId { get; set; }
    /// <summary>
    /// From the latest start; a report with another uuid counts for the current day.
    /// </summary>
    public string Uuid { get; set; } = "";
    public string Book { get; set; } = "";
    public int Chapter { get; set; }

    /// <summary>The last day that counted.</summary>
    public string LastDay { get; set; } = "";

    public int Current { get; set; }
    public int Longest { get; set; }
    /// <summary>
    /// Never set back; it decides when a freeze is earned.
    /// </summary>
    public int Total { get; set; }
    public int Freezes { get; set; }

    /// <summary>Goes up when a streak ends.</summary>
    public int Run { get; set; } = 1;

    /// <summary>
    /// The tiers reached in the running streak, emptied when it ends.
    /// </summary>
    public HashSet<int> Claimed { get; init; } = [];
    public List<OwedReward> Owed { get; init; } = [];
    /// <summary>
    /// The uuids of counted reports, kept across streaks so that a late repeat is recognized.
    /// </summary>
    public HashSet<string> Done { get; init; } = [];
}

/// <summary>A reward until the game says that it has arrived.</summary>
internal sealed class OwedReward
{
    /// <summary>
    /// The day of the streak that earned it, such as 7, by which ack_reward finds it.
    /// </summary>
    public int Tier { get; set; }
    public int Hearts { get; set; }
    public string Uuid { get; set; } = "";
}
