namespace Velmora.Game.Offers;

/// <summary>Decides which offer the player sees, and when.</summary>
public static partial class OfferController
{
    /// <summary>True when an offer was shown.</summary>
    public static bool TryActivateOffer(TriggerEvent trigger) => false;

    /// <summary>Shows the running offer above the catalog; null takes the banner away.</summary>
    public static void RefreshBanner(OfferEntry? entry)
    {
    }
}
