/*
 * Ties the room's page to its view model, whose streams then decide what is built below the
 * picture. SetValues passes the model to the shop strip and to one factory, and each change of
 * category makes that factory build either the list of categories or the items of one.
 * LeaveCategory and OnAppPause work on the model that SetValues stored and do nothing before it.
 */
using R3;

namespace Velmora.Game.Decor.Views;

/// <summary>The page of the room: its picture above, what can be put into it below.</summary>
public sealed class RoomDecorationView : BaseUnit
{
    private RoomDecorationViewModel? _room;
    private SceneObject? _fullScreen;

    /// <summary>The empty room. What stands in it lies on it.</summary>
    public required SceneObject _baseImage { get; init; }

    public required DecorShopView _decorShopView { get; init; }
    public required ScrollView _scroll { get; init; }
    public required Button _fullScreenButton { get; init; }

    public override Page SetValues(object? data)
    {
        if (data is not RoomDecorationViewModel room) throw new ArgumentException("A room needs its view model.");
        _room = room;
        _decorShopView.Initialize(room);
        _fullScreenButton.Clicked.Add(() => room.IsFullScreenR3.Value = true);

        var factory = new RoomDecorationFactory(room, _baseImage, _decorShopView);
        factory.CreateAllAssetDecorItemViews();
        // Turning full screen off is filtered out here, so this subscription only ever builds the
        // view.
        Owner.Add(new Listener(room.IsFullScreenR3.Where(isOn => isOn).Subscribe(_ => _fullScreen = factory.CreateFullScreenDecorView(_scroll))));
        Owner.Add(new Listener(room.ShiftHorizontalScrollR3.Subscribe(shift => _scroll.Position = new(shift, 0))));
        Owner.Add(new Listener(room.CurrentRoomDecorCategoryR3.Subscribe(category =>
        {
            // Cleared before the list changes, so that no preview from the category just left
            // stays selected.
            room.SelectedPreviewViewModel.Value = null;
            if (category == RoomDecorCategory.None) factory.CreateAllCategory();
            else factory.CreateSelectedCategoryAssetItems(category);
        })));
        Owner.Add(new Listener(room));
        PreHideAction.Add(_ =>
        {
            room.KeepJustBought();
            room.SendAnalytics();
        });
        return this;
    }

    /// <summary>Goes back to the list of categories. False when it is open already.</summary>
    public bool LeaveCategory()
    {
        if (_room is null or { CurrentRoomDecorCategoryR3.Value: RoomDecorCategory.None }) return false;
        _room.OnBackButtonClicked();
        return true;
    }

    protected override void OnAppPause(bool paused)
    {
        // A paused game may be ended without the page being hidden, so PreHideAction alone
        // wouldn't do.
        if (paused) _room?.KeepJustBought();
    }

    protected override void OnDestroyed()
    {
        // Null if full screen was never opened.
        if (_fullScreen.IsAlive()) _fullScreen.Destroy();
    }
}
