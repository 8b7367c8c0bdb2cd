/*
 * Shows the subscription dialog, one at a time, and hands a chosen term to the web store or the
 * purchase handler. Show, ShowForced and MaybeShowOnTrigger each apply their own conditions and
 * then meet in Open, which builds the canvas and reports whether it is alive. The card's texts,
 * terms and links depend on how this player would pay, so RefreshNativePaymentDisclosure can
 * replace the card while the dialog stays open. Buy closes the dialog before it starts a payment.
 * The open canvas and the purchase flag are static and shared by all these paths.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;
using Velmora.Game.Store.Native;

namespace Velmora.Game.Offers.Vip;

/// <summary>The dialog that offers the subscription: what it brings, for how long, what it costs and how it ends.</summary>
public static class VipOfferModal
{
    /// <summary>
    /// UTC ticks as text. Only MaybeShowOnTrigger writes it, so a dialog opened through Show or
    /// ShowForced doesn't start the cooldown.
    /// </summary>
    private const string PrefLastShownTicks = "vm_vipoffer_last_ticks";
    private const int TriggerCooldownDays = 7;
    private const int FewestSessions = 2;
    private const string CardName = "Card";

    /// <summary>
    /// Set in Open and cleared in Close. Whether the dialog is open is asked through IsAlive, not
    /// by comparing with null.
    /// </summary>
    private static SceneObject? _open;
    /// <summary>
    /// Set once Buy has found a product, and cleared by the next Open; until then it stops a second
    /// tap and a rebuild of the card.
    /// </summary>
    private static bool _purchasing;

    public static bool IsBusy => _open.IsAlive();

    /// <summary>The dialog can be shown to this player.</summary>
    public static bool IsEnabled() => IsOffered && !ShopInfo.GetVIPSubscriptionState();

    /// <summary>Somebody sells subscriptions to this player.</summary>
    public static bool IsOffered => ServerManager.JsonData?.valuesBox is { toEnableVipOffer: true } && (StoreHandler.UseWebShop() || Purchaser.GetSold(EShopSection.VIP).Count > 0);

    /// <param name="source">Where the player was.</param>
    public static void Show(string source)
    {
        if (IsBusy) return;
        if (IsEnabled()) Open(source);
        else Log.Info($"[VipOffer] Show skipped — disabled/already VIP ({source})");
    }

    /// <summary>Also for a subscriber, who wants to go on.</summary>
    public static void ShowForced(string source)
    {
        if (!IsBusy && IsOffered) Open(source);
    }

    /// <summary>Offers a subscription to whoever runs short, now and then.</summary>
    /// <returns>The dialog is open, and there is nothing else to say.</returns>
    public static bool MaybeShowOnTrigger(TriggerEvent trigger)
    {
        var source = trigger switch { TriggerEvent.NotEnoughHearts => "low_hearts", TriggerEvent.NotEnoughTickets => "low_tickets", _ => null };
        // Open comes last because it is the only step with an effect. When it fails, the time
        // isn't stored, so the next trigger may try again.
        if (source is null || IsBusy || !IsEnabled() || !GuardsPass() || !Open(source)) return false;
        Preferences.SetText(PrefLastShownTicks, GlobalTime.UtcNow.Ticks.ToString(CultureInfo.InvariantCulture));
        return true;
    }

    /// <summary>The way to pay has changed: an open dialog must not promise what no longer holds.</summary>
    public static void RefreshNativePaymentDisclosure()
    {
        if (!IsBusy || _purchasing) return;
        Guard.Run("[VipOffer] Payment disclosure refresh deferred.", () =>
        {
            // The old card is looked up before the new one is added, since both bear the same
            // name. It is destroyed last, so if BuildCard throws, the player still has a card.
            var old = _open!.Child(CardName);
            _open.Add(BuildCard());
            old.Destroy();
        });
    }

    private static bool GuardsPass()
    {
        // One recorded session is too few, two are enough. A missing list doesn't match the
        // pattern and so doesn't block.
        if (SLS.Data?.Stats?.SessionJournalList is { Count: < FewestSessions }) return false;
        // Missing, unreadable or out-of-range text counts as never shown. The range check also
        // keeps the DateTime constructor below from throwing.
        var isKnown = long.TryParse(Preferences.GetText(PrefLastShownTicks), CultureInfo.InvariantCulture, out var last) && last > 0 && last <= DateTime.MaxValue.Ticks;
        return !isKnown || GlobalTime.Since(new DateTime(last, DateTimeKind.Utc)) >= TimeSpan.FromDays(TriggerCooldownDays);
    }

    /// <summary>
    /// Returns whether the dialog is alive after the attempt. The event is tracked only then, so a
    /// failed build isn't counted as shown.
    /// </summary>
    private static bool Open(string source)
    {
        _purchasing = false;
        Guard.Run("[VipOffer] build failed", () => Overlays.Open(_open = Build()));
        if (!IsBusy) return false;
        ZIRerarerir.TrackEvent("vip_offer_shown", "monetization", ("source", source));
        return true;
    }

    private static void Close()
    {
        Overlays.Close(_open);
        _open = null;
    }

    /// <summary>
    /// An unknown sku returns before the flag is set, so the dialog stays open and another term can
    /// be tapped. With the web shop, the sku serves only for this lookup and the event; the page is
    /// opened without it.
    /// </summary>
    private static void Buy(string sku)
    {
        if (_purchasing) return;
        if (Purchaser.GetItemDataByMarketID(sku) is not { } product)
        {
            Log.Warning($"[VipOffer] SKU not found: {sku}");
            return;
        }

        _purchasing = true;
        ZIRerarerir.TrackEvent("vip_offer_cta_tap", "monetization", ("sku", sku));
        Close();
        if (StoreHandler.UseWebShop()) AIChatWebView.ShowWebStore(null, "vip", "vip_offer");
        else ShopInfo.ActivatePurchaseHandler(product, PurchaseSourceEnum.ShopOrVIP);
    }

    private static SceneObject Build()
    {
        var beside = new Button();
        beside.Clicked.Add(Close);
        // The shade carries a button, so a tap beside the card closes the dialog.
        return new SceneObject("VipOfferPopupCanvas", Place.Stretch()) { Looks.Shade(beside), BuildCard() };
    }

    private static SceneObject BuildCard()
    {
        // The monthly subscription decides for the whole card, whichever term is tapped later.
        // RuStore takes precedence over payment on a page, so at most one of these two flags is
        // true.
        var isPaidInRuStore = !StoreHandler.UseWebShop() && NativeGpPaymentsService.UsesRuStore(Purchaser.MonthlyVip);
        var isPaidOnPage = !isPaidInRuStore && ServerManager.JsonData?.YookassaCountryCodeList?.Contains(GlobalTime.CountryCod) == true;
        var card = new SceneObject(CardName, Place.Center(Spacing.Sheet, 400))
        {
            new Column { Padding = new Padding(64, 56, 64, 64), Spacing = 18, Alignment = Alignment.Top, ExpandWidth = true },
            new SizeFitter { Height = true },
            Looks.Ground(),
            CloseButton.Build(Close),
            new SceneObject("Crown") { new LayoutElement { PreferredHeight = 130 }, Looks.Icon("UI/vip_crown") },
            Text(Localiz.G(ShopInfo.GetVIPSubscriptionState() ? "BannerVipExtendSub" : "VipTitle"), Styles.Title with { Size = 58, Color = Palette.Amber }),
            Text(Localiz.G("VipSubtitle"), Styles.Body with { Color = Palette.Sand }),
        };

        var perks = new SceneObject("Perks") { new Column { Spacing = 14, Padding = new Padding(0, 14), ExpandWidth = true } };
        // VipPerks may give null for a perk, which then gets no row.
        foreach (var perk in (string?[])[Localiz.G("VipPerkUnlimited"), .. VipPerks.Others(forHelp: false), VipPerks.WeeklyChoices()])
            if (perk is not null) perks.Add(Perk(perk));
        card.Add(perks);

        AddTerm("VipTierWeek", Purchaser.WeeklyVip, null, isMain: false);
        AddTerm("VipTierMonth", Purchaser.MonthlyVip, "VipBadgeBestValue", isMain: true);
        AddTerm("VipTierYear", Purchaser.AnnualVip, "VipBadgeBestPrice", isMain: false);

        // Payment on a page counts as not renewing; otherwise the billing service in use is asked.
        // The answer picks the text below.
        var renews = isPaidInRuStore ? RuStoreNativeAdapter.Billing.RenewsSubscriptions : !isPaidOnPage && StoreBilling.Service.RenewsSubscriptions;
        card.Add(Text($"{Localiz.G(!renews ? "VipNoAutoRenew" : isPaidInRuStore ? "VipRuStoreRenew" : "VipAutoRenewDisclaimer")}\n{Localiz.G("VipWebCatalogNote")}", Styles.Small with { Size = 25 }));
        var links = new SceneObject("Links") { new Row { Spacing = 44, Alignment = Alignment.Center } };
        // Restoring and managing belong to a store, so payment on a page gets neither link.
        if (isPaidInRuStore) AddStore(Settings.RuStoreSubscriptionsUrl);
        else if (!isPaidOnPage) AddStore(Settings.SubscriptionsUrl);
        links.Add(Link("VipTerms", () => Device.OpenAddress(Settings.TermsUrl)));
        links.Add(Link("VipPrivacy", () => Device.OpenAddress(Settings.PrivacyUrl)));
        card.Add(links);
        card.Add(Link("VipLater", Close, Styles.Body));
        return card;

        void AddTerm(string nameKey, string sku, string? praiseKey, bool isMain)
        {
            // "&&" binds before "||": the web shop lists all three terms, while a native store
            // lists a term only if its product is known and sold.
            if (StoreHandler.UseWebShop() || Purchaser.GetItemDataByMarketID(sku) is { } product && Purchaser.Sells(product)) card.Add(Term(nameKey, sku, praiseKey, isMain));
        }

        void AddStore(string subscriptions)
        {
            links.Add(Link("VipRestore", Purchaser.RestorePurchases));
            // An empty address leaves only the link for restoring.
            if (subscriptions.Length > 0) links.Add(Link("VipManage", () => Device.OpenAddress(subscriptions)));
        }
    }

    private static SceneObject Perk(string text) => new("Perk")
    {
        new Row { Spacing = 20, Alignment = Alignment.Left },
        new SceneObject("Mark") { new LayoutElement { PreferredWidth = 40, MinWidth = 40, PreferredHeight = 40 }, Looks.Icon("UI/check") },
        new SceneObject("Text") { new LayoutElement { FlexibleWidth = 1 }, new Label { Text = text, Style = Styles.Body with { Size = 34, Alignment = Alignment.Left } } },
    };

    private static SceneObject Term(string nameKey, string sku, string? praiseKey, bool isMain)
    {
        // An unknown or empty price shows as a dash, and the term can still be tapped.
        var price = Localiz.GetLocalPrice(sku) is { Length: > 0 } known ? known : "—";
        var button = ButtonTemplate.Build();
        var handler = button.Need<ButtonTemplateHandler>();
        handler.SetValues(new ButtonTemplateConfig(() => Buy(sku), $"{Localiz.G(nameKey)}   {price}"));
        if (!isMain) handler.StepBack();
        if (praiseKey is null) return button;
        // The badge is left out of the button's layout and placed by its own coordinates, so it
        // doesn't shift the label.
        button.Add(new SceneObject("Praise", Place.At(1, 1, 250, 44, 10, 14))
        {
            new LayoutElement { Ignored = true },
            new Picture { Color = Palette.Rose, Corner = 22, TakesInput = true },
            new SceneObject("Text", Place.Stretch(12, 2, 12, 2)) { new Label { Text = Localiz.G(praiseKey), Style = Styles.Small with { Size = 24, Bold = true, Color = Color.White }, MinSize = 15, MaxLines = 1 } },
        });
        return button;
    }

    private static SceneObject Link(string key, Action tapped, TextStyle? style = null)
    {
        var button = new Button();
        button.Clicked.Add(tapped);
        return new SceneObject(key) { new Label { Text = Localiz.G(key), Style = style ?? Styles.Small, Underline = true }, button };
    }

    /// <summary>
    /// Long translations may shrink to 70 percent of the style's size: the title of 58 goes down to
    /// about 40.6.
    /// </summary>
    private static SceneObject Text(string text, TextStyle style) => new("Txt") { new Label { Text = text, Style = style, MinSize = style.Size * 0.7f } };
}
