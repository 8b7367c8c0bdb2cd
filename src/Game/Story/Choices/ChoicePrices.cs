namespace Velmora.Game.Story.Choices;

/// <summary>What premium options cost in a chapter today.</summary>
/// <param name="isFree">Nothing: it is today's free chapter, or the day on which subscribers choose freely.</param>
public sealed class ChoicePrices(string book, int chapter, bool isFree)
{
    /// <summary>A subscriber plays on the day on which they choose freely. By the trusted date: the device's own would make every day one.</summary>
    public static bool IsFreeDay =>
        ServerManager.JsonData?.valuesBox?.vipFreeChoiceWeekday == (int)GlobalTime.CurrentLocalDateTime.DayOfWeek && ShopInfo.GetVIPSubscriptionState();

    public static ChoicePrices Today(string book, int chapter)
    {
        var isFree = IsFreeDay;
        Guard.Run("[ChoicePrices] free chapter", () => isFree |= FreeStoryDailyHandler.IsFreeChapter(book, chapter));
        return new ChoicePrices(book, chapter, isFree);
    }

    /// <summary>The price of an option, by the amount that the book names.</summary>
    public int MultiplyPremiumChoice(int count, bool isCard, bool isWardrobe)
    {
        if (isFree) return 0;
        var price = (int)MathF.Round(GetPremiumChoiceMultiplier(isCard, isWardrobe) * count);
        return ServerManager.JsonData?.ApplyChapterCostDiscount(price) ?? price;
    }

    /// <summary>What taking an option does to the player's hearts.</summary>
    /// <param name="isOwned">It has been taken before, in whatever save slot.</param>
    /// <param name="grantsOwnedCard">All that it brings is a card that the player has.</param>
    internal HeartsOffer Offer(ChoiceEntryWithPrice option, bool isOwned, bool grantsOwnedCard)
    {
        // Once only, or a restart of the chapter would bring it again and again.
        if (option.DiffType == EChoiceEntryPriceType.Plus) return new HeartsOffer(isOwned ? 0 : option.PriceValue, IsToRemember: !isOwned);

        var price = isOwned || isFree || grantsOwnedCard ? 0 : option.PriceValue;
        if (GameController.clickRewardButtonInChoise) price = (int)(ServerManager.JsonData?.CostRewardButtonChoise * price ?? price);
        return new HeartsOffer(-price, IsToRemember: !isOwned && !isFree);
    }

    private float GetPremiumChoiceMultiplier(bool isCard, bool isWardrobe)
    {
        if (ServerManager.JsonData?.ChapterMultipliers?.GetMultiplier(book, chapter) is { } own)
            return isCard ? own.CardMultiplier : isWardrobe ? own.WardrobeMultiplier : own.HeartsMultiplier;
        if (ServerManager.JsonData?.FactorsSchedule is { } factors)
            return isCard ? factors.DefaultCardFactor : isWardrobe ? factors.WardrobeFactor : factors.HeartsFactor;
        return 1;
    }
}
