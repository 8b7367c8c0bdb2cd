using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Daily;

/// <summary>A slim strip over the catalog that says in one line what is free today and how the streak stands.</summary>
public sealed class FreeStoryHomeWidget() : HomeWidget(nameof(FreeStoryHomeWidget))
{
    public static FreeStoryHomeWidget Widget { get; } = new()
    {
        IsOffered = () => !FreeStoryDailyHandler.IsOptedOut()
            && FreeStoryDailyHandler.CachedToday is { feature_enabled: true, home_widget_enabled: true, book.bundle_verified: true },
    };

    /// <summary>The covers behind the strip fade away, so that no title shows through beside it.</summary>
    private const float FadeHeight = 150;

    private Label? _line;

    /// <summary>What the strip says.</summary>
    public static string BuildLine(FreeStoryTodayResponse today)
    {
        var (streak, next) = (today.Streak, today.NextTier);
        var (key, values) = (today.IsCompleted, next is not null, streak > 0) switch
        {
            (true, _, false) => ("FSD_W_Done", Array.Empty<int>()),
            (true, _, true) => ("FSD_W_DoneStreak", [streak]),
            (_, true, false) => ("FSD_W_FreeNext", [next!.tier, next.hearts]),
            (_, true, true) => ("FSD_W_StreakNext", [streak, next!.tier, next.hearts]),
            (_, false, false) => ("FSD_W_FreeToday", []),
            (_, false, true) => ("FSD_W_StreakToday", [streak]),
        };
        return FreeStoryTexts.Fill(key, values);
    }

    protected override SceneObject Build()
    {
        var (button, ground) = (new Button(), Looks.Chip());
        ground.TakesInput = true;
        button.Clicked.Add(Tap);
        _line = new() { Style = Styles.Body with { Size = 30, Bold = true }, MinSize = 22, Wraps = false, Ellipsis = true };
        return new SceneObject(Name, Place.Bottom(FadeHeight))
        {
            new Picture { Sprite = Getter.GetSpriteByPath("UI/shade_up") },
            new SceneObject("Strip", Place.At(0.5f, 0, 780, 84, x: -96, y: 12))
            {
                ground,
                button,
                new SceneObject("Heart", Place.At(0, 0.5f, 44, 44, 26)) { Looks.Icon("heart_icon") },
                new SceneObject("Txt", Place.Stretch(84, 0, 28, 0)) { _line },
            },
        };
    }

    protected override void Refresh() => _line!.Text = BuildLine(FreeStoryDailyHandler.CachedToday!);

    private static void Tap()
    {
        if (FreeStoryDailyHandler.CachedToday is not { } today) return;
        ZIRerarerir.TrackEvent("free_daily_widget_tap", "free_daily", ("current_streak", today.Streak));
        // The game may have been open since yesterday, or an answer is on its way.
        if (FreeStoryDailyHandler.IsUpToDate) FreeStoryDailyHandler.ShowPopup(today);
        else FreeStoryDailyHandler.AskAnew();
    }
}
