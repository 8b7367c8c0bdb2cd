using System.Collections;
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.AntiBounce;

/// <summary>Suggests another story to a new player who leaves a book soon.</summary>
public static class AntiBouncePopup
{
    private const string PREF_LAST_SHOWN = "AntiBounce_LastShown";
    private const string PREF_SESSION = "VM_SessionNumber";
    private const string PREF_PENDING_EXIT_BOOK = "AntiBounce_PendingExitBook";
    private const string PREF_OPEN_ON_NEXT_MENU = "AntiBounce_OpenBookOnNextMenu";
    private const int COOLDOWN_HOURS = 24;
    private const int MAX_SESSION_FOR_NEW_USER = 3;
    private const int MAX_CHOICES_FOR_BOUNCE = 3;
    private const int Timeout = 10;

    private static bool _isShowing;

    /// <summary>Counts the starts of the game, by which it knows new players.</summary>
    public static void CountSession() => Preferences.SetInt(PREF_SESSION, Preferences.GetInt(PREF_SESSION) + 1);

    /// <summary>A chapter that was read to its end is no reason to doubt the book.</summary>
    public static void Consider(BookLeft left)
    {
        if (!left.IsChapterFinished) TryShow(left.Book, left.Answers);
    }

    public static void TryShow(string? exitedBookId, int choicesMadeThisChapter)
    {
        if (choicesMadeThisChapter > MAX_CHOICES_FOR_BOUNCE) return;
        Preferences.SetText(PREF_PENDING_EXIT_BOOK, exitedBookId ?? "");
        Preferences.FlushSoon().LogFailure("[AntiBounce]");
        if (ShouldShow()) CoroutineRunner.StartRoutine(FetchAndShow(exitedBookId));
    }

    /// <summary>A reader who left the game right after the book is asked on coming back.</summary>
    public static void ComeBack()
    {
        if (Preferences.GetText(PREF_PENDING_EXIT_BOOK) is not { Length: > 0 } book) return;
        Preferences.Delete(PREF_PENDING_EXIT_BOOK);
        if (ShouldShow()) CoroutineRunner.StartRoutine(FetchAndShow(book));
    }

    /// <summary>An id as a name, for a book that the index doesn't know.</summary>
    public static string FormatBookName(string id) =>
        string.Join(' ', id.Split('_').Select(word => word.Length > 0 ? char.ToUpperInvariant(word[0]) + word[1..] : word));

    public static string DisplayName(string? russianTitle, string id)
    {
        var language = Localiz.CurrentLanguage;
        if (language == "Russian" && !string.IsNullOrEmpty(russianTitle)) return russianTitle;
        if (BookInfo.GetLocalizedBookName(id) is { Length: > 0 } name) return name;
        return language == "Ukrainian" && !string.IsNullOrEmpty(russianTitle) ? russianTitle : FormatBookName(id);
    }

    private static bool ShouldShow()
    {
        if (_isShowing || Preferences.GetInt(PREF_SESSION, 1) > MAX_SESSION_FOR_NEW_USER) return false;
        _ = long.TryParse(Preferences.GetText(PREF_LAST_SHOWN), CultureInfo.InvariantCulture, out var last);
        return Math.Abs(Now - last) >= COOLDOWN_HOURS * 3600;
    }

    private static long Now => new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();

    private static IEnumerator FetchAndShow(string? exitedBookId)
    {
        _isShowing = true;
        RecData? found = null;
        try
        {
            using var call = new ServerRequest("[AntiBounce] fetch", $"{Settings.AnalyticsHost}/api/aipm/recommend_next", Timeout)
            {
                Query = [("device_id", ZIRerarerir.DeviceId), ("exited_book", exitedBookId ?? "")],
            }.Send();
            yield return call;
            found = call.Read<Recommendation>()?.recommendation;
        }
        finally
        {
            _isShowing = false;
        }

        if (found is not { book_id.Length: > 0 } || BookInfo.GetAvailableChapters(found.ShownId) == 0 || CatalogLanguageOrder.IsHidden(found.ShownId)) yield break;
        Greetings.Add(Greeting.AnotherStory, () => Show(found, exitedBookId));
    }

    private static void Show(RecData story, string? exitedBookId)
    {
        var cover = BookInfo.GetPreviewCover(story.ShownId) ?? BookInfo.GetLoadingCover(story.ShownId);
        var (take, skip) = (ButtonTemplate.Build(), ButtonTemplate.Build());
        var window = new SceneObject("AntiBouncePopupCanvas")
        {
            new Canvas { Order = Overlays.Question },
            Looks.Shade(),
            new SceneObject("Card", Place.Center(960, 400))
            {
                new Column { Padding = new Padding(56, 56, 56, 72), Spacing = 24, Alignment = Alignment.Top },
                new SizeFitter { Height = true },
                Looks.Ground(),
                Text(Localiz.G("AntiBounceTitle"), Styles.Title),
                Text(Localiz.G("AntiBounceSub"), Styles.Body with { Color = Palette.Sand }),
                new SceneObject("Cover")
                {
                    new LayoutElement { PreferredHeight = 760 },
                    new SceneObject("Frame", Place.Center(608, 760))
                    {
                        new ClipArea { Corner = 28 },
                        new SceneObject("CoverImage", Place.Stretch()) { new Picture { Sprite = cover, Color = cover is null ? Palette.PlumLight : Color.White, InBackground = true } },
                    },
                },
                Text(DisplayName(story.title_ru, story.ShownId), Styles.Title with { Size = 44 }),
                Text(Localiz.G("AntiBounceStat").Replace("{0}", MathF.Round(story.complete_pct).ToString("0", CultureInfo.InvariantCulture)), Styles.Small),
                take,
                skip,
            },
        };
        World.Add(window);
        take.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Take, Localiz.G("AntiBounceTry")));
        skip.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Skip, Localiz.G("AntiBounceSkip")));
        skip.Need<ButtonTemplateHandler>().StepBack();

        Preferences.SetText(PREF_LAST_SHOWN, Now.ToString(CultureInfo.InvariantCulture));
        Preferences.Delete(PREF_PENDING_EXIT_BOOK);
        Preferences.FlushSoon().LogFailure("[AntiBounce]");
        ZIRerarerir.TrackEvent(
            "anti_bounce_shown", "ftue", ("exited_book", exitedBookId ?? ""), ("recommended_book", story.book_id), ("complete_pct", story.complete_pct), ("cover_loaded", cover is not null));

        void Take()
        {
            // Should the game end before the book is open, it opens at the next start.
            Preferences.SetText(PREF_OPEN_ON_NEXT_MENU, story.ShownId);
            window.Destroy();
            UIManager.Instance!.LoadBook(story.ShownId, isOpen =>
            {
                if (isOpen) Preferences.Delete(PREF_OPEN_ON_NEXT_MENU);
                Preferences.FlushSoon().LogFailure("[AntiBounce]");
                ZIRerarerir.TrackEvent("anti_bounce_clicked", "ftue", ("recommended_book", story.book_id), ("action", "try"), ("open_direct_ok", isOpen));
            });
        }

        void Skip()
        {
            window.Destroy();
            ZIRerarerir.TrackEvent("anti_bounce_clicked", "ftue", ("recommended_book", story.book_id), ("action", "skip"));
        }
    }

    private static SceneObject Text(string text, TextStyle style) => new("Txt") { new Label { Text = text, Style = style, MinSize = style.Size * 0.6f } };
}
