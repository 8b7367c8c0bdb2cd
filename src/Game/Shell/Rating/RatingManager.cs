namespace Velmora.Game.Shell.Rating;

/// <summary>Asks the player for a review in the store, at a good moment and rarely.</summary>
public static partial class RatingManager
{
    /// <summary>The player has just left a book after a finished chapter.</summary>
    public static void RequestAfterChapterExit()
    {
    }
}
