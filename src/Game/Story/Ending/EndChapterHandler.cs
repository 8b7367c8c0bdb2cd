namespace Velmora.Game.Story.Ending;

/// <summary>The page after a chapter: what the player has read and earned, and the ways on.</summary>
public sealed partial class EndChapterHandler : BaseUnit, IBackTarget
{
    private ChapterEnd? _end;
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

    public static EndChapterHandler? CreateEndChapter() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.EndChapterPage, PrefabFactory.parentPopUp) as EndChapterHandler;

    /// <summary>Ends the chapter, see <see cref="ChapterEnd.Reach"/>, and fills the page.</summary>
    public override Page SetValues(object? data)
    {
        PostShowAction.Add(_ => _wasShown = true);
        PreHideAction.Add(_ => _leavingChapter = true);
        // Whatever is missing below, the player must be able to leave.
        exitButton.SetValues(new ButtonTemplateConfig(ToExit, Localiz.G("InBookEndChapterCloseButton")));
        exitButton.StepBack();
        chatOnlineButton.Clicked.Add(ToOpenChat);
        foreach (var button in new[] { continueButton, adButton }) button.Owner.Active = false;

        _end = data is EndChapterConfig config ? ChapterEnd.Reach(config) : null;
        if (_end is null) return this;
        AddNextBonusPicture(_end.Book);
        ShowTexts(_end);
        if (_end.IsDoubled) ShowDoubled();
        else if (!ShopInfo.GetVIPSubscriptionState()) OfferFilm();
        if (_end.Next is not null) SetUpContinue();
        return this;
    }

    protected override void OnDestroyed()
    {
        StoryPrices.Changed.Remove(RefreshContinuePrice);
        base.OnDestroyed();
    }

    private void ShowTexts(ChapterEnd end)
    {
        titleEndTMP.Text = end.EndsBook
            ? Localiz.G("EndStoryRewardText").Replace("{0}", BookInfo.GetLocalizedBookName(end.Book))
            : Localiz.G("EndChapterRewardText").Replace("{0}", $"{end.Chapter}");
        ShowReward(end.Reward);
        discriptionTMP.Owner.Active = !end.EndsBook;
        discriptionTMP.Text = WithTitle(BookInfo.GetLocalizedChapterDescriptionForBook(end.Book, end.Chapter));
        if (end.Next is null) discriptionTMP.Text += "\n" + Localiz.G("AllChaptersReadTitle");
    }

    /// <summary>The first of several lines is the chapter's title, and looks like one.</summary>
    private static string WithTitle(string description) =>
        description.Split('\n', 2) is [var title, var rest] ? $"<b>{title}</b>\n{rest}" : description;
}
