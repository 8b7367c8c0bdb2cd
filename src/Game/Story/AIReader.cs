namespace Velmora.Game.Story;

/// <summary>For developers: reads a chapter by itself, along every branch.</summary>
public static class AIReader
{
    public static bool Working => false;

    public static void StartReading()
    {
    }

    /// <summary>Whether a line was read on another branch; remembers it.</summary>
    public static bool HasDFBeenShown(string? aid) => true;

    /// <param name="simple">The reader chooses; false for a condition.</param>
    public static void ChoiceHasBeenShownHandler(bool simple, string? rootAid, StorySnapshot? snapshot, int choicesCount)
    {
    }

    public static void EndChapterOrFinishJumpHandler()
    {
    }
}
