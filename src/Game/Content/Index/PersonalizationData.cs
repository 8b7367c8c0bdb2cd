namespace Velmora.Game.Content.Index;

/// <summary>What the server chose for this player. Bonuses and discounts are in percent.</summary>
public sealed class PersonalizationData
{
    public string? segment;
    public int store_bonus_percent;
    public int offer_bonus_percent;
    public bool ads_disabled;
    public bool show_offers_frequently;
    public string[]? priority_offers;
    public bool welcome_back_bonus;
    public int first_offer_discount;

    /// <summary>Off the prices of premium choices.</summary>
    public int chapter_cost_discount;

    public OfferTriggersConfig? offer_triggers;

    // Prices of the web checkout, and the experiment that they belong to.
    public float yookassa_price_multiplier = 1;
    public int yookassa_crossed_price_percent;
    public int yookassa_bonus_percent;
    public int yookassa_experiment_id;
    public string? yookassa_variant;
}
