/*
 * Checks how a text that is nothing but a link to another text is recognised, and how Resolve
 * follows such links to the text at their end.
 */
namespace Velmora.Game.Tests.Content;

public sealed class BookTextLinksTests
{
    /// <summary>
    /// Spaces around the link and one pair of asterisks are allowed. The keyword must match in
    /// case, and the target needs a dot with something before it and no space inside.
    /// </summary>
    [Theory]
    [InlineData("SystemLinkTo Chapter1.Line7", "Chapter1.Line7")]
    [InlineData("  *SystemLinkTo Chapter1.Line7* ", "Chapter1.Line7")]
    [InlineData("See SystemLinkTo Chapter1.Line7", null)]
    [InlineData("**SystemLinkTo Chapter1.Line7", null)]
    [InlineData("systemlinkto Chapter1.Line7", null)]
    [InlineData("SystemLinkTo Line7", null)]
    [InlineData("SystemLinkTo .Line7", null)]
    [InlineData("SystemLinkTo Chapter1.Line 7", null)]
    [InlineData("SystemLinkTo", null)]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void Only_a_whole_text_is_a_link(string? text, string? target)
    {
        Assert.Equal(target is not null, BookTextLinks.TryParseSystemLink(text, out var found));
        Assert.Equal(target ?? "", found);
    }

    [Fact]
    public void A_link_may_be_64_letters_long()
    {
        // "a." and 62 letters make 64. The limit is on the target alone, without the keyword.
        var longest = "a." + new string('b', 62);

        Assert.True(BookTextLinks.TryParseSystemLink("SystemLinkTo " + longest, out _));
        Assert.False(BookTextLinks.TryParseSystemLink("SystemLinkTo " + longest + "b", out _));
    }

    [Fact]
    public void Links_are_followed_eight_times_and_never_in_a_circle_without_end()
    {
        // t.9 is the text, t.0 the ninth link before it.
        string Chain(string id) => id == "t.9" ? "The end" : $"SystemLinkTo t.{int.Parse(id[2..]) + 1}";

        // From t.1 to t.9 are eight steps. From t.0 there are nine, so Resolve stops at t.8 and
        // returns its text, which is still a link.
        Assert.Equal("The end", BookTextLinks.Resolve("t.1", Chain));
        Assert.Equal("SystemLinkTo t.9", BookTextLinks.Resolve("t.0", Chain));
        // A text that links to itself comes back as the link it is.
        Assert.Equal("SystemLinkTo a.a", BookTextLinks.Resolve("a.a", _ => "SystemLinkTo a.a"));
    }
}
