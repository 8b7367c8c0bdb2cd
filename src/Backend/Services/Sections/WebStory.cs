using System.Text.RegularExpressions;
using Velmora.Backend.Books;

namespace Velmora.Backend.Services.Sections;

/// <summary>A story that is played on the website, from the passage "start" to one of its endings.</summary>
internal sealed partial record WebStory(SiteText Text, IReadOnlyDictionary<string, WebStory.Passage> Passages)
{
    /// <exception cref="BookException">It holds a line that makes no sense, or a choice that leads nowhere.</exception>
    public static WebStory Read(SiteText text)
    {
        var passages = new Dictionary<string, Passage>();
        var ways = new List<(int Line, string To)>();
        Passage? passage = null;
        foreach (var (number, line) in text.Body.Split('\n').Select(line => line.TrimEnd()).Index())
        {
            if (line.StartsWith("==", StringComparison.Ordinal))
            {
                if (HeadLine().Match(line) is not { Success: true } head) throw text.Mistake(number, "A passage begins with \"== name\", an ending with \"== name | Title\". Names have English letters.");
                passage = new Passage(WebPages.KeepTogether(head.Groups["ending"].Value)) { Line = number };
                if (!passages.TryAdd(head.Groups["name"].Value, passage)) throw text.Mistake(number, $"There are two passages \"{head.Groups["name"].Value}\".");
            }
            else if (passage is null)
            {
                throw text.Mistake(number, "A story begins with \"== start\".");
            }
            else if (line.StartsWith("* ", StringComparison.Ordinal) || LeadsOn().IsMatch(line))
            {
                if (ChoiceLine().Match(line) is not { Success: true } choice) throw text.Mistake(number, "A choice is written as \"* words -> passage\", with \"[note]\" before the arrow or \"+note\" at the end.");
                passage.Choices.Add(new Choice(WebPages.KeepTogether(choice.Groups["text"].Value), choice.Groups["needs"].Value, choice.Groups["to"].Value, choice.Groups["note"].Value));
                ways.Add((number, choice.Groups["to"].Value));
            }
            else
            {
                passage.Lines.Add(line);
            }
        }

        if (ways.Find(way => !passages.ContainsKey(way.To)) is { To: not null } lost) throw text.Mistake(lost.Line, $"There is no passage \"{lost.To}\".");
        return passages.ContainsKey("start") ? new WebStory(text, passages) : throw text.Mistake(0, "There is no passage \"start\".");
    }

    /// <summary>What the page can do without, but its author should mend.</summary>
    public IReadOnlyList<Mistake> FindSlips() => [.. Passages.Values.Where(passage => passage.Ending.Length > 0 == passage.Choices.Count > 0)
        .SelectMany(odd => Text.Mistake(odd.Line, "A passage has choices; an ending has none, but a title, as in \"== name | Title\".").Mistakes)];

    // Names stand in the page's address, so they have English letters.
    [GeneratedRegex(@"^== (?<name>[A-Za-z0-9_]+)(?: \| (?<ending>.+))?$")]
    private static partial Regex HeadLine();

    /// <summary>An arrow or a square bracket among the words is a slip: the choice would be open to all, or lead elsewhere.</summary>
    [GeneratedRegex(@"^\* (?<text>(?:(?!->)[^\[\]])+?)(?: \[(?<needs>[A-Za-z0-9_]+)\])? -> (?<to>[A-Za-z0-9_]+)(?: \+(?<note>[A-Za-z0-9_]+))?$")]
    private static partial Regex ChoiceLine();

    /// <summary>What a choice begins or ends with, also one with a slip. Any other arrow is one of the story's own.</summary>
    [GeneratedRegex(@"^\*[^*]*->|-> *[A-Za-z0-9_]+(?: \+[A-Za-z0-9_]+)?$")]
    private static partial Regex LeadsOn();

    /// <param name="Ending">Its title; empty where the story goes on.</param>
    public sealed record Passage(string Ending)
    {
        internal int Line { get; init; }

        internal List<string> Lines { get; } = [];

        /// <summary>In paragraphs.</summary>
        public string[] Text =>
            [.. string.Join('\n', Lines).Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(WebPages.KeepTogether)];

        public List<Choice> Choices { get; } = [];
    }

    /// <param name="Needs">It is offered only to whoever has noted this; empty for everybody.</param>
    /// <param name="Note">What it notes, or nothing.</param>
    public sealed record Choice(string Text, string Needs, string To, string Note);
}
