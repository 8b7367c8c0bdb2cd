/*
 * Turns a written change of a number into a statement of the game, after looking up its names in
 * the vocabulary and refusing facts and the player's own currencies.
 */
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>"Tomas +1", "embers 0": a change of a number, as the game's statement.</summary>
internal static partial class Change
{
    /// <summary>
    /// "Tomas +1" gives the variable's full name and "+= 1"; "embers 0" has no sign and gives "=
    /// 0".
    /// </summary>
    public static string Read(SourceLine line, string text, Vocabulary words)
    {
        var match = Pattern().Match(text);
        if (!match.Success) throw line.Mistake($"\"{text}\" is no change of a number. Write a name and \"+1\", \"-1\", \"/2\" or a new value.");

        var variable = words.Find(line, match.Groups["name"].Value);
        if (variable.IsTruth) throw line.Mistake($"\"{variable.Name}\" is a fact: use \"note\" and \"forget\".");
        if (variable.IsPlayers) throw line.Mistake($"The player's own {match.Groups["name"].Value} change only by an answer that shows it, as in \"[10 hearts as NAME]\" or \"[earns 5 hearts]\".");
        var value = match.Groups["value"].Value;
        // A value that doesn't begin with a digit names another variable, whose full name is
        // written instead.
        if (!char.IsAsciiDigit(value[0])) value = words.Find(line, value).FullName;
        return $"{variable.FullName} {match.Groups["sign"].Value}= {value}";
    }

    /// <summary>
    /// A blank must follow the name: "Tomas+1" doesn't match.
    /// </summary>
    [GeneratedRegex(@"^(?<name>\w+)\s+(?<sign>[-+/]?)\s*(?<value>\w+)$")]
    private static partial Regex Pattern();
}
