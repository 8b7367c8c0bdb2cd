namespace Velmora.Game.Story.Documents;

/// <summary>What a node says and where it leads. "Key" means the key of a book text.</summary>
public sealed class AJObjProps
{
    /// <summary>Stays the same when the book is revised: bought options and statistics go by it.</summary>
    public string? TechnicalName;

    public string? Id;

    /// <summary>Of a character: key of the name.</summary>
    public string? DisplayName;

    /// <summary>Id of the scene or chapter around the node.</summary>
    public string? Parent;

    /// <summary>Of a scene: ids of its place and of the character who stands on the hero's side.</summary>
    public List<string>? Attachments;

    /// <summary>Tells the speaker's emotion when <see cref="DetectedEmotion"/> doesn't.</summary>
    public Color Color;

    public EChEmotion DetectedEmotion = EChEmotion.None;

    /// <summary>Key of the line or of the option's caption.</summary>
    public string? Text;

    /// <summary>Another id, by which readers of earlier versions may have stopped here.</summary>
    public string? ExternalId;

    public string? ShortId;

    /// <summary>Of a scene or chapter: the way in.</summary>
    public List<AJPin>? InputPins;

    public List<AJPin>? OutputPins;

    /// <summary>Key of the question, on the first option of a choice; of the outfit, on an option of a wardrobe.</summary>
    public string? MenuText;

    /// <summary>Key of an option's price or need, or of a line's mark.</summary>
    public string? StageDirections;

    /// <summary>Of an option that is bought: what the save says once the player owns it. Any of these counts; the first is written.</summary>
    public List<SavedPremiumChoiceData>? BoughtAs;

    /// <summary>Id of the character who speaks.</summary>
    public string? Speaker;

    /// <summary>The statements or the test themselves.</summary>
    public string? Expression;

    /// <summary>Where a jump leads.</summary>
    public string? Target;

    public string? TargetPin;
}
