/*
 * Opens the offers of the shop's Offers section one after another in a single game per language.
 * For each it checks the screen with the pop-up and, after Escape, the screen with the banner that
 * leads back to it.
 */
namespace Velmora.Features.Tests.Offers;

public sealed class OfferLooksTests
{
    /// <summary>Each offer that the game ships with has its pictures and fits in languages with long words and other letters.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Every_offer_has_its_pictures(string language)
    {
        using var game = TestGame.Start(language);
        game.EnterMenu(keepOffers: true);
        foreach (var offer in Purchaser.GetInAppDataByShopSection(EShopSection.Offers))
        {
            // Without a schedule and with a fixed duration, the time left on the screen doesn't
            // depend on the offer's own dates. This must happen before the offer is shown.
            var configuration = offer.saleItemSet!.OfferConfiguration!;
            (configuration.ScheduledEvents, configuration.BasicOfferInfo!.Duration) = (null, TimeSpan.FromHours(29.5));
            var name = offer.GetOfferMetaData()!.OfferName;
            OfferController.ShowNewOffer(offer);
            game.Stage.Run(1);
            Screens.Check(game.Stage, $"offer_{name}_{language}");
            game.Stage.Press(Key.Escape);
            game.Stage.Run(1);
            Screens.Check(game.Stage, $"offer_banner_{name}_{language}");
        }
    }
}
