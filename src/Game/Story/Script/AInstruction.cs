/*
 * Parses one assignment into a variable, an action and a number, without carrying it out. The
 * target must already be among the variables, or BadParse is set and an error logged.
 */
namespace Velmora.Game.Story.Script;

/// <summary>A change of one variable, as in "Numbers.Tomas += 1".</summary>
public sealed class AInstruction
{
    public AInstruction(string raw_script, IReadOnlyDictionary<string, int> variables)
    {
        BadParse = !TryParse(raw_script.Replace(";", ""), variables);
        if (BadParse) Log.Error($"INSTRUCTION PARSE ERROR! '{raw_script}'");
    }

    public string Variable { get; private set; } = "";

    public DInstuctionAction ActionType { get; private set; }

    public int Value { get; private set; }

    /// <summary>The script makes no sense; the rest means nothing then.</summary>
    public bool BadParse { get; }

    private bool TryParse(string script, IReadOnlyDictionary<string, int> variables)
    {
        if (!StoryScript.TrySplit(script, StoryScript.Changes, out var action, out var variable, out var value)) return false;

        // "Numbers.Tomas += 1" matches "+=" at index 1, which is Plus. Reordering either list
        // alone would change what scripts do.
        ActionType = (DInstuctionAction)action;
        Variable = variable;
        if (!variables.ContainsKey(variable)) return false;

        if (value is "true" or "false")
        {
            Value = value == "true" ? 1 : 0;
            // A truth value can only be assigned: "x = true" gives 1, while "x += true" is a bad
            // parse.
            return ActionType == DInstuctionAction.Equal;
        }

        var isKnown = StoryScript.TryValue(value, variables, out var number);
        Value = number;
        return isKnown;
    }
}
