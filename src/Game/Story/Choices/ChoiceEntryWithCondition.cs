namespace Velmora.Game.Story.Choices;

/// <summary>An option that is locked until the reader has enough of a currency, as in "Trust >= 5".</summary>
public sealed class ChoiceEntryWithCondition : ChoiceEntry
{
    public ChoiceEntryWithCondition(string text, string condition, IReadOnlyDictionary<string, int> variables) : base(text, EChoiceEntryType.WithCondition)
    {
        var value = 0;
        BadParse = !StoryScript.TrySplit(condition, StoryScript.Comparisons, out var comparison, out var currency, out var amount)
            || !StoryScript.TryValue(amount, variables, out value);
        if (BadParse)
        {
            Log.Error($"CONDITION PARSE ERROR! '{condition}'");
            return;
        }

        CompareCurrency = currency;
        CompareType = (EChoiceEntryCompareType)comparison;
        CompareValue = value;
        CompareResult = CompareType.Holds(variables.GetValueOrDefault(BookCurrency.Variable(currency)), value);
    }

    /// <summary>As the book's script writes it, without its namespace.</summary>
    public string CompareCurrency { get; } = "";

    public EChoiceEntryCompareType CompareType { get; }

    public int CompareValue { get; }

    /// <summary>The amount that opens the option: "more than 3" is shown as 4.</summary>
    public int CompareDisplayValue => CompareType switch
    {
        EChoiceEntryCompareType.More => CompareValue + 1,
        EChoiceEntryCompareType.Less => CompareValue - 1,
        _ => CompareValue,
    };

    /// <summary>The reader may take the option.</summary>
    public bool CompareResult { get; }

    public bool BadParse { get; }

    public override string? Lacks => CompareResult ? null : CompareCurrency;
}
