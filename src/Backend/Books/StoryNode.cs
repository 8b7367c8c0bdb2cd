namespace Velmora.Backend.Books;

internal enum NodeKind
{
    FlowFragment,
    Dialogue,
    Entity,
    Location,
    DialogueFragment,
    Instruction,
    Condition,
    Jump,
    Other,
}

internal enum Mood
{
    Angry,
    Happy,
    Sad,
    Surprised,
    Calm,
}

/// <summary>A node of the story graph that the game plays.</summary>
internal sealed class StoryNode(NodeKind kind, string id, StoryNode? parent = null)
{
    public NodeKind Kind { get; } = kind;
    public string Id { get; } = id;
    public StoryNode? Parent { get; } = parent;

    /// <summary>Known to statistics and to bought answers, so it survives changes elsewhere in the book.</summary>
    public string TechnicalName { get; set; } = id;

    /// <summary>What saves from before ids depended on the first language alone call the node, if its texts have stayed as they were.</summary>
    public string? FormerId { get; init; }

    public string? DisplayName { get; init; }
    public string? Text { get; init; }
    public string? MenuText { get; init; }
    public string? StageDirections { get; init; }
    public string? Speaker { get; init; }
    public Mood? Mood { get; init; }
    public string? Expression { get; init; }
    public StoryNode? Target { get; init; }

    /// <summary>Of an answer that is bought with hearts, see <see cref="OwnedAnswers"/>.</summary>
    public IReadOnlyList<Receipt>? BoughtAs { get; init; }

    public IReadOnlyList<string> Attachments { get; init; } = [];

    /// <summary>
    /// Where the story goes from here, by pin. A container (chapter or scene) leads inside;
    /// what comes after a container is its <see cref="Exit"/>.
    /// </summary>
    public IReadOnlyList<List<StoryNode>> Ways { get; } = kind == NodeKind.Condition ? [[], []] : [[]];

    public StoryNode? Exit { get; init; }

    public bool IsContainer => Kind is NodeKind.FlowFragment or NodeKind.Dialogue;
}
