using Velmora.Backend.Books;

namespace Velmora.Backend.Talks;

/// <summary>Something that a character can be asked, or an answer to something that the character has asked.</summary>
internal sealed record Topic
{
    /// <summary>Stays the same while the first language's question does; of what is paid for, whatever is corrected.</summary>
    public required string Key { get; init; }

    public required TopicKind Kind { get; init; }

    /// <summary>What the player says by tapping it. Topics of other kinds have none.</summary>
    public Wording? Question { get; init; }

    /// <summary>Beginnings of words, in any language, by which the topic is recognised in what the player types.</summary>
    public IReadOnlyList<string> Words { get; init; } = [];

    /// <summary>How many chapters of the book the player must have finished.</summary>
    public int After { get; init; }

    /// <summary>In hearts, once.</summary>
    public int Price { get; init; }

    /// <summary>Only once the player has told the thing that is kept under this name.</summary>
    public string? Needs { get; init; }

    /// <summary>Answers whatever the player types, and keeps it under this name.</summary>
    public string? Keeps { get; init; }

    public required IReadOnlyList<Remark> Answer { get; init; }

    /// <summary>What the player may say to the answer.</summary>
    public IReadOnlyList<Topic> Replies { get; init; } = [];
}

internal enum TopicKind
{
    /// <summary>Offered to be tapped, and recognised by its words.</summary>
    Ask,

    /// <summary>Only recognised by its words.</summary>
    Hear,

    /// <summary>The first words ever.</summary>
    Hello,

    /// <summary>When the player comes back another day.</summary>
    Back,

    /// <summary>For what nobody understands; one after the other.</summary>
    Lost,
}

/// <summary>One message of a character.</summary>
/// <param name="Mood">As in the stories; "" is a calm face.</param>
/// <param name="Place">A photo of the character at this place of the book instead of words.</param>
internal sealed record Remark(string Mood, Wording Text, string? Place = null);
