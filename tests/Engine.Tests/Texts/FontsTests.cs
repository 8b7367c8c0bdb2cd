/*
 * Checks that the fonts cover the letters of the game's languages, and what happens to a letter or
 * a font that isn't there.
 */
using Velmora.Engine.Tests.Drawing;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Tests.Texts;

public sealed class FontsTests
{
    [Theory]
    [InlineData("Nunito")]
    [InlineData("Literata")]
    public void Fonts_for_reading_know_every_letter_of_the_languages(string family)
    {
        const string Letters = "AZaz09 ÄÖÜäöüß ÀÉÈÇŒàéèçœ ĄĆĘŁŃÓŚŹŻąćęłńóśźż ÇĞİÖŞÜçğıöşü АЯЁаяё ҐЄІЇґєії áíñ¿¡ ãõ «»„“”‘’…—–№₽€";
        // On failure the message lists just the letters that the font lacks.
        Assert.True(Fonts.HasAll(family, Letters), string.Concat(Letters.Where(letter => !Fonts.HasAll(family, letter.ToString()))));
        Assert.False(Fonts.HasAll(family, "灯り"));
        Assert.True(Fonts.HasAll("MPlusRounded", "「灯りを持っていくの？」カタカナ、漢字～→"));
    }

    [Fact]
    public void What_nobody_can_draw_is_left_out_of_a_name()
    {
        // U+1FFFE is a noncharacter of Unicode, so no font is expected to draw it.
        const string nobodysLetter = "\U0001fffe";
        Assert.Equal("Zoë 灯 e\u0301", Fonts.Drawable($"Zoë{nobodysLetter} 灯 e\u0301"));
    }

    [Fact]
    public void A_missing_font_is_told_once_and_another_takes_its_place()
    {
        using var paper = new Paper();
        using var log = new LogLines();
        for (var i = 0; i < 3; i++) paper.Add(0, i * 100, 500, 100, new Label { Text = $"line {i}", Font = "Lost Sans" });

        using var drawn = paper.Draw();
        // Bright pixels prove that the text was drawn all the same; three labels with the lost
        // font make one line in the log.
        Assert.Contains(drawn.Pixels, pixel => pixel.Red > 200);
        Assert.Contains("Lost Sans", Assert.Single(log.Lines));
    }
}
