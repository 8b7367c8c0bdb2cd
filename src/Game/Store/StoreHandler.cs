namespace Velmora.Game.Store;

/// <summary>The store's page, and the way by which features grant and spend currencies.</summary>
public static partial class StoreHandler
{
    /// <summary>Players of this country buy on the web.</summary>
    public static bool UseWebShop() =>
        ServerManager.JsonData is { valuesBox.toRouteShopToWeb: true, YookassaCountryCodeList: { Count: > 0 } countries }
        && (countries.Contains(GlobalTime.CountryCod)
            || (!GlobalTime.CountryIsFresh && countries.Contains("RU") && Preferences.GetInt("EverRuRegion") == 1));

    /// <param name="amount">Negative to spend. No balance falls below 0.</param>
    /// <returns>Whether it has reached the disk.</returns>
    public static Task<bool> UseCurrencies(EShopSection currency, int amount, string? earnedSource = null) =>
        UseCurrencies(Reward.Of(currency, amount), earnedSource);

    /// <summary>Gives (or takes) several currencies at once.</summary>
    /// <param name="taken">Marks in the save that the player has had it; both reach the disk together.</param>
    /// <inheritdoc cref="UseCurrencies(EShopSection, int, string?)"/>
    public static Task<bool> UseCurrencies(Reward reward, string? earnedSource = null, Action? taken = null) =>
        SLS.Instance?.UseCurrencies(reward, earnedSource: earnedSource, taken: taken) ?? Task.FromResult(false);

    /// <summary>Makes the store's page and shows it.</summary>
    public static Page? CreateStor(SceneObject parent)
    {
        var page = PrefabFactory.CreateBaseUnit(UIUnitsNames.Store, parent);
        page?.Show();
        return page;
    }

    /// <summary>Fills the store's page, or fills it anew.</summary>
    public static void CreateAllPacks()
    {
    }

    /// <summary>Helps a player who is short of a currency.</summary>
    /// <param name="value">How much was needed; 0 when unknown.</param>
    public static void CreateStorePopUp(EShopSection currency, PurchaseSourceEnum purchaseSource, int value)
    {
        ReportShortage(currency, purchaseSource, value);
        if (UIManager.IsExist) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G(currency switch
        {
            EShopSection.Tickets => "ShortOfTickets",
            EShopSection.PromptsCount => "ShortOfHints",
            _ => "ShortOfHearts",
        }), ""));
    }

    private static void ReportShortage(EShopSection currency, PurchaseSourceEnum purchaseSource, int value)
    {
        var word = currency switch
        {
            EShopSection.Hearts => "hearts",
            EShopSection.Tickets => "tickets",
            EShopSection.PuzzleCoins => "puzzle_coins",
            _ => "unknown",
        };
        var balance = SLS.ResourcesR3?.GetCurrencyAmount(currency) ?? 0;
        var (book, chapter) = ZIRerarerir.OpenChapter;
        ZIRerarerir.TrackNotEnoughCurrency(word, balance, value > 0 ? value : balance + 1, purchaseSource.ToString(), book, chapter);
    }
}
