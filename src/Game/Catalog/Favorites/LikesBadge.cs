using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Favorites;

/// <summary>
/// How many readers like what the badge lies on, and whether the player does. Its heart is a drawn line: the shining ones are money.
/// </summary>
internal sealed class LikesBadge : Component
{
    private readonly Picture _heart = new() { KeepAspect = true };
    private readonly Label _count = new() { Style = Styles.Number with { Color = Color.White }, Wraps = false };

    /// <param name="place">The width follows the number.</param>
    public static SceneObject Build(string name, Place place, Action onTap)
    {
        var (height, badge, button) = (place.SizeDelta.Y, new LikesBadge(), new Button());
        badge._count.Size = height * 0.42f;
        button.Clicked.Add(onTap);
        return new SceneObject(name, place)
        {
            badge,
            // A finger is thicker than the badge.
            new Picture { Color = Color.Black.WithAlpha(0.55f), Corner = height / 2, HitMargin = new Padding(16) },
            button,
            new Row { Spacing = height * 0.12f, Padding = new Padding(height * 0.25f, height * 0.3f, 0, 0), ExpandHeight = true },
            new SizeFitter { Width = true },
            new SceneObject("Heart") { new LayoutElement { PreferredWidth = height * 0.52f }, badge._heart },
            new SceneObject("Count") { badge._count },
        };
    }

    public void Show(int likes, bool isLiked)
    {
        _heart.Sprite = Getter.GetSpriteByPath(isLiked ? "UI/heart_filled" : "UI/heart_outline");
        _count.Text = likes.ToString(CultureInfo.InvariantCulture);
    }
}
