using System.Numerics;

namespace Velmora.Game.Store.Screens;

/// <summary>Cards of the store side by side.</summary>
internal static class StoreGrid
{
    private const float CardSpeed = 7;
    private const int FirstRow = 3;

    /// <summary>Mixed packs are larger.</summary>
    public static Vector2 GetGridSizes(bool isMixed)
    {
        var width = isMixed ? (UIManager.Instance!.CanvasRect.Width - 150) / 2 : (UIManager.Instance!.CanvasRect.Width - 110) / 3;
        return new Vector2(width, width * (isMixed ? 1.410072f : 1.7192982f));
    }

    public static SceneObject Create(SceneObject parent, bool isMixed)
    {
        var grid = new SceneObject("Grid")
        {
            new Grid { Columns = isMixed ? 2 : 3, Cell = GetGridSizes(isMixed), Spacing = new Vector2(isMixed ? 50 : 20, 50), Alignment = Alignment.Top },
        };
        parent.Add(grid);
        return grid;
    }

    /// <param name="place">In the order that the cards come in. Large ones come from the side on which they stand, small ones row after row.</param>
    public static StorePacksHandler? Add(SceneObject grid, InAppData product, PurchaseSourceEnum source, int place)
    {
        var (_, card) = StorePacksHandler.CreatePackInsideWrapperBox(product, grid);
        if (card is null) return null;
        card.purchaseSourceEnum = source;
        card.EntryDirection = (product.eShopSection == EShopSection.MixedPacks ? place % 2 == 1 : place < FirstRow) ? DirectionEnum.LEFT : DirectionEnum.RIGHT;
        card.AnimationSpeed = CardSpeed;
        // On the other tab nobody sees it come.
        if (card.Owner.IsActiveInTree) card.Show();
        return card;
    }
}
