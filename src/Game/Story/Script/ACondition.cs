/*
 * Parses one comparison in the constructor and evaluates it on demand in Holds.
 * StoryScript.TrySplit cuts the text at the operator; the right side may be a number, a truth
 * value or another variable. Callers must check BadParse before they trust Holds, as
 * StoryScript.Holds does.
 */
namespace Velmora.Game.Story.Script;

/// <summary>A test of one variable, as in "Numbers.Tomas >= 3".</summary>
public sealed class ACondition
{
    public ACondition(string rawScript, IReadOnlyDictionary<string, int> variables)
    {
        BadParse = !TryParse(rawScript.ReplaceLineEndings(" ").Replace(';', ' ').Trim(), variables);
        if (BadParse) Log.Error($"CONDITION PARSE ERROR! '{rawScript}'");
    }

    public string Variable { get; private set; } = "";

    public EChoiceEntryCompareType CompareType { get; private set; }

    public int Value { get; private set; }

    /// <summary>The script makes no sense; the rest means nothing then.</summary>
    public bool BadParse { get; }

    /// <summary>A variable that doesn't exist counts as 0.</summary>
    public bool Holds(IReadOnlyDictionary<string, int> variables) => CompareType.Holds(variables.GetValueOrDefault(Variable), Value);

    private bool TryParse(string script, IReadOnlyDictionary<string, int> variables)
    {
        if (!StoryScript.TrySplit(script, StoryScript.Comparisons, out var comparison, out var variable, out var value)) return false;

        // The operator's index is the enum's value: ">=" is found at 4, which is MoreOrEqual, so
        // both lists must keep the same order.
        CompareType = (EChoiceEntryCompareType)comparison;
        Variable = variable;
        if (value is ['"', .., '"'] or ['\'', .., '\'']) value = value[1..^1];
        if (StoryScript.TryNumber(value, out var number)) Value = number;
        else if (bool.TryParse(value, out var truth)) Value = truth ? 1 : 0;
        else
        {
            // The other variable is read now, at parsing; Holds looks up only the left side
            // afresh.
            var exists = variables.TryGetValue(value, out var other);
            Value = other;
            return exists;
        }

        return variables.ContainsKey(variable);
    }
}
