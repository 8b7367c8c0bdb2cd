namespace Velmora.Game.Story.Ending;

/// <summary>The page after a chapter: what the player has read and earned, and the ways on.</summary>
public sealed partial class EndChapterHandler : BaseUnit, IBackTarget
{
    private EndChapterConfig? _config;
    private BookLoadData? _bookLoadData;
    private int _justFinishedChapterN;
    private bool _isChapterReadBefore;
    private bool _wasShown;

    /// <summary>The page is closing or the next chapter is loading: nothing else may begin.</summary>
    private bool _leavingChapter;

    public required Picture coverImage { get; init; }
    public required Label titleEndTMP { get; init; }
    public required Label discriptionTMP { get; init; }
    public required Label bonusTMP { get; init; }
    public required ButtonTemplateHandler exitButton { get; init; }
    public required ButtonTemplateHandler continueButton { get; init; }
    public required ButtonTemplateHandler adButton { get; init; }

    // The three blocks that come in one after the other.
    public required Page discriptionPage { get; init; }
    public required Page bonusPage { get; init; }
    public required Page buttonsPage { get; init; }

    public required Button chatOnlineButton { get; init; }

    private string BookName => _config?.bookID ?? "";

    public static EndChapterHandler? CreateEndChapter() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.EndChapterPage, PrefabFactory.parentPopUp) as EndChapterHandler;

    /// <summary>Enters the end of the chapter into the save, grants its reward and fills the page.</summary>
    public override Page SetValues(object? data)
    {
        PostShowAction.Add(_ => _wasShown = true);
        PreHideAction.Add(_ => _leavingChapter = true);
        // Whatever is missing below, the player must be able to leave.
        exitButton.SetValues(new ButtonTemplateConfig(ToExit, Localiz.G("InBookEndChapterCloseButton")));
        exitButton.StepBack();
        chatOnlineButton.Clicked.Add(ToOpenChat);
        foreach (var button in new[] { continueButton, adButton }) button.Owner.Active = false;

        _config = data as EndChapterConfig;
        if (_config is null) return Refuse("SetValues called with null or invalid config");
        if (ServerBookData.GetBook(BookName) is null) return Refuse($"ServerBookData not found for book: {BookName}");
        AddNextBonusPicture();
        // Every chapter of such a book is a story of its own.
        if (BookInfo.IsDate(BookName)) _config = _config with { isEndBook = true };
        if (SLS.Data?.Books is not { } books) return Refuse("SLS.Data or SLS.Data.Books is null, aborting SetValues");
        _bookLoadData = BookInfo.GetBookLoadData(BookName);
        if (!books.Contains(_bookLoadData)) return Refuse($"BookLoadData not found for {BookName}, aborting SetValues");
        if (_bookLoadData.StartedAndFinishedChapters is not { Length: > 1 } chapters)
            return Refuse($"StartedAndFinishedChapters invalid for {BookName} (len={_bookLoadData.StartedAndFinishedChapters?.Length ?? -1}), aborting");

        _justFinishedChapterN = _config.bookController is { } reader ? Math.Max(1, reader.GetCurrentChapterN()) : chapters[0];
        var progress = KeepRecord(_bookLoadData, chapters);
        ShowTexts();
        SetUpDoubling();
        if (AIReader.Working) AIReader.EndChapterOrFinishJumpHandler();
        _config.bookController?.FinishCurrentChapter();
        TellOthers();
        StoreHandler.UseCurrencies(EShopSection.Hearts, ChapterReward, "chapter_reward");
        if (_config.isEndBook) return this;
        if (progress != ReadingProgress.LastAvailableChapter) SetUpContinue();
        else discriptionTMP.Text += "\n" + Localiz.G("AllChaptersReadTitle");
        return this;
    }

    protected override void OnDestroyed()
    {
        if (_shell is not null) _shell.VipStatusChanged.Remove(RefreshContinuePrice);
        base.OnDestroyed();
    }

    private EndChapterHandler Refuse(string reason)
    {
        Log.Error($"[EndChapterHandler] {reason}");
        return this;
    }

    private void ShowTexts()
    {
        titleEndTMP.Text = _config!.isEndBook
            ? Localiz.G("EndStoryRewardText").Replace("{0}", BookInfo.GetLocalizedBookName(BookName))
            : Localiz.G("EndChapterRewardText").Replace("{0}", $"{_justFinishedChapterN}");
        ShowReward(ChapterReward);
        discriptionTMP.Owner.Active = !_config.isEndBook;
        discriptionTMP.Text = BookInfo.GetLocalizedChapterDescriptionForBook(BookName, _justFinishedChapterN);
    }
}
