namespace Velmora.Game.Content.Books;

/// <summary>A chapter as it is read, with all that belongs to it: whoever has one lacks nothing.</summary>
public sealed class BookContent
{
    /// <summary>The book's id, whatever save slot is in play.</summary>
    public required string BookId { get; init; }

    /// <summary>Counted from 1.</summary>
    public int Chapter { get; init; } = 1;

    public AJLinkerMeta Meta { get; init; } = new();

    /// <summary>What all chapters share.</summary>
    public AJLinkerOutputBase Base { get; init; } = new();

    /// <summary>The chapter's nodes and those that all chapters share, by id.</summary>
    public IReadOnlyDictionary<string, AJObj> Nodes { get; init; } = new Dictionary<string, AJObj>();

    /// <summary>Which characters and places each chapter brings.</summary>
    public AJGridAssetJSON Grid { get; init; } = new();

    public AJLocalizInJSONFile SharedStrings { get; init; } = new();

    public AJLocalizInJSONFile Strings { get; init; } = new();

    /// <summary>The look of the reading screen, and the music.</summary>
    public Bundle? Look { get; init; }

    /// <summary>By track, as in "drama".</summary>
    public IReadOnlyDictionary<string, SoundClip?> Music { get; init; } = new Dictionary<string, SoundClip?>();

    /// <summary>The bundles of the chapter and of those before it, whose pictures it may use.</summary>
    public IReadOnlyList<Bundle> Chapters { get; init; } = [];

    /// <summary>Everybody who may appear, by sprite name.</summary>
    public IReadOnlyDictionary<string, Sprite> Characters { get; init; } = new Dictionary<string, Sprite>();

    /// <summary>Names the versions of all this, for the player's record; the rest of it means nothing.</summary>
    public BookLoadData Versions { get; init; } = new();
}
