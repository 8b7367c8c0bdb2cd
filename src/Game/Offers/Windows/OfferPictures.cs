namespace Velmora.Game.Offers.Windows;

/// <summary>The pictures of offers, a folder for each name.</summary>
internal static class OfferPictures
{
    /// <summary>An image whose offer has no such picture is hidden.</summary>
    public static void Show(this Picture image, OfferName offer, string picture)
    {
        image.Sprite = Getter.GetSpriteByPath($"Offers/{offer}/{picture}");
        image.SetActive(image.Sprite is not null);
    }

    /// <summary>Shows an offer's banner above the catalog, as high as its drawing wants it.</summary>
    public static void ShowBanner(this Picture image, OfferName offer)
    {
        image.Show(offer, "banner");
        var size = image.Sprite?.Size ?? new(Screen.Width, 300);
        UIManager.Instance!.offerBannersParent.PreferredHeight = UIManager.Instance.CanvasRect.Width * size.Y / size.X;
    }

    public static Sprite? Button(OfferName offer) =>
        Getter.GetSpriteByPath(offer is OfferName.Smile or OfferName.MarlenaBounty ? "Offers/buttonBlue" : "Offers/buttonGreen");
}
