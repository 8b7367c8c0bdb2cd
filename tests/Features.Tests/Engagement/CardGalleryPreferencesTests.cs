/*
 * Checks how records of hidden and visible cards are merged, added to and turned into two tabs, by
 * calling CardGalleryPreferences without starting a game. Read and Write translate between records
 * and short text, so a row of data shows input and result in one notation. At equal times the
 * hidden state wins, from whichever side it comes.
 */
using System.Globalization;

namespace Velmora.Features.Tests.Engagement;

public sealed class CardGalleryPreferencesTests
{
    private static readonly string[] Earned = ["a", "b", "", "b", "c"];

    /// <summary>A change is written as card, "-" for hidden or "+" for visible, and its time.</summary>
    [Theory]
    [InlineData("a-5", "a+7", "a+7")]
    [InlineData("a+7", "a-5", "a+7")]
    [InlineData("a+5", "a-5", "a-5")]
    [InlineData("a-5", "a+5", "a-5")]
    [InlineData("b-5 a-0 -9", "a+3 c--1", "a+3 b-5")]
    public void The_newest_change_of_a_card_counts(string first, string second, string merged) =>
        Assert.Equal(merged, Write(CardGalleryPreferences.Merge(Read(first), Read(second))));

    /// <summary>
    /// The expected time is the greatest of 1, now and the newest known time plus one: with b at
    /// 5000 and now at 1000, the new changes get 5001. Cards that aren't earned or already have the
    /// wanted state add nothing, nor does a change once the newest time is the largest long.
    /// </summary>
    [Theory]
    [InlineData("", "a", true, 0, "a-1")]
    [InlineData("b-5000", "a c", true, 1000, "a-5001 b-5000 c-5001")]
    [InlineData("b-5000", "b", false, 9000, "b+9000")]
    [InlineData("b-5000", "b x", true, 9000, "b-5000")]
    [InlineData("b-9223372036854775807", "a b", false, 9000, "b-9223372036854775807")]
    public void A_change_is_later_than_all_before(string known, string selected, bool hidden, long now, string expected) =>
        Assert.Equal(expected, Write(CardGalleryPreferences.SetHidden(Earned, Read(known), selected.Split(' '), hidden, now)));

    [Fact]
    public void The_tabs_share_the_earned_cards()
    {
        // x isn't earned, so it is in neither tab; a has no change and counts as visible.
        var known = Read("b-5 x-5 c+5");
        Assert.Equal(["a", "c"], CardGalleryPreferences.Cards(Earned, known, hidden: false));
        Assert.Equal(["b"], CardGalleryPreferences.Cards(Earned, known, hidden: true));
    }

    private static IEnumerable<CardVisibility> Read(string changes) => changes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(change =>
    {
        // The first sign ends the card, so "c--1" is card c, hidden, at the time -1.
        var sign = change.IndexOfAny(['-', '+']);
        return new CardVisibility { CardId = change[..sign], Hidden = change[sign] == '-', ChangedAt = long.Parse(change[(sign + 1)..], CultureInfo.InvariantCulture) };
    });

    private static string Write(IEnumerable<CardVisibility> changes) =>
        string.Join(' ', changes.Select(change => $"{change.CardId}{(change.Hidden ? '-' : '+')}{change.ChangedAt}"));
}
