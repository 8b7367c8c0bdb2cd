/*
 * Checks how a Label breaks, shrinks, shortens, colours and reveals its text. Add puts a label of
 * size 40 on a shared Paper, and a test then changes its properties and reads what is shown,
 * either from the label's own answers or from the pixels that the paper draws. The expected breaks
 * depend on the widths of real glyphs, so the constructor sets the default font before any label
 * is made.
 */
using System.Numerics;
using Velmora.Engine.Layout;
using Velmora.Engine.Tests.Drawing;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Tests.Texts;

public sealed class LabelTests : IDisposable
{
    private readonly Paper _paper = new();

    public LabelTests() => Fonts.Default = "Nunito";

    public void Dispose() => _paper.Dispose();

    /// <summary>
    /// A bar stands for a line break. In "あいう、えお" three signs of 40 would fit into 125, but then
    /// the comma would begin a line, so う goes down with it. Dashes, short words and quotation
    /// marks likewise stay with their neighbours.
    /// </summary>
    [Theory]
    [InlineData("one two three", 1000, "one two three")]
    [InlineData("one two three", 150, "one two|three")]
    [InlineData("one two\nthree", 1000, "one two|three")]
    [InlineData("Donaudampfschifffahrt", 200, "Donaudam|pfschifffah|rt")]
    [InlineData("well-known", 150, "well-|known")]
    [InlineData("Да — нет", 110, "Да —|нет")]
    [InlineData("Она из-за него", 130, "Она|из-за|него")]
    [InlineData("Мы в доме", 130, "Мы|в доме")]
    [InlineData("Tu pars « là » ?", 150, "Tu pars|« là » ?")]
    [InlineData("あいう、えお", 125, "あい|う、|えお")]
    [InlineData("今夜、その壁にドアがあった。", 330, "今夜、その壁に|ドアがあった。")]
    [InlineData("ほんの一瞬", 165, "ほんの|一瞬")]
    [InlineData("あい「うえ」お", 125, "あい|「う|え」お")]
    public void Lines_end_where_a_reader_expects_it(string text, float width, string lines)
    {
        var label = Add(text, width, 1000);
        // Left-aligned lines are filled as far as they go; the balancing that the next test checks
        // would move the breaks.
        label.Alignment = Alignment.Left;
        Assert.Equal(lines, string.Join('|', label.ShownLines));
    }

    /// <summary>
    /// The end of a sentence is a welcome break if the lines stay about equal, as after "over.";
    /// after "No." it would leave one very short line, so the break comes later.
    /// </summary>
    [Theory]
    [InlineData("I want it heard two floors down.", 500, "I want it heard|two floors down.")]
    [InlineData("The chapter is over. Come back tomorrow for more.", 700, "The chapter is over.|Come back tomorrow for more.")]
    [InlineData("There’s room in the suitcase for one more thing.", 600, "There’s room in the suitcase|for one more thing.")]
    [InlineData("No. I want it heard two floors down.", 500, "No. I want it heard|two floors down.")]
    [InlineData("I want it heard two floors down.", 1000, "I want it heard two floors down.")]
    [InlineData("部屋がオープンします。のぞいてください。", 420, "部屋が|オープンします。|のぞいてください。")]
    [InlineData("空きがないか、書き込みができない状態です。", 500, "空きがないか、|書き込みができない|状態です。")]
    [InlineData("行きますか？　行きますよ", 300, "行きますか？|行きますよ")]
    [InlineData("First.\nI want it heard two floors down.", 500, "First.|I want it heard|two floors down.")]
    public void Centred_lines_are_of_about_equal_length(string text, float width, string lines) =>
        Assert.Equal(lines, string.Join('|', Add(text, width, 1000).ShownLines));

    [Fact]
    public void A_text_just_fits_into_its_preferred_size()
    {
        foreach (var text in new[] { "Ask about the lamp", "Спросить о фонаре", "灯りについて尋ねる" })
        {
            // The label starts far too small, so its preferred size must not depend on the room
            // that it has at the moment.
            var label = Add(text, 10, 10);
            label.Rect.SetSize(label.PreferredSize);
            Assert.Equal(1, label.LineCount);
        }
    }

    [Fact]
    public void Automatic_size_shrinks_only_as_far_as_needed_and_allowed()
    {
        var text = "A sentence that needs a little more room than it gets";
        // The same text gets ample room, too little room, and so little that even the least size
        // can't fit.
        var (free, tight, least) = (Add(text, 1000, 500), Add(text, 300, 100), Add(text, 60, 40));
        foreach (var label in new[] { free, tight, least }) label.MinSize = 20;

        Assert.Equal(40, free.ShownSize);
        Assert.InRange(tight.ShownSize, 21, 39);
        // All lines together have to fit into the height of 100.
        Assert.True(tight.LineCount * tight.ShownSize <= 100);
        // The least size wins over fitting: the text may overflow, but it doesn't get smaller than
        // 20.
        Assert.Equal(20, least.ShownSize, 0.5f);
    }

    [Fact]
    public void Dots_end_a_text_that_has_no_room()
    {
        var label = Add("one two three four five six seven eight nine ten", 200, 120);
        label.Ellipsis = true;
        // A height of 120 has room for two lines at size 40, so the dots come at the end of the
        // second.
        Assert.Equal(2, label.LineCount);
        Assert.EndsWith("…", label.ShownLines.Last());

        label.MaxLines = 1;
        Assert.Single(label.ShownLines, "one two…");

        // With enough width the whole text fits into the one line allowed, so the dots have to go
        // again.
        label.Rect.SetSize(new Vector2(1000, 120));
        Assert.Single(label.ShownLines, label.Text);
    }

    /// <summary>
    /// A tag that isn't understood, such as &lt;color=red&gt; without a hexadecimal value, stays as
    /// text, while a closing tag without its opening one is dropped.
    /// </summary>
    [Theory]
    [InlineData("<b>bold</b> and <color=#ff0000>red</color>", "bold and red")]
    [InlineData("<size=75%>a</size><size=26>b</size><alpha=#80>c", "abc")]
    [InlineData("2 < 3 and <unknown> and <color=red>", "2 < 3 and <unknown> and <color=red>")]
    [InlineData("</b>open <i>end", "open end")]
    public void Tags_are_taken_out_and_anything_else_stays(string text, string plain)
    {
        var label = Add(text, 1000, 100);
        Assert.Equal(plain, label.PlainText);

        label.Tags = false;
        Assert.Equal(text, label.PlainText);

        label.Tags = true;
        // Escape has to undo the effect of Tags: the escaped text, read with tags on, shows the
        // same signs as the raw one.
        label.Text = Label.Escape(text);
        Assert.Equal(text, label.PlainText);
    }

    [Fact]
    public void Tags_colour_their_part_and_fade_with_the_label()
    {
        var label = Add("<color=#ff0000>I</color>I<alpha=#00>I", 1000, 100);
        (label.Size, label.Alignment, label.Color) = (100, Alignment.Left, Color.White.WithAlpha(0.4f));
        // The three letters are the same, so each takes a third of the width and their middles lie
        // at 0.5, 1.5 and 2.5 steps.
        var step = label.PreferredSize.X / 3;
        var middle = label.Rect.Height / 2;

        // One hexadecimal digit per channel: 0.4 of 255 is 102, or 66, hence 6. The label's alpha
        // dims the red letter too, and the last one is fully transparent.
        Assert.Equal("600 666 000", _paper.At(new(step / 2, middle), new(step * 1.5f, middle), new(step * 2.5f, middle)));
    }

    [Fact]
    public void A_label_underlines_its_text_as_the_tag_does()
    {
        var label = Add("<u>lamp</u>", 1000, 100);
        using var tagged = _paper.Draw();
        (label.Text, label.Underline) = ("lamp", true);
        using var whole = _paper.Draw();
        label.Underline = false;
        using var plain = _paper.Draw();

        Assert.True(whole.Bytes.AsSpan().SequenceEqual(tagged.Bytes));
        // Without this the test would also pass if neither way drew a line.
        Assert.False(whole.Bytes.AsSpan().SequenceEqual(plain.Bytes));
    }

    [Fact]
    public void Typing_never_moves_or_cuts_what_is_already_there()
    {
        // A letter with an accent of its own, and one of two code units.
        var label = Add("ae\u0301𠮷b", 1000, 100);
        // Counted in UTF-16 code units: a, e, the accent, two for 𠮷, and b.
        Assert.Equal(6, label.CharacterCount);
        var pictures = new List<byte[]>();
        for (label.VisibleCharacters = 0; label.VisibleCharacters <= 6; label.VisibleCharacters++)
        {
            using var bitmap = _paper.Draw();
            pictures.Add(bitmap.Bytes);
        }

        bool[] changes = [.. Enumerable.Range(1, 6).Select(i => !pictures[i].AsSpan().SequenceEqual(pictures[i - 1]))];
        // Nothing new shows at 2 and 4: the e waits for its accent and the first half of 𠮷 for its
        // second, so a reader never sees a broken letter.
        Assert.Equal([true, false, true, false, true, true], changes);
        // The text is light on dark, so a byte that gets smaller means that something already
        // shown has moved or vanished.
        for (var i = 1; i <= 6; i++) Assert.True(pictures[i - 1].Zip(pictures[i]).All(pair => pair.First <= pair.Second));
    }

    [Fact]
    public void A_caret_set_at_a_character_finds_it_again()
    {
        var label = Add("Where the lamp\nstood, nobody knows", 220, 300);
        for (var i = 0; i < label.CharacterCount; i++)
        {
            // The middle between the caret's two ends lies within its line, so IndexAt can't take
            // it for a neighbouring one.
            var (bottom, top) = label.CaretAt(i);
            // The end of a wrapped line and the start of the next one are one place in the text.
            if (label.Text[i] != ' ') Assert.Equal(i, label.IndexAt((bottom + top) / 2));
        }
    }

    private Label Add(string text, float width, float height)
    {
        var label = new Label { Text = text, Size = 40 };
        _paper.Add(0, 0, width, height, label);
        return label;
    }
}
