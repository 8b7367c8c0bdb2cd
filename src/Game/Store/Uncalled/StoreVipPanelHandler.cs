/*
 * Fills a subscription panel with its perks, three terms for sale and the links that go with them.
 * CreateVipPanel has the factory build StoreVipPanelTemplate's tree in a box, and SetValues writes
 * the texts, creates a button per term and connects the links. A press on a term goes through
 * ActivatePurchaseHandler to ShopInfo, which takes over the purchase. Template and handler share
 * the labels and buttons, and the name "PanelButtons", under which the term buttons are created.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Uncalled;

/// <summary>Sells the subscription inside the store: its perks, three terms, and what the law asks for. The store has a banner instead.</summary>
public sealed class StoreVipPanelHandler : BaseUnit
{
    private const float Speed = 7;

    public required Label ticketsX { get; init; }
    public required Label heartsX { get; init; }
    public required Label descripion { get; init; }
    public required Button restoreButton { get; init; }
    public required Button manageButton { get; init; }
    public required Button tosButton { get; init; }
    public required Button privacyButton { get; init; }
    public required Label autoRenewText { get; init; }

    /// <summary>
    /// The box is the layout element around the panel; the unit may be null, so callers have to
    /// check it.
    /// </summary>
    public static (LayoutElement box, BaseUnit? unit) CreateVipPanel(SceneObject parent) => PrefabFactory.CreateUnitInsideBox(UIUnitsNames.StoreVipPanel, parent);

    /// <summary>
    /// Ignores data and reads the server's values and the billing service instead. Each call adds
    /// three buttons and another set of click handlers, so a panel is to be filled once.
    /// </summary>
    public override Page SetValues(object? data)
    {
        EntryDirection = DirectionEnum.RIGHT;
        var values = ServerManager.JsonData?.valuesBox;
        // With vipTicketsX at 3 this reads "×3"; without server values only "×" is left, and
        // nothing throws.
        ticketsX.Text = $"×{values?.vipTicketsX}";
        heartsX.Text = $"×{values?.vipHeartsX}";
        // {0} takes the tickets' factor and {1} the hearts'. Replace leaves a translation that
        // lacks a placeholder as it is, where string.Format would throw on stray braces.
        descripion.Text = Localiz.G("VipDescription").Replace("{0}", $"{values?.vipTicketsX}").Replace("{1}", $"{values?.vipHeartsX}");
        // The legal text follows the billing service: only one that renews subscriptions gets the
        // renewal disclaimer.
        autoRenewText.Text = Localiz.G(StoreBilling.Service.RenewsSubscriptions ? "VipAutoRenewDisclaimer" : "VipNoAutoRenew");
        Sell(Purchaser.WeeklyVip, Localiz.G("vip_week"));
        Sell(Purchaser.MonthlyVip, Localiz.G("vip_month"));
        Sell(Purchaser.AnnualVip, Localiz.G("vip_annual"));

        restoreButton.Clicked.Add(Purchaser.RestorePurchases);
        OpenOn(manageButton, Settings.SubscriptionsUrl);
        OpenOn(tosButton, Settings.TermsUrl);
        OpenOn(privacyButton, Settings.PrivacyUrl);
        AnimationSpeed = Speed;
        // Started after the texts and buttons are in place, since the panel's SizeFitter takes its
        // height from its content.
        StartRoutine(ToUpdateWrapperLayoutElement());
        return this;
    }

    /// <summary>
    /// Looks the product up at the press, not when the button is made; an id that is unknown by
    /// then does nothing.
    /// </summary>
    public void ActivatePurchaseHandler(string marketID)
    {
        if (Purchaser.GetItemDataByMarketID(marketID) is { } product) ShopInfo.ActivatePurchaseHandler(product, PurchaseSourceEnum.ShopOrVIP);
    }

    /// <summary>
    /// The local price replaces {0} in the caption as the button is made. A button that couldn't be
    /// created is skipped, but a missing "PanelButtons" object isn't tolerated.
    /// </summary>
    private void Sell(string marketID, string caption)
    {
        var button = ButtonTemplateHandler.CreateButton(Owner.FindBelow("PanelButtons")!);
        button?.SetValues(new ButtonTemplateConfig(() => ActivatePurchaseHandler(marketID), caption.Replace("{0}", Localiz.GetLocalPrice(marketID)))).Show();
    }

    /// <summary>A page without an address isn't offered.</summary>
    private static void OpenOn(Button button, string address)
    {
        button.Owner.Active = address.Length > 0;
        button.Clicked.Add(() => Device.OpenAddress(address));
    }
}

/// <summary>
/// Registers the tree under the same unit name that CreateVipPanel asks for.
/// </summary>
[Template<StoreVipPanelHandler>(UIUnitsNames.StoreVipPanel)]
internal static class StoreVipPanelTemplate
{
    /// <summary>
    /// Labels and buttons are created before the tree, because each is used twice: by the handler,
    /// which fills it, and by the object that shows it.
    /// </summary>
    public static SceneObject Build()
    {
        var (tickets, hearts, description) = (new Label { Style = Styles.Heading }, new Label { Style = Styles.Heading }, new Label { Style = Styles.Body });
        var (restore, manage, terms, privacy) = (new Button(), new Button(), new Button(), new Button());
        var renewal = new Label { Style = Styles.Small };
        return new SceneObject("StoreVipPanel", Place.Top(0, side: Spacing.Normal))
        {
            new StoreVipPanelHandler
            {
                ticketsX = tickets,
                heartsX = hearts,
                descripion = description,
                restoreButton = restore,
                manageButton = manage,
                tosButton = terms,
                privacyButton = privacy,
                autoRenewText = renewal,
            },
            new Column { Padding = new Padding(48, 48), Spacing = Spacing.Normal, Alignment = Alignment.Top, ExpandWidth = true },
            new SizeFitter { Height = true },
            Looks.Ground(),
            new SceneObject("Perks")
            {
                new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center },
                Perk("ticket_icon", tickets),
                Perk("heart_icon", hearts),
            },
            new SceneObject("Description") { description },
            new SceneObject("PanelButtons") { new Column { Spacing = Spacing.Normal, Alignment = Alignment.Top, ControlWidth = false } },
            new SceneObject("Renewal") { renewal },
            new SceneObject("Links")
            {
                new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center },
                Link("VipRestore", restore),
                Link("VipManage", manage),
                Link("VipTerms", terms),
                Link("VipPrivacy", privacy),
            },
        };
    }

    /// <summary>
    /// Takes the label from outside, so that SetValues can write the factor into it later.
    /// </summary>
    private static SceneObject Perk(string icon, Label label) => new("Perk")
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Icon") { new LayoutElement { PreferredWidth = 64, PreferredHeight = 64 }, Looks.Icon(icon) },
        new SceneObject("Text") { label },
    };

    /// <summary>
    /// There is no picture behind the text, so the label itself has to take the input for the
    /// button.
    /// </summary>
    private static SceneObject Link(string key, Button button) => new(key) { new Label { Text = Localiz.G(key), Style = Styles.Small, Underline = true, TakesInput = true }, button };
}
