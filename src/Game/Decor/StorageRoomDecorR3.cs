using R3;

namespace Velmora.Game.Decor;

/// <summary>The player's room, for everybody who follows its changes. Each change is in the save document at once.</summary>
/// <param name="section">Asked anew each time, because a reset replaces the whole document.</param>
public sealed class StorageRoomDecorR3(Func<StorageRoomDecor> section)
{
    /// <summary>Changes that come closer together share a save.</summary>
    private static readonly TimeSpan SaveWindow = TimeSpan.FromMilliseconds(500);

    private readonly Subject<Unit> _changed = new();
    private DateTime _lastSave;

    /// <summary>Something was bought, put up or taken down.</summary>
    public Observable<Unit> Changed => _changed;

    public IReadOnlyList<DecorItemDefinition> PurchasedList => section().PurchasedList;

    public IReadOnlyList<DecorItemDefinition> InstalledList => section().InstalledList;

    /// <summary>The visit that is going on, or the last one. The document that it was written into may be gone by now.</summary>
    public DecorAnalyticsData CurrentVisit { get; private set; } = new();

    public void BeginVisit()
    {
        section().DecorAnalyticsList.Add(CurrentVisit = new DecorAnalyticsData());
        TryToSave();
    }

    public bool WasItemPurchased(DecorItemDefinition item) => PurchasedList.Contains(item);

    public bool WasItemInstalled(DecorItemDefinition item) => InstalledList.Contains(item);

    public bool WasItemInstalled(RoomDecorCategory category) => GetInstalledDecorItemDefinition(category) is not null;

    public DecorItemDefinition? GetInstalledDecorItemDefinition(RoomDecorCategory category) =>
        section().InstalledList.Find(item => item.RoomDecorCategory == category);

    /// <summary>Records a purchase that has been paid for.</summary>
    public void PurchaseItem(AssetDecorItem item)
    {
        CurrentVisit.AddPurchasedDecorItem(item);
        section().PurchasedList.Add(item.DecorItemDefinition);
        TellChange();
        ReportPurchase(item);
    }

    /// <summary>Puts an item up in the place of the one that stood there.</summary>
    public void InstallItem(DecorItemDefinition item)
    {
        var installed = section().InstalledList;
        var index = installed.FindIndex(other => other.RoomDecorCategory == item.RoomDecorCategory);
        if (index < 0) installed.Add(item);
        else installed[index] = item;
        TellChange();
    }

    /// <summary>Takes an item down, and what can't stay without it.</summary>
    public void RemoveInstalledItem(PreviewViewModel preview)
    {
        var installed = section().InstalledList;
        installed.Remove(preview.AssetDecorItem.DecorItemDefinition);
        if (GetInstalledDecorItemDefinition(preview.DecorAsset.AffectedCategory) is { } affected) installed.Remove(affected);
        TellChange();
    }

    /// <summary>Something has come from another computer.</summary>
    public void ShowAnew() => _changed.OnNext(Unit.Default);

    private void TellChange()
    {
        TryToSave();
        _changed.OnNext(Unit.Default);
    }

    private void TryToSave()
    {
        var now = Clock.LocalNow;
        if (now - _lastSave <= SaveWindow) return;
        SLS.Save();
        _lastSave = now;
    }

    private static void ReportPurchase(AssetDecorItem item)
    {
        var isForHearts = item.Price.Type == EShopSection.Hearts;
        ZIRerarerir.TrackDecorPurchase(
            item.DecorItemDefinition.RoomDecorCategory.ToString(),
            item.DecorItemDefinition.SetID,
            item.DecorItemDefinition.ColorID,
            isForHearts ? "hearts" : "puzzle_coins",
            item.Price.Charged,
            isForHearts ? SLS.ResourcesR3.HeartsR3.Value : SLS.Data.PuzzleSaveData.Coins);
    }
}
