/*
 * Checks how many sentences of a text Subtitles keeps, when the last of them ends, and that each
 * line is taken from the text unchanged.
 */
using Velmora.Game.Services.Films;

namespace Velmora.Features.Tests.Services;

public sealed class SubtitlesTests
{
    private const string Long = "In a town by the sea every promise is kept by a small flame, and nobody remembers who lit the first of them";

    [Theory]
    [InlineData("", 0)]
    [InlineData("One. Two! Three?", 3)]
    [InlineData(Long, 1)]
    [InlineData($"{Long}. {Long}. {Long}.", 2)]
    [InlineData("終電が行ってしまうと、その茶店は開く。お代は「今日あった、いちばんいいこと」。", 2)]
    public void As_many_sentences_are_told_as_there_is_time_for(string text, int sentences)
    {
        var lines = Subtitles.Of(text);

        Assert.Equal(sentences, lines.Count);
        // The last line has to end between about 8 and 11.5 seconds, whether one short text or two
        // long sentences are told.
        if (sentences > 0) Assert.InRange(lines[^1].To, 7.99f, 11.51f);
        Assert.All(lines, line => Assert.Contains(line.Text, text));
    }
}
