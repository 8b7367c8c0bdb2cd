using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web.Stories;

/// <summary>A story of the website, with a heart that counts its readers' likes.</summary>
internal sealed class WebStoryCard : Component
{
    private const float CoverShape = 1.375f;
    private const float HeartHeight = 64;

    private readonly Picture _heart = Looks.Icon("heart_icon");
    private readonly Label _count = new() { Style = Styles.Number with { Size = 28, Color = Color.White }, Wraps = false };

    public required WebVnStory Story { get; init; }

    public static Vector2 SizeFor(float width) => new(width, width * CoverShape + SectionCard.CaptionHeight);

    public static SceneObject Build(WebVnStory story, float width, int slot, bool isLiked, Action onOpen, Action onLike)
    {
        var (card, cover) = SectionCard.Build($"WebVnCard_{story.id}", SizeFor(width), CatalogCovers.Pick(story.thumbnail_jpg_url, story.cover_url), story.title ?? "", "", onOpen);
        SectionCard.AddBadge(cover, Localiz.G("WebVnOnlineBadge"), SectionCard.Blue);
        var content = card.With(new WebStoryCard { Story = story });
        cover.Add(content.BuildHeart(onLike));
        content.ShowLikes(isLiked);
        card.With(new CatalogImpressionTracker()).Arm($"web:{story.id}", "Web", slot);
        return card;
    }

    public void ShowLikes(bool isLiked)
    {
        _heart.Color = Color.White.WithAlpha(isLiked ? 1 : 0.4f);
        _count.Text = Story.likes_count.ToString(CultureInfo.InvariantCulture);
    }

    private SceneObject BuildHeart(Action onLike)
    {
        var button = new Button();
        button.Clicked.Add(onLike);
        return new SceneObject("LikesBadge", Place.At(1, 0, 0, HeartHeight, -8, 12))
        {
            new Picture { Color = Color.Black.WithAlpha(0.55f), Corner = HeartHeight / 2, HitMargin = new Padding(16) },
            button,
            new Row { Spacing = 8, Padding = new Padding(14, 18, 8, 8), ExpandHeight = true },
            new SizeFitter { Width = true },
            new SceneObject("Heart") { new LayoutElement { PreferredWidth = 42 }, _heart },
            new SceneObject("Count") { _count },
        };
    }
}
