namespace Velmora.Game.Content.Uncalled;

/// <summary>The chapters whose translation the player has judged.</summary>
public sealed class LocReviewList
{
    public List<LocReview> LocReviews = [];
}

public sealed class LocReview
{
    public string? LanguageTag;
    public string? BookId;
    public int ChapterNumber;
}
