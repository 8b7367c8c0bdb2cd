namespace Velmora.Game.Catalog.Series;

/// <summary>The series, as the website lists them for a player.</summary>
public sealed class SeriesFeedResponse
{
    public bool success;

    /// <summary>The section is open for this player.</summary>
    public bool enabled = true;

    public SeriesFeedFilter[] filters = [];
    public SeriesFeedItem[] items = [];

    /// <summary>The page of all series; empty when there is none.</summary>
    public string all_url = "";

    public bool HasContent => success && enabled && items.Length > 0;
}

/// <summary>A kind of series to choose by.</summary>
public sealed class SeriesFeedFilter
{
    public string id = "";
    public string label = "";
}

public sealed class SeriesFeedItem
{
    /// <summary>Within its kind.</summary>
    public int id;

    public string kind = "";
    public string title = "";
    public string subtitle = "";
    public string poster_url = "";
    public string thumbnail_jpg_url = "";

    /// <summary>The shape of the posters of this kind, as in "16:9".</summary>
    public string aspect = "";

    /// <summary>The part that has been watched, 0 to 1.</summary>
    public float progress;

    /// <summary>"free", "locked", or another word for what belongs to a subscription that the player has.</summary>
    public string access = "";

    public string lock_label = "";
    public string badge = "";
    public string open_url = "";

    /// <summary>A date that sorts as a text.</summary>
    public string released_at = "";

    public bool is_new;
    public SeriesProduction? production;

    public bool IsLocked => access == "locked";
}

/// <summary>How far the filming has come.</summary>
public sealed class SeriesProduction
{
    public int scenes_done;
    public int scenes_total;

    public bool InProgress => scenes_total > 0 && scenes_done < scenes_total;
}
