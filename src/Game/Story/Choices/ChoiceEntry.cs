namespace Velmora.Game.Story.Choices;

/// <summary>An option that everybody may take, and the base of all others.</summary>
public class ChoiceEntry(string text, EChoiceEntryType type = EChoiceEntryType.Normal)
{
    public string Text { get; } = text;

    public EChoiceEntryType Type { get; } = type;

    /// <summary>The currency of which the reader has too little, as the book's script writes it; null when there is enough.</summary>
    public virtual string? Lacks => null;

    /// <summary>Makes the kind of option that its script asks for.</summary>
    /// <param name="price">What a premium option costs this player today, by the amount that the book names.</param>
    public static ChoiceEntry Create(string text, string script, IReadOnlyDictionary<string, int> variables, Func<int, int> price)
    {
        script = script.Replace("Keys -= 1;", "");
        var hasPrice = script.Contains("-=", StringComparison.Ordinal) || script.Contains("+=", StringComparison.Ordinal);
        if (hasPrice) script = script.Replace("Cards;", "");

        if (string.IsNullOrWhiteSpace(script) || IsMark(script)) return new ChoiceEntry(text);
        return hasPrice
            ? new ChoiceEntryWithPrice(text, script, variables, price)
            : new ChoiceEntryWithCondition(text, StoryScript.Clauses(script)[0], variables);
    }

    /// <summary>The script says something about the choice, not about the option.</summary>
    private static bool IsMark(string script) =>
        DialogChoice.HasTimer(script) || script.Contains("Cards;", StringComparison.Ordinal) || StoryScript.TryTutorialStep(script, out _);
}
