namespace Velmora.Game.Offers.Windows;

/// <summary>Above the catalog, as long as an offer runs: what it gives, its price and its end. A tap opens the offer.</summary>
public sealed class OfferBannerHandler : BaseUnit
{
    private string? _marketID;

    public required Picture personImage { get; init; }
    public required OnClickButtonAnimation button { get; init; }
    public required Picture buttonImage { get; init; }
    public required Label priceTMP { get; init; }
    public required OfferAmounts amounts { get; init; }
    public required OfferCountdown countdown { get; init; }

    public static OfferBannerHandler? CreateOfferBanner() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.OfferBanner, UIManager.Instance!.offerBannersParent.Owner) as OfferBannerHandler;

    /// <param name="data">The offer's <see cref="InAppData"/>.</param>
    public override Page SetValues(object? data)
    {
        if (data is not InAppData { marketID: { } id } product || product.GetOfferMetaData() is not { } offer)
        {
            // The store no longer has it.
            OfferController.RefreshBanner(null);
            return this;
        }

        personImage.ShowBanner(offer.OfferName);
        buttonImage.Sprite = OfferPictures.Button(offer.OfferName);
        amounts.Show(product.GetReward());
        _marketID = id;
        ShowPrice();
        Owner.Add(new Listener(StoreHandler.Changed, ShowPrice));
        button.OnEndAnimation.Add(() => OfferController.ShowOfferPopUp(product));
        countdown.SecondsLeft = () => OfferJournalManager.GetTimeLeft(offer);
        countdown.Finished.Add(() => OfferController.RefreshBanner(null));
        return this;
    }

    private void ShowPrice() => priceTMP.Text = Localiz.GetLocalPrice(_marketID!);
}
