/*
 * Translates a condition in the author's words into an expression over the game's variables. Read
 * splits it at "and" or "or", and ReadClause looks the names of each part up in the Vocabulary. A
 * single clause keeps its Negated mark; joined clauses are written out by ToExpression, since one
 * mark can't speak for several.
 */
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>
/// A condition of the story. One that asks for a fact is kept in its positive form with a mark,
/// so that "x" and "not x" are known to be the two sides of one question.
/// </summary>
internal sealed partial record Test(string Expression, bool Negated = false)
{
    public static readonly Test HeroIsWoman = new($"{Vocabulary.Gender} == 1");

    public static Test Read(SourceLine line, string text, Vocabulary words)
    {
        var clauses = Joint().Split(text);
        var joints = Joint().Matches(text).Select(match => match.Value.Trim()).Distinct().ToList();
        // "a and b or c" yields two different joints and is refused, so no rule of precedence is
        // needed.
        if (joints.Count > 1) throw line.Mistake("A condition joins its parts either all with \"and\" or all with \"or\".");
        if (clauses.Length == 1) return ReadClause(line, clauses[0], words);

        var expressions = clauses.Select(clause => ReadClause(line, clause, words).ToExpression());
        return new Test(string.Join(joints[0] == "and" ? " && " : " || ", expressions));
    }

    private static Test ReadClause(SourceLine line, string text, Vocabulary words)
    {
        text = text.Trim();
        if (text is "hero is woman" or "hero is man") return HeroIsWoman with { Negated = text == "hero is man" };

        if (Comparison().Match(text) is { Success: true } comparison)
        {
            var sign = comparison.Groups["sign"].Value == "=" ? "==" : comparison.Groups["sign"].Value;
            var value = comparison.Groups["value"].Value;
            // What isn't a whole number must be a known name: "courage = 3" becomes
            // "Numbers.courage == 3" if courage is a declared number.
            if (!int.TryParse(value, out _)) value = words.Find(line, value).FullName;
            return new Test($"{words.Find(line, comparison.Groups["name"].Value).FullName} {sign} {value}");
        }

        var negated = text.StartsWith("not ", StringComparison.Ordinal);
        var fact = words.Find(line, negated ? text[4..].Trim() : text);
        return fact.IsTruth
            ? new Test($"{fact.FullName} == true", negated)
            : throw line.Mistake($"\"{text}\" is a number: compare it, as in \"{text} >= 2\".");
    }

    /// <summary>
    /// A negated fact swaps its last four letters, "true", for "false". The hero's clause ends in a
    /// number, so there "==" turns into "!=".
    /// </summary>
    private string ToExpression() => !Negated ? Expression
        : Expression.EndsWith("true", StringComparison.Ordinal) ? Expression[..^4] + "false"
        : Expression.Replace("==", "!=", StringComparison.Ordinal);

    [GeneratedRegex(@"\s+(?:and|or)\s+")]
    private static partial Regex Joint();

    [GeneratedRegex(@"^(?<name>\w+)\s*(?<sign>!=|<=|>=|=|<|>)\s*(?<value>-?\w+)$")]
    private static partial Regex Comparison();
}
