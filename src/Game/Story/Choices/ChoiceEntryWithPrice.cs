namespace Velmora.Game.Story.Choices;

/// <summary>An option that costs or brings something, as in "Premium -= 10".</summary>
public sealed class ChoiceEntryWithPrice : ChoiceEntry
{
    public ChoiceEntryWithPrice(string text, string condition, IReadOnlyDictionary<string, int> variables, Func<int, int> price) : base(text, EChoiceEntryType.WithPrice)
    {
        var value = 0;
        BadParse = !StoryScript.TrySplit(condition, StoryScript.Changes, out var change, out var currencyName, out var amount)
            || change > (int)DInstuctionAction.Plus
            || !StoryScript.TryValue(amount, variables, out value);
        if (BadParse)
        {
            Log.Error($"CONDITION PARSE ERROR! '{condition}'");
            return;
        }

        PriceCurrency = currencyName;
        DiffType = (EChoiceEntryPriceType)change;
        if (StoryScript.TryNumber(amount, out _) && currencyName.Equals("premium", StringComparison.OrdinalIgnoreCase))
        {
            currency = EShopSection.Hearts;
            // A gift is what the book says; only prices follow the day and the player.
            if (DiffType == EChoiceEntryPriceType.Minus) value = price(value);
        }

        PriceValue = value;
        EnoughResources = DiffType == EChoiceEntryPriceType.Plus || variables.GetValueOrDefault(BookCurrency.Variable(currencyName)) >= value;
    }

    /// <summary>Hearts, or VIP for the book's own currencies, which the wallet doesn't hold.</summary>
    public EShopSection currency { get; }

    /// <summary>As the book's script writes it, without its namespace.</summary>
    public string PriceCurrency { get; } = "";

    public int PriceValue { get; }

    public EChoiceEntryPriceType DiffType { get; }

    public bool EnoughResources { get; }

    public bool BadParse { get; }

    public override string? Lacks => EnoughResources ? null : PriceCurrency;
}
