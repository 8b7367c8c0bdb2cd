namespace Velmora.Game.Save.Books;

/// <summary>
/// A place in a story to which the reader can return. It never changes, which lets a save write it without looking at it
/// again; another place is another snapshot, made anew or with <c>with</c>.
/// </summary>
public sealed record StorySnapshot
{
    public ESnapshotType Type { get; init; }

    /// <summary>The book's variables by "Namespace.Name". Not copied: whoever makes a snapshot hands over what nobody changes any more.</summary>
    public IReadOnlyDictionary<string, int>? GlobalVariables { get; init; }

    public string? EntryObjectID { get; init; }

    /// <summary>Counted from 0.</summary>
    public int CurrentChapterIndex { get; init; }

    public string? CurrentSubchapterID { get; init; }
    public string? CurrentOverridedMainID { get; init; }
    public EMusicType CurrentMusic { get; init; }
    public string? CurrentLocationAID { get; init; }

    /// <summary>How many lines of the chapter were read before; null when it was begun in an older version, which counted none.</summary>
    public int? Lines { get; init; }
}
