/*
 * Ties the shop panel to a RoomDecorationViewModel. Initialize follows two of its properties: the
 * current category sets the title and shows or hides the back button and button row, and the
 * selected preview decides which of the three buttons is active. Clicks go straight to the room's
 * methods, whose changes come back through the preview's flags.
 */
using R3;

namespace Velmora.Game.Decor.Views;

/// <summary>Below the room: the categories, or what there is in one of them.</summary>
public sealed class DecorShopView : Component
{
    /// <summary>
    /// Follows the flags of the selected preview only; Follow replaces it at each new selection.
    /// </summary>
    private IDisposable? _selected;

    /// <summary>The strip that holds the categories or the tiles.</summary>
    public required ScrollView Strip { get; init; }

    public required ButtonTemplateHandler _buyButton { get; init; }
    public required ButtonTemplateHandler _installButton { get; init; }
    public required ButtonTemplateHandler _cancelSetButton { get; init; }
    public required OnClickButtonAnimation _backButton { get; init; }
    public required Label _labelText { get; init; }
    public required SceneObject _buyInstallPanel { get; init; }

    public SceneObject Content => Strip.Content;

    public void Initialize(RoomDecorationViewModel room)
    {
        // Set once for all tiles, since the handlers look up the selected preview when clicked.
        // The buy button shows a price and is therefore set again in Follow.
        _installButton.SetValues(new ButtonTemplateConfig(room.OnInstallButtonClicked, Localiz.G("RoomPutUp")));
        _cancelSetButton.SetValues(new ButtonTemplateConfig(room.OnCancelButtonClicked, Localiz.G("RoomTakeDown")));
        _cancelSetButton.StepBack();
        _backButton.OnEndAnimation.Add(room.OnBackButtonClicked);
        // A ReactiveProperty sends its current value on subscribing, so title and buttons are
        // right from the start.
        Owner.Add(new Listener(room.CurrentRoomDecorCategoryR3.Subscribe(category =>
        {
            var isOpen = category != RoomDecorCategory.None;
            _labelText.Text = Localiz.G(isOpen ? category.ToString() : "Shop");
            _buyInstallPanel.Active = _backButton.Owner.Active = isOpen;
        })));
        Owner.Add(new Listener(room.SelectedPreviewViewModel.Subscribe(preview => Follow(room, preview))));
    }

    /// <summary>
    /// No Listener holds this subscription, so it has to be ended here.
    /// </summary>
    protected override void OnDestroyed() => _selected?.Dispose();

    private void Follow(RoomDecorationViewModel room, PreviewViewModel? preview)
    {
        // Without this the tile selected before would go on switching the buttons.
        _selected?.Dispose();
        _selected = null;
        if (preview is null)
        {
            ShowButtons(false, false, false);
            return;
        }

        var price = preview.AssetDecorItem.Price;
        _buyButton.SetValues(new ButtonTemplateConfig(room.OnBuyButtonClicked, Localiz.G("RoomBuy"), price.Charged, price.Type));
        // At most one button shows. Bought, not up and not locked gives install; up gives cancel;
        // bought but locked and not up gives none.
        _selected = preview.WasPurchasedR3.CombineLatest(preview.WasInstalledR3, preview.IsLockedR3, (isBought, isUp, isLocked) => (isBought, isUp, isLocked))
            .Subscribe(state => ShowButtons(!state.isBought && !state.isUp, state.isBought && !state.isUp && !state.isLocked, state.isUp));
    }

    private void ShowButtons(bool buy, bool install, bool cancel)
    {
        _buyButton.Owner.Active = buy;
        _installButton.Owner.Active = install;
        _cancelSetButton.Owner.Active = cancel;
    }
}
