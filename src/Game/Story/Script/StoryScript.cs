using System.Globalization;

namespace Velmora.Game.Story.Script;

/// <summary>The little language in which a book tests and changes its variables.</summary>
internal static class StoryScript
{
    /// <summary>An operator stands before those that are part of it.</summary>
    public static readonly string[] Comparisons = ["==", "!=", "<=", "<", ">=", ">"];

    /// <inheritdoc cref="Comparisons"/>
    public static readonly string[] Changes = ["-=", "+=", "/=", "="];

    private static readonly string[] Joints = ["&&", "||"];

    /// <summary>The statements of an instruction.</summary>
    public static string[] Statements(string? expression) =>
        (expression ?? "").Replace("\n", "").Replace("\r", "").Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The tests that "&amp;&amp;" and "||" join.</summary>
    public static string[] Clauses(string expression) =>
        expression.Split(Joints, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Whether a condition holds. Tests that make no sense are left out; "||" anywhere makes one true test enough.</summary>
    public static bool Holds(string? expression, IReadOnlyDictionary<string, int> variables)
    {
        expression ??= "";
        var oneIsEnough = expression.Contains("||", StringComparison.Ordinal);
        foreach (var clause in Clauses(expression))
        {
            var test = new ACondition(clause, variables);
            if (!test.BadParse && test.Holds(variables) == oneIsEnough) return oneIsEnough;
        }

        return !oneIsEnough;
    }

    /// <summary>Cuts a script at the first of <paramref name="operators"/> that occurs in it.</summary>
    /// <param name="which">Its place among them.</param>
    public static bool TrySplit(string script, string[] operators, out int which, out string left, out string right)
    {
        (left, right) = ("", "");
        which = Array.FindIndex(operators, sign => script.Contains(sign, StringComparison.Ordinal));
        if (which < 0) return false;

        var at = script.IndexOf(operators[which], StringComparison.Ordinal);
        left = Trim(script[..at]);
        right = Trim(script[(at + operators[which].Length)..]);
        return left.Length > 0 && right.Length > 0;
    }

    /// <summary>Reads a number or the present value of another variable.</summary>
    public static bool TryValue(string text, IReadOnlyDictionary<string, int> variables, out int value) =>
        TryNumber(text, out value) || variables.TryGetValue(text, out value);

    public static bool TryNumber(string text, out int number) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);

    /// <summary>Reads a mark such as "t5;", by which the first book counts the steps of its tutorial.</summary>
    public static bool TryTutorialStep(string script, out int step) => TryNumber(script.Replace("t", "").Replace(";", ""), out step);

    private static string Trim(string text) => text.Trim().Trim(';', ' ');
}
