/*
 * Plain data that InAppData wraps, reading the amounts for rewards from here.
 */
namespace Velmora.Game.Store.Products;

/// <summary>A store pack as the server configuration describes it.</summary>
public sealed class SaleItemSet
{
    /// <summary>
    /// Matched by case and in fixed order: an id with both "heart" and "offer" counts as Hearts.
    /// </summary>
    public string? marketID;
    public string? hardCurrencyName;
    public bool toExcludePackFromStore;
    public bool toEnableForAdStore;
    public int heartsAmount;
    public int crossedOutHeartsAmount;
    public int ticketsAmount;
    public int crossedOutTicketsAmount;
    public int puzzleCoinsCount;
    public int crossedOutPuzzleCoinsCount;
    public int promptsCount;
    public int crossedOutPromptCount;
    public int livesCount;
    public int crossedOutLivesCount;
    public int profitValue;
    public bool isNoAds;
    public bool isTheBest;
    public bool isAdBonus;
    public float priceInGBP;
    public int priceInHardCurrency;
    public AdBonusLimits? adBonusLimits;
    /// <summary>
    /// When set, the server's offer bonus applies to hearts, tickets and puzzle coins, not to
    /// prompts or lives.
    /// </summary>
    public OfferConfiguration? OfferConfiguration;
}
