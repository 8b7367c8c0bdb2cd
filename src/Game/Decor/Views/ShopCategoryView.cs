/*
 * Builds the tile of a decor category and fills it for one asset. Build hands its ground, picture
 * and label to the component, and Initialize colours them by whether the stored decor lacks what
 * the category requires. A tap only sets the current category in the view model;
 * RoomDecorationView listens to that and has the items built.
 */
namespace Velmora.Game.Decor.Views;

/// <summary>The tile that opens a category.</summary>
public sealed class ShopCategoryView : Component
{
    public required Picture _ground { get; init; }
    public required Picture _image { get; init; }

    /// <summary>The category's name, or what it waits for.</summary>
    public required Label _text { get; init; }

    public void Initialize(RoomDecorationViewModel room, DecorAsset asset)
    {
        Owner.Name = asset.RoomDecorCategory.ToString();
        // Read once: when the requirement is met later, this tile stays locked until a tile is
        // initialized anew.
        var isLocked = asset.LacksRequired(room.StorageRoomDecorR3);
        _ground.Color = ShopTile.Ground(isLocked);
        _image.Sprite = asset.CategorySprite;
        _image.Color = ShopTile.Tint(isLocked);
        _text.Text = isLocked ? ShopTile.Requirement(asset.RequiredCategory) : Localiz.G(asset.RoomDecorCategory.ToString());
        var button = Owner.Need<Button>();
        button.Interactable = !isLocked;
        if (!isLocked) button.Clicked.Add(() => room.CurrentRoomDecorCategoryR3.Value = asset.RoomDecorCategory);
    }
}

[Template<ShopCategoryView>(name: "ShopCategoryView")]
internal static class ShopCategoryTemplate
{
    public static SceneObject Build()
    {
        // The same instances go into the tree and into the component, so what Initialize sets is
        // what is seen.
        var ground = new Picture { Corner = 28, TakesInput = true };
        var image = new Picture { KeepAspect = true, InBackground = true };
        var text = ShopTile.Caption();
        return new SceneObject("Category")
        {
            new LayoutElement { PreferredWidth = ShopTile.Width, PreferredHeight = ShopTile.Height },
            ground,
            new Button { ShowsPress = false },
            new ShopCategoryView { _ground = ground, _image = image, _text = text },
            ShopTile.Picture(image),
            new SceneObject("Text", Place.Bottom(76, margin: 6, side: 10)) { text },
        };
    }
}
