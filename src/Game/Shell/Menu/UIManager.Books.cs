using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>The one way into a book. The save stays as it was until all content is there.</summary>
public sealed partial class UIManager
{
    private const double LongestWaitForCloud = 14;

    private BookLoadingScreenController? _opening;

    /// <summary>A book is on its way, or its failure is still being told.</summary>
    public bool IsOpeningBook => _opening.IsAlive();

    /// <summary>Raised when a book has opened.</summary>
    public Signal OnEndSuccessfulLoadEvent { get; } = new();

    /// <summary>Opens a book for reading, whatever that costs elsewhere. While one is opening, another request is refused.</summary>
    /// <param name="onResult">Told once whether the book is open.</param>
    public void OpenBook(string book, BookOpening opening, Action<bool>? onResult = null)
    {
        if (IsOpeningBook)
        {
            Log.Info($"[UIManager] {book} stays closed: another book is being opened.");
            onResult?.Invoke(false);
            return;
        }

        ServerFileDownloader.CheckBonusPictures();
        SoundC.Play(GameSoundE.M_LaunchStoryClick);
        if (opening.Way == OpeningWay.NothingNew)
        {
            onResult?.Invoke(false);
            CreateInfoPopUp(new InfoConfig(Localiz.G("AllChaptersReadText"), Localiz.G("AllChaptersReadTitle")));
            return;
        }

        FtueFunnel.Step("first_story_start", book);
        _opening = BookLoadingScreenController.CreateBookLoadingScreen(book, popUpParent, true);
        if (_opening is null) return;
        _opening.OnLoadResult = onResult;
        StartRoutine(Load(_opening, opening));
    }

    /// <summary>Goes on with the book that was opened last. A new chapter is paid for when it has opened.</summary>
    public void ContinueReading()
    {
        if (BookInfo.GetLastOpenedBook() is not { } book) return;
        PaidOpening.Open(book, BookOpening.Next(book), PurchaseSourceEnum.Home);
    }

    private IEnumerator Load(BookLoadingScreenController screen, BookOpening plan)
    {
        var (book, isOnline) = (screen.bookName, false);
        yield return InternetConnectionChecker.CheckInternetConnection(reached => isOnline = reached);
        if (!isOnline)
        {
            OnFailedLoad(screen, plan.Chapter, "book_load_failed", BookTrouble.Offline);
            yield break;
        }

        var record = BookInfo.GetBookLoadData(book);
        var saved = plan.Way == OpeningWay.GoOn ? record.GetSnapshot(ESnapshotType.LastDialogPhrase)?.EntryObjectID : null;
        var begunIn = string.IsNullOrEmpty(saved) ? "" : record.GetChapterVersion(plan.Chapter);
        var continues = BookLoadingPolicy.ShouldContinue(record, plan.Chapter, restart: plan.Way != OpeningWay.GoOn);
        var load = new BookLoad(Books.BM, BookSlots.BaseId(book), plan.Chapter, continues ? saved : null);
        screen.Follow(load);
        SaveText.WarmUp();
        // Whoever runs the frames gives workers their time, but a pause between two attempts is none of their work.
        while (!load.Content.IsCompleted && !screen.WasLeft) yield return load.Reading;
        if (screen.WasLeft)
        {
            // What is on its way still comes, for the next time.
            load.Content.LogFailure($"[UIManager] {book}");
            TellOfFailure(screen, plan.Chapter, "book_load_left");
            CloseFailed(screen);
            yield break;
        }

        FtueFunnel.Step(load.Content.IsCompletedSuccessfully ? "first_bundle_ready" : "first_bundle_failed", book);
        while (!screen.WasShown) yield return null;
        yield return CloudHasSpoken();

        if (load.Content.Exception?.InnerException is { } problem)
        {
            Log.Warning($"[UIManager] {book} can't be loaded: {problem.Message}");
            var trouble = (problem as BookUnavailableException)?.Trouble ?? BookTrouble.Damaged;
            OnFailedLoad(screen, plan.Chapter, load.HasBook ? "chapter_load_failed" : "book_load_failed", trouble);
        }
        else if (Enter(book, plan, load.Content.Result))
        {
            OnEndSuccessfulLoad(screen);
            var hasLostPlace = GameController.instance!.BookC.HasLostPlace;
            if (hasLostPlace || (begunIn.Length > 0 && begunIn != load.Content.Result.Versions.GetChapterVersion(plan.Chapter)))
                CreateInfoPopUp(new InfoConfig(Localiz.G(hasLostPlace ? "StoryBegunAgainText" : "StoryRevisedText"), Localiz.G("StoryRevisedTitle")));
        }
        else OnFailedLoad(screen, plan.Chapter, "open_book_failed", BookTrouble.Damaged);
    }

    private static BundlesController Books => GameController.instance!.BundlesC;

    /// <summary>The cloud's copy of the save may replace what the reader is about to continue.</summary>
    private static IEnumerator CloudHasSpoken()
    {
        if (World.FindComponent<CloudSaveController>() is not { } cloud) yield break;
        while (cloud.loadingStatus == CloudLoadStatus.none && cloud.SecondsSinceStart <= LongestWaitForCloud) yield return null;
    }

    /// <summary>Lets the story begin. If it can't, the book's record is again as it was.</summary>
    private static bool Enter(string book, BookOpening plan, BookContent content)
    {
        var reader = GameController.instance!.BookC;
        var before = BookInfo.GetBookLoadData(book).Copy();
        try
        {
            plan.ApplyTo(book);
            BookInfo.GetBookLoadData(book).TakeVersions(content.Versions);
            Books.Content = content;
            reader.PendingRereadChapter = plan.Way == OpeningWay.Reread ? plan.Chapter : 0;
            reader.OpenBook(book);
            FtueFunnel.Step("first_chapter_open", book);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[UIManager] {book}");
            FtueFunnel.Step("first_chapter_open_failed", book);
            reader.PendingRereadChapter = 0;
            if (plan.NewSlot > 0) BookSlots.LeaveBranch(book, plan.NewSlot, before.ID);
            BookInfo.RestoreBookData(before);
            return false;
        }
    }

    private void OnEndSuccessfulLoad(BookLoadingScreenController screen)
    {
        (SLS.Data.Stats.OpenedBooks ??= []).Add(screen.bookName);
        SLS.Save();
        LeavePreviewsOfOthers(screen.bookName);
        ToSwitchMenuOnState(MenuStates.OnReadingStories, screen);
        screen.CompleteLoad(true);
        OnEndSuccessfulLoadEvent.Raise();
        ReadingNews.Tell(new BookBegun(screen.bookName, GameController.instance!.BookC.GetCurrentChapterN()));
    }

    /// <summary>Whoever leaves a book must not find themselves at another one.</summary>
    private static void LeavePreviewsOfOthers(string book)
    {
        var previews = PagesList.Select(page => page.Get<PreviewBookHandler>()).OfType<PreviewBookHandler>().ToArray();
        if (previews is not [.., var foremost] || BookSlots.BaseId(foremost.bookName) == BookSlots.BaseId(book)) return;
        foreach (var preview in previews) preview.Hide();
    }

    private void OnFailedLoad(BookLoadingScreenController screen, int chapter, string stage, BookTrouble trouble)
    {
        TellOfFailure(screen, chapter, stage);
        var isWithdrawn = trouble == BookTrouble.Gone && chapter > BookInfo.GetAvailableChapters(screen.bookName);
        CreateInfoPopUp(new InfoConfig(Localiz.G(isWithdrawn ? "OpenBookWithdrawnText" : TextOf(trouble)), Localiz.G(trouble == BookTrouble.Offline ? "NoConnectionTitle" : "OpenBookFailedTitle"), () => CloseFailed(screen)));
    }

    private static void TellOfFailure(BookLoadingScreenController screen, int chapter, string stage)
    {
        ReadingNews.Tell(new OpeningFailed(screen.bookName, chapter, stage));
        screen.CompleteLoad(false);
    }

    private void CloseFailed(BookLoadingScreenController screen)
    {
        // The chapter before is no longer there either when it was the story that failed.
        if (currentMenuState == MenuStates.OnReadingStories && !GameController.instance!.BookC.IsOpeningRightNow) ToSwitchMenuOnState(MenuStates.Home, null);
        screen.Hide();
    }

    private static string TextOf(BookTrouble trouble) => trouble switch
    {
        BookTrouble.Offline => "NoConnectionText",
        BookTrouble.Server => "OpenBookServerText",
        BookTrouble.Gone => "OpenBookGoneText",
        BookTrouble.NoRoom => "OpenBookNoRoomText",
        _ => "OpenBookFailedText",
    };
}
