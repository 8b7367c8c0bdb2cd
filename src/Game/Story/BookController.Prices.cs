namespace Velmora.Game.Story;

/// <summary>What the story's premium options cost, and when they are paid.</summary>
public sealed partial class BookController
{
    /// <summary>
    /// What was agreed on when an option was picked: its branch settles it, so that the player pays the price that was shown.
    /// 0 for an option that is free this time; null when nothing is open.
    /// </summary>
    private int? _agreedHearts;

    /// <summary>The price of a premium option in the open chapter today, by the amount that the book names.</summary>
    public int MultiplyPremiumChoice(int count, bool isCard, bool isWardrobe) =>
        IsFreeChapter || IsVipFreeChoicesDay ? 0 : (int)MathF.Round(GetPremiumChoiceMultiplier(isCard, isWardrobe) * count);

    public float GetPremiumChoiceMultiplier(bool isCard, bool isWardrobe)
    {
        if (ServerManager.JsonData?.ChapterMultipliers?.GetMultiplier(BookID, GetCurrentChapterN()) is { } chapter)
            return isCard ? chapter.CardMultiplier : isWardrobe ? chapter.WardrobeMultiplier : chapter.HeartsMultiplier;
        if (ServerManager.JsonData?.FactorsSchedule is { } factors)
            return isCard ? factors.DefaultCardFactor : isWardrobe ? factors.WardrobeFactor : factors.HeartsFactor;
        return 1;
    }

    private int PremiumPrice(int count, bool isCard, bool isWardrobe)
    {
        var price = MultiplyPremiumChoice(count, isCard, isWardrobe);
        return ServerManager.JsonData?.ApplyChapterCostDiscount(price) ?? price;
    }

    private HeartsOffer Offer(ChoiceEntryWithPrice option, int id)
    {
        var isOwned = CheckPremiumChoiceIsSaved(Tech, id);
        // Once only, or a restart of the chapter would bring it again and again.
        if (option.DiffType == EChoiceEntryPriceType.Plus) return new HeartsOffer(isOwned ? 0 : option.PriceValue, IsToRemember: !isOwned);

        var isFreeToday = IsFreeChapter || IsVipFreeChoicesDay;
        var price = isOwned || isFreeToday || GrantsOwnedCard() ? 0 : option.PriceValue;
        if (GameController.clickRewardButtonInChoise) price = (int)(ServerManager.JsonData?.CostRewardButtonChoise * price ?? price);
        return new HeartsOffer(-price, IsToRemember: !isOwned && !isFreeToday);
    }

    private bool GrantsOwnedCard()
    {
        var isOwned = false;
        Guard.Run("[BookController] owned card", () => isOwned = Tech.Length > 0 && CardsController.DoesChoiceGrantOwnedCard(BookID, Tech));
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
        else change = isPayment ? -PremiumPrice(statement.Value, isCard: false, isWardrobe: false) : statement.Value;

        if (change == 0) return;
        StoreHandler.UseCurrencies(EShopSection.Hearts, change);
        if (isPayment) ZIRerarerir.TrackPremiumChoice(BookID, GetCurrentChapterN(), Tech, -change, Hearts);
    }
}
