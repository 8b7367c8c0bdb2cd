namespace Velmora.Game.Story;

/// <summary>When the story's premium options are paid.</summary>
public sealed partial class BookController
{
    /// <summary>
    /// What was agreed on when an option was picked: its branch settles it, so that the player pays the price that was shown.
    /// 0 for an option that is free this time; null when nothing is open.
    /// </summary>
    private int? _agreedHearts;

    private ChoicePrices _prices = new("", 0, isFree: false);

    /// <summary>An option of the open choice that costs no hearts any more: it has been bought, or brings a card that the player has.</summary>
    public bool IsPaidFor(ChoiceEntry option, int id) => CheckPremiumChoiceIsSaved(id)
        || (option is ChoiceEntryWithPrice { currency: EShopSection.Hearts, DiffType: EChoiceEntryPriceType.Minus } && GrantsOwnedCard(id));

    /// <summary>
    /// An open choice takes part when hearts are worth more for a while, or subscribers choose freely. When that is over, the prices that it
    /// shows still hold.
    /// </summary>
    private void ShowLowerPrices()
    {
        if (!FactorsSchedule.IsHeartAction && !ChoicePrices.IsFreeDay) return;
        if (BuildedWardrobe is not null) GenerateChoice();
        else ReloadChoiceIfItsActive();
    }

    private HeartsOffer Offer(ChoiceEntryWithPrice option, int id) => _prices.Offer(option, CheckPremiumChoiceIsSaved(id), GrantsOwnedCard(id));

    private bool GrantsOwnedCard(int option)
    {
        var isOwned = false;
        Guard.Run("[BookController] owned card", () => isOwned = Receipts(option).Any(name => CardsController.DoesChoiceGrantOwnedCard(BookID, name.RootID)));
        return isOwned;
    }

    /// <summary>Runs a statement on the player's hearts, which only a plain "-=" or "+=" can touch.</summary>
    private void SettleHearts(AInstruction statement)
    {
        if (statement.ActionType is not (DInstuctionAction.Minus or DInstuctionAction.Plus)) return;

        var isPayment = statement.ActionType == DInstuctionAction.Minus;
        int change;
        if (_agreedHearts is { } agreed && (agreed == 0 || agreed < 0 == isPayment))
        {
            change = agreed;
            _agreedHearts = null;
            GameController.clickRewardButtonInChoise = false;
        }
        else change = isPayment ? -_prices.MultiplyPremiumChoice(statement.Value, isCard: false, isWardrobe: false) : statement.Value;

        if (change == 0) return;
        StoreHandler.UseCurrencies(EShopSection.Hearts, change);
        if (isPayment) ZIRerarerir.TrackPremiumChoice(BookID, GetCurrentChapterN(), Tech, -change, Hearts);
    }
}
