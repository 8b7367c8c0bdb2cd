namespace Velmora.Game.Offers.Windows;

public static partial class OfferPopUpLocal
{
    /// <summary>Around the letters of an offer's name.</summary>
    public static Color TitleColor(OfferName offer) => Color.Hex(offer switch
    {
        OfferName.LoryLavishness => "#1969d2",
        OfferName.Horn => "#145fbe",
        OfferName.Smile => "#6eaa28",
        OfferName.MerryXmas or OfferName.Ultimatum or OfferName.NewYearParty => "#c82828",
        OfferName.LuckyDay => "#f07c00",
        OfferName.AdventureRoad => "#a02882",
        OfferName.UnlimitedChoice => "#1e3c91",
        OfferName.HappyTickets => "#462d5a",
        OfferName.SecretOffer => "#5a2d6e",
        OfferName.HappyHours => "#8c23aa",
        OfferName.EndlessJourney => "#1e4191",
        OfferName.FabulousChance => "#8c37af",
        OfferName.WelcomeBack => "#46699b",
        OfferName.Pumpkin => "#d74614",
        _ => "#9632c8",
    });
}
