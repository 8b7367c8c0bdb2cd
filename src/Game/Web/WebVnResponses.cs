namespace Velmora.Game.Web;

public sealed class WebVnListResponse
{
    public bool success;
    public List<WebVnStory?>? stories;
    public string? error;

    /// <summary>A remark, such as why the list is empty.</summary>
    public string? note;
}

public sealed class WebVnMyLikesResponse
{
    public bool success;
    public List<int>? story_ids;
}

/// <summary>How a story stands after a like was turned on or off.</summary>
public sealed class WebVnLikeResult
{
    public bool success;
    public bool liked;
    public int count;
    public string? error;
}
