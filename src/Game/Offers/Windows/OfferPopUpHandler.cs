/*
 * Fills the offer pop-up from one InAppData and carries the player's answer to the shop, the
 * tracking and the partner program. CreateOfferPopUpHandler makes the window, then SetValues has
 * to supply the offer: it writes picture, name, rewards, price and badge, and connects the
 * buttons, the countdown and the store listener. Closing, running out of time and buying all end
 * in Hide. OnDisabled reports the offer as closed, unless Buy has set _wasPurchased before.
 */
namespace Velmora.Game.Offers.Windows;

/// <summary>One offer with all it gives, its price and its end.</summary>
public sealed class OfferPopUpHandler : BaseUnit
{
    private const string Currency = "USD";

    private InAppData? inAppData;
    private double _offerShownTime;
    /// <summary>
    /// Set once the player goes on to pay, whatever comes of the payment, so that OnDisabled
    /// doesn't count this window as dismissed.
    /// </summary>
    private bool _wasPurchased;

    public required Picture personImage { get; init; }

    /// <summary>The name as a drawing.</summary>
    public required Picture offerNameImage { get; init; }

    /// <summary>The name in words, for languages that the drawing doesn't speak.</summary>
    public required Label offerNameText { get; init; }

    public required Button close { get; init; }
    public required Button bgButton { get; init; }
    public required OnClickButtonAnimation buyButton { get; init; }
    public required Picture buyButtonImage { get; init; }
    public required Label priceText { get; init; }
    public required OfferAmounts amounts { get; init; }
    public required OfferCountdown countdown { get; init; }
    public required Label valueBadge { get; init; }

    public static OfferPopUpHandler? CreateOfferPopUpHandler() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.Offer, PrefabFactory.parentPopUp) as OfferPopUpHandler;

    /// <param name="data">The offer's <see cref="InAppData"/>.</param>
    public override Page SetValues(object? data)
    {
        inAppData = data as InAppData;
        // Fails alike for null, for data of another type and for a product without offer data. The
        // window then hides before any handler is connected, and inAppData may stay null.
        if (inAppData?.GetOfferMetaData() is not { } offer)
        {
            Log.Error($"[OfferPopUpHandler] \"{inAppData?.marketID}\" is no offer.");
            Hide();
            return this;
        }

        personImage.Show(offer.OfferName, "popUp");
        buyButtonImage.Sprite = OfferPictures.Button(offer.OfferName);
        ShowName(offer.OfferName);
        amounts.Show(inAppData.GetReward());
        priceText.Text = Localiz.GetLocalPrice(inAppData.marketID!);
        Owner.Add(new Listener(StoreHandler.Changed, Follow));

        var ratio = OfferPopUpLocal.GetValueRatio(inAppData);
        // A ratio of 1.15 becomes 0: the badge disappears, and the tracking below gets 0 as well.
        // A ratio of 1.35 stays and reads "+35%".
        if (ratio < OfferPopUpLocal.MinRatioForBadge) ratio = 0;
        valueBadge.Text = OfferPopUpLocal.BadgeLabel(ratio);
        // The label's parent is the whole badge, so its ground goes with the text.
        valueBadge.Owner.Parent!.Active = ratio > 0;

        close.Clicked.Add(Hide);
        bgButton.Clicked.Add(Hide);
        buyButton.OnEndAnimation.Add(Buy);
        countdown.SecondsLeft = () => OfferJournalManager.GetTimeLeft(offer);
        countdown.Finished.Add(Hide);

        _offerShownTime = Clock.RealTime;
        var (id, price) = (inAppData.marketID!, inAppData.saleItemSet!.priceInHardCurrency);
        ZIRerarerir.TrackOfferShown(id, $"{offer.OfferType}", price, Currency, ratio);
        PartnerProgram.Tell(partner => partner.OfferShown(id, id, price, Currency, $"{offer.OfferType}"));
        return this;
    }

    protected override void OnDisabled()
    {
        // An offer that SetValues couldn't show has nothing to report.
        if (_wasPurchased || inAppData is not { marketID: { } id } || inAppData.GetOfferMetaData() is not { } offer) return;
        ZIRerarerir.TrackOfferClosed(id, $"{offer.OfferType}", SecondsViewed);
        PartnerProgram.Tell(partner => partner.OfferDismissed(id));
    }

    /// <summary>The player is in another country, or has become a subscriber who needs no tickets.</summary>
    private void Follow()
    {
        if (OfferController.IsOffered(inAppData)) priceText.Text = Localiz.GetLocalPrice(inAppData.marketID!);
        else if (!HasLeft) Hide();
    }

    /// <summary>
    /// Whole seconds, cut off: 7.9 gives 7.
    /// </summary>
    private int SecondsViewed => (int)(Clock.RealTime - _offerShownTime);

    /// <summary>The drawn names speak English and Japanese. They also stand in for words that nobody has written.</summary>
    private void ShowName(OfferName name)
    {
        var (language, words) = (LocalizController.CurrentLanguage, Localiz.GF($"offer_name_{name}", ""));
        // Where words exist, Japanese is still drawn, and so is English except for MerryXmas;
        // other languages get the words.
        var isDrawn = words.Length == 0 || language == Language.Japanese || (language == Language.English && name != OfferName.MerryXmas);
        if (isDrawn) offerNameImage.Show(name, language == Language.Japanese ? "name.ja" : "name");
        else offerNameImage.SetInactive();
        // Show hides the image when its drawing is missing, so Active is read only afterwards, and
        // the words step in.
        offerNameText.Text = offerNameImage.Owner.Active ? "" : words;
        foreach (var outline in offerNameText.Owner.AllBelow<Outline>()) outline.Color = OfferPopUpLocal.TitleColor(name);
    }

    private void Buy()
    {
        _wasPurchased = true;
        var product = inAppData!;
        var id = product.marketID!;
        ZIRerarerir.TrackOfferPurchased(id, $"{product.GetOfferMetaData()!.OfferType}", product.saleItemSet!.priceInHardCurrency, Currency, SecondsViewed);
        PartnerProgram.Tell(partner => partner.OfferClicked(id));
        ShopInfo.ActivatePurchaseHandler(product, PurchaseSourceEnum.OfferPopUp);
        Hide();
    }
}
