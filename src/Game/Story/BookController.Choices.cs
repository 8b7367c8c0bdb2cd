namespace Velmora.Game.Story;

public sealed partial class BookController
{
    private const float SecondsToChoose = 10.01f;

    private float _choiceTimer;
    private int _choicesMadeThisChapter;

    /// <summary>The open choice.</summary>
    public DialogChoice? CurrentChoice { get; private set; }

    /// <summary>After a purchase: what the open choice says about prices follows the new balance.</summary>
    public void ReloadChoiceIfItsActive()
    {
        if (CurrentChoice is null) return;
        UIC.ClearDialogEntries();
        GenerateChoice();
    }

    /// <summary>The reader, or chance, picks an option. One that can't be taken stays where it is.</summary>
    public void ChooseChoiceEntryHandler(int id)
    {
        if (CurrentChoice is not { } choice || id < 0 || id >= choice.Entries.Length) return;

        var option = choice.Entries[id];
        var offer = option is ChoiceEntryWithPrice { currency: EShopSection.Hearts } priced ? Offer(priced, id) : null;
        if (!CanTake(option, offer) && !AIReader.Working && !GameController.BuildForTesters)
        {
            SoundC.Play(GameSoundE.M_DefaultClick);
            if (offer is not null) StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.OnPremiumChoice, -offer.Change);
            return;
        }

        ReportChoice(option, id);
        _choicesMadeThisChapter++;
        ReadingNews.Tell(new AnswerTaken(BookID, GetCurrentChapterN(), Tech, id, option));
        // They are taken by the first statement of the option's branch, see SettleHearts.
        _agreedHearts = offer?.Change;
        if (offer is { IsToRemember: true }) AddPremiumChoiceToSaved(id);
        SoundC.Play(offer is not null ? GameSoundE.B_DialogChoiceClickPremium
            : choice.Type == EDialogChoiceType.WithTimer ? GameSoundE.B_DialogChoiceClickRegularTimer
            : GameSoundE.B_DialogChoiceClickRegular);
        if (AnalyticsC.IsWaitingForFinishPremiumChoice()) AnalyticsC.FinishPremiumChoice(offer is null ? 0 : 1);

        _choiceTimer = 0;
        Take(id);
    }

    /// <summary>From now on the player owns an option of the current node.</summary>
    public void AddPremiumChoiceToSaved(int choiceNumber) => SLS.Data.PremiumChoicesData.Add(Receipts(choiceNumber)[0] with { });

    /// <summary>Whether the player owns an option of the current node, in whichever save slot it was bought.</summary>
    public bool CheckPremiumChoiceIsSaved(int choiceNumber) => Receipts(choiceNumber).Any(SLS.Data.PremiumChoicesData.Contains);

    /// <summary>What the save may say of an option that is owned. Books from before options had names know them by their place alone.</summary>
    private IReadOnlyList<SavedPremiumChoiceData> Receipts(int option) =>
        FlowPlayer.CurrentObjBranches[option].Properties!.BoughtAs is { Count: > 0 } names ? names : [new(BookSlots.BaseId(BookID), Tech, option)];

    /// <summary>Offers the ways out of the current node to the reader.</summary>
    private void GenerateChoice()
    {
        FlowPlayer.SetPremiumVars(SLS.Instance!.GetSafeCurrencies());
        // The subscription or its free day may begin in the middle of a chapter. What is free once stays so to the chapter's end.
        if (ChoicePrices.IsFreeDay) _prices = new ChoicePrices(BookID, GetCurrentChapterN(), isFree: true);
        if (NextChoiceIsWardrobe)
        {
            GenerateWardrobe();
            return;
        }

        var choice = MakeChoice();
        RefuseDeadEnd(choice.Entries);
        CurrentChoice = choice;
        _awaitsTap = false;
        UIC.BuildDialogEntries(CurrentChoice);
        if (AIReader.Working || CurrentChoice.Type != EDialogChoiceType.WithTimer) return;
        _choiceTimer = SecondsToChoose;
    }

    /// <summary>Goes on by an option. The reader has just read it, so its own line is passed.</summary>
    private void Take(int option) => Step(() =>
    {
        FlowPlayer.Play(option);
        if (AIReader.Working) return;
        _nextTapAt = Clock.UnscaledTime + ShortestTimeAfterAnswer;
        FlowPlayer.Play(0);
    });

    private DialogChoice MakeChoice()
    {
        var branches = FlowPlayer.CurrentObjBranches;
        var first = branches[0].Properties!;
        var question = WithPlayerName(Text(first.MenuText));
        var speaker = BundlesC.GetCHMetaDataByAID(first.Speaker);
        return new DialogChoice
        {
            RootTechID = Tech,
            MenuText = question,
            SpeakerData = speaker,
            SpeakerLocalizedName = SpeakerName(first.Speaker, speaker),
            Type = DialogChoice.HasTimer(Text(first.StageDirections)) ? EDialogChoiceType.WithTimer : EDialogChoiceType.Normal,
            Entries = [.. branches.Select(branch => MakeOption(branch.Properties!, isCard: question.Length == 0))],
        };
    }

    private ChoiceEntry MakeOption(AJObjProps option, bool isCard) => ChoiceEntry.Create(
        WithPlayerName(Text(option.Text)), Text(option.StageDirections), FlowPlayer.GlobalVariablesList, amount => _prices.MultiplyPremiumChoice(amount, isCard, NextChoiceIsWardrobe));

    private static bool CanTake(ChoiceEntry option, HeartsOffer? offer) => option switch
    {
        ChoiceEntryWithCondition need => need.CompareResult,
        // The book's own currencies are the author's business: the option's statements take what there is.
        _ => offer is null || Hearts + offer.Change >= 0,
    };

    private void ReportChoice(ChoiceEntry option, int id)
    {
        var priced = option as ChoiceEntryWithPrice;
        ZIRerarerir.TrackChoiceMade(
            BookID, GetCurrentChapterN(), Tech, id, priced is not null, priced?.currency.ToString() ?? "", priced?.PriceValue ?? 0, option.Text);
    }

    private void ForgetChoice()
    {
        _choiceTimer = 0;
        if (CurrentChoice is null) return;
        CurrentChoice = null;
        UIC.ClearDialogEntries();
    }

    private void RunChoiceTimer()
    {
        // Nobody can answer through the store or a message that lies over the question.
        if (_choiceTimer <= 0 || CurrentChoice is not { } choice || Overlays.Top is not null) return;

        _choiceTimer -= Clock.Delta;
        var left = Math.Max(0, MathF.Ceiling(_choiceTimer));
        UIC.UpdateTimer((int)left);
        if (left == 0) ChooseChoiceEntryHandler(Chance.Range(0, choice.Entries.Length));
    }
}
