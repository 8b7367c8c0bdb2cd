/*
 * Fills a store card from one InAppData and keeps it current while it is enabled.
 * CreatePackInsideWrapperBox picks the template and calls SetValues, which sets pictures, amounts
 * and price and ties the button to a film or to ShopInfo.ActivatePurchaseHandler. While enabled,
 * the card listens to StoreHandler.Changed, and Follow refreshes either the ads state or the
 * price. These methods share inAppData, so SetValues has to come before them.
 */
using System.Globalization;

namespace Velmora.Game.Store.Screens;

/// <summary>A card of the store: what a pack holds, what it costs, and the button that buys it.</summary>
public sealed partial class StorePacksHandler : BaseUnit
{
    private const string Unknown = "…";

    public PurchaseSourceEnum purchaseSourceEnum { get; set; }

    public required Picture packImage { get; init; }
    public required Picture buttonImage { get; init; }
    public required Label heartsValueTMP { get; init; }
    public required Label ticketsValueTMP { get; init; }
    public required Picture heartsImage { get; init; }
    public required Label priceValueTMP { get; init; }
    public required Picture adImage { get; init; }
    public required Label crossedPriceValueTMP { get; init; }
    public required SceneObject strikeLine { get; init; }
    public required SceneObject noAdsRibbon { get; init; }
    public required SceneObject theBest { get; init; }

    /// <summary>Around the best offer.</summary>
    public required Picture frame { get; init; }

    public required OnClickButtonAnimation press { get; init; }

    public InAppData inAppData { get; private set; } = null!;

    /// <summary>
    /// A product needs a saleItemSet to be shown here: with null, SetValues throws at its first
    /// read through Pack.
    /// </summary>
    private SaleItemSet Pack => inAppData.saleItemSet!;

    /// <summary>Puts a card into a layout group.</summary>
    public static (LayoutElement box, StorePacksHandler? card) CreatePackInsideWrapperBox(InAppData data, SceneObject parent)
    {
        var (box, unit) = PrefabFactory.CreateUnitInsideBox(data.IsAvailableForAds ? UIUnitsNames.StoreAdsPack : UIUnitsNames.StorePack, parent);
        unit?.SetValues(data);
        return (box, unit as StorePacksHandler);
    }

    /// <summary>
    /// Meant for one call per card: it adds handlers to press and removes none, so a second call
    /// would add another handler to the same tap.
    /// </summary>
    public override Page SetValues(object? data)
    {
        inAppData = (InAppData)data!;
        adJournal = new AdJournal(inAppData);
        packImage.Sprite = Getter.GetSpriteByPath($"Store/{inAppData.marketID}") ?? Getter.GetSprite(inAppData.marketID);
        buttonImage.Sprite = Getter.GetSpriteByPath(inAppData.IsAvailableForAds ? "Offers/buttonGreen" : "buttonPurple");
        noAdsRibbon.Active = Pack.isNoAds;
        theBest.Active = frame.Enabled = Pack.isTheBest;
        SetHeartsAndTicketsValues();
        SetPriceInfo();
        // The purchase handler reads purchaseSourceEnum at the tap, not here, so whoever creates
        // the card can still set it after SetValues returns.
        if (inAppData.IsAvailableForAds)
        {
            press.OnEndAnimation.Add(WatchFilm);
            ShowProgramme();
        }
        else press.OnEndAnimation.Add(() => ShopInfo.ActivatePurchaseHandler(inAppData, purchaseSourceEnum));

        return this;
    }

    /// <summary>Runs something more after a tap, as closing the window around the card.</summary>
    public void AddMoreListener(Action action) => press.OnEndAnimation.Add(action);

    /// <summary>Many cards go without ever having been seen. They must not have begun to listen.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        StoreHandler.Changed.Add(Follow);
        // A card can be enabled before SetValues has given it a product. Once it has one, this
        // catches up with changes raised while it wasn't listening.
        if (inAppData is not null) Follow();
    }

    protected override void OnDisabled()
    {
        StoreHandler.Changed.Remove(Follow);
        StopTimerCoroutine();
    }

    private void Follow()
    {
        if (inAppData.IsAvailableForAds) UpdateAdsPackInfo();
        else SetPriceInfo();
    }

    private void SetHeartsAndTicketsValues()
    {
        // Stories take both amounts from the pack. Other products have one amount, shown in the
        // hearts label under an icon chosen by section, and their 0 tickets hide the tickets part.
        var isStory = inAppData.GameType == GameType.Stories;
        ShowAmount(heartsValueTMP, isStory ? Pack.heartsAmount : inAppData.GetCurrencyAmount());
        ShowAmount(ticketsValueTMP, isStory ? Pack.ticketsAmount : 0);
        heartsImage.Sprite = Getter.GetSpriteByPath(inAppData.eShopSection switch
        {
            EShopSection.PuzzleCoins => "puzzleCoin",
            EShopSection.LivesCount => "UI/life",
            EShopSection.PromptsCount => "UI/hint",
            _ => "heart_icon",
        });
    }

    private void SetPriceInfo()
    {
        var isSoft = inAppData.typeCurrency == TypeCurrency.Soft;
        var price = Localiz.GetLocalPrice(inAppData.marketID!);
        priceValueTMP.Text = price.Length > 0 ? price : Unknown;
        // One picture serves two cases: soft currency replaces its sprite with the coin, while an
        // ads card keeps the sprite it has.
        adImage.Owner.Active = isSoft || inAppData.IsAvailableForAds;
        if (isSoft) adImage.Sprite = Getter.GetSprite("puzzleCoin");

        var crossedOut = inAppData.IsAvailableForAds || inAppData.GameType == GameType.Puzzle ? "" : GetCrossedPrice();
        crossedPriceValueTMP.Text = crossedOut;
        strikeLine.Active = crossedOut.Length > 0;
    }

    /// <summary>What as much would cost in small packs; empty for packs that save nothing.</summary>
    private string GetCrossedPrice()
    {
        // A crossed price given for the web wins over the computed one.
        if (Purchaser.GetYookassaCrossedPrice(inAppData.marketID!) is { Length: > 0 } onTheWeb) return onTheWeb;
        var price = Purchaser.GetNumericPriceByID(inAppData.marketID!, out _);
        // profitValue is a percentage put on top: a price of 200 with 25 gives 200 × 1.25 = 250.
        // Without profit or a known price the text is empty, and SetPriceInfo then hides the
        // strike line.
        return Pack.profitValue > 0 && price > 0 ? Localiz.PriceLike(Localiz.GetLocalPrice(inAppData.marketID!), Math.Round(price * (1 + Pack.profitValue / 100m), 2)) : "";
    }

    private static void ShowAmount(Label amount, int value)
    {
        amount.Text = value.ToString(CultureInfo.InvariantCulture);
        // Switches the label's parent, so that whatever stands beside the number goes with it; the
        // label must therefore have a parent.
        amount.Owner.Parent!.Active = value > 0;
    }
}
