using System.Text.RegularExpressions;

namespace Velmora.Game.Services.Films;

/// <summary>Tells the beginning of a story, sentence by sentence, as fast as people read.</summary>
internal static partial class Subtitles
{
    private const float Shortest = 8;
    private const float Longest = 11.5f;
    private const float LettersASecond = 24;

    /// <summary>A sentence and its place on the film.</summary>
    public readonly record struct Line(string Text, float From, float To);

    /// <summary>As many whole sentences as there is time for, at least one.</summary>
    public static IReadOnlyList<Line> Of(string text)
    {
        var sentences = Sentence().Matches(text).Select(match => match.Value.Trim()).Where(sentence => sentence.Length > 0).ToArray();
        var taken = new List<(string Text, float Seconds)>();
        foreach (var sentence in sentences)
        {
            var seconds = Seconds(sentence);
            if (taken.Count > 0 && taken.Sum(line => line.Seconds) + seconds > Longest) break;
            taken.Add((sentence, seconds));
        }

        var sum = taken.Sum(line => line.Seconds);
        var pace = Math.Clamp(sum, Shortest, Longest) / sum;
        var lines = new List<Line>();
        foreach (var (line, seconds) in taken)
        {
            var from = lines.Count > 0 ? lines[^1].To : 0;
            lines.Add(new Line(line, from, from + seconds * pace));
        }

        return lines;
    }

    /// <summary>A Japanese letter says as much as two or three of ours.</summary>
    private static float Seconds(string sentence) => 1 + sentence.Sum(letter => letter >= '\u3000' ? 2.5f : 1) / LettersASecond;

    [GeneratedRegex(@"[^.!?…。！？]+[.!?…。！？]*[”»""」]?")]
    private static partial Regex Sentence();
}
