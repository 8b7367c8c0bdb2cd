namespace Velmora.Game.Save;

/// <summary>Owns the save document: loads it once, keeps it for the run and brings it to the disk.</summary>
public sealed partial class SaveLoadSystem : Component
{
    /// <summary>Raised when the document has been loaded, and when it has got what was done on another computer meanwhile.</summary>
    public static readonly Signal OnLoadData = new();

    private BookController? _bookController;
    private Social_Module? _socialModule;
    private CloudSaveController? _cloudSaveController;
    private Task<SaveLoadData?>? _stored;

    public static SaveLoadSystem? Instance { get; private set; }

    public SaveLoadData Data { get; set; } = null!;

    /// <summary>What the cloud had for this player, or null.</summary>
    public SaveLoadData? CloudData { get; set; }

    public ResourcesR3 ResourcesR3 { get; private set; } = null!;

    /// <summary>The load has finished; before that nothing is saved.</summary>
    public bool Initialized { get; private set; }

    /// <summary>This install had no save when the game started.</summary>
    public bool IsFirstLoad { get; private set; }

    /// <summary>Whom the document on the disk belongs to; null when it doesn't say.</summary>
    public string? StoredOwner => Stored?.OwnerUserId;

    private SaveLoadData? Stored
    {
        get
        {
            try
            {
                return _stored?.GetAwaiter().GetResult();
            }
            catch (IOException)
            {
                // The load says so.
                return null;
            }
        }
    }

    public void Init(BookController? bookController, Social_Module? socialModule, CloudSaveController? cloudSaveController)
    {
        _bookController = bookController;
        _socialModule = socialModule;
        _cloudSaveController = cloudSaveController;
        Load();
        _secondsSinceCloudWrite = 0;
    }

    /// <summary>Gives a document every section that it must have. False for null.</summary>
    public static bool ValidateData(SaveLoadData? data)
    {
        if (data is null) return false;

        data.Stats ??= new UserStats();
        data.Stats.SessionJournalList ??= [];
        data.Currencies ??= new CurrenciesData();
        data.Settings ??= new SettingsData();
        data.RecentBooks ??= [];
        data.PremiumChoicesData ??= [];
        data.PuzzleSaveData ??= new PuzzleSaveData();
        data.StorageRoomDecor ??= new StorageRoomDecor();
        data.Social_Data ??= new Social_Data();
        data.cardsCollection ??= new CardsDataCollection();
        data.BaseResourceFlow ??= new BaseResourceFlow();
        ValidateJournal(data.Journal ??= new SaveJournal(), data.OwnerUserId ?? "");

        data.Books ??= [];
        for (var i = data.Books.Count - 1; i >= 0; i--)
        {
            if (data.Books[i] is not { } book)
            {
                data.Books.RemoveAt(i);
                continue;
            }

            book.Snapshots ??= [];
            book.DownloadedChaptersVersion ??= [];
            if (book.StartedAndFinishedChapters is not { Length: >= 2 }) book.StartedAndFinishedChapters = [0, 0];
        }

        return true;
    }

    protected override void OnCreated()
    {
        if (!Instance.IsAlive()) Instance = this;
        _stored = Task.Run(ReadStored);
    }

    protected override void OnDestroyed()
    {
        WriteAsked();
        if (Instance == this) Instance = null;
    }

    private void Load()
    {
        var stored = (_stored ?? Task.Run(ReadStored)).GetAwaiter().GetResult();
        _stored = null;
        IsFirstLoad = stored is null;
        // Half a copy, as another computer may still be sending it, is better than nothing but worse than the device's own document.
        if (!_isCloudWhole && stored is not null) CloudData = null;
        if (stored is not null) Data = stored;
        else if (CloudData?.Stats is not null) Data = CloudData;
        else FirstLoad();
        // What is under way on another computer comes to its end there.
        if (stored is null) (Data.OpenSlotWin, Data.ChatPurse) = (null, null);

        if (CloudData?.Stats is not null) JoinWithCloud(CloudData);
        Complete(Data);
        MigrateRoom(Data);
        Data.FreeGrant = FreeGrant.TakeFromPreferences() ?? Data.FreeGrant;
        ForgetRussianContent(Data);
        LimitBalances(Data.Currencies, ServerManager.JsonData?.valuesBox?.maxLimitCurrency ?? 0);

        ResourcesR3 = new ResourcesR3(Data);
        if (!Data.cardsCollection.wasRestoreFromPremiumChoices)
        {
            CardsController.RestoreCards();
            Data.cardsCollection.wasRestoreFromPremiumChoices = true;
        }

        CardsController.LoadCards();
        Device.TargetFrameRate = Data.Settings.FrameRate;
        BookInfo.Init(Data);
        Initialized = true;
        // Payments wait until the document names its owner: the present player, whoever has begun or saved it.
        var owner = Data.OwnerUserId;
        StampOwner(Data);
        if (IsFirstLoad || string.IsNullOrEmpty(owner) || owner != Data.OwnerUserId) Save();
        OnLoadData.Raise();
    }

    /// <summary>Makes a text just read a document of this version.</summary>
    private static void Complete(SaveLoadData data)
    {
        // One from before the social module belongs to a player who has long been here.
        data.Social_Data ??= new Social_Data { firstEntryMade = true, userData = { oldPlayer = true } };
        ValidateData(data);
    }

    private void JoinWithCloud(SaveLoadData copy)
    {
        // What goes on at this computer goes on here alone, and as loud as it was.
        var (game, purse, films, settings) = (Data.OpenSlotWin, Data.ChatPurse, Data.Stats?.adJournalList, Data.Settings);
        Complete(Data);
        Complete(copy);
        // An older version may have left them beside the save alone.
        Data.FavoriteBooksList = FavoriteBooks.All();
        PartFromNamesake(copy);
        if (Data.TimeSave <= 0) Data.TimeSave = GlobalTime.IntUnixEpochCurrentTime;
        Data = SaveMerge.Merge(Data, copy);
        (Data.OpenSlotWin, Data.ChatPurse, Data.Stats.adJournalList, Data.Settings) = (game, purse, films ?? [], settings ?? Data.Settings);
        FavoriteBooks.KeepBesideSave(Data.FavoriteBooksList ?? []);
    }

    /// <summary>
    /// Reads the document while the rest of the game starts. The first writing of a run takes many times as long as the
    /// next ones, so it is done here, where no frame waits for it.
    /// </summary>
    private static SaveLoadData? ReadStored()
    {
        var stored = SaveStore.Read();
        var written = stored ?? new SaveLoadData();
        if (stored is null) ValidateData(written);
        SaveText.Write(written);
        return stored;
    }

    private static void ValidateJournal(SaveJournal journal, string owner)
    {
        foreach (var entries in (Dictionary<string, WalletEntry>[])[journal.Receipts ??= [], journal.Computers ??= []])
            foreach (var (id, entry) in entries)
                if (entry is null) entries.Remove(id);

        // Copies from before there was a journal have their owner in common.
        foreach (var part in (Beginnings[])[journal.Player ??= new(), journal.Stories ??= new(), journal.Lamps ??= new()])
        {
            part.Ended ??= [];
            if (part.Present is not { Count: > 0 }) part.Present = [owner];
        }
    }

    private static void MigrateRoom(SaveLoadData data)
    {
        if (data.RoomDecorState is null) return;
        Log.Info("Starting migration from RoomDecorState to StorageRoomDecor...");
        data.StorageRoomDecor = DecorMigration.Migrate(data.RoomDecorState);
        data.RoomDecorState = null;
        Log.Info("Migration completed successfully!");
    }

    /// <summary>Books downloaded before the game spoke other languages hold Russian texts only.</summary>
    private static void ForgetRussianContent(SaveLoadData data)
    {
        if (LocalizController.IsRussian || data.Stats.EnglishLanguage) return;
        data.Stats.EnglishLanguage = true;
        foreach (var book in data.Books) book.ClearAssetsGridAndDonloadedChapterInfo();
    }

    private static void LimitBalances(CurrenciesData money, int limit)
    {
        if (limit <= 0) limit = int.MaxValue;
        money.Hearts = Math.Clamp(money.Hearts, 0, limit);
        money.Tickets = Math.Clamp(money.Tickets, 0, limit);
    }
}
