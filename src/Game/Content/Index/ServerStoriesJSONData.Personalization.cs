namespace Velmora.Game.Content.Index;

/// <summary>The server's choices for this player, or the usual values where it made none.</summary>
public sealed partial class ServerStoriesJSONData
{
    public bool IsOfferTriggerEnabled(string triggerName) => _personalization?.offer_triggers?.IsTriggerEnabled(triggerName) ?? true;

    /// <summary>Seconds.</summary>
    public int GetMinOfferInterval() => _personalization?.offer_triggers?.min_interval_between_offers ?? 0;

    /// <summary>Percent.</summary>
    public int GetOfferBonusPercent() => _personalization?.offer_bonus_percent ?? 0;

    public bool IsAdsDisabled() => _personalization?.ads_disabled ?? false;

    public string GetUserSegment() => _personalization?.segment ?? "free";

    public bool ShouldShowWelcomeBackBonus() => _personalization?.welcome_back_bonus ?? false;

    /// <summary>Percent.</summary>
    public int GetFirstOfferDiscount() => _personalization?.first_offer_discount ?? 0;

    public bool ShouldShowOffersFrequently() => _personalization?.show_offers_frequently ?? false;

    /// <summary>Percent.</summary>
    public int GetChapterCostDiscount() => _personalization?.chapter_cost_discount ?? 0;

    /// <summary>The amount that an offer gives to this player.</summary>
    public int ApplyOfferBonus(int baseAmount)
    {
        var bonus = GetOfferBonusPercent();
        return baseAmount <= 0 || bonus <= 0 ? baseAmount : (int)((1 + bonus / 100f) * baseAmount);
    }

    /// <summary>The price of a premium choice for this player; never free.</summary>
    public int ApplyChapterCostDiscount(int baseCost)
    {
        var discount = GetChapterCostDiscount();
        return baseCost <= 0 || discount <= 0 ? baseCost : Math.Max(1, (int)MathF.Round((1 - discount / 100f) * baseCost));
    }
}
