/*
 * Builds the card of one website story and redraws its heart later: the attached component keeps
 * the story object, and ShowLikes reads the count from it, so a new count must be written there
 * first.
 */
using System.Numerics;

namespace Velmora.Game.Web.Stories;

/// <summary>A story of the website, with a heart that counts its readers' likes.</summary>
internal sealed class WebStoryCard : Component
{
    private const float CoverShape = 1.375f;
    private const float LikesHeight = 64;

    public required WebVnStory Story { get; init; }

    /// <summary>
    /// The caption is added unscaled: a width of 200 gives 275 for the cover plus
    /// SectionCard.CaptionHeight.
    /// </summary>
    public static Vector2 SizeFor(float width) => new(width, width * CoverShape + SectionCard.CaptionHeight);

    public static SceneObject Build(WebVnStory story, float width, int slot, bool isLiked, Action onOpen, Action onLike)
    {
        var (card, cover) = SectionCard.Build($"WebVnCard_{story.id}", SizeFor(width), CatalogCovers.Pick(story.thumbnail_jpg_url, story.cover_url), story.title ?? "", "", onOpen);
        SectionCard.AddBadge(cover, Localiz.G("WebVnOnlineBadge"), SectionCard.Blue);
        var content = card.With(new WebStoryCard { Story = story });
        cover.Add(LikesBadge.Build("LikesBadge", Place.At(1, 0, 0, LikesHeight, -8, 12), onLike));
        // Must follow the adding of the badge, which ShowLikes looks up below the card and takes
        // to be there.
        content.ShowLikes(isLiked);
        card.With(new CatalogImpressionTracker()).Arm($"web:{story.id}", "Web", slot);
        return card;
    }

    public void ShowLikes(bool isLiked) => Owner.GetBelow<LikesBadge>()!.Show(Story.likes_count, isLiked);
}
