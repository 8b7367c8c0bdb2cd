namespace Velmora.Game.Engagement.Daily;

/// <summary>What is free today, and how the player's streak stands.</summary>
public sealed class FreeStoryTodayResponse
{
    public bool ok;
    public string? error;

    /// <summary>Answers are numbered: an older one that comes late counts for nothing.</summary>
    public long sequence_id;

    /// <summary>The day by the servers' calendar.</summary>
    public string? rotation_date;

    public bool feature_enabled;
    public string? canary_bucket;
    public FreeStoryBook? book;

    /// <summary>Chapters that the player may take instead.</summary>
    public List<FreeStoryBook?>? alternatives;

    public FreeStoryTodayState? today_state;
    public FreeStoryStreakState? streak;
    public List<FreeStoryRewardTier?>? reward_tiers;
    public FreeStoryTomorrowTeaser? tomorrow_teaser;

    /// <summary>Rewards that were earned and not yet acknowledged.</summary>
    public List<FreeStoryPendingReward?>? pending_unredeemed_rewards;

    public FreeStoryPopupPolicy? popup_policy;
    public string? rotation_source;
    public int user_day;

    /// <summary>What has happened to the streak since the last visit: "streak_frozen", "streak_broken" or nothing.</summary>
    public string? lazy_event;

    public FreeStoryLazyEventData? lazy_event_data;
    public bool home_widget_enabled;

    /// <summary>The chapter that the player took instead, as in "harbor:2".</summary>
    public string? client_pick;

    /// <summary>Where the player was when this was asked for.</summary>
    internal string? AskedAt { get; set; }

    internal FreeStoryTodayState State => today_state ??= new FreeStoryTodayState();

    public bool IsCompleted => today_state is { completed: true };

    /// <summary>Another chapter is free by now.</summary>
    public bool IsOver => tomorrow_teaser is { reveals_at_unix: > 0 } tomorrow && ServerClock.UnixNow >= tomorrow.reveals_at_unix;

    public int Streak => streak?.current ?? 0;

    /// <summary>The next day that brings a reward.</summary>
    public FreeStoryRewardTier? NextTier => reward_tiers?.Find(tier => tier is { claimed: false } && tier.tier > Streak);

    /// <summary>The free chapter belongs to a book that the player has begun.</summary>
    public bool IsContinued => rotation_source is "continue" or "granted_today" && book is { chapter_num: > 1 };
}

public sealed class FreeStoryBook
{
    public string book_id = "";
    public string? book_id_canonical;

    /// <summary>Counted from 1.</summary>
    public int chapter_num;

    public string? display_title;

    /// <summary>This version of the game can show the chapter.</summary>
    public bool bundle_verified;
}

public sealed class FreeStoryTodayState
{
    public bool granted;
    public bool completed;
}

public sealed class FreeStoryStreakState
{
    public int current;
    public int longest;

    /// <summary>A new number after each interruption.</summary>
    public int streak_run_id;

    /// <summary>Each of them makes up for one missed day.</summary>
    public int freezes_available;

    public int total_completions;
}

public sealed class FreeStoryRewardTier
{
    /// <summary>The day of the streak.</summary>
    public int tier;

    public int hearts;
    public bool claimed;
}

public sealed class FreeStoryTomorrowTeaser
{
    public string? book_id;
    public string? display_title;

    /// <summary>Seconds since 1970.</summary>
    public long reveals_at_unix;
}

public sealed class FreeStoryPendingReward
{
    public int tier;
    public int hearts;

    /// <summary>The chapter that earned it.</summary>
    public string? client_uuid;
}

public sealed class FreeStoryPopupPolicy
{
    public bool show_popup_today;
    public string? reason;
}

public sealed class FreeStoryLazyEventData
{
    public int previous_streak;
    public int freezes_after;
    public int days_missed;
    public int freezes_consumed;
}
