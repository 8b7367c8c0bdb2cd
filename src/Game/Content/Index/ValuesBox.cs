namespace Velmora.Game.Content.Index;

/// <summary>Prices, rewards and switches of the server configuration.</summary>
public sealed class ValuesBox
{
    public TutorConfig? tutorConfig;

    /// <summary>More hearts or tickets than this are cut when the save loads; 0 = no limit.</summary>
    public int maxLimitCurrency;

    /// <summary>The end of a chapter shows no advert.</summary>
    public bool toSkipWatchAds;

    /// <summary>Name of the picture on the first loading screen.</summary>
    public string? gameLogoSpriteName;

    public int startAmounTickets;
    public int startAmountHearts;

    public int chapterCostInTickets;
    public int reStartReadingCostInHearts;
    public int reStartChapterCostInHearts = 15;
    public int skipTheChapterCostInHearts = 25;
    public int endChapterBonusInHearts;
    public int skipEndChapterAdInHearts;

    /// <summary>Tickets come back by themselves up to this number.</summary>
    public int maxAmountTicketToRecovery;

    public int oneTicketRecoveryTimeInSeconds;

    /// <summary>Subscribers' tickets come back this many times as fast.</summary>
    public int vipTicketsX;

    /// <summary>Subscribers get this many times the reward of a chapter.</summary>
    public int vipHeartsX;

    /// <summary>Subscribers don't pay for premium choices on this day; 0 = Sunday, below 0 = never.</summary>
    public int vipFreeChoiceWeekday = -1;

    public int heartsBonusBeforeRating;
    public int ticketsBonusBeforeRating;

    /// <summary>After how many chapters the player is asked for a rating.</summary>
    public int[]? rateWindowsAppearance;

    public bool toEnableVipPanel;
    public bool toEnableVipOffer;

    /// <summary>The store's packs are bought on the web.</summary>
    public bool toRouteShopToWeb;

    public string? booksPageUrl;
    public List<ChatRoute>? chatRoutes;
    public bool vipWorldChatPerks;

    /// <summary>Counts only together with <see cref="vipWorldChatPerks"/>.</summary>
    public bool vipWorldSeriesPerk;

    /// <summary>Web sections of the catalog outside Russia, separated by commas.</summary>
    public string? worldCatalogSections;

    /// <summary>How many of a hundred new players begin at the chat.</summary>
    public int abFirstScreenChatPct;

    public bool yandexAdsFallbackOff;

    public JoinUsInSocial JoinUsInSocial = new();
}
