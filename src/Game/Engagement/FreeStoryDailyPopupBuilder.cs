namespace Velmora.Game.Engagement;

/// <summary>The pop-up that offers today's free chapter.</summary>
public static partial class FreeStoryDailyPopupBuilder
{
    /// <summary>Shows a book's cover if the pop-up waits for it.</summary>
    public static void RefreshCoverFor(string bookId)
    {
    }
}
