/*
 * Builds the window from the server's answer for today and keeps it in static state, so that one
 * stands at a time. Show closes the old window, fills a new card with the offer or with the
 * finished day, and opens it. A book whose cover isn't there yet is remembered, and
 * RefreshCoverFor draws it later. On reading, the chosen chapter is written into the answer, which
 * then goes to FreeStoryDailyHandler.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Daily;

/// <summary>The window that offers today's free chapter, or says what comes tomorrow once it has been read.</summary>
public static class FreeStoryDailyPopupBuilder
{
    private static SceneObject? _window;
    /// <summary>
    /// A single slot: a later missing cover takes the place of an earlier one. It outlives Close,
    /// so the frame in it may be gone.
    /// </summary>
    private static (FramedCover Frame, string Book)? _waitingCover;

    public static bool IsOpen => _window.IsAlive();

    /// <summary>Takes the place of a window that is still open.</summary>
    public static void Show(FreeStoryTodayResponse today)
    {
        // Must come before _window is set anew, or the old window would lose the reference by
        // which Close finds it.
        Close();
        var card = new SceneObject("Card", Place.Center(Spacing.Sheet, 400))
        {
            new Column { Padding = new Padding(56, 56, 52, 56), Spacing = 20, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
            Looks.Ground(),
            CloseButton.Build(Close),
        };
        _window = new SceneObject("FreeStoryDailyPopupCanvas", Place.Stretch()) { Looks.Shade(), card };
        if (today.IsCompleted) FillDone(card, today);
        else FillOffer(card, today);
        Overlays.Open(_window);
    }

    /// <summary>Shows a book's cover if the window waits for it.</summary>
    public static void RefreshCoverFor(string bookId)
    {
        // Another book's cover leaves the wait as it is.
        if (_waitingCover is not { } waiting || !string.Equals(waiting.Book, bookId, StringComparison.OrdinalIgnoreCase)) return;
        // Emptied before SetCover, which fills the slot again if the cover still can't be found.
        _waitingCover = null;
        if (waiting.Frame.IsAlive()) SetCover(waiting.Frame, bookId);
    }

    /// <summary>
    /// Also runs with no window open, as on the first Show, so Overlays.Close must accept null.
    /// </summary>
    private static void Close()
    {
        Overlays.Close(_window);
        _window = null;
    }

    /// <summary>
    /// Needs today.book. The local functions share the choice, the labels and the button, so
    /// switching rewrites them in place instead of building the window anew.
    /// </summary>
    private static void FillOffer(SceneObject card, FreeStoryTodayResponse today)
    {
        var isContinued = today.IsContinued;
        // The offered chapter is first and isn't filtered. Alternatives join only when a begun
        // book is continued, without null entries, first chapters and hidden books: of "a:1" and
        // "b:4", only "b:4" is added.
        FreeStoryBook[] options = [today.book!, .. (isContinued ? today.alternatives ?? [] : []).OfType<FreeStoryBook>().Where(book => book.chapter_num > 1 && !CatalogLanguageOrder.IsHidden(book.book_id))];
        var chosen = 0;
        var (cover, title, chapter) = (new FramedCover(580), Text(Styles.Title with { Size = 44 }), Text(Styles.Body with { Size = 30, Color = Palette.Sand }));
        var read = ButtonTemplate.Build();

        Add(card, FreeStoryTexts.Streak(today), Styles.Title with { Size = 42, Color = Palette.Amber });
        if (today.streak is { freezes_available: > 0 } streak) Add(card, FreeStoryTexts.Fill("FSD_FreezeInfo", streak.freezes_available), Styles.Small with { Color = Palette.Mint });
        Add(card, Localiz.G(isContinued ? "FSD_ContinueTitle" : "FSD_TodayFree"), Styles.Heading);
        card.Add(cover.Build());
        card.Add(new SceneObject("Title") { title });
        card.Add(new SceneObject("Chapter") { chapter });
        AddRoad(card, today);
        Add(card, Localiz.G("FSD_FinishToCount"), Styles.Small with { Size = 30, Color = Palette.Cream });
        Add(card, Localiz.G("FSD_ComeDaily"), Styles.Small);
        card.Add(read);
        if (options.Length > 1) card.Add(Quiet("OtherStoryButton", "FSD_OtherStory", Switch));
        card.Add(Quiet("OptOutButton", "FSD_OptOut", () => AskToOptOut(today)));
        // Gives the labels, the cover and the button their first content; until here they are
        // empty.
        Choose(0);

        void Choose(int index)
        {
            chosen = index;
            title.Text = FreeStoryTexts.Title(options[index]);
            chapter.Text = FreeStoryTexts.Chapter(options[index], isContinued);
            var caption = isContinued ? FreeStoryTexts.Fill("FSD_ContinueRead", Math.Max(1, options[index].chapter_num)) : Localiz.G("FSD_ReadNow");
            // Set with each choice, because the caption of a continued book names the chapter. A
            // chapter number below 1 is shown as 1.
            read.Need<ButtonTemplateHandler>().SetValues(new ButtonTemplateConfig(Read, caption));
            SetCover(cover, options[index].book_id);
        }

        void Switch()
        {
            // Goes round: with three options 0, 1, 2 and back to 0. The event comes after it and
            // so reports the new choice.
            Choose((chosen + 1) % options.Length);
            ZIRerarerir.TrackEvent(
                "free_daily_alt_switch", "free_daily", ("book_id", options[chosen].book_id), ("chapter_num", options[chosen].chapter_num), ("index", chosen), ("total", options.Length));
        }

        void Read()
        {
            Close();
            // The first option is already today.book, so nothing is to be changed for it.
            if (chosen > 0)
            {
                // FreeStoryDailyHandler.Read takes the chapter from here. If this is also the
                // cached answer, Begin compares the opened chapter with it and sends client_pick
                // along to the server.
                today.book = options[chosen];
                today.client_pick = string.Create(CultureInfo.InvariantCulture, $"{options[chosen].book_id}:{options[chosen].chapter_num}");
            }

            // If this answer is shown again, it offers just the chapter now chosen, with no button
            // to switch.
            today.alternatives = null;
            FreeStoryDailyHandler.Read(today);
        }
    }

    private static void FillDone(SceneObject card, FreeStoryTodayResponse today)
    {
        Add(card, Localiz.G("FSD_DoneToday"), Styles.Title with { Color = Palette.Mint });
        // With a streak of 0 the text says only that the day counted, without a number.
        Add(card, today.Streak > 0 ? FreeStoryTexts.Fill("FSD_StreakShort", today.Streak) : Localiz.G("FSD_DayCounted"), Styles.Heading);
        AddRoad(card, today);
        if (today.tomorrow_teaser is { book_id.Length: > 0 } tomorrow)
        {
            Add(card, Localiz.G("FSD_TomorrowFree"), Styles.Heading);
            var cover = new FramedCover(450);
            card.Add(cover.Build());
            SetCover(cover, tomorrow.book_id);
            Add(card, FreeStoryTexts.Title(tomorrow.display_title, tomorrow.book_id), Styles.Title with { Size = 40 });
            var countdown = Text(Styles.Body with { Color = Palette.Amber, Bold = true });
            card.Add(new SceneObject("Countdown") { countdown, new CountdownLabel { label = countdown, End = tomorrow.reveals_at_unix } });
        }

        card.Add(Quiet("OptOutButton", "FSD_OptOut", () => AskToOptOut(today)));
    }

    /// <summary>The days that bring hearts: behind the player, reached, ahead.</summary>
    private static void AddRoad(SceneObject card, FreeStoryTodayResponse today)
    {
        if (today.reward_tiers is not { Count: > 0 } tiers) return;
        var road = new SceneObject("TierRoadmap") { new Row { Spacing = 12, ExpandWidth = true } };
        foreach (var tier in tiers.OfType<FreeStoryRewardTier>())
        {
            // Claimed is asked first, so a claimed day stays mint even when the streak is now
            // shorter. With a streak of 4, an unclaimed day 4 is amber and an unclaimed day 7 is
            // plum.
            var color = tier.claimed ? Palette.Mint.WithAlpha(0.35f) : tier.tier > today.Streak ? Palette.PlumLight : Palette.Amber.WithAlpha(0.6f);
            road.Add(new SceneObject($"Tier{tier.tier}")
            {
                new LayoutElement { PreferredHeight = 116 },
                new Picture { Color = color, Corner = 22 },
                new Column { Padding = new Padding(8, 10), Spacing = 2, Alignment = Alignment.Center },
                new SceneObject("Day") { new Label { Text = FreeStoryTexts.Fill("FSD_DayN", tier.tier), Style = Styles.Small with { Size = 26, Color = Palette.Cream }, MinSize = 18, MaxLines = 1 } },
                new SceneObject("Hearts")
                {
                    new Row { Spacing = 6, Alignment = Alignment.Center },
                    new SceneObject("Heart") { new LayoutElement { PreferredWidth = 40, PreferredHeight = 40 }, Looks.Icon("heart_icon") },
                    new SceneObject("Amount") { new Label { Text = tier.hearts.ToString(CultureInfo.InvariantCulture), Style = Styles.Number } },
                },
            });
        }

        card.Add(road);
    }

    /// <summary>
    /// Cancelling changes nothing here; the offer closes and the handler is told only after the
    /// player confirms.
    /// </summary>
    private static void AskToOptOut(FreeStoryTodayResponse today) => UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("FSD_OptOutConfirmText"), Localiz.G("FSD_OptOutConfirmTitle"),
    [
        new ButtonTemplateConfig(() => { }, Localiz.G("FSD_Cancel")),
        new ButtonTemplateConfig(
            () =>
            {
                Close();
                FreeStoryDailyHandler.OptOut(today);
            },
            Localiz.G("FSD_OptOutYes")),
    ]));

    /// <summary>
    /// An empty id leaves the frame as it is. Otherwise the preview is preferred, then the loading
    /// cover.
    /// </summary>
    private static void SetCover(FramedCover frame, string? book)
    {
        if (string.IsNullOrEmpty(book)) return;
        var cover = BookInfo.GetPreviewCover(book) ?? BookInfo.GetLoadingCover(book);
        // Null is set too, so that the cover of the book shown before doesn't stay under a new
        // title.
        frame.Cover = cover;
        if (cover is not null) return;
        // Noted before the request, so that a cover arriving at once already finds its frame.
        _waitingCover = (frame, book);
        GameController.instance?.BundlesC.BM.RequestPreviewPriority(book);
    }

    /// <summary>
    /// Long texts may shrink to 60 percent of their size, for example from 44 to 26.4.
    /// </summary>
    private static Label Text(TextStyle style) => new() { Style = style, MinSize = style.Size * 0.6f };

    private static void Add(SceneObject card, string text, TextStyle style)
    {
        var label = Text(style);
        label.Text = text;
        card.Add(new SceneObject("Txt") { label });
    }

    private static SceneObject Quiet(string name, string key, Action tapped)
    {
        var button = new Button();
        button.Clicked.Add(tapped);
        return new SceneObject(name)
        {
            new LayoutElement { PreferredHeight = 60 },
            new Label { Text = Localiz.G(key), Style = Styles.Small with { Size = 30 }, MinSize = 20, Underline = true },
            button,
        };
    }
}
