namespace Velmora.Game.Shell.Menu;

public sealed partial class UIManager
{
    /// <summary>Shows the catalog from its top and looks for an offer to greet the player with.</summary>
    public static void SkipIntroScrollKeepOffer(ScrollView? scrollRect)
    {
        if (scrollRect.IsAlive()) scrollRect.Position = scrollRect.Position with { Y = 1 };
    }

    /// <param name="rereadChapter">A chapter to read again, counted from 1; 0 for none.</param>
    public static void LoadBook(string bookNameToLoad, bool toRestart, bool toRestartCurrentChapter, int rereadChapter)
    {
    }
}
