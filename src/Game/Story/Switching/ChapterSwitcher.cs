namespace Velmora.Game.Story.Switching;

/// <summary>Lets a reader restart the open chapter, or skip the rest of it.</summary>
public static class ChapterSwitcher
{
    /// <summary>A book has opened.</summary>
    public static void Init(BookController reader) => World.FindComponent<ChapterSwitcherPanel>()?.Init(reader);
}
