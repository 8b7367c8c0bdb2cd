using Velmora.Game.Catalog.Uncalled;

namespace Velmora.Game.Content.Index;

/// <summary>The server's book index and game configuration. A section that the server leaves out is null.</summary>
public sealed partial class ServerStoriesJSONData
{
    public bool IAPValidationMode;

    /// <summary>Version of the bundle with the genres' names and pictures.</summary>
    public string? NewGenresVersion;

    /// <summary>Part of a premium choice's price that is left for those who take it by the advertising button.</summary>
    public float CostRewardButtonChoise;

    /// <summary>Countries whose players pay on the web.</summary>
    public List<string>? YookassaCountryCodeList;

    /// <summary>What they can buy there.</summary>
    public List<Store.WebCheckout.YookassaSDKProduct>? YookassaProducts;

    public List<StartBooksData>? StartBooks;

    /// <summary>Once the index has been fetched, only books that can be read in some language.</summary>
    public ServerBookData[]? Books;

    /// <summary>The shelves of the catalog from top to bottom.</summary>
    public ServerGenreData[]? Genres;

    public Social_JsonServerData? socialData;
    public SaleItemSet[]? storePackSet;
    public SaleItemSet[]? Offers;
    public ValuesBox? valuesBox;
    public BookUIData? bookUIData;
    public List<CalendarBonusConfig>? CalendarBonusConfigList;
    public CalendarJsonData? CalendarJsonData;
    public CogmereVars? CogmereVars;
    public FactorsSchedule? FactorsSchedule;
    public DecorData DecorData = new();
    public TellaruneData TellaruneData = new();
    public ChapterMultipliersContainer? ChapterMultipliers;

    /// <summary>What the server chose for this player.</summary>
    public PersonalizationData? _personalization;
}
