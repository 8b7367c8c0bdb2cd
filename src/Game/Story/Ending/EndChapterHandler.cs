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

    /// <summary>Nothing lies over it, such as a film or a question.</summary>
    private bool IsForemost => Overlays.Top?.Get<EndChapterHandler>() == this;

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
        else if (!ShopInfo.GetVIPSubscriptionState()) OfferFilm(_end);
        return this;
    }

    /// <summary>Only now has the book gone on to its next chapter.</summary>
    protected override void OnFirstUpdate()
    {
        if (_end is { EndsBook: false }) ShowWayOn(_end);
        base.OnFirstUpdate();
    }

    private void ShowTexts(ChapterEnd end)
    {
        titleEndTMP.Text = end.EndsBook
            ? Localiz.G("EndStoryRewardText").Replace("{0}", BookInfo.GetLocalizedBookName(end.Book))
            : Localiz.G("EndChapterRewardText").Replace("{0}", $"{end.Chapter}");
        ShowReward(end.Reward);
        if (end.Reward > 0) SoundC.Play(GameSoundE.M_CalendarGetReward);
        discriptionTMP.Owner.Active = !end.EndsBook;
    }

    /// <summary>The chapter's title, and what was promised of the one that comes.</summary>
    private static string Describe(ChapterEnd end, BookOpening next)
    {
        var (title, promise) = BookInfo.DescribeChapter(end.Book, end.Chapter);
        if (next.Way != OpeningWay.NewChapter) promise = $"{promise}\n{Localiz.G("AllChaptersReadTitle")}".Trim();
        else if (next.Chapter != end.Chapter + 1)
        {
            // Whoever has read an old chapter again comes back to where they were.
            var number = Localiz.G("PreBookRereadChip", next.Chapter);
            promise = $"{number} · {BookInfo.DescribeChapter(end.Book, next.Chapter).Title}\n{BookInfo.DescribeChapter(end.Book, next.Chapter - 1).Promise}";
        }

        return promise.Length > 0 ? $"<b>{title}</b>\n{promise}" : title;
    }
}
