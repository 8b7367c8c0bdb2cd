namespace Velmora.Game.Story;

public sealed partial class BookController
{
    private const int ChaptersOfUnknownBook = 12;

    /// <summary>Chapter that the next opening reads again, counted from 1; 0 for none.</summary>
    public int PendingRereadChapter { get; set; }

    /// <summary>The hero has looks and a name, and the story has begun.</summary>
    public bool isIntroModeFinished { get; private set; }

    /// <summary>The book was left in the middle of a chapter that had been paid for.</summary>
    public bool WasClosedInTheChapterMiddleLastTime { get; private set; }

    /// <summary>The line at which the reader stopped is no longer in the book, so the chapter has begun again.</summary>
    public bool HasLostPlace { get; private set; }

    /// <summary>Opens a book, whose content has been loaded, at the place where the player left it.</summary>
    /// <exception cref="InvalidOperationException">The book has no such chapter. Nothing is open then.</exception>
    public void OpenBook(string id)
    {
        var reread = PendingRereadChapter;
        PendingRereadChapter = 0;
        ReportBookLeftBefore(id);
        LeaveStory();
        if (BookID != id) _choicesMadeThisChapter = 0;
        BookID = id;
        IsOpeningRightNow = true;
        _isBeginning = true;
        try
        {
            Prepare(id);
            // Afresh each time: a question of the last visit must not lie over another playthrough.
            UIC.BuildUI(id);
            UIC.SetCustomizationChoices(
                LoadData.PlayerHairChoice, LoadData.PlayerClothesChoice, LoadData.PlayerRaceChoice, LoadData.PlayerGenderChoice);
            if (LoadData.GetSnapshot(ESnapshotType.LastDialogPhrase) is { } place) GoOn(place, ChapterToOpen.Of(LoadData, Offered(id), reread));
            else BeginIntro();
        }
        catch
        {
            // The next try builds everything anew.
            ClearLastBook();
            StandStill();
            IsOpeningRightNow = false;
            UIC.Hide();
            throw;
        }
        finally
        {
            _isBeginning = false;
        }

        UpdateCurrenciesValues();
        LoadData.StartedAndFinishedChapters[0] = Math.Max(LoadData.StartedAndFinishedChapters[0], GetCurrentChapterN());
        LoadData.readingProgress = ReadingProgress.Pause;
        UIC.InitChapterSwitcher();
    }

    /// <summary>Begins the story, once the hero has looks and a name.</summary>
    public void FinishIntroMode()
    {
        isIntroModeFinished = true;
        LoadData.NeedToInitializeNewChapter = false;
        UIC.ShowResourcePanel(true);
        Step(() => BeginAt(EntryPoint(0)));
        if (AIReader.Working) AIReader.StartReading();
    }

    /// <param name="forced">The reader leaves, rather than being led on to another chapter.</param>
    public void CloseBook(bool forced)
    {
        if (forced)
        {
            if (LoadData.WasCurrentChapterPaid) WasClosedInTheChapterMiddleLastTime = true;
            TrackChapterExitNow("user_exit");
        }

        IsOpeningRightNow = false;
        StandStill();
        UIC.Hide();
        PauseSoundsAndMusic();
    }

    /// <summary>Lets the next opening build the book anew, even if it is the same.</summary>
    public void ClearLastBook() => BookID = "";

    private static int Offered(string book) => BookInfo.GetAvailableChapters(book) is var count and > 0 ? count : ChaptersOfUnknownBook;

    /// <summary>Forgets what belongs to the place in the story that the reader is leaving.</summary>
    private void LeaveStory()
    {
        StandStill();
        StopSoundsAndMusic();
        _visit = null;
        _agreedHearts = null;
        _isFirstScene = false;
        CurrentChapterHasBeenFinished = HasLostPlace = false;
        _silentSteps.Clear();
        AfterJumpToChapterStart = AfterJumpToCheckpoint = NextJumpIsReloadChapter = false;
        GameController.clickRewardButtonInChoise = false;
        CurrentChapterIndex = 0;
        _linesRead = 0;
        CurrentMusic = EMusicType.Silence;
        CurrentOverridedMainID = CurrentSubchapterID = CurrentLocationAID = "";
    }

    /// <summary>Nothing moves the story on any more: no tap, no clock, no scene that was about to begin.</summary>
    private void StandStill()
    {
        _awaitsTap = false;
        ForgetChoice();
        ResetWardrobeState();
        FlowPlayer.ClearCurrentObj();
    }

    private void ReportBookLeftBefore(string next)
    {
        var save = SLS.Data;
        if (WasClosedInTheChapterMiddleLastTime && save.Stats.LastOpenedStoryID != BookSlots.BaseId(next))
            AnalyticsC.SendLeftBookEvent(EPlayerLeftBookType.PlayerChangedStoryInTheMOC, save.Stats, next);
        WasClosedInTheChapterMiddleLastTime = false;

        if (!string.IsNullOrEmpty(save.IsTutorialActive) && save.IsTutorialActive != next) AnalyticsC.BreakTutorial();
        if (AnalyticsC.MCS_WaitForPlayerEnterChapter && BookID == next) AnalyticsC.SendMCSPlayerEnterChapter(next, GetCurrentChapterN());
        if (!save.IsActiveChapter || save.ChapterAnalytics is not { } left || left.UniqueID == BundlesC.Meta?.UniqueID) return;
        AnalyticsC.FinishChapterPassing(left.Copy(), completed: false);
        save.IsActiveChapter = false;
        save.ChapterAnalytics = null;
    }

    private void Prepare(string id)
    {
        SLS.Instance!.AddThisBookToRecent(id);
        LoadData = BookInfo.GetBookLoadData(id);
        PlayerName = LoadData.PlayerName ?? "";
        CurrencyVariables = BundlesC.GetBookCurrenciesVars();
        UpdateSoundStatesFromSettings();
        FlowPlayer.Init(SLS.Instance.GetSafeCurrencies());
    }

    private void BeginIntro()
    {
        isIntroModeFinished = false;
        // Nobody should choose looks for a story that can't begin.
        EntryPoint(0);
        _prices = ChoicePrices.Today(BookID, GetCurrentChapterN());
        UIC.ShowResourcePanel(false);
        UIC.InitIntroMode();
        _placeSound.Play(BundlesC.GetLocationIdle(BundlesC.GetIntroLocation()));
        UIC.ShowChooseYourLook(ChooseLookModeE.Gender);
    }

    private void GoOn(StorySnapshot place, ChapterToOpen chapter)
    {
        // An older version, also one on another computer, has noted what the next chapter begins with in the reader's place alone.
        if (place.Lines is null && string.IsNullOrEmpty(place.EntryObjectID))
            (LoadData.SnapshotsByChapters ??= [])[place.CurrentChapterIndex] = place with { Type = ESnapshotType.LastChapterStart };
        isIntroModeFinished = true;
        UIC.ShowResourcePanel(true);
        LoadSnapshot(chapter.FromStart ? StartOf(chapter.Number, place) : place);
        CurrentChapterIndex = chapter.Number - 1;
        _prices = ChoicePrices.Today(BookID, GetCurrentChapterN());
        if (AIReader.Working) AIReader.StartReading();

        var saved = FlowPlayer.Find(place.EntryObjectID);
        if (chapter.FromStart || BookLoadingPolicy.IsInterruptedChapterEntry(LoadData, place, hasSavedNode: saved is not null)) EnterChapter();
        else if (saved is null) ReturnToStart(place.EntryObjectID!);
        // Saved after its effect: a second time would charge or count twice. Only an open wardrobe has still to be answered.
        else if (saved is { EType: AJType.Instruction } && !OpensWardrobe(saved)) FlowPlayer.LoadAfter(saved);
        else FlowPlayer.SetCurrentObj(saved);
    }

    /// <summary>The chapter begins again with what the story knew then, since the saved line is no longer in it.</summary>
    private void ReturnToStart(string lost)
    {
        var problem = new LoadBookException(BookID, GetCurrentChapterN(), lost, LoadBookExceptionTypeE.NoAObjectInBundle, "The saved node is not in the chapter.");
        if (!BookLoadingPolicy.TryRecoverySnapshot(LoadData, GetCurrentChapterN(), Offered(BookID), out var start) || start is null)
            throw new InvalidOperationException($"{problem} Nor is its start known.");

        if (SLS.Data.Stats.BookLoadSolverExistAtFirstInstall) AnalyticsC.SendBookLoadSolverEvent(problem);
        LoadSnapshot(start);
        HasLostPlace = true;
        EnterChapter();
    }

    /// <summary>What the story knew when a chapter began or, where an older version hasn't noted it, what it knows now.</summary>
    private StorySnapshot StartOf(int chapter, StorySnapshot place)
    {
        if (LoadData.GetChapterStart(chapter) is { } start) return start;
        // A later chapter's place isn't among this one's pictures.
        return place.CurrentChapterIndex < chapter ? place : place with { CurrentLocationAID = null, CurrentMusic = EMusicType.Silence };
    }

    private void EnterChapter()
    {
        var entry = EntryPoint(CurrentChapterIndex);
        CurrentOverridedMainID = CurrentSubchapterID = "";
        LoadData.NeedToInitializeNewChapter = false;
        _linesRead = 0;
        PersistSnapshot(PrepareStorySnapshot(ESnapshotType.LastDialogPhrase, entry));
        BeginAt(entry);
    }

    /// <summary>What is known now is what a restart brings back, also in a chapter that begins with a scene rather than with itself.</summary>
    private void BeginAt(string entry)
    {
        _isFirstScene = true;
        PersistSnapshot(PrepareStorySnapshot(ESnapshotType.LastChapterStart, entry));
        FlowPlayer.Load(entry);
    }

    private string EntryPoint(int chapter)
    {
        if (chapter < BundlesC.Meta?.ChaptersEntryPoints.Count
            && BundlesC.GetChapterEntryPoint(chapter) is { } entry && FlowPlayer.Find(entry) is not null) return entry;

        var problem = $"Failed to get chapter entry point for chapter {chapter} in book {BookID}";
        Log.Error(problem);
        throw new InvalidOperationException(problem);
    }
}
