using R3;

namespace Velmora.Game.Decor.Views;

/// <summary>One layer of the room: whatever stands there of a category.</summary>
public sealed class DecorElementView : Component
{
    /// <param name="asset">Null when the catalogue has nothing of the kind.</param>
    public void Initialize(RoomDecorCategory category, ReactiveProperty<Sprite?> sprite, DecorAsset? asset)
    {
        Owner.Name = category.ToString();
        if (asset?.Place is [var left, var top, var width, var height]) Owner.Rect.Take(Place.At(0, 1, width, height, left, -top));
        var picture = Owner.Need<Picture>();
        Owner.Add(new Listener(sprite.Subscribe(shown =>
        {
            picture.Sprite = shown;
            picture.Enabled = shown is not null;
        })));
    }
}

[Template<DecorElementView>(name: "DecorElementView")]
internal static class DecorElementTemplate
{
    public static SceneObject Build() => new("Element") { new Picture(), new DecorElementView() };
}
