namespace Velmora.Game.Story.Flow;

/// <summary>The book's variables, all of them whole numbers; truths are 1 and 0.</summary>
public sealed partial class AJFlowPlayer
{
    private readonly Dictionary<string, int> _variables = [];
    private Dictionary<string, int>? _copy;
    private IReadOnlyDictionary<string, int> _first = new Dictionary<string, int>();
    private string? _karma;
    private int _karmaLimit;

    /// <summary>By namespace and name, as in "Currency.Premium".</summary>
    public IReadOnlyDictionary<string, int> GlobalVariablesList => _variables;

    /// <summary>Grows with every change of a variable.</summary>
    public int Changes { get; private set; }

    /// <summary>Gives the variables the values with which the book begins.</summary>
    public void Init(SafeCurrenciesData wallet)
    {
        _variables.Clear();
        _counted.Clear();
        foreach (var group in content.Content?.Base.GlobalVariables ?? [])
        {
            foreach (var variable in group.Variables)
            {
                var name = $"{group.Namespace}.{variable.Variable}";
                Set(name, StartValue(variable));
                if (variable.Type == "Integer" && group.Namespace is not ("Clothes" or "Location")) _counted.Add(name);
            }
        }

        var meta = content.Meta;
        _karma = meta is { HasKarma: true } ? BookCurrency.Variable(meta.KarmaCurrency!) : null;
        _karmaLimit = meta?.KarmaTopLimit ?? 0;
        SetPremiumVars(wallet);
        _first = CopyOfVariables();
    }

    /// <summary>Lets the book's tickets and hearts follow the wallet.</summary>
    public void SetPremiumVars(SafeCurrenciesData wallet)
    {
        Set(BookCurrency.Keys, wallet.Tickets);
        Set(BookCurrency.Premium, wallet.Hearts);
    }

    /// <summary>
    /// Brings back saved values. What isn't among them is as at the book's first line, and what a revised book has dropped stays away.
    /// </summary>
    public void UpdateBookVariables(IReadOnlyDictionary<string, int>? saved, SafeCurrenciesData wallet)
    {
        foreach (var name in _variables.Keys.ToArray()) Set(name, In(saved, name));
        SetPremiumVars(wallet);
    }

    /// <summary>The present values, to be kept and not changed. As long as nothing changes, it is one copy for all.</summary>
    public IReadOnlyDictionary<string, int> CopyOfVariables() => _copy ??= new Dictionary<string, int>(_variables);

    public int GetVariableValueByName(string name) => _variables.GetValueOrDefault(name);

    public void Set(string name, int value)
    {
        if (_variables.TryGetValue(name, out var before) && before == value) return;
        _variables[name] = value;
        _copy = null;
        Changes++;
    }

    /// <summary>Changes a variable within its limits. Returns the value that it would have without them.</summary>
    public int ApplyInstruction(AInstruction change)
    {
        var result = Calculate(GetVariableValueByName(change.Variable), change.ActionType, change.Value);
        var limited = Limited(change.Variable, result);
        Set(change.Variable, limited);
        return change.Variable == _karma ? limited : result;
    }

    /// <summary>Nobody has less than nothing of a currency, or more karma than there is.</summary>
    private int Limited(string name, int value) =>
        name == _karma ? Math.Clamp(value, 0, Math.Max(0, _karmaLimit))
        : name.Contains(BookCurrency.Prefix, StringComparison.Ordinal) ? Math.Max(value, 0)
        : value;

    /// <summary>Quotients are rounded up.</summary>
    internal static int Calculate(int value, DInstuctionAction action, int operand)
    {
        switch (action)
        {
            case DInstuctionAction.Minus: return value - operand;
            case DInstuctionAction.Plus: return value + operand;
            case DInstuctionAction.Equal: return operand;
            case DInstuctionAction.Divide when operand != 0: return (int)MathF.Ceiling((float)value / operand);
            default:
                Log.Error("[AJFlowPlayer] A book divides by zero; the result is taken as 0.");
                return 0;
        }
    }

    /// <summary>What isn't among saved values is as at the book's first line.</summary>
    private int In(IReadOnlyDictionary<string, int>? saved, string name) => saved?.TryGetValue(name, out var value) == true ? value : _first.GetValueOrDefault(name);

    private static int StartValue(AJVariable variable)
    {
        if (variable.Type == "Integer" && StoryScript.TryNumber(variable.Value, out var number)) return number;
        if (variable.Type == "Boolean" && bool.TryParse(variable.Value, out var truth)) return truth ? 1 : 0;
        Log.Error($"UNEXPECTED VARIABLE TYPE: {variable.Type} \"{variable.Variable}\" = \"{variable.Value}\" is taken as 0.");
        return 0;
    }
}
