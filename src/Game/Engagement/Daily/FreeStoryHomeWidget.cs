/*
 * Shows a tappable line on the home screen, made from the cached answer of FreeStoryDailyHandler.
 * IsOffered decides whether the strip may appear, Build makes it once with an empty label, and
 * Refresh writes the text. A tap opens the window, or asks the server again if the answer is out
 * of date.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Daily;

/// <summary>A strip below the catalog that says what is free today and how the streak stands.</summary>
public sealed class FreeStoryHomeWidget() : HomeWidget(nameof(FreeStoryHomeWidget))
{
    /// <summary>
    /// A missing answer or book fails the pattern, so the strip isn't offered then.
    /// </summary>
    public static FreeStoryHomeWidget Widget { get; } = new()
    {
        IsOffered = () => !FreeStoryDailyHandler.IsOptedOut()
            && FreeStoryDailyHandler.CachedToday is { feature_enabled: true, home_widget_enabled: true, book.bundle_verified: true },
    };

    private Label? _line;

    /// <summary>What the strip says.</summary>
    public static string BuildLine(FreeStoryTodayResponse today)
    {
        // A finished day ignores the next reward. Otherwise a streak of 2 with 5 hearts on day 3
        // gives the values 2, 3, 5, whose order must match the placeholders in the text.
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
        // Lets the ground catch taps for the button.
        ground.TakesInput = true;
        button.Clicked.Add(Tap);
        _line = new() { Style = Styles.Body with { Size = 28, Bold = true, Alignment = Alignment.Left }, MinSize = 20, MaxLines = 2 };
        return new SceneObject(Name)
        {
            new LayoutElement { PreferredHeight = 112, FlexibleWidth = 1 },
            ground,
            button,
            new SceneObject("Heart", Place.At(0, 0.5f, 52, 52, 26)) { Looks.Icon("heart_icon") },
            new SceneObject("Txt", Place.Stretch(96, 8, 24, 8)) { _line },
        };
    }

    /// <summary>
    /// Needs the label from Build and a cached answer, which IsOffered demands.
    /// </summary>
    protected override void Refresh() => _line!.Text = BuildLine(FreeStoryDailyHandler.CachedToday!);

    private static void Tap()
    {
        // The answer may be gone while the strip still stands.
        if (FreeStoryDailyHandler.CachedToday is not { } today) return;
        ZIRerarerir.TrackEvent("free_daily_widget_tap", "free_daily", ("current_streak", today.Streak));
        // The game may have been open since yesterday, or an answer is on its way.
        if (FreeStoryDailyHandler.IsUpToDate) FreeStoryDailyHandler.ShowPopup(today);
        else FreeStoryDailyHandler.AskAnew();
    }
}
