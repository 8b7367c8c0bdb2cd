using Velmora.Backend.Server;
using Velmora.Game.Story.Choices;

namespace Velmora.Features.Tests.Diary;

/// <summary>The free story of each day. Whatever the strip and its window say, the next tap has to keep.</summary>
internal sealed partial class Player
{
    private string? _promised;

    public int Streak => FreeStoryDailyHandler.CachedToday!.Streak;

    /// <summary>Leaves the game open, with the menu or a story, until another moment.</summary>
    public void StaysUntil(int day, double hour)
    {
        if (day != _today)
        {
            NoteReports();
            EndsDay();
        }

        _today = day;
        Wait(Moment(day, hour) - Stage.UtcNow);
        // A new day is noticed within half a minute.
        Stage.Run(25);
        if (UIManager.Instance!.currentMenuState != MenuStates.OnReadingStories) LooksAround();
    }

    /// <summary>Begins a book or goes on with it, and leaves it after some lines.</summary>
    /// <param name="lines">How many more than usual.</param>
    public void LooksInto(string book, int lines = 0)
    {
        UIManager.Instance!.LoadBook(book, toRestart: false, toRestartCurrentChapter: false, rereadChapter: 0);
        BeginsToRead();
        for (; lines > 0; lines--) _game.Tap();
        Wait(TimeSpan.FromMinutes(4));
        UIManager.Instance.ExitReadingState();
        LooksAround();
    }

    /// <summary>Begins a chapter anew that was finished long ago, and leaves it in the middle.</summary>
    public void LooksIntoAgain(string book, int chapter)
    {
        UIManager.Instance!.LoadBook(book, toRestart: false, toRestartCurrentChapter: false, chapter);
        BeginsToRead();
        UIManager.Instance.ExitReadingState();
        GoesHome();
    }

    /// <summary>Waits before the window that counts down to midnight, and reads what it then offers.</summary>
    public void WaitsForTheNextStory()
    {
        StaysUntil(_today, 23.99);
        OpensStrip();
        _today++;
        Wait(Moment(_today, 0) - Stage.UtcNow);
        Stage.Until(() => Stage.Texts.Contains("Free today") || Stage.Texts.Contains("Your story goes on"), 10, "The new day's story");
        Stage.Press(Key.Escape);
        ReadsTheFreeStory();
    }

    /// <summary>Goes on with the book of today until after midnight. Gives what that chapter and the next one cost.</summary>
    /// <param name="isLastPageOpen">The chapter ends before midnight, and its last page stays open.</param>
    public int[] ReadsOnPastMidnight(bool isLastPageOpen)
    {
        StaysUntil(_today, 23.9);
        var (book, tickets) = (SLS.Data.Stats.LastOpenedStoryID!, SLS.ResourcesR3.TicketsR3.Value);
        UIManager.Instance!.ContinueReading();
        BeginsToRead();
        var price = tickets - SLS.ResourcesR3.TicketsR3.Value;
        if (isLastPageOpen) EndsChapter();
        StaysUntil(_today + 1, 0.1);
        if (!isLastPageOpen) EndsChapter();
        var next = BookOpening.Next(book).Price;
        Stage.Tap("To the menu");
        LooksAround();
        return [price, next];

        void EndsChapter()
        {
            _game.Reader.EndCurrentChapter(isEndBook: false);
            LooksAround();
        }
    }

    /// <summary>Reads what the strip above the tabs has on offer today.</summary>
    public void ReadsTheFreeStory()
    {
        BeginsTheFreeStory();
        EndsTheFreeStory();
    }

    public void BeginsTheFreeStory()
    {
        var window = OpensStrip();
        var (book, chapter) = (FreeStoryDailyHandler.CachedToday!.book!, FreeStoryDailyHandler.CachedToday.book!.chapter_num);
        Assert.Contains(Stage.Texts, text => text.StartsWith($"Chapter {chapter} ", StringComparison.Ordinal));
        Assert.Contains(_promised ?? book.display_title, Stage.Texts);
        _promised = null;

        var tickets = SLS.ResourcesR3.TicketsR3.Value;
        Stage.Tap(window.AllBelow<ButtonTemplateHandler>().First().Owner);
        BeginsToRead();
        Assert.Equal($"{book.book_id} {chapter}", $"{_game.Reader.BookID} {_game.Reader.GetCurrentChapterN()}");
        Assert.Equal((0, tickets), (PriceOfAnswer(book.book_id, chapter), SLS.ResourcesR3.TicketsR3.Value));
    }

    /// <summary>Goes on with the free chapter of an earlier day, which is as free as it was, also when it doesn't open at once.</summary>
    public void GoesOnWithTheFreeStory()
    {
        Http.Network = NetworkState.NotReachable;
        UIManager.Instance!.ContinueReading();
        Stage.UntilText("No connection");
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Http.Network = NetworkState.ReachableViaLocalAreaNetwork;
        UIManager.Instance.ContinueReading();
        BeginsToRead();
        Assert.Equal(0, PriceOfAnswer(_game.Reader.BookID, _game.Reader.GetCurrentChapterN()));
    }

    /// <summary>The day counts, and tomorrow's story is announced.</summary>
    public void EndsTheFreeStory()
    {
        var (streak, book) = (Streak, _game.Reader.BookID);
        Ends();
        Assert.Equal(20, PriceOfAnswer(book, _game.Reader.GetActualChapterN(book)));
        Assert.Contains(Stage.Texts, text => text.StartsWith("Done for today", StringComparison.Ordinal));
        OpensStrip();
        Assert.Equal($"Day {_today}: {streak + 1}", $"Day {_today}: {Streak}");
        _promised = Stage.Texts.SkipWhile(text => text != "Free tomorrow").ElementAtOrDefault(1);
        Assert.NotNull(_promised);
        Stage.Press(Key.Escape);
        Stage.Run(1);
    }

    /// <summary>The servers hear of it at the next start.</summary>
    public void EndsTheFreeStoryOffline()
    {
        _game.Server.Faults["/free_story/"] = new Fault.Close();
        Ends();
    }

    private static int PriceOfAnswer(string book, int chapter) => ChoicePrices.Today(book, chapter).MultiplyPremiumChoice(20, isCard: false, isWardrobe: false);

    private SceneObject OpensStrip()
    {
        Stage.Tap(World.Find(nameof(FreeStoryHomeWidget))!);
        Stage.Until(() => World.Find("FreeStoryDailyPopupCanvas") is not null, what: "The free story's window");
        Stage.Run(1);
        return World.Find("FreeStoryDailyPopupCanvas")!;
    }
}
