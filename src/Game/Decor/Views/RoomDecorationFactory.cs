using System.Collections;

namespace Velmora.Game.Decor.Views;

/// <summary>Fills the page of the room: its layers, and what lies in the strip below.</summary>
public sealed class RoomDecorationFactory(RoomDecorationViewModel room, SceneObject baseImage, DecorShopView shop)
{
    private static readonly RoomDecorCategory[] People =
        [RoomDecorCategory.CharacterMarcella, RoomDecorCategory.CharacterLorenzo, RoomDecorCategory.CharacterRiccardo];

    private float _stripPosition;

    public void CreateAllAssetDecorItemViews()
    {
        foreach (var (category, sprite) in room.InstalledDecorMapR3)
            PrefabFactory.CreatePrefab<DecorElementView>(baseImage).Initialize(category, sprite, room.DecorResourcesProvider.GetDecorAsset(category));

        // It stands before everything and everybody.
        baseImage.Child(nameof(RoomDecorCategory.CoffeeTable)).MoveLast();
    }

    /// <summary>Less of the room is seen there than on the page: what the player has chosen, or the middle of what they look at.</summary>
    public SceneObject CreateFullScreenDecorView(ScrollView page)
    {
        const float Seen = RoomDecorationTemplate.RoomHeight * Screen.Width / Screen.Height;
        var middle = room.SelectedPreviewViewModel.Value?.DecorAsset.Place is [var left, _, var width, _]
            ? left + width / 2
            : Screen.Width / 2 + page.Position.X * (RoomDecorationTemplate.RoomWidth - Screen.Width);
        var screen = FullScreenDecorTemplate.Build();
        PrefabFactory.parentPopUp.Add(screen);
        screen.Need<FullScreenDecorView>().Initialize(room.IsFullScreenR3, baseImage.Parent!, (middle - Seen / 2) / (RoomDecorationTemplate.RoomWidth - Seen));
        return screen;
    }

    /// <summary>The categories, at the place where the player left them.</summary>
    public void CreateAllCategory()
    {
        shop.Content.DestroyChildren();
        foreach (var category in Enum.GetValues<RoomDecorCategory>().Where(category => category is > RoomDecorCategory.None and <= RoomDecorCategory.Characters))
        {
            if (room.DecorResourcesProvider.GetDecorAsset(category) is not { } asset) continue;
            var view = PrefabFactory.CreatePrefab<ShopCategoryView>(shop.Content);
            view.Initialize(room, asset);
            if (category == RoomDecorCategory.Characters) view.Owner.MoveFirst();
        }

        CoroutineRunner.StartRoutine(Scroll(_stripPosition));
    }

    public void CreateSelectedCategoryAssetItems(RoomDecorCategory category)
    {
        _stripPosition = shop.Strip.Position.X;
        shop.Content.DestroyChildren();
        foreach (var shown in category == RoomDecorCategory.Characters ? People : [category]) GetDecorAssetAndInitializePreviews(shown);
        CoroutineRunner.StartRoutine(Scroll(0));
    }

    private void GetDecorAssetAndInitializePreviews(RoomDecorCategory category)
    {
        if (room.DecorResourcesProvider.GetDecorAsset(category) is not { } asset) return;
        foreach (var item in asset.DecorItems)
            PrefabFactory.CreatePrefab<PreviewView>(shop.Content).Initialize(new PreviewViewModel(room, item, asset), shop.Content.Need<ToggleGroup>());
    }

    /// <summary>The strip has its new length only after a frame, and keeps still after another.</summary>
    private IEnumerator Scroll(float position)
    {
        for (var times = 0; times < 2; times++)
        {
            yield return Wait.EndOfFrame;
            if (!shop.IsAlive()) yield break;
            shop.Strip.Position = new(position, 0);
        }
    }
}
