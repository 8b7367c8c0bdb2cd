/*
 * Checks that rouble prices are multiplied, kept within bounds and rounded to familiar endings.
 */
using Velmora.Game.Store.WebCheckout;

namespace Velmora.Features.Tests.Store.Payments;

public sealed class YookassaPriceTests
{
    [Theory]
    [InlineData(99, 1, 99)]
    [InlineData(100, 1, 99)]
    [InlineData(95, 1, 99)]
    [InlineData(40.5, 1, 36)]
    [InlineData(4, 1, 9)]
    [InlineData(525, 1, 499)]
    [InlineData(1490, 1, 1499)]
    [InlineData(75, 1.3, 99)]
    [InlineData(379, 1.2, 449)]
    [InlineData(30, 0.1, 18)]
    [InlineData(250, 3, 499)]
    public void Prices_look_like_prices(float price, float multiplier, int expected)
    {
        ServerManager.JsonData = new ServerStoriesJSONData { _personalization = new PersonalizationData { yookassa_price_multiplier = multiplier, yookassa_crossed_price_percent = 30 } };
        // 250 times 3 would be 750, yet 499 is expected: an extreme multiplier doesn't count in
        // full.
        Assert.Equal(expected, YookassaSDK.ApplyYookassaPriceMultiplier(price));
        // 149 / (1 - 0.30) = 212.857, whatever the multiplier.
        Assert.Equal("212,86 руб.", YookassaSDK.GetCrossedPrice(149));
    }
}
