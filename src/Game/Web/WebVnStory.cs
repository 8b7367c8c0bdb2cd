namespace Velmora.Game.Web;

/// <summary>A story on the website, as its list tells of it.</summary>
public sealed class WebVnStory
{
    public int id;
    public string? title;
    public string? slug;
    public string? cover_url;
    public string? thumbnail_jpg_url;
    public string? short_description;
    public string? genre;
    public string? age_rating;
    public int chapters_total;
    public int chapters_published;

    /// <summary>How far the player has read.</summary>
    public int my_played;

    public int views;
    public int likes_count;

    /// <summary>A date that sorts as a text.</summary>
    public string? first_published_at;

    public bool HasProgress => my_played > 0;
}
