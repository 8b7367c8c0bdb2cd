using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>How an option is offered.</summary>
internal sealed class OptionLook
{
    public OptionLook(ChoiceEntry option, bool isBought, BookSkin skin)
    {
        Text = option.Text;
        if (isBought) return;
        var (currency, number) = option switch
        {
            ChoiceEntryWithPrice price => (price.PriceCurrency, Amount(price)),
            ChoiceEntryWithCondition need => (need.CompareCurrency, Show(need.CompareDisplayValue)),
            _ => ("", ""),
        };
        if (currency.Equals("keys", StringComparison.OrdinalIgnoreCase)) return;
        (Currency, Number) = (currency, number);
        // Hearts can be bought, so what is too dear today stays open.
        IsLocked = option.Lacks is not null && skin.Currencies.Contains(currency, StringComparer.OrdinalIgnoreCase);
    }

    public string Text { get; }

    /// <summary>Whose button it has; empty for the plain one.</summary>
    public string Currency { get; } = "";

    public bool IsPremium => Currency.Equals("premium", StringComparison.OrdinalIgnoreCase);

    /// <summary>The price, or what is needed; empty when nothing is.</summary>
    public string Number { get; } = "";

    /// <summary>The reader has too little of one of the book's currencies.</summary>
    public bool IsLocked { get; }

    private static string Amount(ChoiceEntryWithPrice price) => price.DiffType == EChoiceEntryPriceType.Plus ? $"+{Show(price.PriceValue)}" : Show(price.PriceValue);

    private static string Show(int number) => number.ToString(CultureInfo.InvariantCulture);
}
