namespace Velmora.Game.Save;

/// <summary>A place in a story to which the reader can return.</summary>
public sealed class StorySnapshot
{
    public ESnapshotType Type;

    /// <summary>The book's variables by "Namespace.Name".</summary>
    public Dictionary<string, int>? GlobalVariables;

    public string? EntryObjectID;

    /// <summary>Counted from 0.</summary>
    public int CurrentChapterIndex;

    public string? CurrentSubchapterID;
    public string? CurrentOverridedMainID;
    public EMusicType CurrentMusic;
    public string? CurrentLocationAID;
}
