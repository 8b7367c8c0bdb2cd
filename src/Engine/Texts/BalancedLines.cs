namespace Velmora.Engine.Texts;

/// <summary>Breaks centred paragraphs into lines of about equal length, and rather between sentences than within them.</summary>
internal static class BalancedLines
{
    private const string SentenceEnds = ".!?…:。！？：";
    private const string PauseEnds = ",;—–、，；";
    private const string ClosingMarks = "»”’\")』」）";

    /// <summary>What it costs to end a line at a place, where 1 is the cost of a line that differs from the others by the whole width.</summary>
    private const float AfterPause = 0.06f, AfterWord = 0.09f, AfterLittleWord = 0.13f, InWord = 0.6f;

    /// <summary>In letters.</summary>
    private const int LittleWord = 3;

    /// <param name="Cluster">With which a line may begin.</param>
    /// <param name="Start">How far from the paragraph's beginning that is.</param>
    /// <param name="End">How far the line before reaches, without the blank at its end.</param>
    private readonly record struct Place(int Cluster, float Start, float End, float Cost);

    /// <param name="lines">Those of one paragraph, each as full as it could be. There will be as many.</param>
    public static void Arrange(ShapedText text, Span<TextLine> lines, float width)
    {
        var places = FindPlaces(text, lines[0].First, lines[^1].End);
        var usual = places[^1].End / lines.Length;
        // What the best way to a place costs with a number of lines, and where the last of them begins.
        var ways = new (float Cost, int From)[lines.Length + 1, places.Count];
        for (var count = 1; count <= lines.Length; count++)
        {
            for (var to = count; to < places.Count; to++)
            {
                ways[count, to] = (float.PositiveInfinity, 0);
                for (var from = to - 1; from >= count - 1; from--)
                {
                    var length = places[to].End - places[from].Start;
                    if (length > width) break;
                    if (count == 1 && from > 0) continue;
                    var cost = ways[count - 1, from].Cost + places[to].Cost + MathF.Pow((length - usual) / width, 2);
                    if (cost < ways[count, to].Cost) ways[count, to] = (cost, from);
                }
            }
        }

        var end = places.Count - 1;
        if (float.IsInfinity(ways[lines.Length, end].Cost)) return;
        for (var line = lines.Length; line > 0; line--)
        {
            var begin = ways[line, end].From;
            lines[line - 1] = TextLine.Line(text, places[begin].Cluster, places[end].Cluster, places[end].Start - places[begin].Start, line < lines.Length);
            end = begin;
        }
    }

    private static List<Place> FindPlaces(ShapedText text, int first, int end)
    {
        List<Place> places = [new(first, 0, 0, 0)];
        var filled = 0f;
        for (var i = first; i < end; i++)
        {
            var cluster = text.Clusters[i];
            var before = filled;
            filled += cluster.Width;
            if (i == end - 1) places.Add(new Place(end, filled, filled, 0));
            else if (cluster.After is LineBreak.Space or LineBreak.Allowed or LineBreak.InWord)
                places.Add(new Place(i + 1, filled, cluster.After == LineBreak.Space ? before : filled, CostAfter(text.Plain, cluster)));
        }

        return places;
    }

    private static float CostAfter(string text, ShapedText.Cluster cluster)
    {
        if (cluster.After == LineBreak.InWord) return InWord;
        var at = cluster.End - 1;
        while (at > 0 && (char.IsWhiteSpace(text[at]) || ClosingMarks.Contains(text[at]))) at--;
        if (SentenceEnds.Contains(text[at])) return 0;
        if (PauseEnds.Contains(text[at])) return AfterPause;
        // Articles and prepositions belong to what follows.
        var letters = 0;
        while (letters <= at && char.IsLetter(text[at - letters])) letters++;
        return letters <= LittleWord ? AfterLittleWord : AfterWord;
    }
}
