using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>The one way into a book. The save stays as it was until all content is there.</summary>
public sealed partial class UIManager
{
    /// <summary>The loading screen's percentage when the book's own content is there; the rest is the chapter's.</summary>
    private const float BookLoaded = 60;

    private BookLoadingScreenController? _opening;
    private bool _mustReopen;

    /// <summary>A book is on its way, or its failure is still being told.</summary>
    public bool IsOpeningBook => _opening.IsAlive();

    /// <summary>Raised when a book has opened.</summary>
    public Signal OnEndSuccessfulLoadEvent { get; } = new();

    /// <summary>Opens a book for reading. While one is opening, another request is refused.</summary>
    /// <param name="rereadChapter">The chapter to read again, counted from 1; 0 for none.</param>
    /// <param name="onResult">Told once whether the book is open.</param>
    public void StartBookLoad(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter, Action<bool>? onResult)
    {
        if (IsOpeningBook)
        {
            Log.Info($"[UIManager] {bookNameToLoad} stays closed: another book is being opened.");
            onResult?.Invoke(false);
            return;
        }

        ServerFileDownloader.CheckBonusPictures();
        SoundC.Play(GameSoundE.M_LaunchStoryClick);
        var plan = PlanFor(bookNameToLoad, toRestart, toRestartCurrentChapter, rereadChapter);
        if (plan.Way == OpeningWay.NothingNew)
        {
            onResult?.Invoke(false);
            CreateInfoPopUp(new InfoConfig(Localiz.G("AllChaptersReadText"), Localiz.G("AllChaptersReadTitle")));
            return;
        }

        FtueFunnel.Step("first_story_start", bookNameToLoad);
        _opening = BookLoadingScreenController.CreateBookLoadingScreen(bookNameToLoad, popUpParent, true);
        if (_opening is null) return;
        _opening.OnLoadResult = onResult;
        StartRoutine(Open(_opening, plan, rereadChapter));
    }

    /// <inheritdoc cref="StartBookLoad"/>
    public void LoadBook(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter) =>
        StartBookLoad(bookNameToLoad, toRestart, toRestartCurrentChapter, rereadChapter, null);

    /// <inheritdoc cref="StartBookLoad"/>
    public void LoadBook(string bookNameToLoad, Action<bool>? onResult) => StartBookLoad(bookNameToLoad, false, false, 0, onResult);

    /// <summary>
    /// Opens a book whose record has just been mended, because the content was not what the record spoke of. When that
    /// happens while the book is opening, the opening begins again.
    /// </summary>
    public void LoadMendedBook(string book)
    {
        if (IsOpeningBook) _mustReopen = true;
        else LoadBook(book, false, false, 0);
    }

    /// <summary>Goes on with the book that was opened last. A new chapter is paid for when it has opened.</summary>
    public void ContinueReading()
    {
        if (BookInfo.GetLastOpenedBook() is not { } book) return;
        var plan = PlanFor(book);
        var price = plan.Way is OpeningWay.NewChapter or OpeningWay.StartOver ? StoryPrices.ChapterOf(book, plan.Chapter) : 0;
        if (SLS.ResourcesR3.TicketsR3.Value < price) StoreHandler.CreateStorePopUp(EShopSection.Tickets, PurchaseSourceEnum.Home, 0);
        else PaidOpening.Open(book, EShopSection.Tickets, price, "start_chapter");
    }

    private static BookOpening PlanFor(string book, bool restartBook = false, bool restartChapter = false, int reread = 0) =>
        BookOpening.Of(BookInfo.GetBookLoadData(book), BookInfo.GetAvailableChapters(book), restartBook, restartChapter, reread);

    private IEnumerator Open(BookLoadingScreenController screen, BookOpening plan, int reread)
    {
        string? failure = null;
        _mustReopen = false;
        yield return LoadContent(screen, plan, stage => failure = stage);
        while (!screen.WasShown) yield return null;

        if (failure is null && !_mustReopen && !Enter(screen.bookName, plan, reread)) failure = "open_book_failed";
        if (_mustReopen) yield return Open(screen, PlanFor(screen.bookName), reread: 0);
        else if (failure is null) OnEndSuccessfulLoad(screen);
        else OnFailedLoad(screen, plan.Chapter, failure);
    }

    private static IEnumerator LoadContent(BookLoadingScreenController screen, BookOpening plan, Action<string> failed)
    {
        var (book, isThere) = (screen.bookName, false);
        yield return InternetConnectionChecker.CheckInternetConnection(reached => isThere = reached);
        if (isThere) yield return Load("LoadBook", 0, BookLoaded, (done, progress, error) => Content.LoadBook(book, plan.Continues, done, progress, error));
        if (!isThere)
        {
            failed("book_load_failed");
            yield break;
        }

        yield return Load("LoadChapter", BookLoaded, 100, (done, progress, error) => Content.LoadChapter(plan.Chapter, plan.Continues, done, progress, error));
        FtueFunnel.Step(isThere ? "first_bundle_ready" : "first_bundle_failed", book);
        if (!isThere) failed("chapter_load_failed");

        IEnumerator Load(string stage, float from, float to, Action<Action<bool>, Action<float>, Action<string>> start)
        {
            var isOver = false;
            start(_ => isOver = true, ShowProgress, Fail);
            while (!isOver) yield return null;

            void ShowProgress(float share) => screen.SetLoadingValue(MathF.Ceiling(from + (to - from) * share));

            void Fail(string error)
            {
                Log.Warning($"[UIManager] {stage} failed: {error}");
                isThere = false;
                isOver = true;
            }
        }
    }

    private static BundlesController Content => GameController.instance!.BundlesC;

    /// <summary>Lets the story begin. If it can't, the book's record is again as it was.</summary>
    private static bool Enter(string book, BookOpening plan, int reread)
    {
        var reader = GameController.instance!.BookC;
        var before = BookInfo.GetBookLoadData(book).Copy();
        try
        {
            plan.ApplyTo(book);
            reader.PendingRereadChapter = reread;
            reader.OpenBook(book);
            FtueFunnel.Step("first_chapter_open", book);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[UIManager] {book}");
            FtueFunnel.Step("first_chapter_open_failed", book);
            reader.PendingRereadChapter = 0;
            if (!Instance!._mustReopen) BookInfo.RestoreBookData(before);
            return false;
        }
    }

    private void OnEndSuccessfulLoad(BookLoadingScreenController screen)
    {
        (SLS.Data.Stats.OpenedBooks ??= []).Add(screen.bookName);
        SLS.Save();
        ToSwitchMenuOnState(MenuStates.OnReadingStories, screen);
        screen.CompleteLoad(true);
        OnEndSuccessfulLoadEvent.Raise();
        ReadingNews.Tell(new BookBegun(screen.bookName, GameController.instance!.BookC.GetCurrentChapterN()));
    }

    private void OnFailedLoad(BookLoadingScreenController screen, int chapter, string stage)
    {
        ReadingNews.Tell(new OpeningFailed(screen.bookName, chapter, stage));
        screen.CompleteLoad(false);
        var (title, text) = stage == "open_book_failed" ? ("OpenBookFailedTitle", "OpenBookFailedText") : ("NoConnectionTitle", "NoConnectionText");
        CreateInfoPopUp(new InfoConfig(Localiz.G(text), Localiz.G(title), () =>
        {
            // The chapter before is no longer there either when it was the story that failed.
            if (currentMenuState == MenuStates.OnReadingStories && !GameController.instance!.BookC.IsOpeningRightNow) ToSwitchMenuOnState(MenuStates.Home, null);
            screen.Hide();
        }));
    }
}
