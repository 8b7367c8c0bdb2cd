/*
 * Offers help to a player who is short of a currency, as a panel with suitable packs, a film if
 * one can be watched now, and a message. Create makes the page through the factory and Offer then
 * fills and shows it; Offer also sets the currency that IsOpenFor compares and Explain reads. Two
 * routines run from there: one renews the message and closes the page once the balance suffices,
 * the other adds the cards. PopUpPageTemplate builds the scene and hands the page the same objects
 * it puts into the tree.
 */
using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

/// <summary>Over whatever the player does: the packs that help with what they lack, one film, and how to go without.</summary>
public sealed class PopUpPage : BaseUnit
{
    /// <summary>
    /// Counted after the filter in Offer, so packs that are too small take no place. It equals the
    /// three columns of the grid, which gives one row.
    /// </summary>
    private const int MostPacks = 3;

    private EShopSection _currency;

    public required SceneObject packs { get; init; }
    public required SceneObject film { get; init; }
    public required Label message { get; init; }

    /// <summary>The player is being helped with this currency already.</summary>
    public static bool IsOpenFor(EShopSection currency) => World.FindComponents<PopUpPage>().Any(page => page._currency == currency && !page.HasLeft);

    /// <summary>
    /// Null when the factory returns nothing or a unit of another type, so callers must check
    /// before Offer.
    /// </summary>
    public static PopUpPage? Create() => PrefabFactory.CreateBaseUnit(UIUnitsNames.PopUpPage, PrefabFactory.parentPopUp) as PopUpPage;

    /// <summary>
    /// Ignores its data; the content of the page comes through Offer.
    /// </summary>
    public override Page SetValues(object? data) => this;

    /// <param name="needed">Smaller packs are left out; 0 when unknown.</param>
    public Page Offer(EShopSection currency, PurchaseSourceEnum source, int needed)
    {
        // Set before the routine starts, since Explain picks its message and reads the balance by
        // this field.
        _currency = currency;
        StartRoutine(Explain(needed));
        var products = Purchaser.GetSold(currency);
        // Takes the first film product that gives its reward after a single film. If that one
        // still has to wait, no film is offered, even if a later product is ready.
        if (products.Find(product => product is { IsAvailableForAds: true, saleItemSet.adBonusLimits.timesToGetReward: 1 }) is { } free && new AdJournal(free).GetTimeLeft() == 0)
            OfferFilm(free);

        var balance = SLS.ResourcesR3.GetCurrencyAmount(currency);
        // A pack stays if it closes the gap together with the balance: with 10 needed and 4 owned,
        // a pack of 6 passes and one of 5 doesn't. Film products are left out here because they
        // have their own place below.
        InAppData[] enough = [.. products.Where(product => !product.IsAvailableForAds && (needed <= 0 || product.GetCurrencyAmount() + balance >= needed)).Take(MostPacks)];
        packs.Active = enough.Length > 0;
        StartRoutine(AddPacks(enough, source));
        Show();
        return this;
    }

    /// <summary>Until it comes by itself: the player may think about it for long.</summary>
    private IEnumerator Explain(int needed)
    {
        // The message is written before the first check, so it appears even when the balance is
        // already enough. With needed at 0 or less the loop has no end of its own, and the page
        // waits for the player to close it.
        do
        {
            // Tickets count down while seconds remain; at 0 the plain text for tickets takes over.
            message.Text = _currency switch
            {
                EShopSection.Tickets when RecoveryTicketsData.SecondsLeft is > 0 and var seconds => Localiz.G("ShortOfTicketsUntil", OfferPopUpLocal.FormatTimer(seconds)),
                EShopSection.Tickets => Localiz.G("ShortOfTickets"),
                EShopSection.PuzzleCoins => Localiz.G("ShortOfCoins"),
                EShopSection.PromptsCount => Localiz.G("ShortOfHints"),
                EShopSection.LivesCount => Localiz.G("LivesComeBack"),
                _ => Localiz.G("ShortOfHearts"),
            };
            yield return Wait.RealSeconds(1);
        }
        while (needed <= 0 || SLS.ResourcesR3.GetCurrencyAmount(_currency) < needed);
        Hide();
    }

    /// <summary>One after the other, so that no frame waits for all of them.</summary>
    private IEnumerator AddPacks(InAppData[] products, PurchaseSourceEnum source)
    {
        var place = 0;
        foreach (var product in products)
        {
            // The place advances even when no card could be made, so the numbers follow the
            // products and not the cards. Hide is passed along as a further listener of the card.
            StoreGrid.Add(packs, product, source, place++)?.AddMoreListener(Hide);
            yield return null;
        }
    }

    private void OfferFilm(InAppData product)
    {
        film.Active = true;
        ButtonTemplateHandler.CreateButton(film)?.SetValues(new ButtonTemplateConfig(
            () =>
            {
                // The page goes before the film is started, and nothing here is done after it: the
                // callback is empty.
                Hide();
                FilmPacks.Watch(product, () => { });
            },
            Localiz.G("StoreWatchFilm").Replace("{0}", $"{product.GetCurrencyAmount()}"),
            isAdVideo: true));
    }
}

[Template<PopUpPage>(UIUnitsNames.PopUpPage)]
internal static class PopUpPageTemplate
{
    public static SceneObject Build()
    {
        var message = new Label { Style = Styles.Body };
        var beside = new Button();
        // Smaller than in the store, as the panel has an edge.
        var card = StoreGrid.GetGridSizes(isMixed: false) * 0.93f;
        var packs = new SceneObject("Packs") { new Grid { Columns = 3, Cell = card, Spacing = new(12, 50), Alignment = Alignment.Top }, new LayoutElement { MinHeight = card.Y } };
        var film = new SceneObject("Film") { new Column { Alignment = Alignment.Top, ControlWidth = false } };
        film.Active = false;
        var page = new PopUpPage { packs = packs, film = film, message = message };
        // A press beside the panel closes the page just as its close button does.
        beside.Clicked.Add(page.Hide);

        return new SceneObject("PopUpPage", Place.Stretch())
        {
            page,
            Looks.Shade(beside),
            new SceneObject("Panel", Place.Center(Screen.Width - 44, 900))
            {
                new Column { Padding = new Padding(20, 20, 72, 56), Spacing = 48, Alignment = Alignment.Top, ExpandWidth = true },
                new SizeFitter { Height = true },
                Looks.Ground(),
                new SceneObject("Message") { new Row { Padding = new Padding(60, 0), ExpandWidth = true }, new SceneObject("Text") { message } },
                packs,
                film,
                CloseButton.Build(page.Hide),
            },
        };
    }
}
