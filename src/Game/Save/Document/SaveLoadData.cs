using Velmora.Game.Store.Native;

namespace Velmora.Game.Save.Document;

/// <summary>
/// The player's whole state: one JSON object whose members are these fields, in this order. Sections that are not marked
/// as optional exist in every document that the save system hands out, see <see cref="SaveLoadSystem.ValidateData"/>; they
/// can be missing only in a text just read.
/// </summary>
public sealed class SaveLoadData
{
    public bool VIPSubscriptionState;
    public long VipUntilUnix;
    public bool ChatAgeConfirmed;

    /// <summary>The account this save belongs to, once the player's identity is settled.</summary>
    public string? OwnerUserId;

    /// <summary>The book whose tutorial is running; empty when none is.</summary>
    public string? IsTutorialActive;

    public SettingsData Settings = null!;
    public CurrenciesData Currencies = null!;
    public List<AdminBonusReceipt> AppliedAdminBonuses = [];
    public List<NativePaymentReceipt> AppliedNativePayments = [];
    public bool IsActiveChapter;
    public ChapterAnalyticsData? ChapterAnalytics;
    public UserStats Stats = null!;

    /// <summary>One record per book and save slot.</summary>
    public BookRecords Books = null!;

    /// <summary>Book ids, the last opened first.</summary>
    public List<string> RecentBooks = null!;

    public Social_Data Social_Data = null!;
    public List<SavedPremiumChoiceData> PremiumChoicesData = null!;

    /// <summary>Unix seconds of the last save that knew the cloud's answer.</summary>
    public int TimeSave;

    public CardsDataCollection cardsCollection = new();
    public List<int> BonusPicturesList = [];

    public List<CardVisibility> CardGalleryVisibility = [];
    public List<string> FavoriteBooksList = [];
    public int LevelUp;
    public PuzzleSaveData PuzzleSaveData = null!;

    /// <summary>What older versions wrote in place of <see cref="StorageRoomDecor"/>.</summary>
    public RoomDecorState? RoomDecorState;

    public StorageRoomDecor StorageRoomDecor = null!;
    public BaseResourceFlow BaseResourceFlow = null!;

    /// <summary>While a page may spend hearts; null when none is open.</summary>
    public ChatPurse? ChatPurse;

    /// <summary>What was paid for in the chat, by the names that its pages give, as in "harbor/Maud/secret"; null before the first.</summary>
    public List<string>? ChatPurchases;

    /// <summary>Goals whose reward the player has; null before the first one.</summary>
    public List<string>? ReachedGoals;

    /// <summary>What older versions wrote in place of <see cref="SaveJournal.Receipts"/>.</summary>
    public List<string>? CreditedRewards;

    /// <summary>Whom the player likes to play; null before the answer. Each computer also keeps its own.</summary>
    public string? Taste;

    /// <summary>The free chapter that the player has taken; null when none is open.</summary>
    public FreeGrant? FreeGrant;

    /// <summary>What the slot machine has still to pay; null when the last game is settled.</summary>
    public SlotWin? OpenSlotWin;

    public SaveJournal Journal = null!;
}
