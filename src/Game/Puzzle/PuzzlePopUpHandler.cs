using System.Globalization;
using R3;
using Velmora.Game.Puzzle.Levels;

namespace Velmora.Game.Puzzle;

/// <summary>The puzzle's own pop-up: the reward for a level, the lack of lives, the question before a level is given up, and the end.</summary>
public sealed class PuzzlePopUpHandler : BaseUnit, IBackTarget
{
    /// <summary>Five lives for puzzle coins.</summary>
    private const string LivesPack = "lives1";

    private Action? _goBack;

    /// <summary>The open one, or null.</summary>
    public static PuzzlePopUpHandler? Installed { get; private set; }

    public required Label _titleLabel { get; init; }
    public required Label _levelPassedLabel { get; init; }
    public required SceneObject _rewardPanel { get; init; }
    public required Label _puzzleCoinsRewardCountLabel { get; init; }
    public required Label _heartsRewardCountLabel { get; init; }
    public required Label _ticketsRewardCountLabel { get; init; }
    public required Label _lifeCountLabel { get; init; }
    public required ButtonTemplateHandler _adButton { get; init; }
    public required ButtonTemplateHandler _buyButton { get; init; }
    public required ButtonTemplateHandler _continueButton { get; init; }
    public required ButtonTemplateHandler _exitButton { get; init; }

    /// <summary>The caller sets it up and shows it.</summary>
    /// <param name="parent">Null means the pop-up layer.</param>
    public static PuzzlePopUpHandler? CreatePuzzlePopUp(SceneObject? parent = null) =>
        Installed = PrefabFactory.CreateBaseUnit(UIUnitsNames.PuzzlePopUp, parent ?? PrefabFactory.parentPopUp) as PuzzlePopUpHandler;

    /// <summary>Shows what the level has brought.</summary>
    public override Page SetValues(object? data)
    {
        Say("LevelIsLit", $"{Localiz.G("LevelPassed")}\u00a0{Number(CogmereRunner.CurrentPuzzleProgress!.LevelNumber)}");
        ShowRewards(1);
        Offer(_adButton, OnClickedAdsButton, "EndChapterDoubleButton", isAdVideo: true);
        // More than hearts is doubled.
        _adButton.currencyeImage.SetInactive();
        Offer(_continueButton, OnClickContinue, CogmereRunner.CurrentPuzzleProgress.LevelNumber < SchemesLoader.MaxLevelId ? "PuzzleNextLevel" : "PreBookContinueButton");
        Offer(_exitButton, OnClickExitPuzzle, "PuzzleLeave");
        _goBack = OnClickExitPuzzle;
        TriggerMediator.ShouldExitWithoutWarning = false;
        return this;
    }

    /// <summary>Covers a level that can't be played without lives, until there is one.</summary>
    public Page SetBuyLives()
    {
        var pack = Purchaser.GetItemDataByMarketID(LivesPack);
        Say("NoLivesLeft", Localiz.G(pack is null ? "LivesComeBack" : "ContinueGameWithoutWaiting"));
        if (pack is not null)
        {
            ShowAmount(_lifeCountLabel, $"×{Number(CogmereVars.Current.MaxLivesLimit)}");
            Offer(_buyButton, () => ShopInfo.ActivatePurchaseHandler(pack, PurchaseSourceEnum.Puzzle), "PuzzleBuyLives", price: pack.saleItemSet?.priceInHardCurrency ?? 0);
        }

        Offer(_exitButton, OnClickExitPuzzle, "PuzzleLeave");
        _goBack = OnClickExitPuzzle;
        Owner.Add(new Listener(SLS.ResourcesR3.LivesR3.Where(lives => lives > 0).Take(1).Subscribe(_ => Hide())));
        return this;
    }

    /// <summary>Lets the pop-up ask whether the player gives up the level, which costs a life.</summary>
    public Page SetToExitPopUp()
    {
        Say("ConfirmGameTermination", Localiz.G("LifeLossWarning"));
        ShowAmount(_lifeCountLabel, "−1");
        Offer(_continueButton, Stay, "PuzzleStay");
        Offer(_exitButton, OnClickExitPuzzle, "PuzzleLeave");
        _goBack = Stay;
        return this;
    }

    /// <summary>All levels are done.</summary>
    public Page ToShowFinish()
    {
        Say("Congratulations", Localiz.G("CompletedAllAvailableLevels"));
        Offer(_continueButton, ExitCompletedPuzzles, "InformationWindowClose");
        _goBack = ExitCompletedPuzzles;
        return this;
    }

    void IBackTarget.GoBack()
    {
        if (!HasLeft) _goBack?.Invoke();
    }

    protected override void OnDestroyed()
    {
        if (Installed == this) Installed = null;
    }

    private void OnClickContinue()
    {
        Hide();
        CogmereRunner.Run(-1);
    }

    private void Stay()
    {
        // The tab that was asked for must not open after the level.
        TriggerMediator.OnLastButtonPressed = null;
        Hide();
    }

    private void OnClickExitPuzzle()
    {
        if (CogmereRunner.CurrentPuzzleProgress is { FinishTime: null } level) GiveUp(level);
        Hide();
        Leave();
    }

    private void ExitCompletedPuzzles()
    {
        Hide();
        TriggerMediator.OnLastButtonPressed = null;
        Leave();
        if (CogmereRunner.ToShowBackToReading) CogmereRunner.GoBackToReading();
        else RatingManager.RequestAfterPuzzleExit();
    }

    private static void GiveUp(PuzzleProgress level)
    {
        if (SLS.ResourcesR3.LivesR3.Value <= 0) return;
        level.LivesSpent++;
        SLS.Data.PuzzleSaveData.Timer = GlobalTime.UtcNow;
        SLS.ResourcesR3.LivesR3.Value--;
        ZIRerarerir.TrackPuzzleFail(level.LevelNumber, 1);
    }

    /// <summary>Opens what the player has asked for, or the home screen.</summary>
    private static void Leave()
    {
        TriggerMediator.ShouldExitWithoutWarning = true;
        if (TriggerMediator.OnLastButtonPressed is null) TriggerMediator.SetLastButtonPressedToHome();
        TriggerMediator.OnLastButtonPressed?.Invoke();
    }

    private void OnClickedAdsButton() => AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.Cogmere, BoostBonus);

    /// <param name="state">The film was watched to its end.</param>
    private void BoostBonus(bool state)
    {
        if (!state || !_adButton.Owner.Active) return;
        _adButton.SetInactive();
        StoreHandler.UseCurrencies(
            new Reward(WinLevelCalculator.CalculateHeartsCount, WinLevelCalculator.CalculateTicketsCount, WinLevelCalculator.WinBonusPuzzleCoins),
            "ad_reward_puzzle");
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SocialNetworkResult"), Localiz.G("Congratulations")));
        ShowRewards(2);
    }

    private void Say(string title, string message)
    {
        _titleLabel.Text = Localiz.G(title);
        _levelPassedLabel.Text = message;
    }

    private void ShowRewards(int koeff)
    {
        ShowAmount(_puzzleCoinsRewardCountLabel, $"+{Number(koeff * WinLevelCalculator.WinBonusPuzzleCoins)}");
        if (WinLevelCalculator.CalculateHeartsCount > 0) ShowAmount(_heartsRewardCountLabel, $"+{Number(koeff * WinLevelCalculator.CalculateHeartsCount)}");
        if (WinLevelCalculator.CalculateTicketsCount > 0) ShowAmount(_ticketsRewardCountLabel, $"+{Number(koeff * WinLevelCalculator.CalculateTicketsCount)}");
    }

    /// <summary>An amount stands in a row with its icon, hidden at first like all that not every occasion needs.</summary>
    private void ShowAmount(Label amount, string text)
    {
        amount.Text = text;
        amount.Owner.Parent!.Active = true;
        _rewardPanel.Active = true;
    }

    private static void Offer(ButtonTemplateHandler button, Action action, string caption, bool isAdVideo = false, int price = 0)
    {
        button.SetValues(price > 0
            ? new ButtonTemplateConfig(action, Localiz.G(caption), price, EShopSection.PuzzleCoins)
            : new ButtonTemplateConfig(action, Localiz.G(caption), isAdVideo));
        button.SetActive();
    }

    private static string Number(int amount) => amount.ToString(CultureInfo.InvariantCulture);
}
