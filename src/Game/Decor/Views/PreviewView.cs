/*
 * Shows one PreviewViewModel as a tile and reports its toggle back to it. Initialize fills in what
 * stays fixed, such as icon, price and caption, then subscribes to the purchase and installed
 * flags for what changes while the tile is open. A tap runs from the toggle to IsSelectedR3, and
 * from there the view model tells the screen. PreviewTemplate builds the tree and hands its parts
 * to the view.
 */
using System.Globalization;
using R3;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

/// <summary>The tile of something that can stand in the room.</summary>
public sealed class PreviewView : Component
{
    public required Picture _image { get; init; }
    public required Picture _bgImage { get; init; }
    public required Picture _frame { get; init; }
    public required Picture _currencyTypeImage { get; init; }
    public required SceneObject _pricePanel { get; init; }
    public required Label _priceText { get; init; }

    /// <summary>That it is the player's, or what has to stand in the room first.</summary>
    public required Label _text { get; init; }

    /// <summary>Who it is; furniture has no name.</summary>
    public required Label _characterNameText { get; init; }

    public required SceneObject _installedIcon { get; init; }

    public void Initialize(PreviewViewModel item, ToggleGroup group)
    {
        // The lock is read once: tint, caption and toggle keep the state the tile was created
        // with.
        var (definition, price, isLocked) = (item.AssetDecorItem.DecorItemDefinition, item.AssetDecorItem.Price, item.IsLockedR3.Value);
        _image.Sprite = item.AssetDecorItem.IconSprite;
        _image.Color = ShopTile.Tint(isLocked);
        _bgImage.Color = ShopTile.Ground(isLocked);
        _currencyTypeImage.Sprite = Getter.GetSprite(price.Type == EShopSection.Hearts ? "heart_icon" : "puzzleCoin");
        _priceText.Text = price.Charged.ToString(CultureInfo.InvariantCulture);
        // Written even while hidden: a tile that is neither locked nor bought already holds the
        // owned text, which appears on purchase.
        _text.Text = isLocked ? ShopTile.Requirement(item.DecorAsset.RequiredCategory) : Localiz.G("RoomOwned");
        if (definition.RoomDecorCategory > RoomDecorCategory.Characters)
        {
            // CharacterMarcella becomes Marcella. The picture then moves down to make room for the
            // name.
            _characterNameText.Text = definition.RoomDecorCategory.ToString().Replace("Character", "");
            _image.Owner.Rect.Take(ShopTile.BelowName);
        }

        // The factory keeps no reference to the view model it creates, so its disposal is left to
        // this tile.
        Owner.Add(new Listener(item));
        Owner.Add(new Listener(item.WasPurchasedR3.Subscribe(isBought =>
        {
            // Price and caption are exact opposites, so one of them always shows. A locked tile
            // shows its requirement even if it has been bought.
            _pricePanel.Active = !isBought && !isLocked;
            _text.Owner.Active = isBought || isLocked;
        })));
        Owner.Add(new Listener(item.WasInstalledR3.Subscribe(isUp => _installedIcon.Active = isUp)));

        var toggle = Owner.Need<Toggle>();
        toggle.Interactable = !isLocked;
        toggle.Mark = _frame;
        toggle.Group = group;
        // Off is passed on too. A ReactiveProperty drops equal values, so if it stayed true,
        // choosing this tile again would tell the screen nothing.
        toggle.Changed.Add(isOn => item.IsSelectedR3.Value = isOn);
    }
}

[Template<PreviewView>(name: "PreviewView")]
internal static class PreviewTemplate
{
    public static SceneObject Build()
    {
        var ground = new Picture { Corner = 28, TakesInput = true };
        var frame = Looks.Sliced("UI/frame");
        var image = new Picture { KeepAspect = true, InBackground = true };
        var currency = new Picture { KeepAspect = true };
        // The with expression makes a copy, so the shared number style keeps its own size.
        var (price, text, name) = (new Label { Style = Styles.Number with { Size = 34 } }, ShopTile.Caption(), ShopTile.Caption());
        // Shares the bottom of the tile with the caption, which works because the view never shows
        // both.
        var pricePanel = new SceneObject("Price", Place.Bottom(64, margin: 12))
        {
            new Row { Spacing = 10, Alignment = Alignment.Center },
            new SceneObject("Currency") { new LayoutElement { PreferredWidth = 44, PreferredHeight = 44 }, currency },
            new SceneObject("Amount") { price },
        };
        var installed = new SceneObject("Installed", Place.At(1, 1, 52, 52, -10, -10)) { Looks.Icon("UI/check") };

        // Later children are drawn over earlier ones, so the frame comes last to lie on top of the
        // picture and texts.
        return new SceneObject("Item")
        {
            new LayoutElement { PreferredWidth = ShopTile.Width, PreferredHeight = ShopTile.Height },
            ground,
            new Toggle(),
            new PreviewView
            {
                _image = image,
                _bgImage = ground,
                _frame = frame,
                _currencyTypeImage = currency,
                _pricePanel = pricePanel,
                _priceText = price,
                _text = text,
                _characterNameText = name,
                _installedIcon = installed,
            },
            ShopTile.Picture(image),
            new SceneObject("Name", Place.Top(44, margin: 10, side: 56)) { name },
            pricePanel,
            new SceneObject("Text", Place.Bottom(76, margin: 6, side: 10)) { text },
            installed,
            new SceneObject("Frame", Place.Stretch()) { frame },
        };
    }
}
