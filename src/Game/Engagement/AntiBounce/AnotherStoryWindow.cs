/*
 * Builds the window for a suggested story, with one wording for a reader who finished a book and
 * another for one who left it. Show opens the window, gives its two buttons their actions and
 * reports that it was shown. Take notes the book in the preferences, closes the window and opens
 * the story; Skip only closes and reports. The story is shown and opened by its ShownId, while the
 * reports name its book_id.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.AntiBounce;

/// <summary>Shows the story that is suggested, and opens it for whoever wants to try it.</summary>
internal static class AnotherStoryWindow
{
    public static void Show(Suggestion suggestion)
    {
        var story = suggestion.Story;
        // Begins the name of each report: after a finished book, "shown" is sent as
        // "next_story_shown", otherwise as "anti_bounce_shown".
        var reports = suggestion.IsFinished ? "next_story" : "anti_bounce";
        // Both covers may be missing; the window opens all the same, and the report says so in
        // cover_loaded.
        var cover = BookInfo.GetPreviewCover(story.ShownId) ?? BookInfo.GetLoadingCover(story.ShownId);
        var frame = new FramedCover(580) { Cover = cover };
        var (take, skip) = (ButtonTemplate.Build(), ButtonTemplate.Build());
        var window = new SceneObject("AntiBouncePopupCanvas", Place.Stretch())
        {
            Looks.Shade(),
            new SceneObject("Card", Place.Center(Spacing.Sheet, 400))
            {
                new Column { Padding = new Padding(56, 56, 56, Spacing.WindowEnd), Spacing = 24, Alignment = Alignment.Top },
                new SizeFitter { Height = true },
                Looks.Ground(),
                Text(Localiz.G(suggestion.IsFinished ? "NextStoryTitle" : "AntiBounceTitle"), Styles.Title),
                Text(Localiz.G(suggestion.IsFinished ? "NextStorySub" : "AntiBounceSub"), Styles.Body with { Color = Palette.Sand }),
                frame.Build(),
                Text(DisplayName(story.title_ru, story.ShownId), Styles.Title with { Size = 44 }),
                Text(BookInfo.GetLocalizedBookDescription(story.ShownId), Styles.Body with { Size = 32, Font = Styles.StoryFont }),
                Text(Localiz.G("AntiBounceStat").Replace("{0}", MathF.Round(story.complete_pct).ToString("0", CultureInfo.InvariantCulture)), Styles.Small),
                take,
                skip,
            },
        };
        Overlays.Open(window);
        take.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Take, Localiz.G("AntiBounceTry")));
        skip.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Skip, Localiz.G("AntiBounceSkip")));
        skip.Need<ButtonTemplateHandler>().StepBack();
        skip.Name = CloseButton.Name;
        Report("shown", ("exited_book", suggestion.LeftBook), ("complete_pct", story.complete_pct), ("cover_loaded", cover is not null));

        void Take()
        {
            // Should the game end before the book is open, it opens at the next start.
            Preferences.SetText(UIManager.PendingBookKey, story.ShownId);
            Overlays.Close(window);
            // The opening that Next works out is taken over with its price set to 0, so the
            // suggested story is opened at no cost.
            PaidOpening.Open(story.ShownId, BookOpening.Next(story.ShownId) with { Price = 0 }, PurchaseSourceEnum.Home, isOpen =>
            {
                // After a failed opening the key stays, which leaves the book pending for the next
                // start.
                if (isOpen) Preferences.Delete(UIManager.PendingBookKey);
                Report("clicked", ("action", "try"), ("open_direct_ok", isOpen));
            });
        }

        void Skip()
        {
            Overlays.Close(window);
            Report("clicked", ("action", "skip"));
        }

        void Report(string what, params (string, object?)[] values) => ZIRerarerir.TrackEvent($"{reports}_{what}", "ftue", [("recommended_book", story.book_id), .. values]);
    }

    /// <summary>
    /// The server's Russian title comes first for Russian, but for Ukrainian only when the index
    /// has no name. Without either, the id is turned into a name: "red_moon" becomes "Red Moon".
    /// </summary>
    internal static string DisplayName(string? russianTitle, string id)
    {
        var language = Localiz.CurrentLanguage;
        if (language == "Russian" && !string.IsNullOrEmpty(russianTitle)) return russianTitle;
        if (BookInfo.GetLocalizedBookName(id) is { Length: > 0 } name) return name;
        return language == "Ukrainian" && !string.IsNullOrEmpty(russianTitle) ? russianTitle : FormatBookName(id);
    }

    /// <summary>An id as a name, for a book that the index doesn't know.</summary>
    private static string FormatBookName(string id) =>
        string.Join(' ', id.Split('_').Select(word => word.Length > 0 ? char.ToUpperInvariant(word[0]) + word[1..] : word));

    /// <summary>
    /// A long text may shrink to 60 percent of its style's size, so a title of 44 goes down to
    /// 26.4.
    /// </summary>
    private static SceneObject Text(string text, TextStyle style) => new("Txt") { new Label { Text = text, Style = style, MinSize = style.Size * 0.6f } };
}
