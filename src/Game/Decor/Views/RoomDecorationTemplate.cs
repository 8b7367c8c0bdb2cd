/*
 * Builds the page of the room: a scrolling view of the room at the top, a full screen button over
 * its corner, and the shop panel below. RoomDecorationView receives the parts it needs through its
 * properties. The size constants also serve the full screen view and RoomDecorationFactory, which
 * work out scale and scroll position from them.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

[Template<RoomDecorationView>(UIUnitsNames.RoomDecorationView)]
internal static class RoomDecorationTemplate
{
    /// <summary>The room as it is drawn. What stands in it is placed in these units.</summary>
    public const float RoomWidth = 2000;

    /// <summary>
    /// Also the height of the visible part and the inset above the shop, so changing it moves both.
    /// </summary>
    public const float RoomHeight = 1080;

    public static SceneObject Build()
    {
        var room = new SceneObject("Room", Place.At(0, 0.5f, RoomWidth, RoomHeight)) { new Picture { Sprite = Resources.LoadSprite("Room/room"), TakesInput = true } };
        // The room needs this parent: FullScreenDecorView takes the parent's first child away and
        // later puts it back, so the room has to stay first.
        var world = new SceneObject("RoomParent", Place.Left(RoomWidth)) { room };
        var scroll = new ScrollView { Content = world, Horizontal = true, Vertical = false, Elastic = false };
        var fullScreen = new Button();
        var shop = DecorShopTemplate.Build(Place.Stretch(0, 0, 0, RoomHeight));

        return new SceneObject("RoomDecorationView", Place.Stretch())
        {
            new RoomDecorationView
            {
                _baseImage = room,
                _decorShopView = shop.Need<DecorShopView>(),
                _scroll = scroll,
                _fullScreenButton = fullScreen,
                ToAddRemoveUnitIntoPagesList = true,
            },
            MainScene.BuildPageGround(),
            new SceneObject("View", Place.Top(RoomHeight)) { new ClipArea(), scroll, world },
            new SceneObject("FullScreen", Place.At(1, 1, Spacing.Touch, Spacing.Touch, -Spacing.Normal, -Spacing.Normal))
            {
                new Picture { Color = Palette.Night.WithAlpha(0.6f), Corner = 28, TakesInput = true },
                fullScreen,
                new SceneObject("Icon", Place.Center(56, 56)) { Looks.Icon("UI/full_screen") },
            },
            shop,
        };
    }
}
