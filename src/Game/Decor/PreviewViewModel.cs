/*
 * Keeps the state flags of one shop tile in step with the stored room and passes its selection on
 * to the screen. The constructor works the flags out once, then again after each storage change.
 * Switching IsSelectedR3 on makes this tile the screen's selection and scrolls the room to its
 * asset; Dispose ends both subscriptions.
 */
using R3;

namespace Velmora.Game.Decor;

/// <summary>One tile of an open category.</summary>
public sealed class PreviewViewModel : IDisposable
{
    private readonly StorageRoomDecorR3 _storage;
    private readonly IDisposable _subscriptions;

    public PreviewViewModel(RoomDecorationViewModel screen, AssetDecorItem item, DecorAsset asset)
    {
        (_storage, AssetDecorItem, DecorAsset) = (screen.StorageRoomDecorR3, item, asset);
        UpdateStatus();
        _subscriptions = Disposable.Combine(
            _storage.Changed.Subscribe(_ => UpdateStatus()),
            IsSelectedR3.Where(isSelected => isSelected).Subscribe(_ =>
            {
                // Only true gets here, so deselecting a tile leaves the screen's selection as it
                // was.
                screen.SelectedPreviewViewModel.Value = this;
                screen.ShiftHorizontalScrollR3.Value = asset.ScrollValue;
            }));
    }

    public AssetDecorItem AssetDecorItem { get; }

    public DecorAsset DecorAsset { get; }

    public ReactiveProperty<bool> IsSelectedR3 { get; } = new();

    public ReactiveProperty<bool> IsLockedR3 { get; } = new();

    public ReactiveProperty<bool> WasInstalledR3 { get; } = new();

    public ReactiveProperty<bool> WasPurchasedR3 { get; } = new();

    public void Dispose() => _subscriptions.Dispose();

    private void UpdateStatus()
    {
        var item = AssetDecorItem.DecorItemDefinition;
        // Has to be set before IsLockedR3, which reads it below.
        WasInstalledR3.Value = _storage.WasItemInstalled(item);
        WasPurchasedR3.Value = _storage.WasItemPurchased(item);
        // Furniture is locked by its category alone, and whoever is there may always go.
        IsLockedR3.Value = item.RoomDecorCategory > RoomDecorCategory.Characters && !WasInstalledR3.Value && DecorAsset.LacksRequired(_storage);
    }
}
