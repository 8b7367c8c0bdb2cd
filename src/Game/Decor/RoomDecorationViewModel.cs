using R3;

namespace Velmora.Game.Decor;

/// <summary>One visit to the room: what stands there, what the player looks at, and what the four buttons do.</summary>
public sealed class RoomDecorationViewModel : IDisposable
{
    private readonly DateTime _start = Clock.UtcNow;
    private readonly IDisposable _subscriptions;
    private PreviewViewModel? _justBought;

    public RoomDecorationViewModel(DecorResourcesProvider provider, StorageRoomDecorR3 storage)
    {
        (DecorResourcesProvider, StorageRoomDecorR3) = (provider, storage);
        InstalledDecorMapR3 = Enum.GetValues<RoomDecorCategory>()
            .Where(category => category is not (RoomDecorCategory.None or RoomDecorCategory.Characters))
            .ToDictionary(category => category, _ => new ReactiveProperty<Sprite?>());

        storage.BeginVisit();
        _subscriptions = Disposable.Combine(
            storage.Changed.Subscribe(_ => UpdateInstalledMapR3()),
            CurrentRoomDecorCategoryR3.Subscribe(ShowPartOfRoom),
            SelectedPreviewViewModel.Subscribe(preview =>
            {
                KeepJustBought();
                ShowInPlace(preview);
            }));
        ZIRerarerir.TrackDecorSessionStart();
    }

    public DecorResourcesProvider DecorResourcesProvider { get; }

    public StorageRoomDecorR3 StorageRoomDecorR3 { get; }

    /// <summary>What is seen of each category: what stands there, or what the player is trying.</summary>
    public IReadOnlyDictionary<RoomDecorCategory, ReactiveProperty<Sprite?>> InstalledDecorMapR3 { get; }

    public ReactiveProperty<PreviewViewModel?> SelectedPreviewViewModel { get; } = new();

    /// <summary>None shows the list of categories.</summary>
    public ReactiveProperty<RoomDecorCategory> CurrentRoomDecorCategoryR3 { get; } = new(RoomDecorCategory.None);

    /// <summary>0 = left end of the room, 1 = right end.</summary>
    public ReactiveProperty<float> ShiftHorizontalScrollR3 { get; } = new(0.5f);

    public ReactiveProperty<bool> IsFullScreenR3 { get; } = new();

    public static bool IsEnoughMoneyForPurchase(PreviewViewModel preview)
    {
        var price = preview.AssetDecorItem.Price;
        var balance = price.Type == EShopSection.Hearts ? SLS.ResourcesR3.HeartsR3.Value : SLS.Data.PuzzleSaveData.Coins;
        return balance >= price.Charged;
    }

    public void OnBuyButtonClicked()
    {
        if (SelectedPreviewViewModel.Value is not { } preview || preview.WasPurchasedR3.Value) return;
        var price = preview.AssetDecorItem.Price;
        if (!IsEnoughMoneyForPurchase(preview))
        {
            StoreHandler.CreateStorePopUp(price.Type, PurchaseSourceEnum.Decor, price.Charged);
            return;
        }

        StoreHandler.UseCurrencies(price.Type, -price.Charged);
        StorageRoomDecorR3.PurchaseItem(preview.AssetDecorItem);
        _justBought = preview;
        // Bought isn't put up yet, but it stays in sight.
        ShowInPlace(preview);
    }

    public void OnInstallButtonClicked()
    {
        _justBought = null;
        if (SelectedPreviewViewModel.Value is { } preview) StorageRoomDecorR3.InstallItem(preview.AssetDecorItem.DecorItemDefinition);
    }

    /// <summary>What has just been bought stays where it is seen, whatever the player does next.</summary>
    public void KeepJustBought()
    {
        if (_justBought is not { } bought) return;
        _justBought = null;
        StorageRoomDecorR3.InstallItem(bought.AssetDecorItem.DecorItemDefinition);
    }

    public void OnCancelButtonClicked()
    {
        if (SelectedPreviewViewModel.Value is { } preview) StorageRoomDecorR3.RemoveInstalledItem(preview);
    }

    /// <summary>Back to the list of categories.</summary>
    public void OnBackButtonClicked() => CurrentRoomDecorCategoryR3.Value = RoomDecorCategory.None;

    /// <summary>Ends the visit.</summary>
    public void SendAnalytics()
    {
        var visit = StorageRoomDecorR3.CurrentVisit;
        visit.SendAnalytics();
        ZIRerarerir.TrackDecorSessionEnd(
            (int)(Clock.UtcNow - _start).TotalMinutes, visit.PurchasedDecorItems?.Count ?? 0, visit.MoneyHeartsSpent, visit.MoneyPuzzleCoinsSpent);
    }

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>Shows what really stands in the room.</summary>
    public void UpdateInstalledMapR3()
    {
        foreach (var (category, picture) in InstalledDecorMapR3)
            picture.Value = DecorResourcesProvider.GetAssetDecorItem(StorageRoomDecorR3.GetInstalledDecorItemDefinition(category))?.DecorSprite;
    }

    private void ShowPartOfRoom(RoomDecorCategory category)
    {
        UpdateInstalledMapR3();
        if (DecorResourcesProvider.GetDecorAsset(category) is { } asset) ShiftHorizontalScrollR3.Value = asset.ScrollValue;
    }

    /// <summary>Lets the player see something in its place before it is bought.</summary>
    private void ShowInPlace(PreviewViewModel? preview)
    {
        if (preview is null) return;
        var category = preview.AssetDecorItem.DecorItemDefinition.RoomDecorCategory;
        // People are tried one at a time.
        if (category > RoomDecorCategory.Characters) UpdateInstalledMapR3();
        InstalledDecorMapR3[category].Value = preview.AssetDecorItem.DecorSprite;
    }
}
