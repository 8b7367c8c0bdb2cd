using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>One answer of a choice: its text and what its square brackets say.</summary>
internal sealed partial class Answer
{
    private Answer(SourceLine line) => Line = line;

    public SourceLine Line { get; }

    /// <summary>What stands before the brackets.</summary>
    public string Text { get; private set; } = "";

    /// <summary>The answer is offered only when this is so.</summary>
    public Test? OnlyIf { get; private set; }

    /// <summary>The script that shows a price or a need on the answer, in the game's words.</summary>
    public string Script { get; private set; } = "";

    /// <summary>Everybody can take it, also somebody who has nothing.</summary>
    public bool IsOpen => Script.Length == 0 || Script.Contains("+=", StringComparison.Ordinal);

    /// <summary>What picking the answer does to the story's variables.</summary>
    public List<string> Effects { get; } = [];

    /// <summary>It costs or earns hearts, which happens once: from then on the reader owns it.</summary>
    public bool IsOwned { get; private set; }

    /// <summary>By which readers own it. Null when its author has given it none yet.</summary>
    public string? Name { get; private set; }

    /// <summary>What saves call it, see <see cref="OwnedAnswers"/>.</summary>
    public IReadOnlyList<Receipt>? BoughtAs { get; set; }

    /// <summary>Loose ends of the answer's nodes, from where its own part of the story goes on.</summary>
    public List<OpenEnd> Ends { get; } = [];

    public static Answer Read(SourceLine line, Vocabulary words)
    {
        if (line.Text[0] != '*') throw line.Mistake("Below a choice stand its answers, each beginning with \"*\".");

        var answer = new Answer(line);
        var brackets = Brackets().Match(line.Text);
        answer.Text = line.Text[1..brackets.Index].Trim();
        if (answer.Text.AsSpan().ContainsAny('[', ']')) throw line.Mistake("Square brackets stand at the end of an answer, and each is closed.");
        foreach (Capture tag in brackets.Groups["tag"].Captures) answer.ReadTag(tag.Value.Trim(), words);
        return answer;
    }

    private void ReadTag(string tag, Vocabulary words)
    {
        if (tag.StartsWith("if ", StringComparison.Ordinal))
        {
            OnlyIf = Test.Read(Line, tag[3..], words);
            return;
        }

        if (Amount().Match(tag) is { Success: true } amount)
        {
            var currency = words.Currency(Line, amount.Groups["currency"].Value);
            var (sign, changes) = amount.Groups["verb"].Value switch
            {
                "needs" => (">=", false),
                "earns" => ("+=", true),
                _ => ("-=", true),
            };
            if (Script.Length > 0) throw Line.Mistake("An answer has one price or one need.");
            Script = $"{currency} {sign} {amount.Groups["count"].Value};";
            if (changes) Effects.Add($"Currency.{currency} {sign} {amount.Groups["count"].Value}");
            IsOwned = changes && currency == Vocabulary.Hearts;
            if (!amount.Groups["name"].Success) return;
            if (!IsOwned) throw Line.Mistake("Only what is bought with hearts is owned, and has a name.");
            Name = Vocabulary.CheckName(Line, amount.Groups["name"].Value);
            return;
        }

        var change = Change.Read(Line, tag, words);
        // Whoever forgets the sign of "+1" would set the number to 1.
        if (change.Contains(" = ", StringComparison.Ordinal)) throw Line.Mistake($"\"{tag}\" needs a sign, as in \"+1\". A new value is given below the answer, with \"set\".");
        Effects.Add(change);
    }

    [GeneratedRegex(@"(\s*\[(?<tag>[^\]]+)\])*$")]
    private static partial Regex Brackets();

    [GeneratedRegex(@"^(?:(?<verb>needs|earns)\s+)?(?<count>\d+)\s+(?<currency>\w+)(?:\s+as\s+(?<name>\w+))?$")]
    private static partial Regex Amount();
}
