/*
 * Builds one store section as two grids of packs, one sold for money and one for films, with a
 * toggle for each. ToCreateModule makes the prefab that GibridStoreModuleTemplate builds, sets the
 * section and has ToSetData write the title, size and hide both grids, fill them and turn the
 * money toggle on. From then on the toggles' Changed handlers show and hide the pages. The section
 * must be set before ToSetData, because title, cell size, columns and products all depend on it.
 */
using Velmora.Game.Shell.Theme;
using Velmora.Game.Store.Screens;

namespace Velmora.Game.Store.Uncalled;

/// <summary>One section's packs on two grids: for money, and for films. The store shows both side by side instead.</summary>
public sealed class GibridStoreModule : Component
{
    /// <summary>
    /// Has to equal the name in the Template attribute below, or ToCreateModule asks for a prefab
    /// that this template doesn't provide.
    /// </summary>
    private const string PrefabName = "GibridStoreModulePrefab";
    private const int MostFilmPacks = 6;

    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public required Toggle adToggle { get; init; }
    public required Toggle moneyToggle { get; init; }
    public required Label titleTMP { get; init; }
    public required Page adsGridPage { get; init; }
    public required Page moneyGridPage { get; init; }

    public EShopSection eShopSection { get; private set; }

    public static GibridStoreModule ToCreateModule(EShopSection eShopSection, SceneObject parent)
    {
        var module = PrefabFactory.CreatePrefab(PrefabName, parent).Need<GibridStoreModule>();
        module.eShopSection = eShopSection;
        module.ToSetData();
        return module;
    }

    /// <summary>
    /// Adds boxes to the grids and clears none, so ToCreateModule calls it once, after the section
    /// is set. A product can land in both grids. Outside the hearts, a product without a marketID
    /// is left out of the money grid, since null is not false.
    /// </summary>
    public void ToSetData()
    {
        titleTMP.Text = Localiz.G(eShopSection switch
        {
            EShopSection.MixedPacks => "CurrencyDividerPacks",
            EShopSection.Hearts => "CurrencyDividerHearts",
            _ => "CurrencyDividerTickets",
        });
        // Both pages are hidden here, before the toggles are set; hiding them later would close
        // the money grid again.
        SetGridSizes(adsGridPage);
        SetGridSizes(moneyGridPage);
        // The film loop sets IsAvailableForAds on a new InAppData, so the product's own flag,
        // which the money loop filters by, stays as it was.
        var products = Purchaser.GetInAppDataByShopSection(eShopSection);
        foreach (var product in products.Where(product => product.toEnableForAdStore).Take(MostFilmPacks))
            StorePacksHandler.CreateAdsPack(new InAppData(product) { IsAvailableForAds = true }, Box(adsGridPage));
        // Outside the hearts, ids with a zero name packs that aren't sold here.
        foreach (var product in products.Where(product => !product.IsAvailableForAds && (eShopSection == EShopSection.Hearts || product.marketID?.Contains('0') == false)))
            StorePacksHandler.CreatePack(product, Box(moneyGridPage));
        adToggle.IsOn = false;
        moneyToggle.IsOn = true;
        // Greys the film toggle directly, so its colour doesn't depend on IsOn = false being
        // reported as a change.
        SetColor(false, adToggle);
    }

    /// <summary>
    /// ToSetData relies on these handlers: turning moneyToggle on there is what opens the money
    /// grid.
    /// </summary>
    protected override void OnCreated()
    {
        adToggle.Changed.Add(isOn => Switch(isOn, adToggle, adsGridPage));
        moneyToggle.Changed.Add(isOn => Switch(isOn, moneyToggle, moneyGridPage));
    }

    private void SetGridSizes(Page page)
    {
        page.Owner.Need<Grid>().Cell = StoreGrid.GetGridSizes(eShopSection == EShopSection.MixedPacks);
        page.Owner.Need<Grid>().Columns = eShopSection == EShopSection.MixedPacks ? 2 : 3;
        page.EntryMode = page.ExitMode = EntryMode.ZOOM;
        page.Owner.Active = false;
    }

    private static void Switch(bool isOn, Toggle toggle, Page page)
    {
        SetColor(isOn, toggle);
        page.Owner.Active = isOn;
        if (isOn) page.Show();
    }

    private static void SetColor(bool isOn, Toggle toggle)
    {
        var color = isOn ? Color.White : Grey;
        toggle.Owner.Need<Picture>().Color = color;
        toggle.Owner.GetBelow<Label>()!.Color = color;
    }

    /// <summary>
    /// Joins the grid's owner before the pack is created in it, so each pack gets a box of its own.
    /// </summary>
    private static SceneObject Box(Page page)
    {
        var box = new SceneObject("Box");
        page.Owner.Add(box);
        return box;
    }
}

[Template<GibridStoreModule>(name: "GibridStoreModulePrefab")]
internal static class GibridStoreModuleTemplate
{
    /// <summary>
    /// The toggles, label and pages are made first, so that the module refers to the same instances
    /// that are placed in the tree.
    /// </summary>
    public static SceneObject Build()
    {
        var group = new ToggleGroup();
        var (ads, money) = (new Toggle { Group = group }, new Toggle { Group = group });
        var title = new Label { Style = Styles.Heading };
        var (adsPage, moneyPage) = (new Page(), new Page());
        return new SceneObject("GibridStoreModule", Place.Top(0))
        {
            new GibridStoreModule { adToggle = ads, moneyToggle = money, titleTMP = title, adsGridPage = adsPage, moneyGridPage = moneyPage },
            group,
            new Column { Spacing = Spacing.Wide, Alignment = Alignment.Top, ExpandWidth = true },
            new SizeFitter { Height = true },
            new SceneObject("Title") { title },
            new SceneObject("Toggles")
            {
                new Row { Spacing = Spacing.Normal, Alignment = Alignment.Center },
                Switch("Money", money, "StoreForMoney"),
                Switch("Films", ads, "StoreForFilms"),
            },
            Packs("MoneyGrid", moneyPage),
            Packs("FilmGrid", adsPage),
        };
    }

    /// <summary>
    /// SetColor looks for a Label below the toggle's owner, so the text has to stay inside this
    /// object.
    /// </summary>
    private static SceneObject Switch(string name, Toggle toggle, string key)
    {
        var ground = Looks.SideButton();
        ground.TakesInput = true;
        return new SceneObject(name)
        {
            new LayoutElement { PreferredWidth = 360, PreferredHeight = 100 },
            ground,
            toggle,
            new SceneObject("Text", Place.Stretch(24, 8, 24, 12)) { new Label { Text = Localiz.G(key), Style = Styles.Number, MinSize = 24, MaxLines = 1 } },
        };
    }

    private static SceneObject Packs(string name, Page page) => new(name) { page, new Grid { Spacing = new(20, 50), Alignment = Alignment.Top } };
}
