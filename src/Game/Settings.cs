namespace Velmora.Game;

/// <summary>
/// What an operator may change without building the program. Values and explanations stand in <c>content/settings.txt</c>;
/// <see cref="SettingsFile"/> fills them in at the start. A property without a line there keeps its value from here.
/// </summary>
public static class Settings
{
    // Servers, by host name. Addresses are built with https.
    public static string ContentHost { get; set; } = "";
    public static string ContentHostRussia { get; set; } = "";
    public static string GameApiHost { get; set; } = "";
    public static string WorldChatHost { get; set; } = "";
    public static string[] FurtherWebHosts { get; set; } = [];
    public static string MonetizationHost { get; set; } = "";
    public static string AnalyticsHost { get; set; } = "";
    public static string LegacyServerHost { get; set; } = "";

    /// <summary>"http" for a server that speaks nothing better; whoever listens on the way could then change what it hands out.</summary>
    public static string LegacyServerScheme { get; set; } = "https";

    public static string GeolocationHost { get; set; } = "";
    public static string TimeHost { get; set; } = "";
    public static string SecondTimeHost { get; set; } = "";
    public static string ExchangeRatesHost { get; set; } = "";
    public static string SpreadsheetHost { get; set; } = "";

    /// <summary>The spreadsheet with the prices and wins of the slot machine; empty = there is no machine.</summary>
    public static string SlotSheetId { get; set; } = "";

    // Keys and secrets.
    public static string GameApiSecret { get; set; } = "";
    public static string MonetizationApiKey { get; set; } = "";
    public static string AnalyticsApiKey { get; set; } = "";
    public static string MobileAnalyticsKey { get; set; } = "";
    public static string AccountDeletionSecret { get; set; } = "";

    /// <summary>Where a copy of each player's save lies; empty = beside the game's own folder.</summary>
    public static string SavedGamesFolder { get; set; } = "";

    /// <summary>The shop's number with the service that takes money on the payment page.</summary>
    public static string PaymentShopId { get; set; } = "";

    /// <summary>Players invite each other with codes, and are asked to the readers' group.</summary>
    public static bool ReferralSystem { get; set; }

    /// <summary>The game shows tools for those who try it out, and takes answers that can't be paid.</summary>
    public static bool BuildForTesters { get; set; }

    // Advertising.
    public static string AndroidGameId { get; set; } = "";
    public static string IOSGameId { get; set; } = "";
    public static string FallbackRewardedBlockId { get; set; } = "";

    // Pages for the browser.
    public static string TermsUrl { get; set; } = "";
    public static string PrivacyUrl { get; set; } = "";
    public static string StorePageUrl { get; set; } = "";

    /// <summary>Where the device's store lets its customers end a subscription.</summary>
    public static string SubscriptionsUrl { get; set; } = "";

    /// <summary>The same for the phone's second store, in Russia.</summary>
    public static string RuStoreSubscriptionsUrl { get; set; } = "";

    public static string StorePageUrlIOS { get; set; } = "";
    public static string CommunityUrl { get; set; } = "";
    public static string CommunityUrlRussia { get; set; } = "";
    public static string PartnerGameUrl { get; set; } = "";
    public static string ConfigurationToolUrl { get; set; } = "";

    // Where payments lead to from a page inside the game.
    public static string[] BankPages { get; set; } = [];
    public static string[] PaymentSchemes { get; set; } = [];

    /// <summary>The card that moves when it is shown large.</summary>
    public static string MovingCard { get; set; } = "";

    // Stories with habits of their own, by id.
    public static string[] LegacyBooksA { get; set; } = [];
    public static string[] LegacyBooksB { get; set; } = [];
    public static string[] HairFirstBooks { get; set; } = [];
    public static string[] NamePlateBooks { get; set; } = [];
    public static string[] DateStories { get; set; } = [];

    /// <summary>All hosts that the game may speak to.</summary>
    public static IEnumerable<string> Hosts => SettingsFile.ValuesEndingWith("Host", "HostRussia", "Hosts").Where(host => host.Length > 0).Distinct();

    /// <summary>An https address on one of these hosts. Only there may go what is secret, or the player's own.</summary>
    public static bool IsOurs(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var url) && url.Scheme == Uri.UriSchemeHttps && Hosts.Contains(url.Host, StringComparer.OrdinalIgnoreCase);

    /// <summary>An https address on a host that serves pages for the game. Only such pages may command it.</summary>
    public static bool IsOurPage(string? address) =>
        IsOurs(address) && FurtherWebHosts.Append(GameApiHost).Append(WorldChatHost).Contains(new Uri(address!).Host, StringComparer.OrdinalIgnoreCase);

    /// <summary>All pages that open in the browser.</summary>
    public static IEnumerable<string> Pages => SettingsFile.ValuesEndingWith("Url", "UrlRussia", "UrlIOS").Where(page => page.Length > 0);
}
