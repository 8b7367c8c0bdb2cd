namespace Velmora.Engine.Texts;

/// <summary>Clusters of one line, without the blanks at its end; the width is a share of the font size.</summary>
/// <param name="Scale">Height of the line; more than 1 when it holds larger text.</param>
/// <param name="GoesOn">The paragraph continues on the next line.</param>
/// <param name="HasDots">Ends with "…", because what follows has no room.</param>
internal readonly record struct TextLine(int First, int End, float Width, float Scale, bool GoesOn, bool HasDots = false)
{
    /// <summary>How full a line must be at least for a word to move to the next one as a whole, where it could also be parted.</summary>
    private const float FullEnough = 0.6f;

    /// <summary>Fills lines with as many words as go in. A word that is longer than a line is cut.</summary>
    /// <param name="wholeWords">Lines may be short rather than end inside a word.</param>
    public static void Fill(ShapedText text, float width, bool wholeWords, List<TextLine> lines, out bool cutWord)
    {
        lines.Clear();
        cutWord = false;
        var clusters = text.Clusters;
        var (first, filled) = (0, 0f);
        // The last place where the line may end, and whether it lies inside a word.
        var (end, endWidth, inWord) = (-1, 0f, false);
        for (var i = 0; i < clusters.Length; i++)
        {
            var cluster = clusters[i];
            if (cluster.After == LineBreak.Forced)
            {
                lines.Add(Line(text, first, i, filled, false));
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

                lines.Add(Line(text, first, end, endWidth, true));
                i = end - 1;
                (first, filled, end) = (end, 0, -1);
                continue;
            }

            filled += cluster.Width;
            if (cluster.After is LineBreak.Allowed or LineBreak.Space) (end, endWidth, inWord) = (i + 1, filled, false);
            else if (cluster.After == LineBreak.InWord && (end < 0 || inWord || (!wholeWords && endWidth < width * FullEnough))) (end, endWidth, inWord) = (i + 1, filled, true);
        }

        lines.Add(Line(text, first, clusters.Length, filled, false));
    }

    /// <summary>Height of some lines, as a share of the font size.</summary>
    /// <param name="lineHeight">Distance of the lines as a multiple of the font's own.</param>
    public static float HeightOf(ShapedText text, List<TextLine> lines, int count, float lineHeight)
    {
        var height = 0f;
        for (var i = 0; i < count; i++) height += lines[i].Scale * (i == 0 ? 1 : lineHeight);
        return height * text.LineHeight;
    }

    /// <summary>The clusters from <paramref name="first"/> to before <paramref name="end"/>, less the blanks at their end.</summary>
    public static TextLine Line(ShapedText text, int first, int end, float width, bool goesOn)
    {
        var clusters = text.Clusters;
        while (end > first && clusters[end - 1].After == LineBreak.Space) width -= clusters[--end].Width;
        var scale = end > first ? 0f : 1;
        for (var i = first; i < end; i++) scale = Math.Max(scale, text.Pieces[clusters[i].Piece].Look.Scale);
        return new TextLine(first, end, width, scale, goesOn);
    }
}
