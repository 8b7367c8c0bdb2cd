/*
 * Shows the store's packs in two scrolling lists, one per tab, with a divider above each section.
 * CreateAllPacks empties both lists and has Fill build each section from what Purchaser sells,
 * noting its divider in _dividers. ShowSection uses that record to choose the tab and scroll to
 * the section, so it finds nothing until the packs have been created. The toggles drive ShowTab,
 * which shows the matching list.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Store.Screens;

/// <summary>The store between the menu's bars: all packs, on a tab for stories and one for the puzzle.</summary>
public sealed class StorePage : BaseUnit
{
    private readonly Dictionary<EShopSection, SceneObject> _dividers = [];
    private bool _wasWebShopShown;

    public required SceneObject _storiesParentPacks { get; init; }
    public required SceneObject _puzzleParentPacks { get; init; }
    public required Toggle _storiesToggle { get; init; }
    public required Toggle _puzzleToggle { get; init; }

    public bool IsVisible => Owner.IsActiveInTree && !HasLeft;

    public override Page SetValues(object? data) => this;

    /// <summary>Fills the page, or fills it anew.</summary>
    public void CreateAllPacks()
    {
        _dividers.Clear();
        _storiesParentPacks.DestroyAllChild();
        _puzzleParentPacks.DestroyAllChild();
        // The web store opens by itself at most once for this page object; later refills skip it
        // because the flag stays set.
        if (!_wasWebShopShown && StoreHandler.UseWebShop())
        {
            _wasWebShopShown = true;
            AIChatWebView.ShowWebStore(Owner, section: null, "shop_auto");
        }

        var banners = StoreBanners.Build(_storiesParentPacks);
        // Card places go on after the banners: when Build returns 2, the first mixed pack gets
        // place 3. The other sections count from 0.
        Fill(_storiesParentPacks, EShopSection.MixedPacks, "CurrencyDividerPacks", PurchaseSourceEnum.ShopOrVIP, banners + 1);
        Fill(_storiesParentPacks, EShopSection.Hearts, "CurrencyDividerHearts", PurchaseSourceEnum.ShopOrVIP);
        Fill(_storiesParentPacks, EShopSection.Tickets, "CurrencyDividerTickets", PurchaseSourceEnum.ShopOrVIP);
        Fill(_puzzleParentPacks, EShopSection.PuzzleCoins, "CurrencyDividerPuzzleCoins", PurchaseSourceEnum.Puzzle);
        Fill(_puzzleParentPacks, EShopSection.PromptsCount, "CurrencyDividerPrompts", PurchaseSourceEnum.Puzzle);
        Fill(_puzzleParentPacks, EShopSection.LivesCount, "CurrencyDividerLives", PurchaseSourceEnum.Puzzle);
    }

    /// <summary>Turns to the packs of a currency.</summary>
    public void ShowSection(EShopSection section)
    {
        // A section without products has no divider, so asking for it changes neither tab nor
        // position.
        if (!_dividers.TryGetValue(section, out var divider)) return;
        var isPuzzle = divider.Parent == _puzzleParentPacks;
        (isPuzzle ? _puzzleToggle : _storiesToggle).IsOn = true;
        var content = divider.Parent!;
        var view = content.Parent!.Need<ScrollView>();
        view.Position = view.Position with { Y = 1 };
        // Position runs from 1 at the top to 0 at the bottom, as a share of the hidden height.
        // With content of 2000 in a view of 800, 1200 are hidden; a divider with 600 above it
        // gives 1 - 600 / 1200 = 0.5. Min stops at the bottom for late sections, and content that
        // fits stays at 1.
        var hidden = content.Rect.Height - content.Parent.Rect.Height;
        // Each child above counts with one gap, matching the column's spacing. Children no longer
        // alive are left out, or they would push the target too far down.
        var above = content.Children.TakeWhile(child => child != divider).Where(child => child.IsAlive()).Sum(child => child.Rect.Height + StoreTemplate.Gap);
        if (hidden > 0) view.Position = view.Position with { Y = 1 - Math.Min(1, above / hidden) };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _storiesToggle.Changed.Add(_ => ShowTab());
        _puzzleToggle.Changed.Add(_ => ShowTab());
        _storiesToggle.IsOn = true;
        // Called directly as well, so the first state is right even if setting IsOn raised no
        // change.
        ShowTab();
    }

    private void ShowTab()
    {
        // The parent is the scroll object around the list, so the whole view is switched, not just
        // its content.
        _storiesParentPacks.Parent!.Active = _storiesToggle.IsOn;
        _puzzleParentPacks.Parent!.Active = _puzzleToggle.IsOn;
        foreach (var toggle in new[] { _storiesToggle, _puzzleToggle })
            toggle.Owner.AllBelow<Label>().First().Color = toggle.IsOn ? Palette.Ink : Palette.Sand;
    }

    /// <param name="place">The first card's place in the order that they come in.</param>
    private void Fill(SceneObject parent, EShopSection section, string name, PurchaseSourceEnum source, int place = 0)
    {
        var products = Purchaser.GetSold(section);
        if (products.Count == 0) return;
        var divider = StoreTemplate.BuildDivider(name);
        parent.Add(divider);
        _dividers[section] = divider;
        var grid = StoreGrid.Create(parent, section == EShopSection.MixedPacks);
        foreach (var product in products) StoreGrid.Add(grid, product, source, place++);
    }
}
