namespace Velmora.Game.Save.Document;

/// <summary>Counters of the player's history, and the small sections of several features.</summary>
public sealed class UserStats
{
    public DateTime FirstLoadDateTime;
    public string? PlayerGender;

    /// <summary>One entry per opening, repeats kept.</summary>
    public List<string>? OpenedBooks;

    public bool PlayerHasntStartedFirstStory;
    public bool PlayerHasHadVIPEver;
    public bool RateGiftReceived;
    public string? LastOpenedStoryID;
    public string? LastPhraseTechId;
    public int LastOpenedChapterN;
    public int TotalChaptersCount;
    public int TotalStoriesCount;
    public int TotalVideoAdCount;
    public int TotalShopOpeningsCount;
    public bool PlayerConfirmedPush;
    public bool BookLoadSolverExistAtFirstInstall;
    public List<SessionData> SessionJournalList = null!;

    /// <summary>The one-time switch to an interface other than Russian has been made.</summary>
    public bool EnglishLanguage;

    /// <summary>The device's language as the system numbers it; 43 = unknown.</summary>
    public int Language = 43;

    public bool isNoAds;
    public List<AdJournal> adJournalList = [];
    public List<PlayerRatingTracker> PlayerRatingTrackers = [];
    public ReviewPromptData ReviewPrompt = new();
    public List<CalendarTraker> CalendarTrakerList = [];
    public List<CalendarTraker> VipCalendarTrakerList = [];

    /// <summary>Finished chapters: the book's id without its slot, the chapter from 1, the trusted local time.</summary>
    public List<(string BookID, int Chapter, DateTime Time)> ReadingTrakerList = [];

    public bool WasShownChapterSwitcher;
    public JoinUsData JoinUsData = new();
    public DisplayedOffers DisplayedOffers = new();
    public PurchaseHistory PurchaseHistory = new();
    public PurchaseCurrencyShortage PurchaseCurrencyShortage = new();
}
