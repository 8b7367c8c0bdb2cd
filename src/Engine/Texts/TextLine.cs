namespace Velmora.Engine.Texts;

/// <summary>Clusters of one line, without the blanks at its end; the width is a share of the font size.</summary>
/// <param name="GoesOn">The paragraph continues on the next line.</param>
/// <param name="HasDots">Ends with "…", because what follows has no room.</param>
internal readonly record struct TextLine(int First, int End, float Width, bool GoesOn, bool HasDots = false)
{
    /// <summary>Fills lines with as many words as go in. A word that is longer than a line is cut.</summary>
    public static void Fill(ShapedText text, float width, List<TextLine> lines, out bool cutWord)
    {
        lines.Clear();
        cutWord = false;
        var clusters = text.Clusters;
        var (first, filled) = (0, 0f);
        // The last place where the line may end.
        var (end, endWidth) = (-1, 0f);
        for (var i = 0; i < clusters.Count; i++)
        {
            var cluster = clusters[i];
            if (cluster.After == LineBreak.Forced)
            {
                lines.Add(Line(clusters, first, i, filled, false));
                (first, filled, end) = (i + 1, 0, -1);
                continue;
            }

            if (filled + cluster.Width > width && cluster.After != LineBreak.Space && i > first)
            {
                if (end < 0)
                {
                    (end, endWidth) = (i, filled);
                    cutWord = true;
                }

                lines.Add(Line(clusters, first, end, endWidth, true));
                i = end - 1;
                (first, filled, end) = (end, 0, -1);
                continue;
            }

            filled += cluster.Width;
            if (cluster.After is LineBreak.Allowed or LineBreak.Space) (end, endWidth) = (i + 1, filled);
        }

        lines.Add(Line(clusters, first, clusters.Count, filled, false));
    }

    private static TextLine Line(IReadOnlyList<ShapedText.Cluster> clusters, int first, int end, float width, bool goesOn)
    {
        while (end > first && clusters[end - 1].After == LineBreak.Space) width -= clusters[--end].Width;
        return new TextLine(first, end, width, goesOn);
    }
}
