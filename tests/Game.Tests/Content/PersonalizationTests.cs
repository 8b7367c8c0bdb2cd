/*
 * Checks the rules that ServerStoriesJSONData applies from its _personalization: bonuses on
 * offers, discounts on chapter costs, and which triggers may show an offer. With wraps the given
 * settings, so neither a game nor a server is needed.
 */
namespace Velmora.Game.Tests.Content;

public sealed class PersonalizationTests
{
    /// <summary>
    /// The bonus is cut, not rounded: 10 percent of 7 is 0.7 and adds nothing. A negative amount is
    /// returned as it is.
    /// </summary>
    [Theory]
    [InlineData(100, 15, 115)]
    [InlineData(7, 10, 7)]
    [InlineData(-5, 10, -5)]
    [InlineData(5, 0, 5)]
    public void An_offers_bonus_is_cut_to_whole_pieces(int amount, int percent, int given) =>
        Assert.Equal(given, With(new() { offer_bonus_percent = percent }).ApplyOfferBonus(amount));

    /// <summary>
    /// The rest is cut as well, so 2.5 becomes 2 and 8.5 becomes 8. A price above zero keeps at
    /// least 1, while one that was 0 stays 0.
    /// </summary>
    [Theory]
    [InlineData(5, 50, 2)]
    [InlineData(10, 15, 8)]
    [InlineData(3, 100, 1)]
    [InlineData(0, 50, 0)]
    public void A_discount_never_makes_a_choice_free(int price, int percent, int left) =>
        Assert.Equal(left, With(new() { chapter_cost_discount = percent }).ApplyChapterCostDiscount(price));

    /// <summary>
    /// If any trigger is named as enabled, only the named ones fire and the forbidden ones are not
    /// looked at, even for the same name. Otherwise all fire but the forbidden.
    /// </summary>
    [Theory]
    [InlineData("shop", "", "shop", true)]
    [InlineData("shop", "", "exit", false)]
    [InlineData("shop", "shop", "shop", true)]
    [InlineData("", "shop", "shop", false)]
    [InlineData("", "shop", "exit", true)]
    [InlineData("", "", "exit", true)]
    public void Named_triggers_go_before_forbidden_ones(string enabled, string disabled, string trigger, bool fires)
    {
        var triggers = new OfferTriggersConfig { enabled = Names(enabled), disabled = Names(disabled) };
        Assert.Equal(fires, With(new() { offer_triggers = triggers }).IsOfferTriggerEnabled(trigger));

        // Without the option an empty text would give one empty name, and the list would no longer
        // count as empty.
        static string[] Names(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    private static ServerStoriesJSONData With(PersonalizationData personalization) => new() { _personalization = personalization };
}
